namespace Brackenride;

/// <summary>Cars, parked along a street or written off long ago. They stand along z.</summary>
static class Car
{
    static readonly int[] _new = [0xD83A2C, 0xF4F4F2, 0x2F6FB0, 0x2B2F36, 0xF2B632, 0xB8C4CA], _old = [0x3E7A94, 0xB8442E, 0xC9A24A, 0x6E8A5A, 0xD8D0C0];

    public static void Build(Workbenches work, Dice dice) => Add(work, Matrix4x4.Identity, dice, isWreck: false);

    public static void BuildWreck(Workbenches work, Dice dice) => Add(work, Poses.At(new Vector3(0, -0.1f, 0), new Vector3(0, dice.Next(-25, 25), dice.Next(-4, 4))), dice);

    /// <summary>Three wrecks on top of each other.</summary>
    public static void BuildStack(Workbenches work, Dice dice)
    {
        for (var i = 0; i < 3; i++) Add(work, Poses.At(new Vector3(dice.Next(-0.2f, 0.2f), i * 1.05f, dice.Next(-0.3f, 0.3f)), new Vector3(dice.Next(-4, 4), dice.Next(-12, 12), dice.Next(-3, 3))), dice);
    }

    public static void Add(Workbenches work, Matrix4x4 pose, Dice dice, bool isWreck = true)
    {
        var car = work.Plain;
        var (mark, paint) = (car.Count, new Paint(dice.Pick(isWreck ? _old : _new), isWreck ? 0.6f : 0.25f));
        car.Paint = paint;
        // Seen from its side.
        var side = Poses.At(Vector3.Zero, new Vector3(0, 90, 0));
        car.Extrude([new(-2, 0.25f), new(2, 0.25f), new(2.05f, 0.75f), new(1.1f, 0.9f), new(-1.9f, 0.95f), new(-2.05f, 0.7f)], 1.7f, 0.06f, side);
        car.Paint = new Paint(0x34424A, 0.2f);
        car.Extrude([new(-1.5f, 0.9f), new(0.95f, 0.88f), new(0.35f, 1.36f), new(-1.1f, 1.38f)], 1.5f, 0.04f, side);
        car.Paint = isWreck ? new Paint(0x9A5A34, 0.95f) : paint;
        car.Box(new Vector3(1.4f, 0.06f, 1.5f), 0, Poses.At(new Vector3(0, 1.4f, 0.35f)));
        car.Paint = new Paint(0x2A2624, 0.9f);
        foreach (var z in (ReadOnlySpan<float>)[-1.25f, 1.25f]) car.Rod(new Vector3(-0.88f, 0.35f, z), new Vector3(0.88f, 0.35f, z), 0.34f, 10);
        car.Move(mark, pose);
    }
}
