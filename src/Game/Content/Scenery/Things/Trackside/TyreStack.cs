/*
 * Turns one shared tyre section round an upright axis for each tyre and stacks them with small
 * random shifts. Pile sets a stack of two to four beside a lower one; Add is also open to others
 * that need tyres in their own mesh.
 */
namespace Brackenride;

/// <summary>Old tyres, painted and piled up beside a track.</summary>
static class TyreStack
{
    const float Radius = 0.34f, Width = 0.2f;
    static readonly int[] _colors = [0xEDE7DB, 0x2B2A2C, 0xC93B2C, 0x2B2A2C];

    /// <summary>Flat where it rolls, open where the rim was.</summary>
    static readonly Vector2[] _section = [.. Enumerable.Range(0, 11).Select(static i =>
    {
        // Eleven points for ten steps: the remainder makes the last equal the first, which closes
        // the section.
        var (sin, cos) = MathF.SinCos(i % 10 * MathF.Tau / 10);
        // The section spans 0.15 to 0.34 from the axle, the outer edge being Radius.
        return new Vector2(Radius - 0.095f + 0.095f * Flattened(cos, 0.6f), Width / 2 * Flattened(sin, 0.8f));

        // Powers below 1 push values outwards, 0.5 to about 0.66, which squares the circle off.
        // The sign is put back afterwards, as Pow gives NaN for negative values here.
        static float Flattened(float value, float power) => MathF.CopySign(MathF.Pow(MathF.Abs(value), power), value);
    })];

    /// <summary>A high stack and a lower one.</summary>
    public static void Pile(Workbenches work, Dice dice)
    {
        var count = (int)dice.Next(2, 5);
        Add(work.Plain, Vector3.Zero, count, dice);
        // Gives two tyres beside a stack of three, and one beside two or four.
        Add(work.Plain, new Vector3(-0.4f, 0, 0.8f), 1 + count % 2, dice);
    }

    public static void Add(MeshBuilder tyres, Vector3 ground, int count, Dice dice)
    {
        var first = (int)(dice.Next() * _colors.Length);
        for (var i = 0; i < count; i++)
        {
            tyres.Paint = new Paint(_colors[(first + i) % _colors.Length], 0.75f);
            // Half a width lifts the lowest tyre onto the ground: the centres lie at 0.1, 0.3,
            // 0.5.
            var place = ground + new Vector3(dice.Next(-0.03f, 0.03f), (i + 0.5f) * Width, dice.Next(-0.03f, 0.03f));
            var mark = tyres.Count;
            tyres.Lathe(_section, Poses.At(place, new Vector3(dice.Next(-2, 2), dice.Next(0, 360), 0)), 16, 60);
            foreach (ref var corner in tyres.From(mark))
            {
                // Measured from the tyre's own centre, as the corners are already in place; those
                // within 0.204 get the low fourth component, the rest 0.85.
                var inwards = new Vector2(corner.Position.X - place.X, corner.Position.Z - place.Z).Length();
                corner.Color = corner.Color with { W = inwards < Radius * 0.6f ? 0.25f : 0.85f };
            }
        }
    }
}
