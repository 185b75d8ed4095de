namespace Brackenride;

/// <summary>Where the services tell each other, and those who look into them, what goes on.</summary>
public static class TF_Event
{
    /// <summary>How far the settings from afar have come.</summary>
    public static Listeners<string> FB_UpdateStatus { get; } = new();
}
