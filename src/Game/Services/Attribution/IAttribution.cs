namespace Brackenride;

/// <summary>A service that knows which advertisement has brought a player to the game. It answers later, on the game's own thread.</summary>
public interface IAttribution
{
    void IsEnabled(Action<bool> answer);

    void GetAttribution(Action<AdjustAttribution> answer);

    /// <summary>Tells it what an ad in the game has earned.</summary>
    void TrackAdRevenue(AdRevenue revenue);
}
