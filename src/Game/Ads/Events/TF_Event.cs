namespace Brackenride;

/// <summary>Where the services tell each other, and those who look into them, what goes on. All of it happens on the game's own thread.</summary>
public static class TF_Event
{
    /// <summary>How far the settings from afar have come.</summary>
    public static Listeners<string> FB_UpdateStatus { get; private set; } = new();

    public static CommonAdEvents Common { get; private set; } = new();

    /// <summary>What happens to the ads of networks, by their kind.</summary>
    public static AdmobEvents AdmobMediation { get; private set; } = new();

    /// <summary>Who has listened to a game that has ended doesn't hear the next one.</summary>
    internal static void ResetWithHost() => Statics.ResetWithHost(static () => (FB_UpdateStatus, Common, AdmobMediation) = (new(), new(), new()));

    public sealed class AdmobEvents
    {
        public AdEvents Interstitial { get; } = new();

        public AdEvents Rewarded { get; } = new();

        public AdEvents AppOpen { get; } = new();

        public AdEvents Banner { get; } = new();

        public AdEvents Mrec { get; } = new();

        public AdEvents NativeAdvance { get; } = new();
    }
}
