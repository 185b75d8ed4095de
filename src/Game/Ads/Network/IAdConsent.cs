namespace Brackenride;

/// <summary>Asks players whether ads may know them, where the law wants that, and remembers the answer. Errors come as a text, success as null.</summary>
public interface IAdConsent
{
    bool CanRequestAds { get; }

    /// <summary>The answer by its name, for the log.</summary>
    string Status { get; }

    /// <summary>The player must be able to change his mind.</summary>
    bool NeedsPrivacyOptions { get; }

    /// <param name="asInEurope">Tries the strictest law, wherever the player is.</param>
    void Update(string testDevice, bool asInEurope, Action<string?> answer);

    void ShowFormIfRequired(Action<string?> answer);

    void ShowPrivacyOptions(Action<string?> answer);

    void Reset();
}
