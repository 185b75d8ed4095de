/*
 * Sets three pieces in a row along z, 1.62 apart and 1.55 long, which leaves gaps of about 0.07.
 * Their profile starts at -0.1, so that no light shows beneath them on uneven ground.
 */
namespace Brackenride;

/// <summary>Barriers of concrete, as they stand round building sites.</summary>
static class Barrier
{
    public static void Build(Workbenches work, Dice dice)
    {
        var barrier = work.Plain;
        for (var i = 0; i < 3; i++)
        {
            barrier.Paint = i % 2 == 0 ? new Paint(0xF4F0E8, 0.9f) : new Paint(0xE8603A, 0.8f);
            barrier.Extrude([new(-0.3f, -0.1f), new(0.3f, -0.1f), new(0.26f, 0.25f), new(0.1f, 0.45f),
                new(0.08f, 0.88f), new(-0.08f, 0.88f), new(-0.1f, 0.45f), new(-0.26f, 0.25f)],
                1.55f, 0, Poses.At(new Vector3(dice.Next(-0.08f, 0.08f), 0, (i - 1) * 1.62f), new Vector3(0, dice.Next(-3, 3), 0)));
        }
    }
}
