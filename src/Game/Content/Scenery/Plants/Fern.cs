/*
 * Borrows the palm's fronds for a fern: builds them large around the origin, shrinks them, then
 * tints them.
 */
namespace Brackenride;

/// <summary>A fern as wide as a man's stride, built like a palm's crown.</summary>
static class Fern
{
    static readonly int[] _greens = [0x6E9A3E, 0x84A848, 0xA8A44A, 0x5E8C40];

    public static void Build(Workbenches work, Dice dice)
    {
        const float size = 0.24f;
        var (leaves, tint) = (work[SceneryStuff.Fronds], Colors.Rgb(dice.Pick(_greens)));
        var mark = leaves.Count;
        var count = work.IsFine ? 11 : 6;
        for (var i = 0; i < count; i++)
            PalmTree.AddFrond(leaves, Vector3.Zero, i * 2.4f + dice.Next(-0.3f, 0.3f), dice.Next(2.6f, 3.6f), dice.Next(0.75f, 1.15f), dice.Next(0.8f, 1));
        // Scaling works about the origin, where the fronds start, so it must come before any move.
        // The mark spares earlier plants on the same bench.
        leaves.Move(mark, Matrix4x4.CreateScale(size));
        foreach (ref var corner in leaves.From(mark)) corner.Color *= new Vector4(tint, 1);
    }
}
