namespace Brackenride;

/// <summary>The one place for links that open the game. There are none yet: the game notices one, and goes on as ever.</summary>
public static class DeepLinkHandler
{
    public static void HandleDeepLink() { }

    public static string GetDeepLink(DeepLinkType type) => "";

    public static bool IsApplicationLaunchedThroughLink() => !Device.LaunchUrl.IsNullOrEmpty();

    /// <summary>A link that did would lead past the first ride of a new player.</summary>
    public static bool DoesDeepLinkAffectFirstGameLaunch(bool sendEvent = false) => false;
}
