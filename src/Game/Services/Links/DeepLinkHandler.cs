namespace Brackenride;

/// <summary>Answers links that open the game. None of them asks for anything yet, so that the game starts as ever.</summary>
public static class DeepLinkHandler
{
    public static void HandleDeepLink() { }

    public static string GetDeepLink(DeepLinkType type) => "";

    public static bool IsApplicationLaunchedThroughLink() => !Device.LaunchUrl.IsNullOrEmpty();

    /// <summary>Whether the link leads a new player past the first ride.</summary>
    public static bool DoesDeepLinkAffectFirstGameLaunch(bool sendEvent = false) => false;
}
