namespace Brackenride;

/// <summary>Chooses the stand for a spot: by what it is there for, by its size, and by the country that the level lies in.</summary>
public sealed class LevelPlatformSelector : Component
{
    public StarPlatformType PlatformType;
    public PlatformContext platformContext;
    public bool ActivatePlatform = true, ActivateSupport = true;
    public LevelPlatform CurrentPlatform = null!;

    public enum StarPlatformType { None = 0, Small = 1, Medium = 2 }

    public enum PlatformContext { None = 0, Start = 1, Goal = 2, Crowd = 3 }

    public void Apply(LevelThemeSO themes, Theme theme) => CurrentPlatform.SetPlatform(ActivatePlatform, platformContext switch
    {
        PlatformContext.Start => themes.GetStartPlatformForTheme(theme, PlatformType),
        PlatformContext.Goal => themes.GetGoalPlatformForTheme(theme, PlatformType),
        PlatformContext.Crowd => themes.GetCrowdPlatformForTheme(theme, PlatformType),
        _ => null,
    }, ActivateSupport);
}
