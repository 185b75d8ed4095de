/*
 * Draws one level as a coloured marker and reports to the bike's page when the player clicks it or
 * reaches it by keys. BikeUpgradeLevelPreview gives it its page and number first, then tells it
 * whether it is reached and whether it pulses. Each change of colour goes through Paint, which
 * also colours the frame of the paint's badge if there is one.
 */
namespace Brackenride;

/// <summary>One level in the row of a bike's levels. Keys and pad look at it by going there.</summary>
public sealed class BikeUpgradePreviewSingle : Component, IPointerClickHandler, ISelectHandler
{
    /// <summary>Seconds from one colour to the other.</summary>
    const float timeFromColorToColor = 0.6f;

    static readonly Vector4 _reached = Palette.Coral, _ahead = Colors.Rgba(0x44547C), _low = Colors.Rgba(0x9A7A3A);

    public Panel OwnImage = null!;
    public Selectable OwnButton = null!;

    public Text Number = null!;

    BikeUpgradeUI _page = null!;
    BikeUpgradeBigUI? _bigLevel;
    bool _shouldAnimate, _isReached;
    float _since;

    /// <summary>Counted from 0.</summary>
    public int ownLevel { get; private set; } = -1;

    public void AddBikeUpgradeReference(BikeUpgradeUI page, int level) => (_page, ownLevel) = (page, level);

    /// <summary>Shows the paint that comes with the level.</summary>
    public void AddConnectedLevel(BikeUpgradeBigUI badge) => _bigLevel = badge;

    /// <summary>
    /// Call this before AnimateNextLevel, which falls back on the state kept here when the pulse
    /// ends.
    /// </summary>
    public void ColorConnectedImage(bool isReached)
    {
        _isReached = isReached;
        Number.Color = isReached ? Palette.Cream : Skin.Faint;
        Paint(isReached ? _reached : _ahead);
    }

    /// <summary>Until it is reached, or pulses.</summary>
    public void ColorToPreview() => Paint(Palette.Gold);

    /// <summary>
    /// Starting anew resets the clock, so markers started together pulse in step.
    /// </summary>
    public void AnimateNextLevel(bool animate)
    {
        (_shouldAnimate, _since) = (animate, Time.RealNow);
        if (!animate) Paint(_isReached ? _reached : _ahead);
    }

    public void SetIsNavigationSelectable(bool selectable) => OwnButton.IsReachedByKeys = selectable;

    public void SelectNavigationButton() => OwnButton.Select();

    public void OnPreviewClicked() => _page.OnPreviewLevelClicked(ownLevel);

    public void OnPointerClick(PointerEvent pointer)
    {
        SoundController.Instance?.PlayUiSound(UiSound.Button);
        OnPreviewClicked();
    }

    public void OnSelect(PointerEvent? by)
    {
        // A selection with a pointer event is left to OnPointerClick, else one click would report
        // the level twice. A missing InputManager counts as no mouse.
        if (by is null && InputManager.Instance is not { lastInputDevice.Kind: DeviceKind.Mouse }) OnPreviewClicked();
    }

    public void OnDeselect() { }

    protected override void OnUpdate()
    {
        // The cosine swings the share smoothly between 0 and 1: _low at 0 s, halfway at 0.3 s,
        // gold at 0.6 s, _low again at 1.2 s.
        if (_shouldAnimate) Paint(Vector4.Lerp(_low, Palette.Gold, 0.5f - 0.5f * MathF.Cos((Time.RealNow - _since) / timeFromColorToColor * MathF.PI)));
    }

    void Paint(Vector4 color)
    {
        OwnImage.Color = color;
        _bigLevel?.ColorImage(color);
    }
}
