/*
 * Builds a hanging bridge over a gap from five ropes: a thick one that carries the colliders, two
 * under the edges of the boards and two as handrails. Hang makes each rope and sets its control
 * points, which the board and tie builders then follow as Bezier curves, so the ropes must exist
 * before the meshes. Only the deck rope gets colliders; boards and ties are just for show.
 */
namespace Brackenride;

/// <summary>Boards on ropes over a gap. They hang down, and whoever comes fast flies up at the other end.</summary>
public static class RopeBridges
{
    const float HalfWidth = 0.9f, Handrail = 1.1f, BoardSpacing = 0.32f, BoardThickness = 0.06f;

    /// <summary>What the wheels roll on.</summary>
    const float Firmness = 0.2f;

    static readonly SharedAssets<string, Material> _materials = new();

    static Material Hemp => _materials.Get("Hemp", static () => new Material("Hemp") { Color = Colors.Rgba(0xB08A55) });

    static Material Boards => _materials.Get("Boards", static () => new Material("Bridge boards") { MainTexture = TrackTextures.Beams });

    /// <param name="sag">Metres by which the middle hangs below the ends.</param>
    public static Course RopeBridge(this Course course, float length = 14, float sag = 0.8f)
    {
        // Taken before Gap moves the course on: the bridge and its low ground are measured from
        // the near end.
        var from = course.Here;
        // The pit begins a metre below the deepest sag, 1.8 m down for the default 0.8, so a rider
        // on the hanging deck doesn't touch it.
        course.Gap(length, depth: sag + 1);
        // Covers the middle half of the span, 3.5 to 10.5 m for a length of 14, at the height of
        // the deepest sag.
        course.Note<List<LowGround>>().Add(new LowGround(from.Z + length / 4, from.Z + length * 3 / 4, from.Y - sag));
        return course.Put("Rope bridge", from, bridge =>
        {
            // A curve comes three quarters of the way down to its inner points.
            var hang = sag / length / 0.75f;
            // Half its thickness lower than the track, so that its upper side meets the track's
            // surface at both ends.
            var deck = Hang("Deck", 0, -Firmness / 2, Firmness, hang);
            deck.AddCollider = true;
            deck.AddColliders();
            var (near, far) = (Hang("Near rope", HalfWidth, -BoardThickness, 0.07f, hang), Hang("Far rope", -HalfWidth, -BoardThickness, 0.07f, hang));
            // The rails sag 1.3 times as much: 1.04 m where the deck sags 0.8, so they come closer
            // to the boards in the middle.
            var (nearRail, farRail) = (Hang("Near rail", HalfWidth, Handrail, 0.06f, hang * 1.3f), Hang("Far rail", -HalfWidth, Handrail, 0.06f, hang * 1.3f));
            foreach (var rope in (ReadOnlySpan<RopeCreator>)[near, far, nearRail, farRail]) rope.SetLineRenderer();

            Show("Bridge boards", Boards, () => BuildBoards(bridge.Transform, deck.ControlPoints, length));
            Show("Bridge ties", Hemp,
                () => BuildTies(bridge.Transform, length, (near.ControlPoints, nearRail.ControlPoints), (far.ControlPoints, farRail.ControlPoints)));

            RopeCreator Hang(string name, float aside, float height, float width, float hangAmount)
            {
                var rope = new SceneObject(name, bridge.Transform)
                    .AddComponent<RopeCreator>(r => (r.Width, r.HangAmount, r.Material, r.RopeAccuracy) = (width, hangAmount, Hemp, 2));
                (rope.StartTransform, rope.EndTransform) = (Point("Start", new Vector3(aside, height, 0)), Point("End", new Vector3(aside, height, length)));
                (rope.AdditionalControlPoints, rope.ColliderTransform) = ([Point("Inner", default), Point("Inner", default)], Point("Colliders", default));
                // Comes after width, hang and all the points are set, since the curve is made from
                // them.
                rope.SetControlPoints();
                return rope;

                Transform Point(string point, Vector3 place) => new SceneObject(point, rope.Transform) { Transform = { LocalPosition = place } }.Transform;
            }

            // The key holds length and sag, so bridges alike in both share a mesh. Whatever else
            // comes to change the shape must go into the key too.
            void Show(string name, Material material, Func<Mesh> build) =>
                new SceneObject(name, bridge.Transform)
                    .AddComponent<MeshRenderer>(r => (r.Mesh, r.Material, r.IsStatic) = (KeptAssets.Get($"{name} {length} {sag}", build), material, true));
        });
    }

    static Mesh BuildBoards(Transform bridge, List<Vector3> rope, float length)
    {
        var mesh = new MeshBuilder();
        // A fixed seed gives the same boards at each build.
        var dice = new Dice(23);
        var count = (int)(length / BoardSpacing);
        for (var i = 0; i < count; i++)
        {
            var (from, to) = (Local(i), Local(i + 1));
            var way = Vector3.Normalize(to - from);
            // Forward crossed with the X axis points up, square to the slope of this board.
            var up = Vector3.Cross(way, Vector3.UnitX);
            // Lifts the board by 0.07 m, so its top is 0.1 above the rope's middle: half of
            // Firmness, level with the upper side of what the wheels roll on.
            var pose = Poses.FromAxes((from + to) / 2 + up * (Firmness - BoardThickness) / 2, Vector3.UnitX, up, way);
            mesh.Paint = new Paint(new Vector3(dice.Next(0.7f, 0.95f)), 0.9f);
            mesh.Box(new Vector3(2 * HalfWidth + dice.Next(0.1f, 0.3f), BoardThickness, Vector3.Distance(from, to) - 0.04f),
                0.01f, pose, uvOffset: new Vector2(dice.Next(), dice.Next()), uvScale: 0.5f);
        }
        return mesh.ToMesh("Bridge boards");

        // Brings the point into the bridge's own space, without which a shared mesh would fit only
        // the place where it was first built.
        Vector3 Local(int board) => bridge.InverseTransformPoint(Bezier.GetPoint(rope, (float)board / count));
    }

    /// <summary>Thin ropes from the boards up to the handrails.</summary>
    static Mesh BuildTies(Transform bridge, float length, params ReadOnlySpan<(List<Vector3> Foot, List<Vector3> Rail)> sides)
    {
        const float spacing = 1.4f;
        var mesh = new MeshBuilder { Paint = new Paint(new Vector3(1), 0.9f) };
        var count = (int)(length / spacing);
        foreach (var (foot, rail) in sides)
            for (var i = 0; i <= count; i++)
            {
                var (from, to) = (bridge.InverseTransformPoint(Bezier.GetPoint(foot, (float)i / count)),
                    bridge.InverseTransformPoint(Bezier.GetPoint(rail, (float)i / count)));
                // The first and last ties are thick posts that reach below the rope and above the
                // rail; those between are thin rods. A length of 14 gives 10 steps, so 9 rods and
                // 2 posts a side.
                if (i > 0 && i < count) mesh.Rod(from, to, 0.018f, 6);
                else mesh.Beam(from - Vector3.UnitY * 0.5f, to + Vector3.UnitY * 0.15f, 0.12f, 0.12f, Vector3.UnitX);
            }
        return mesh.ToMesh("Bridge ties");
    }
}
