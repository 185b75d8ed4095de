namespace Brackenride;

/// <summary>Leads the player to the game's page in the store, where he can rate it.</summary>
public sealed class StorePageReview : IReviewService
{
    public void Request(Action<string?> answer) => Tweens.Delay(0, () => answer(null)).InRealTime();

    public void Launch(Action<string?> answer)
    {
        Helpers.OpenStore();
        Tweens.Delay(0, () => answer(null)).InRealTime();
    }
}
