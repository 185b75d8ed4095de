namespace Brackenride;

/// <summary>
/// A blurred picture behind the pages that need no sharp garage, for menus whose cameras don't blur it themselves, as the game's own do.
/// It follows the menu's views.
/// </summary>
public sealed class BlurImageOptions : Component
{
    /// <summary>Seconds in which it comes or goes.</summary>
    public float blurTimeTillFinished = 0.3f;

    /// <summary>Above 0 it waits that long before it comes.</summary>
    public float blurStartTimeFromEnable;

    public CanvasGroup OwnCanvasGroup = null!;
    public Image BlurImage = null!;
    public Sprite? LevelSelectSprite, SettingsSprite, ShopSprite;

    Tween? _fading;

    /// <summary>While a level is played, it is hidden.</summary>
    public void AdjustBlurVisibility(MainMenuCameraState cameraState, MainMenuState menuState)
    {
        _fading?.Cancel();
        BlurImage.SceneObject.SetActive(menuState != MainMenuState.Null);
        if (menuState == MainMenuState.Null) return;
        var isWanted = cameraState is MainMenuCameraState.Levels or MainMenuCameraState.Settings or MainMenuCameraState.Shop or MainMenuCameraState.Tournament;
        if (isWanted && blurStartTimeFromEnable > 0) _fading = Tweens.Delay(blurTimeTillFinished, () => Fade(1)).For(this);
        else Fade(isWanted ? 1 : 0);
    }

    public void SetCorrectSprite(MainMenuCameraState cameraState) => BlurImage.Sprite = cameraState switch
    {
        MainMenuCameraState.Settings => SettingsSprite,
        MainMenuCameraState.Shop => ShopSprite,
        _ => LevelSelectSprite,
    };

    protected override void OnStart() => MainMenuCameraHandler.Instance?.OnMainMenuCameraStateChanged += Follow;

    void Follow(MainMenuCameraState view)
    {
        SetCorrectSprite(view);
        AdjustBlurVisibility(view, MainMenuUI.Instance?.state ?? MainMenuState.Null);
    }

    void Fade(float to) =>
        _fading = Tweens.Value(OwnCanvasGroup.Alpha, to, blurTimeTillFinished, alpha => OwnCanvasGroup.Alpha = alpha).For(this);
}
