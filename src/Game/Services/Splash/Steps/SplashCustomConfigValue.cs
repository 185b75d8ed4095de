namespace Brackenride;

/// <summary>Which steps lead a player from the first page to the menu, for games that have some. The members are named as they are sent.</summary>
public sealed class SplashCustomConfigValue
{
    public enum SplashType { Age, Intro, Language, Reward }

    /// <summary>The ad after the last step.</summary>
    public enum CompleteAdsType { Inter, NA, InterImage, InterVideo, Appopen }

    public bool loadIntro;
    public int testSegment, timeoutMin;
    public CompleteAdsType completeAdsType;
    public List<SplashType> splashConfigs = [];
    public SelectAgeConfig selectAgeConfig = new();
    public IntroConfig introConfig = new();
    public List<string> completeIntroNative = [];

    public static SplashCustomConfigValue CreateDefault() => new()
    {
        timeoutMin = 12,
        testSegment = 1000,
        completeAdsType = CompleteAdsType.NA,
        splashConfigs = [SplashType.Intro],
        selectAgeConfig = new() { adsPosition = ["Temp1"] },
        introConfig = new()
        {
            delayShowClose = 5, nextTime = 4, delayShowButtonTime = 3, tutorialCount = 4,
            tipText = ["Temp1", "Temp2", "Temp3", "Temp4"],
            adsPosition = ["Tutorial_0", "Tutorial_1", "Tutorial_2", "Tutorial_3"],
        },
        completeIntroNative = ["complete_all_step", "complete_all_step_1"],
    };
}
