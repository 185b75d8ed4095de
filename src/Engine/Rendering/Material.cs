namespace Brackenride.Engine;

/// <summary>How a surface looks: its paint, and how it takes the light.</summary>
public sealed class Material(string name) : EngineObject
{
    public string Name { get; } = name;

    public Vector4 Color { get; set; } = Vector4.One;

    public override void Destroy()
    {
        if (!IsDestroyed) FrameLoop.DestroyAtEndOfFrame(this);
    }

    public override void DestroyNow() => IsDestroyed = true;
}
