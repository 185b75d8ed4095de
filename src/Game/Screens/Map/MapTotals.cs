/*
 * Sums stars and money boxes afresh whenever it's enabled, so a ride's new stars count here even
 * while the map still holds them back.
 */
namespace Brackenride;

/// <summary>Counts what the player has brought home from all levels.</summary>
sealed class MapTotals : Component
{
    const int StarsOfLevel = 3;

    internal Text Stars = null!, MoneyBoxes = null!;

    protected override void OnEnable()
    {
        var levels = LevelDataManager.Instance;
        // Ten levels with 27 stars give 27/30.
        Stars.Value = $"{levels.Levels.Sum(l => levels.GetStarsFromLevel(l.ID))}/{levels.Levels.Length * StarsOfLevel}";
        MoneyBoxes.Value = $"{SecretCollectibleManager.Instance?.SecretCollectiblesCollected}/{levels.GetTotalAmountOfSecretCollectibles()}";
    }
}
