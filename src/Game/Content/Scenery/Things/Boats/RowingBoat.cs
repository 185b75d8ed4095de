/*
 * Puts benches and oars into the shared hull, sized so that they stay within its width of 1.5.
 */
namespace Brackenride;

/// <summary>A boat with two benches and its oars laid in.</summary>
static class RowingBoat
{
    static readonly int[] _paints = [0xC8503A, 0x2F8FA8, 0xF0E8D6, 0x4E8A5A];

    public static void Build(Workbenches work, Dice dice)
    {
        var boat = work.Plain;
        BoatHull.Add(boat, 4.2f, 1.5f, 0.55f, dice.Pick(_paints));
        boat.Paint = new Paint(0xD9B27E, 0.8f);
        foreach (var z in (ReadOnlySpan<float>)[-0.9f, 0.5f]) boat.Box(new Vector3(1.3f, 0.07f, 0.3f), 0, Poses.At(new Vector3(0, 0.5f, z)));
        // The oars run lengthwise just above the benches, whose tops lie at 0.535, so raising a
        // bench means raising these too.
        foreach (var x in (ReadOnlySpan<float>)[-0.3f, 0.35f])
            boat.Beam(new Vector3(x, 0.56f, -1.6f), new Vector3(x, 0.62f, 1.3f), 0.06f, 0.05f, Vector3.UnitX, 0, splits: 1);
    }
}
