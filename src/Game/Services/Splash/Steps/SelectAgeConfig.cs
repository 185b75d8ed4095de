namespace Brackenride;

/// <summary>The step that asks how old the player is.</summary>
public sealed class SelectAgeConfig : SplashBaseConfig
{
    /// <summary>What leads on.</summary>
    public enum NextType { AnyClick, ClickPolicy }

    public int nextTime;
    public float delayShowButtonTime;
    public NextType nextType;
}
