namespace Brackenride;

/// <summary>The bike that somebody rides.</summary>
public sealed class BikeController : Component
{
    /// <summary>Degrees about the vertical axis.</summary>
    public float currentYRotation;

    public Vector3 Position => Transform.Position;
}
