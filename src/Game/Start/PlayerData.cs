namespace Brackenride;

/// <summary>Brings the player's data to life. It comes first: all else in the game may ask for it.</summary>
static class PlayerData
{
    /// <summary>Why the player's files can't be read now, or null. Nobody should play without them.</summary>
    public static string? FindObstacle()
    {
        try
        {
            SafeFile.ReadBytes(LocalDataManager.FilePath);
            SafeFile.ReadBytes(Preferences.FilePath);
            return null;
        }
        catch (IOException error) { return error.Message; }
    }

    public static void Create()
    {
        new SceneObject("Player data").AddComponent<LocalDataManager>();
        new SceneObject("Levels").AddComponent<LevelDataManager>();
        new SceneObject("Hidden things").AddComponent<SecretCollectibleManager>();
        new SceneObject("Experience").AddComponent<LevelExperienceManager>(static e => e.PlayerLevelDataSO = PlayerLevels.Create());
        new SceneObject("Bikes").AddComponent<BikeDataManager>(static b => b.BikeDataStorageSO = Bikes.CreateCatalogue());
        new SceneObject("Items").AddComponent<ItemDataManager>(static i => i.ItemDataAllSO = new ItemDataAllSO(RiderItems.All, Bikes.CreateSkins()));
    }

    /// <summary>After all was erased or exchanged, nobody may go on with what he has read before: it would come back with the next thing that is won.</summary>
    public static void ReadAnew()
    {
        LevelDataManager.Instance?.ForceLoadLevelData();
        SecretCollectibleManager.Instance?.ReadFinds();
        LevelExperienceManager.Instance?.GetSavedDataFromLocalDataManager();
        BikeDataManager.Instance?.LoadUpgradeData();
        ItemDataManager.Instance?.LoadAllPlayerData();
        FriendListManager.InitializeFriendList(forceInitialize: true);
        RankedManager.Instance?.ReadHistoryAnew();
    }
}
