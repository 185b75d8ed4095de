/*
 * Puts two to four bicycles in a row, half a metre apart, into the shared plain mesh. Build draws
 * place, lean, colour and basket for each. Add then models it upright along x with the wheels on
 * the ground, and moves it to its pose as a whole.
 */
namespace Brackenride;

/// <summary>Bicycles side by side, left by those who came to watch.</summary>
static class Bicycles
{
    static readonly int[] _frames = [0xD8432F, 0x2E8C9A, 0xF2B632, 0x3A4A66, 0x6E9A50, 0xF4EEE0];

    public static void Build(Workbenches work, Dice dice)
    {
        // The cast cuts off the fraction, so this gives 2, 3 or 4. Places count from the middle:
        // three bicycles stand at -0.5, 0 and 0.5.
        var count = (int)dice.Next(2, 4.99f);
        for (var i = 0; i < count; i++)
            Add(work.Plain, Poses.At(new Vector3((i - (count - 1) / 2f) * 0.5f, 0, dice.Next(-0.2f, 0.2f)),
                new Vector3(dice.Next(8, 13), 90 + dice.Next(-6, 6), 0)), new Paint(dice.Pick(_frames), 0.4f), dice.Next() < 0.4f);
    }

    static void Add(MeshBuilder bicycle, Matrix4x4 pose, Paint frame, bool hasBasket)
    {
        const float radius = 0.33f;
        Vector3 rear = new(-0.52f, radius, 0), front = new(0.52f, radius, 0), pedals = new(-0.1f, 0.28f, 0),
            saddle = new(-0.24f, 0.88f, 0), head = new(0.34f, 0.84f, 0);
        // What is added from here on is moved at the end, while everything already in the mesh
        // stays where it is.
        var mark = bicycle.Count;
        bicycle.Paint = new Paint(0x2A2A2E, 0.9f);
        // The profile ends where it began, which makes a closed ring of 0.05 by 0.04 and not a
        // disc. The turn by 90 degrees lays its axle across the bicycle.
        foreach (var hub in (ReadOnlySpan<Vector3>)[rear, front])
            bicycle.Lathe([new(radius, -0.02f), new(radius, 0.02f), new(radius - 0.05f, 0.02f), new(radius - 0.05f, -0.02f), new(radius, -0.02f)],
                Poses.At(hub, new Vector3(90, 0, 0)), 14);
        bicycle.Box(new Vector3(0.26f, 0.06f, 0.13f), 0, Poses.At(saddle + Vector3.UnitY * 0.06f));
        bicycle.Tube([head + new Vector3(-0.12f, 0.18f, -0.26f), head + new Vector3(0.02f, 0.2f, -0.1f),
            head + new Vector3(0.02f, 0.2f, 0.1f), head + new Vector3(-0.12f, 0.18f, 0.26f)], 0.018f, 4);
        bicycle.Paint = frame;
        foreach (var (from, to) in (ReadOnlySpan<(Vector3, Vector3)>)[(pedals, saddle), (pedals, head), (saddle with { X = -0.22f, Y = 0.78f }, head),
            (rear, pedals), (rear, saddle with { Y = 0.76f }), (front, head + Vector3.UnitY * 0.2f)])
            bicycle.Rod(from, to, 0.02f, 4);
        if (hasBasket)
        {
            bicycle.Paint = new Paint(0xB88A54, 0.9f);
            bicycle.Box(new Vector3(0.26f, 0.2f, 0.32f), 0, Poses.At(head + new Vector3(0.2f, 0.1f, 0)));
        }
        bicycle.Move(mark, pose);
    }
}
