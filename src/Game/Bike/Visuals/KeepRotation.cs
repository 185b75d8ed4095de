namespace Brackenride;

/// <summary>Stays upright whatever it hangs on does.</summary>
public sealed class KeepRotation : Component
{
    protected override void OnUpdate() => Transform.Rotation = Quaternion.Identity;
}
