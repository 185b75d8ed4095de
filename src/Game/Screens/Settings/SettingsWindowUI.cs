namespace Brackenride;

/// <summary>The part of the settings that is about the picture, with the hidden way to the developer menu.</summary>
public sealed class SettingsWindowUI : Component
{
    /// <summary>So many presses on the page's title open the developer menu.</summary>
    const int PressesToOpenCheats = 7;

    public CheatMenuUI cheatMenu = null!;

    public Toggle shadows = null!;

    internal Button Title = null!;

    int _openCheatMenuCount;

    public void OnUnlockAllLevelsButtonPressed()
    {
        if (++_openCheatMenuCount < PressesToOpenCheats) return;
        _openCheatMenuCount = 0;
        OpenCheatMenu();
    }

    public void OpenCheatMenu() => cheatMenu.SceneObject.SetActive(true);

    /// <summary>Starts from what the player sees: a slow machine may have gone without shadows that he wanted.</summary>
    public void OnGraphicsChanged()
    {
        PlayerPrefsHelper.UseShadows = Display.HasShadows = !Display.HasShadows;
        LevelController.Instance.SetShadowDistanceQualitySettings(menu: true);
    }

    public void CloseSettingsWindow() => SceneObject.SetActive(false);

    protected override void OnCreate()
    {
        Title.Clicked.Add(OnUnlockAllLevelsButtonPressed);
        shadows.Changed.Add(_ => OnGraphicsChanged());
    }

    protected override void OnEnable()
    {
        _openCheatMenuCount = 0;
        shadows.SetSilently(Display.HasShadows);
        cheatMenu.SceneObject.SetActive(false);
    }
}
