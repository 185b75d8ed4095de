namespace Brackenride;

/// <summary>The place of an ad that stays beside the game.</summary>
public interface IAdView
{
    /// <param name="extras">Wishes beyond the ordinary, by their name.</param>
    void Load(IReadOnlyDictionary<string, string> extras);

    void Show();

    void Hide();

    void Move(AdPlace place);

    void Destroy();
}
