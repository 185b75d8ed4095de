namespace Brackenride;

/// <summary>What all steps before the menu can have.</summary>
public abstract class SplashBaseConfig
{
    /// <summary>Names of the places for ads.</summary>
    public List<string> adsPosition = [];
}
