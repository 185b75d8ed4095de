namespace Brackenride;

/// <summary>The store's own way to ask a player for a rating. It answers later, on the game's own thread, with the name of its error or null.</summary>
public interface IReviewService
{
    void Request(Action<string?> answer);

    /// <summary>Whether the player really sees something is the store's affair.</summary>
    void Launch(Action<string?> answer);
}
