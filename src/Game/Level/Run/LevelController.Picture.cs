namespace Brackenride;

// What the player has a say in about the picture.
public sealed partial class LevelController
{
    /// <summary>Where nothing else keeps the pace.</summary>
    const int TargetFrameRate = 90;

    /// <summary>What the player wanted when it was last asked. A machine that is too slow for shadows goes without them until he changes his mind.</summary>
    bool? _wantsShadows;

    /// <summary>Called when the player comes into a level or the menu, and when he has changed the settings.</summary>
    /// <param name="menu">The menu may be drawn in another way; so far it isn't.</param>
    public void SetShadowDistanceQualitySettings(bool menu)
    {
        var wantsShadows = PlayerPrefsHelper.UseShadows;
        if (wantsShadows != _wantsShadows) Display.HasShadows = wantsShadows;
        _wantsShadows = wantsShadows;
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
