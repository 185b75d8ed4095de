namespace Brackenride;

/// <summary>Stands in for a service that isn't there: every player has found the game by himself, and what ads earn is of no concern.</summary>
public sealed class LocalAttribution : IAttribution
{
    public void IsEnabled(Action<bool> answer) => Tweens.Delay(0, () => answer(true)).InRealTime();

    public void GetAttribution(Action<AdjustAttribution> answer) => Tweens.Delay(0, () => answer(new AdjustAttribution("Organic"))).InRealTime();

    public void TrackAdRevenue(AdRevenue revenue) { }
}
