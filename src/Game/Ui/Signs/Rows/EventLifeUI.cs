/*
 * Shows one chance as a light that fades and grows when it is lost; SetStatusNode decides, and
 * ShowLoss draws each moment.
 */
namespace Brackenride;

/// <summary>One of several chances: it shines until it is lost.</summary>
public sealed class EventLifeUI : Component
{
    const float SecondsToLose = 0.35f, LargestSize = 1.7f;

    internal CanvasGroup Light = null!;

    bool _isActive = true;

    public void SetStatusNode(bool isActive)
    {
        // EventLivesUI passes on the state of each chance in use at every call; without this
        // check, chances lost earlier would play their loss again.
        if (_isActive == isActive) return;
        _isActive = isActive;
        if (isActive) ShowLoss(0);
        else Tweens.Value(0, 1, SecondsToLose, ShowLoss).For(this);
    }

    void ShowLoss(float share)
    {
        Light.Alpha = 1 - share;
        Light.Transform.LocalScale = new Vector3(float.Lerp(1, LargestSize, share));
    }
}
