namespace Brackenride;

/// <summary>An ad that covers the game, once.</summary>
public interface IFullScreenAd
{
    AdResponse Response { get; }

    /// <summary>False when it was shown or has got too old.</summary>
    bool CanShow { get; }

    /// <param name="rewarded">The player has watched enough of it. That can come before or after the end.</param>
    void Show(IFullScreenAdListener listener, Action<AdReward>? rewarded);

    void Destroy();
}
