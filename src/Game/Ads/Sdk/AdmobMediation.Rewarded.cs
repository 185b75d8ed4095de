namespace Brackenride;

public sealed partial class AdmobMediation
{
    readonly RewardedControl _rewarded;

    public bool IsRWReady => _rewarded.IsReady;

    public void InitializeRewarded() => _rewarded.Initialize();

    /// <summary>Brings another ad in place of the one that is there.</summary>
    public void LoadRewarded() => _rewarded.Load();

    public void ShowRewarded() => _rewarded.Show();

    sealed class RewardedControl(string id) : FullScreenAdControl(AdKind.Rewarded, id)
    {
        protected override string InitializedText => "Initialize Rewarded";

        /// <summary>The game pays in its next frame, be the ad still there or not.</summary>
        protected override void OnRewarded(AdReward reward)
        {
            Log.Info(AdKind.Rewarded.Tag + " Received Reward");
            AdsManager.Ins?.isGetReward = true;
            AdKind.Rewarded.Events.OnPlayerReceivedReward.Raise(Id, reward);
        }
    }
}
