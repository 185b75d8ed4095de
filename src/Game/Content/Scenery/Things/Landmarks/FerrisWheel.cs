/*
 * Places everything about an axle 18.5 above the ground: slanting legs, two rims of straight
 * beams, spokes and sixteen cabins. The local At turns a cabin's number into a point on the wheel,
 * and rims, spokes and cabins all use it, so they meet at the same angles.
 */
namespace Brackenride;

/// <summary>A big wheel with coloured cabins.</summary>
static class FerrisWheel
{
    static readonly int[] _cabins = [0xE8503A, 0xF6C23A, 0x2FA6B4, 0xF4F1E8, 0x7A6AC0];

    public static void Build(Workbenches work, Dice dice)
    {
        const int cabins = 16;
        const float radius = 15, hub = 18.5f;
        var wheel = work.Plain;
        var axle = new Vector3(0, hub, 0);
        wheel.Paint = new Paint(0xF6F8FA, 0.4f);
        foreach (var x in (ReadOnlySpan<float>)[-1.6f, 1.6f])
        {
            foreach (var z in (ReadOnlySpan<int>)[-1, 1])
                wheel.Beam(new Vector3(x * 2.4f, -3, z * 8), axle + Vector3.UnitX * x, 0.5f, 0.5f, Vector3.UnitX, 0, splits: 1);
            // The last beam ends at At(16), a full turn and so the same place as At(0), which
            // closes the rim.
            for (var i = 0; i < cabins; i++) wheel.Beam(At(i, radius, x), At(i + 1, radius, x), 0.22f, 0.22f, Vector3.UnitX, 0, splits: 1);
        }
        wheel.Rod(axle - Vector3.UnitX * 2.2f, axle + Vector3.UnitX * 2.2f, 0.8f, 8);
        for (var i = 0; i < cabins; i++)
        {
            // Set anew in each round, since the cabin before has left its own colour.
            wheel.Paint = new Paint(0xF6F8FA, 0.4f);
            wheel.Beam(axle, At(i, radius, i % 2 == 0 ? 1.2f : -1.2f), 0.1f, 0.1f, Vector3.UnitX, 0, splits: 1);
            wheel.Paint = new Paint(_cabins[i % _cabins.Length], 0.5f);
            wheel.Box(new Vector3(2.2f, 2, 2), 0, Poses.At(At(i, radius, 0) - Vector3.UnitY * 1.4f));
        }

        Vector3 At(int cabin, float away, float x)
        {
            var (sin, cos) = MathF.SinCos(cabin * MathF.Tau / cabins);
            return axle + new Vector3(x, sin * away, cos * away);
        }
    }
}
