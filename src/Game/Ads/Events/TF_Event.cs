namespace Brackenride;

/// <summary>Where the services tell each other, and those who look into them, what goes on. All of it happens on the game's own thread.</summary>
public static class TF_Event
{
    /// <summary>How far the settings from afar have come.</summary>
    public static Listeners<string> FB_UpdateStatus { get; } = new();

    /// <summary>What became of the game's own wishes, one status for each kind of ad.</summary>
    public static class Common
    {
        public static Listeners<string> FA_UpdateStatus { get; } = new();

        public static Listeners<string> RW_UpdateStatus { get; } = new();

        public static Listeners<string> AO_UpdateStatus { get; } = new();

        public static Listeners<string> BN_UpdateStatus { get; } = new();

        public static Listeners<string> MRec_UpdateStatus { get; } = new();

        /// <summary>An ad is about to cover the game.</summary>
        public static Listeners FS_OnOpen { get; } = new();

        /// <summary>The player is back from it.</summary>
        public static Listeners FS_OnClose { get; } = new();
    }

    public static class AdmobMediation
    {
        public static AdEvents Interstitial { get; } = new();

        public static AdEvents Rewarded { get; } = new();

        public static AdEvents AppOpen { get; } = new();

        public static AdEvents Banner { get; } = new();

        public static AdEvents Mrec { get; } = new();

        public static AdEvents NativeAdvance { get; } = new();
    }
}
