namespace Brackenride;

/// <summary>
/// Remembers what the player has found hidden in the levels. What is found on a ride is paid and saved when the menu opens, or when the game ends before that.
/// </summary>
public sealed class SecretCollectibleManager : Component
{
    /// <summary>By level id, a character for each hidden thing: '1' for those that were found.</summary>
    Dictionary<int, string> _found = [];

    bool _shouldSave;

    public static SecretCollectibleManager? Instance { get => field.IfExists(); private set; }

    /// <summary>Earned since the last payment.</summary>
    public int CoinsToBeRewarded { get; private set; }

    public int TotalNumberOfSecrets => LevelDataManager.Instance.GetTotalAmountOfSecretCollectibles();

    /// <summary>In all levels.</summary>
    public int SecretCollectiblesCollected => _found.Values.Sum(static found => found.Count('1'));

    public bool IsCollectibleCollected(int index, int levelId) => _found.GetValueOrDefault(levelId) is { } found && index < found.Length && found[index] == '1';

    public int GetAmountOfSecretCollectiblesCollectedInLevel(int levelId) => _found.GetValueOrDefault(levelId)?.Count('1') ?? 0;

    public int GetTotalAmountOfSecretCollectiblsInLevel(int levelId) =>
        levelId < 0 ? 0 : LevelDataManager.Instance.GetAmountOfSecretCollectiblesInLevel(levelId);

    public void OnSecretCollectibleCollected(int levelId, int index, int coins)
    {
        var count = GetTotalAmountOfSecretCollectiblsInLevel(levelId);
        // What can't be remembered would be paid on every ride.
        if (index < 0 || index >= count)
        {
            Log.Error($"Level {levelId} has {count} hidden things, and number {index} was found.");
            return;
        }
        var found = _found.GetValueOrDefault(levelId, "").PadRight(count, '0').ToCharArray();
        found[index] = '1';
        _found[levelId] = new string(found);
        CoinsToBeRewarded += coins;
        _shouldSave = true;
    }

    public void SaveSecretCollectibleData()
    {
        if (!_shouldSave) return;
        _shouldSave = false;
        LocalDataManager.Instance.ModifyCurrency(CoinsToBeRewarded, Currency.Coins);
        CoinsToBeRewarded = 0;
        LocalDataManager.Instance.LevelSecretCollectibles = _found;
    }

    internal void ReadFinds()
    {
        _found = LocalDataManager.Instance.LevelSecretCollectibles ?? [];
        (CoinsToBeRewarded, _shouldSave) = (0, false);
    }

    protected override void OnCreate()
    {
        if (Instance is not null) return;
        Instance = this;
        Statics.ResetWithHost(static () => Instance = null);
        SceneObject.KeepAcrossLoads();
    }

    protected override void OnStart() => ReadFinds();

    /// <summary>Whoever closes the window in the middle of a level keeps what he has found.</summary>
    protected override void OnQuit() => SaveSecretCollectibleData();
}
