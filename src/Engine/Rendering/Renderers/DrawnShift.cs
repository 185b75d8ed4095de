namespace Brackenride.Engine;

/// <summary>Moves the picture of several renderers as one, while their objects stay where they are.</summary>
public sealed class DrawnShift
{
    /// <summary>Applied after each object's own place in the world.</summary>
    public Matrix4x4 Matrix { get; set; } = Matrix4x4.Identity;
}
