namespace Brackenride;

/// <summary>A dash of white paint in the middle of a street.</summary>
static class LaneMark
{
    public static void Build(Workbenches work, Dice dice)
    {
        work.Plain.Paint = new Paint(0xF4F2EC, 0.8f);
        work.Plain.Box(new Vector3(0.16f, 0.1f, 2.2f), 0, Poses.At(Vector3.Zero));
    }
}
