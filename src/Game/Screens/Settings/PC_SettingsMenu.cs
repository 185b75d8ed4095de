using System.Globalization;

namespace Brackenride;

/// <summary>The page for picture, sound and controls. What is set there holds at once, and lasts.</summary>
public sealed class PC_SettingsMenu : Component, ICancelHandler
{
    /// <summary>0 to 100.</summary>
    public Slider masterVolume = null!, musicVolume = null!, sfxVolume = null!;
    public Text masterVolumeText = null!, musicVolumeText = null!, sfxVolumeText = null!;
    public Toggle ghost = null!, fullScreen = null!;

    /// <summary>Run once, when the page closes.</summary>
    public Action? closeCallback;

    /// <summary>A screen's width and height in pixels.</summary>
    public sealed class ResolutionValue
    {
        public int w;
        public int h;
    }

    public void SetCloseCallback(Action? callback) => closeCallback = callback;

    public void CloseSettings() => SceneObject.SetActive(false);

    /// <summary>Works what is selected, for devices that the interface doesn't hear.</summary>
    public void OnSelectClicked()
    {
        if (EventSystem.Selected is { } selected) EventSystem.Tell<ISubmitHandler>(selected, static h => h.OnSubmit());
    }

    public bool OnCancel()
    {
        CloseSettings();
        return true;
    }

    /// <summary>Takes the settings as they are now, whoever changed them.</summary>
    public void OpenView()
    {
        Show(masterVolume, masterVolumeText, SoundController.GetMasterVolume());
        Show(musicVolume, musicVolumeText, SoundController.GetMusicVolume());
        Show(sfxVolume, sfxVolumeText, SoundController.GetSfxVolume());
        ghost.SetSilently(PlayerPrefsHelper.UseGhosts);
        fullScreen.SetSilently(PlayerPrefsHelper.UseFullscreen);
    }

    public void OnSoundSliderChanged(float _)
    {
        var sounds = SoundController.Instance;
        sounds?.SetMasterVolume(masterVolume.Value);
        sounds?.SetMusicVolume(musicVolume.Value);
        sounds?.SetSFXVolume(sfxVolume.Value);
        masterVolumeText.Value = Percent(masterVolume.Value);
        musicVolumeText.Value = Percent(musicVolume.Value);
        sfxVolumeText.Value = Percent(sfxVolume.Value);
    }

    /// <summary>Devices that can shake do so for those who see nothing but the game.</summary>
    public void SetFullscreen(bool isOn)
    {
        Display.IsFullScreen = PlayerPrefsHelper.UseFullscreen = isOn;
        VibrationManager.GetInstance().SetActive(isOn);
    }

    public void SetGhost(bool isOn) => PlayerPrefsHelper.UseGhosts = isOn;

    protected override void OnCreate()
    {
        foreach (var slider in (ReadOnlySpan<Slider>)[masterVolume, musicVolume, sfxVolume]) slider.Changed.Add(OnSoundSliderChanged);
        ghost.Changed.Add(SetGhost);
        fullScreen.Changed.Add(SetFullscreen);
    }

    protected override void OnEnable()
    {
        OpenView();
        TrackingControl.instance?.CurrentScreen = "menu_setting";
    }

    protected override void OnDisable()
    {
        Preferences.Save();
        var callback = closeCallback;
        closeCallback = null;
        callback?.Invoke();
    }

    /// <summary>Parts are shown only while nothing moves: under the player's hand they would flicker.</summary>
    static void Show(Slider slider, Text label, float volume)
    {
        slider.SetSilently(volume);
        label.Value = volume.ToString("0.#", CultureInfo.InvariantCulture);
    }

    static string Percent(float volume) => Helpers.FormatAmount((int)volume);
}
