namespace Brackenride;

/// <summary>Who rides at night wants to see the track: lamps on masts behind it follow it up and down.</summary>
sealed class TrackLamps(Landscape land, Course course)
{
    const float Every = 15, Behind = 3.4f, AboveTrack = 5.2f, Arm = 1.5f;

    static readonly int[] _colors = [0xFFB873, 0xFFC890, 0xFFB066];

    /// <summary>How far aside of the track's middle light comes past the track on its way to the ground.</summary>
    /// <param name="clearance">From the ground up to the track.</param>
    public static float PassesTrackAt(float aside, float clearance) => aside + (Arm - Behind - aside) * clearance / (clearance + AboveTrack);

    public void AddTo(SceneryParts parts, SceneryMaterials materials)
    {
        foreach (var lamp in course.Note<List<Lamp>>()) parts.Lamps.Add(lamp with { Place = land.Route.ToWorld(lamp.Place) });
        for (var along = land.Start + 5; along < land.End; along += Every)
        {
            var foot = land.Beside(-Behind, along);
            if (land.IsReserved(-Behind, along, 0.3f) || HasHazard(along) || !land.Owns(-Behind, along) || land.IsInPicture(foot)) continue;
            var top = foot with { Y = MathF.Max(foot.Y, course.HeightAt(along)) + AboveTrack };
            var head = top + land.Route.RightAt(along) * Arm;
            parts.Lamps.Add(new Lamp(head - Vector3.UnitY * 0.3f, Colors.Rgb(_colors[parts.Lamps.Count % _colors.Length]), 34, 19));
            parts.Add(materials.Plain, () => Build(foot, top, head), castsShadow: false, isStatic: true);
        }
    }

    /// <summary>Whether something of the level's own stands where a mast would.</summary>
    bool HasHazard(float along) => course.Objects.Any(o => o.Place.X is < -2 and > -5 && MathF.Abs(o.Place.Z - along) < 6);

    static Mesh Build(Vector3 foot, Vector3 top, Vector3 head)
    {
        var mast = new MeshBuilder { Paint = new Paint(0x4A525C, 0.5f) };
        mast.Rod(foot - Vector3.UnitY * 0.5f, top, 0.09f, 6, 0.05f);
        mast.Beam(top - Vector3.UnitY * 0.05f, head, 0.07f, 0.07f, Vector3.UnitZ, 0, splits: 1);
        mast.Lathe([new(0, 0.2f), new(0.12f, 0.18f), new(0.34f, -0.06f), new(0, -0.06f)], Poses.At(head), 10);
        mast.Paint = new Paint(0xFFE2B0, 0.4f, glow: 1.4f);
        mast.Lathe([new(0, -0.05f), new(0.27f, -0.07f), new(0.16f, -0.17f), new(0, -0.2f)], Poses.At(head), 10);
        return mast.ToMesh("Track lamp");
    }
}
