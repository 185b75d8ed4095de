namespace Brackenride;

/// <summary>The space in which a level's objects notice the bike.</summary>
static class Triggers
{
    const float GateHeight = 30;

    /// <param name="height">Of the box's middle above the object.</param>
    public static void AddTrigger(this SceneObject holder, Vector3 size, float height) =>
        holder.AddComponent<BoxCollider>(c => (c.IsTrigger, c.Size, c.Center) = (true, size, new Vector3(0, height, 0)));

    /// <summary>High enough that nobody flies over it.</summary>
    public static void AddGateTrigger(this SceneObject gate) => gate.AddTrigger(new Vector3(4, GateHeight, 0.5f), GateHeight / 2 - 1);
}
