namespace Brackenride;

/// <summary>Lets something jump when a button is pressed.</summary>
public sealed class TweenScale : Component
{
    /// <summary>The buttons that make it jump by themselves.</summary>
    public List<Button> activatorButtons = [];

    /// <summary>The size from which it comes back to its own.</summary>
    public float scale = 1.1f;

    public float duration = 0.2f;

    public EasingFunction.Ease tweenType = EasingFunction.Ease.EaseOutQuad;

    Tween? _jump;

    public void Activate()
    {
        _jump?.Cancel();
        Transform.LocalScale = new Vector3(scale);
        _jump = Tweens.Value(scale, 1, duration, size => Transform.LocalScale = new Vector3(size)).Ease(tweenType).For(this);
    }

    protected override void OnCreate()
    {
        foreach (var button in activatorButtons) button.Clicked.Add(Activate);
    }
}
