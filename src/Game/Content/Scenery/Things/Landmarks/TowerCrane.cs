/*
 * Raises a lattice mast from 4 below the ground, then builds jib, head, stays, counterweight, cab,
 * rope and load as if the jib looked along +z. At the end all that came after the mast is turned
 * together, so its parts needn't know the angle.
 */
namespace Brackenride;

/// <summary>A yellow crane that turns high above a building site.</summary>
static class TowerCrane
{
    public static void Build(Workbenches work, Dice dice)
    {
        var crane = work.Plain;
        var (height, reach, turn) = (dice.Next(30, 44), dice.Next(20, 28), dice.Next(-70, 70));
        crane.Paint = new Paint(0xF2A92C, 0.6f);
        crane.AddLattice(Vector3.UnitY * -4, Vector3.UnitY * height, 1.7f);
        // Parts added before this stay put and parts added after it turn, so anything new for the
        // jib belongs between here and the Move.
        var mark = crane.Count;
        crane.AddLattice(new Vector3(0, height + 1.2f, -8), new Vector3(0, height + 1.2f, reach), 1.2f, 0.11f);
        crane.AddLattice(Vector3.UnitY * height, Vector3.UnitY * (height + 6), 1.1f, 0.11f);
        crane.Beam(new Vector3(0, height + 6, 0), new Vector3(0, height + 1.8f, reach * 0.7f), 0.08f, 0.08f, Vector3.UnitX, 0, splits: 1);
        crane.Beam(new Vector3(0, height + 6, 0), new Vector3(0, height + 1.8f, -7.5f), 0.08f, 0.08f, Vector3.UnitX, 0, splits: 1);
        crane.Paint = new Paint(0x9C9C98, 0.9f);
        crane.Box(new Vector3(1.6f, 2.6f, 2.2f), 0, Poses.At(new Vector3(0, height + 0.2f, -6.6f)));
        crane.Paint = new Paint(0xF4F1E8, 0.5f);
        crane.Box(new Vector3(1.3f, 1.8f, 1.5f), 0, Poses.At(new Vector3(1.3f, height + 0.4f, 0.6f)));
        crane.Paint = new Paint(0x3C3F44, 0.6f);
        var hook = reach * dice.Next(0.45f, 0.9f);
        var rope = dice.Next(8, 18);
        // The box is centred halfway down the rope. With the lowest crane, 30, and the longest
        // rope, 18, the load still hangs at 12.8.
        crane.Box(new Vector3(0.07f, rope, 0.07f), 0, Poses.At(new Vector3(0, height + 0.8f - rope / 2, hook)));
        crane.Paint = new Paint(0xC8402F, 0.7f);
        crane.Box(new Vector3(0.5f, 0.6f, 3), 0, Poses.At(new Vector3(0, height + 0.8f - rope, hook)));
        crane.Move(mark, Poses.At(Vector3.Zero, new Vector3(0, turn, 0)));
    }
}
