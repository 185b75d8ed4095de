namespace Brackenride;

// What a bought level looks like. Everything waits until it is over.
public sealed partial class BikeUpgradeUI
{
    /// <summary>Seconds after the start at which the bike lights up and jumps, at which its bars follow, and at which all is over.</summary>
    const float UntilFlash = 0.5f, UntilBars = 1.1f, Length = 2.3f;

    /// <summary>How strongly the picture shakes as the bike jumps, and for how long.</summary>
    const float upgradeCameraIntensity = 2, upgradeCameraShakeTime = 0.5f;

    /// <summary>What would only distract.</summary>
    public SceneObject[] DisableDuringUpgradeCeremony = [];

    /// <summary>Flies in with the name of the paint that the level brings, or with the level itself.</summary>
    public SceneObject FlyByUpgradeGo = null!;
    public Text FlyByText = null!;

    public bool isUpgradeInProgress { get; private set; }

    /// <summary>Puts away what would only distract, and brings it back when the ceremony is over.</summary>
    public void SetActivityOfDisableCeremonyObjects(bool activate)
    {
        foreach (var part in DisableDuringUpgradeCeremony) part.SetActive(activate);
        if (!activate) return;
        isUpgradeInProgress = false;
        FlyByUpgradeGo.SetActive(false);
    }

    /// <summary>The bike lights up and jumps.</summary>
    public static void EnableParticleSystem()
    {
        GarageBike.Instance?.Flash();
        GarageBike.Instance?.Kick();
        var eye = MainMenuCameraHandler.Instance?.VirtualCameras[(int)MainMenuCameraState.UpgradeBikeCeremony];
        eye?.GetComponent<DollyCartCamera>()?.StartCameraShakeWithIntensityFor(upgradeCameraIntensity, upgradeCameraShakeTime);
    }

    /// <summary>Its bars follow.</summary>
    public void AnimateSlider()
    {
        bikeInfoBox.SetSlidersAccordingToController(Level, setUpgrades: false, 0);
        bikeInfoBox.SetLevelChangeParentActive(false, Level + 1, Level + 1);
    }

    /// <summary>The level is paid for.</summary>
    void UpgradeBike(string unlockType)
    {
        if (isUpgradeInProgress || Bikes.IsBikeAtMaxLevel(Ridden)) return;
        isUpgradeInProgress = true;
        var skin = Bikes.OnUpgradeBought(Ridden);
        TrackingControl.instance?.SendBikUpgradedEvent(Ridden.ToString(), unlockType, Level);
        if (!SceneObject.IsActive)
        {
            isUpgradeInProgress = false;
            return;
        }
        MainMenuUI.Instance?.SetMainMenuState(MainMenuState.UpgradeBikeCeremony);
        SetActivityOfDisableCeremonyObjects(false);
        SoundController.Instance?.PlayUpgradeBikeSound();
        if (skin >= 0) bikeCustomizationUI.SelectSkinWithId(skin);
        FlyByText.Value = skin >= 0 ? bikeCustomizationUI.CurrentSkin.DisplayName : $"Level {Level + 1}";
        FlyByUpgradeGo.SetActive(true);
        StartRoutine(Celebrate());
    }

    IEnumerator<Wait?> Celebrate()
    {
        yield return Wait.RealSeconds(UntilFlash);
        EnableParticleSystem();
        yield return Wait.RealSeconds(UntilBars - UntilFlash);
        AnimateSlider();
        yield return Wait.RealSeconds(Length - UntilBars);
        SetActivityOfDisableCeremonyObjects(true);
        MainMenuUI.Instance?.SetMainMenuState(MainMenuState.UpgradeBike);
        bikeUpgradeLevelPreview.Build();
        ShowSkin();
        ShowNextLevel();
    }
}
