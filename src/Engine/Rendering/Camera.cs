namespace Brackenride.Engine;

/// <summary>An eye in the world. The enabled one with the highest <see cref="Depth"/> fills the window.</summary>
public sealed class Camera : Component
{
    /// <summary>Vertical, in degrees.</summary>
    public float FieldOfView { get; set; } = 44;

    public float Near { get; set; } = 0.1f;

    public float Far { get; set; } = 1000;

    /// <summary>One bit for each layer that it sees.</summary>
    public int CullingMask { get; set; } = -1;

    public float Depth { get; set; }

    /// <summary>Metres to what matters most in the picture: there shadows are finest.</summary>
    public float FocusDistance { get; set; } = 8.5f;

    public DepthOfField DepthOfField { get; set; } = DepthOfField.Ride;
}
