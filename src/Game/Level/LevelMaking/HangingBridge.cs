namespace Brackenride;

/// <summary>Lets whoever lays out a level choose how deep a bridge hangs. It rests while the level is played.</summary>
public sealed class HangingBridge : Component
{
    /// <summary>What hangs.</summary>
    public Transform ScaleTransform = null!;

    /// <param name="scale">1 is as deep as it was made.</param>
    public void ScaleBridge(float scale) => ScaleTransform.LocalScale = ScaleTransform.LocalScale with { Y = scale };

    protected override void OnEnable() => Enabled = false;
}
