/*
 * Builds a fishing boat on the shared hull, with its bow towards +Z: deck, cabin, mast, booms,
 * nets and flag. Heights count from the water at 0, and each part is placed by numbers that have
 * to fit the one it stands on.
 */
namespace Brackenride;

/// <summary>A cutter that comes home with its nets.</summary>
static class FishingBoat
{
    static readonly int[] _paints = [0xC8402F, 0x2F6F94, 0x2E7A5E, 0xE8A83A];

    public static void Build(Workbenches work, Dice dice)
    {
        var boat = work.Plain;
        BoatHull.Add(boat, 9, 3, 1.7f, dice.Pick(_paints));
        boat.Paint = new Paint(0xC8A070, 0.8f);
        boat.Box(new Vector3(2, 0.1f, 6.4f), 0, Poses.At(new Vector3(0, 1.1f, -0.2f)));
        boat.Paint = new Paint(0xFBF7EE, 0.7f);
        boat.Box(new Vector3(1.7f, 2.1f, 2), 0.08f, Poses.At(new Vector3(0, 2.1f, 1)));
        boat.Box(new Vector3(2, 0.14f, 2.5f), 0, Poses.At(new Vector3(0, 3.2f, 1.1f)));
        boat.Paint = new Paint(0x2C4250, 0.2f);
        // A single box makes the windows of both sides: it is 1.76 wide against the cabin's 1.7,
        // so 0.03 of it shows left and right. The next box does the same for the front, which lies
        // at z 2.
        boat.Box(new Vector3(1.76f, 0.7f, 1.5f), 0, Poses.At(new Vector3(0, 2.5f, 1)));
        boat.Box(new Vector3(1.3f, 0.7f, 0.1f), 0, Poses.At(new Vector3(0, 2.5f, 2.02f)));
        boat.Paint = new Paint(0x4A4E54, 0.6f);
        boat.Rod(new Vector3(0, 3.2f, 0.3f), new Vector3(0, 6.6f, 0.3f), 0.08f, 5);
        // The booms spread outwards and aft, and the nets further down start near their ends, so
        // the two have to be moved together.
        foreach (var side in (ReadOnlySpan<int>)[-1, 1]) boat.Rod(new Vector3(0, 2.4f, -0.2f), new Vector3(side * 1.9f, 5.4f, -2.4f), 0.05f, 4);
        // The nets hang from the booms to dry.
        boat.Paint = new Paint(0x3E8E8A, 0.95f);
        // The last number is the radius at the lower end, so each net widens from 0.08 to 0.36.
        foreach (var side in (ReadOnlySpan<int>)[-1, 1]) boat.Rod(new Vector3(side * 1.7f, 5, -2.2f), new Vector3(side * 0.7f, 1.3f, -2.7f), 0.08f, 6, 0.36f);
        boat.Paint = new Paint(dice.Pick([0xE8502E, 0xF2B632]), 0.8f);
        boat.Box(new Vector3(0.03f, 0.5f, 0.9f), 0, Poses.At(new Vector3(0, 6.3f, -0.2f)));
    }
}
