namespace Brackenride;

/// <summary>Hears of an ad that has its place beside the game. The network can also load a new one by itself.</summary>
public interface IAdViewListener : IAdListener
{
    void OnLoaded(AdResponse response);

    void OnLoadFailed(AdError error);
}
