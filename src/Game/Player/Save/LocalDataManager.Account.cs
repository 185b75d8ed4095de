namespace Brackenride;

// The keys are what players' files hold: changing one loses what was saved under it.
public sealed partial class LocalDataManager
{
    /// <summary>The one balance that all prices are paid from.</summary>
    public int Coins
    {
        get => GetData("Coins", Math.Max(0, RemoteConfigControl.customConfig.startCoin));
        private set => SaveData(value, "Coins");
    }

    /// <summary>A balance from earlier versions of the game.</summary>
    public int Gems
    {
        get => GetData("Gems", 0);
        private set => SaveData(value, "Gems");
    }

    /// <summary>Tickets from earlier versions of the game, until they are turned into coins.</summary>
    public int TournamentTickets
    {
        get => GetData("TournamentTickets", 0);
        private set => SaveData(value, "TournamentTickets");
    }

    public int TotalGemsGained { get => GetData("TotalGems", 0); set => SaveData(value, "TotalGems"); }

    public int Trophies { get => GetData("perse", 500); set => SaveData(value, "perse"); }

    /// <summary>What it costs to leave a ranked race that has started.</summary>
    public int NegativeTrophiesInCaseOfRageQuit { get => GetData("sdfsfsdfkldfk", 0); set => SaveData(value, "sdfsfsdfkldfk"); }

    public string? PlayfabId { get => GetData<string?>("sdofkfksof", null); set => SaveData(value, "sdofkfksof"); }

    public string PlayfabCustomID { get => GetData("jjjjjsad", Device.UniqueId); set => SaveData(value, "jjjjjsad"); }

    public bool UsePlayfabData { get => GetData("asdggksnmqwdkasasfdakf", false); set => SaveData(value, "asdggksnmqwdkasasfdakf"); }

    /// <summary>Names the player's flag.</summary>
    public string? CountryCode { get => GetData<string?>("maaKoodi", null); set => SaveData(value, "maaKoodi"); }

    /// <summary>0 for a male rider, 1 for a female one.</summary>
    public int SelectedBodyType { get => GetData("BodyType", 0); set => SaveData(value, "BodyType"); }

    public PC_SettingsMenu.ResolutionValue ChosenResolution
    {
        get => GetData("ChosenResolution", new PC_SettingsMenu.ResolutionValue { w = 1920, h = 1080 });
        set => SaveData(value, "ChosenResolution");
    }

    public int PlayerExperience { get => GetData("PlayerExperience", 0); set => SaveData(value, "PlayerExperience"); }

    public int PlayerLevel
    {
        get => GetData("PlayerLevel", 1);
        set
        {
            SaveData(value, "PlayerLevel");
            LocalProfileProvider.RaiseLevelChanged(value);
        }
    }

    public int LastShownPlayerExperience { get => GetData("LastShownPlayerExperience", 0); set => SaveData(value, "LastShownPlayerExperience"); }

    public int LastShownPlayerLevel { get => GetData("LastShownPlayerLevel", 1); set => SaveData(value, "LastShownPlayerLevel"); }
}
