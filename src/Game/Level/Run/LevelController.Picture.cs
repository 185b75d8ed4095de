namespace Brackenride;

// What the player has a say in about the picture.
public sealed partial class LevelController
{
    /// <summary>Where nothing else keeps the pace.</summary>
    const int TargetFrameRate = 90;

    /// <summary>Called when the player comes into a level or the menu, and when he has changed the settings.</summary>
    /// <param name="menu">The menu may be drawn in another way; so far it isn't.</param>
    public void SetShadowDistanceQualitySettings(bool menu)
    {
        Display.HasShadows = PlayerPrefsHelper.UseShadows;
        // Until he says otherwise, no picture is torn.
        Display.WaitsForScreen = PlayerPrefsHelper.UseVsync || !Preferences.HasKey("UseVsync");
        Display.MostFramesPerSecond = Display.WaitsForScreen ? 0 : TargetFrameRate;
    }

    void SetUpPicture()
    {
        if (!PlayerPrefsHelper.IsUseShadowsSet) PlayerPrefsHelper.UseShadows = true;
        SetShadowDistanceQualitySettings(menu: false);
    }
}
