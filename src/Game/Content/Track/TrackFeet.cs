namespace Brackenride;

/// <summary>Blocks of stone under the legs of a piece of track, with steel plates where the legs are steel.</summary>
static class TrackFeet
{
    static readonly Vector3 _block = new(0.36f, 0.26f, 0.34f);

    // How far a block shows above the ground.
    const float Above = 0.07f;

    /// <summary>Null where a ramp has no such legs.</summary>
    public static Mesh? Build(TrackPiece piece, RampCreator ramp)
    {
        var beams = ramp.SupportBeamParams;
        if (!beams.CreatSupportBeams || beams.Type != SupportBeamType.AFork) return null;

        var feet = new MeshBuilder();
        var splay = MathF.Tan(beams.VerticalBeamAngle / Vectors.DegreesPerRadian);
        var aside = piece.Make.Width / 2 + beams.SupportBeamOutsideAmount / 2;
        for (var stand = 0; stand < beams.NumberOfOfStands; stand++)
        {
            var mark = feet.Count;
            var top = piece.SurfaceAt(piece.Length * beams.PlaceOf(stand)!.Value) - Vector3.UnitY * (ramp.RampParams.Thickness + beams.BeamWidth / 2);
            foreach (var lean in (ReadOnlySpan<float>)[-splay, splay])
            {
                var foot = top;
                // The ground rises and falls while the leg leans: two looks are near enough.
                for (var look = 0; look < 2; look++)
                {
                    foot.Y = piece.GroundBelow(foot.Z);
                    foot.Z = top.Z + lean * (top.Y - foot.Y);
                }
                if (top.Y - foot.Y < Above) continue;
                Add(feet, foot + Vector3.UnitX * aside, piece.Make.Support);
                Add(feet, foot - Vector3.UnitX * aside, piece.Make.Support);
            }
            if (piece.Route.IsCurved) feet.Move(mark, piece.Route.FrameAt(top.Z));
        }
        return feet.ToMesh($"{piece.Name} feet");
    }

    static void Add(MeshBuilder feet, Vector3 ground, TrackSupport support)
    {
        var chance = Noise.Hash((int)(ground.Z * 50), (int)(ground.X * 50), 171);
        var top = ground.Y + Above;
        var mark = feet.Count;
        feet.Paint = new Paint(Vector3.One * (0.9f + 0.15f * chance));
        feet.Box(_block, 0.025f, Poses.At(ground with { Y = top - _block.Y / 2 }, new Vector3(0, 16 * chance - 8, 0)));
        feet.Project(mark, static p => new Vector2(p.Z + p.Y * 0.3f, p.X + p.Y));
        if (support != TrackSupport.Girders) return;

        feet.Paint = new Paint(0x55504A, 0.6f);
        feet.Box(new Vector3(0.22f, 0.03f, 0.22f), 0.004f, Poses.At(ground with { Y = top + 0.012f }));
    }
}
