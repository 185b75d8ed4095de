namespace Brackenride;

public sealed partial class AdmobMediation
{
    /// <summary>Seconds of game time after one of these ads in which there is no other.</summary>
    const float SecondsOfPeace = 5;

    readonly AppOpenControl _appOpen;

    /// <summary>An ad is there, and the last one is long enough ago.</summary>
    public bool IsAppOpenReady => _appOpen.IsReady && !IsOpenAdsJustClosed;

    /// <summary>One covers the game, or has done so a moment ago.</summary>
    public bool IsOpenAdsJustClosed => _appOpen.IsJustOpened;

    public void InitializeAppOpen() => _appOpen.Initialize();

    /// <summary>Brings another ad in place of the one that is there.</summary>
    public void LoadAppOpen() => _appOpen.Load();

    public void ShowAppOpen() => _appOpen.Show();

    /// <summary>Ads at the start and on every return. The game stands still behind them.</summary>
    sealed class AppOpenControl(string id) : FullScreenAdControl(AdKind.AppOpen, id)
    {
        public bool IsJustOpened { get; private set; }

        protected override string InitializedText => "Initialize App Open";

        public override void Show()
        {
            if (!IsReady) return;
            IsJustOpened = true;
            TimeScale.Set(this, 0);
            base.Show();
        }

        /// <summary>Without an ad there is nothing to wait for.</summary>
        public override void OnFailedToOpen(AdError error)
        {
            EndPause();
            IsJustOpened = false;
            base.OnFailedToOpen(error);
        }

        protected override void OnHidden()
        {
            EndPause();
            TweenShortcuts.TweenDelay(SecondsOfPeace, () => IsJustOpened = false);
        }

        void EndPause() => TimeScale.Release(this);
    }
}
