namespace Brackenride;

/// <summary>Turns for ever: mills, fans, saws.</summary>
public sealed class AutoRotate : Component
{
    /// <summary>Degrees a second.</summary>
    public float velocity = 50;

    protected override void OnUpdate() => Transform.EulerAngles += new Vector3(0, 0, velocity * Time.Delta);
}
