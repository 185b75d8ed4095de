namespace Brackenride;

public sealed partial class CallAdsManager
{
    /// <summary>Has no ads. What players would earn by one is simply given.</summary>
    public sealed class NoAdsPlatform : IAdsPlatform
    {
        public string? sceneName { get; set; }

        public bool ShowRewardVideo(string pos, Action? actionDone)
        {
            actionDone?.Invoke();
            return false;
        }
    }
}
