namespace Brackenride;

/// <summary>The step that tells a new player what the game is about, page by page.</summary>
public sealed class IntroConfig : SplashBaseConfig
{
    public int delayShowButtonTime, tutorialCount, delayShowClose, nextTime;

    /// <summary>Pages follow each other without a click.</summary>
    public bool isAutoNext;

    public List<string> tipText = [];
}
