namespace Brackenride;

/// <summary>Hears of an ad that covers the game.</summary>
public interface IFullScreenAdListener : IAdListener
{
    void OnFailedToOpen(AdError error);
}
