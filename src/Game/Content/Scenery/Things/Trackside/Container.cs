/*
 * Stacks containers, each modelled at the origin and then moved up to its layer. The corrugated
 * walls and the plain roof and corner posts live in two builders, so each container keeps two
 * marks and moves both parts by the same pose.
 */
namespace Brackenride;

/// <summary>Freight containers, one to three of them on each other.</summary>
static class Container
{
    static readonly Vector3 _size = new(2.44f, 2.6f, 6.1f);
    static readonly int[] _paints = [0xC8503A, 0x2F7FA8, 0x4E8A5A, 0xE0A83A, 0xB8B4AA, 0x8A4A6A];

    public static void Build(Workbenches work, Dice dice)
    {
        var (steel, plain) = (work[SceneryStuff.Corrugated], work.Plain);
        // The cast cuts off the fraction, which gives 1, 2 or 3.
        var count = (int)dice.Next(1, 3.99f);
        for (var i = 0; i < count; i++)
        {
            var (mark, plainMark) = (steel.Count, plain.Count);
            steel.Paint = plain.Paint = new Paint(dice.Pick(_paints), 0.8f);
            steel.AddWalls(Vector3.Zero, _size, window: 0.75f, storey: 5.2f);
            plain.Box(new Vector3(_size.X, 0.08f, _size.Z), 0, Poses.At(Vector3.UnitY * _size.Y));
            plain.Paint = plain.Paint.Shaded(0.8f);
            foreach (var z in (ReadOnlySpan<int>)[-1, 1])
                foreach (var x in (ReadOnlySpan<int>)[-1, 1])
                    plain.Box(new Vector3(0.14f, _size.Y, 0.14f), 0, Poses.At(new Vector3(x * _size.X / 2, _size.Y / 2, z * _size.Z / 2)));
            // Drawn once for both builders, or walls and posts would part. A layer is 2.65 high,
            // and the roof plate ends at 2.64, just below the next container.
            var pose = Poses.At(new Vector3(dice.Next(-0.15f, 0.15f), i * (_size.Y + 0.05f), dice.Next(-0.4f, 0.4f)), new Vector3(0, dice.Next(-4, 4), 0));
            steel.Move(mark, pose);
            plain.Move(plainMark, pose);
        }
    }
}
