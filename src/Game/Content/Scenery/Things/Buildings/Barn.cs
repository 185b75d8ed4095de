/*
 * Builds a barn whose length runs along X: a body with a bent roof line, a roof laid over it, and
 * white beams with a hatch on the +X gable. Body and roof are outlines drawn across the barn and
 * extruded, and both use the same turn. The local Bar draws on the gable in flat coordinates, so
 * front must be set before its first call.
 */
namespace Brackenride;

/// <summary>A red barn with white beams.</summary>
static class Barn
{
    public static void Build(Workbenches work, Dice dice)
    {
        const float half = 4, eaves = 3.4f, knee = 5.8f, ridge = 7.4f, cellar = 1.5f;
        var barn = work.Plain;
        var length = dice.Next(10, 14);
        barn.Paint = new Paint(dice.Pick([0xB23A2A, 0xA83428, 0xBE4A32]), 0.9f);
        // Its gable looks at the track.
        var turned = Poses.At(Vector3.Zero, new Vector3(0, 90, 0));
        // The wall goes 1.5 below the ground, so that the barn still meets it on a slope.
        barn.Extrude([new(-half, -cellar), new(half, -cellar), new(half, eaves), new(half * 0.68f, knee),
            new(0, ridge), new(-half * 0.68f, knee), new(-half, eaves)], length, 0, turned);
        barn.Paint = new Paint(0x77706C, 0.8f);
        // The outline runs along the underside from one eave to the other and comes back 0.35
        // higher along the top. One more unit of length lets the roof jut out by 0.5 at each end.
        barn.Extrude([new(-half - 0.5f, eaves - 0.5f), new(-half * 0.7f, knee + 0.1f),
            new(0, ridge + 0.1f), new(half * 0.7f, knee + 0.1f), new(half + 0.5f, eaves - 0.5f),
            new(half + 0.5f, eaves - 0.15f), new(half * 0.7f, knee + 0.45f), new(0, ridge + 0.45f),
            new(-half * 0.7f, knee + 0.45f), new(-half - 0.5f, eaves - 0.15f)], length + 1, 0, turned);

        barn.Paint = new Paint(0xF6F1E6, 0.9f);
        // Half of a beam's thickness of 0.12, so the beams lie with their backs against the wall.
        var front = length / 2 + 0.06f;
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            Bar(new(side * 1.6f, 0), new(side * 1.6f, 3));
            Bar(new(side * (half - 0.1f), 0), new(side * (half - 0.1f), eaves));
            Bar(new(0, 0), new(side * 1.6f, 3));
            Bar(new(side * (half - 0.1f), eaves), new(side * half * 0.66f, knee));
            Bar(new(side * half * 0.66f, knee), new(0, ridge - 0.1f));
        }
        Bar(new(-1.7f, 3), new(1.7f, 3));
        Bar(new(-half, eaves), new(half, eaves));
        barn.Box(new Vector3(0.1f, 1.3f, 1.3f), 0, Poses.At(new Vector3(front, 5, 0)));
        barn.Paint = new Paint(0x3A2C28, 0.9f);
        // The dark hatch is 0.14 thick and its white frame 0.1, so it stands out by 0.02 and is
        // not hidden in the frame.
        barn.Box(new Vector3(0.14f, 1, 1), 0, Poses.At(new Vector3(front, 5, 0)));

        // X goes across the gable and Y up, so (1.6, 3) becomes (front, 3, 1.6).
        void Bar(Vector2 from, Vector2 to) =>
            barn.Beam(new Vector3(front, from.Y, from.X), new Vector3(front, to.Y, to.X), 0.12f, 0.24f, Vector3.UnitX, 0, splits: 1);
    }
}
