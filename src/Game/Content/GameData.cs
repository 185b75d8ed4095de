namespace Brackenride;

/// <summary>The assets that the whole game shares. It outlives every load.</summary>
public sealed partial class GameData : Component
{
    /// <summary>What recorded drives are made of: they must not be taken for bikes that one can run into.</summary>
    public Material GhostMaterial = new("ghost") { Blend = BlendMode.Alpha, Color = Colors.Rgba(0x9FD8FF, 0.5f), TakesCover = false };

    /// <summary>What carries an opponent where the player's deck isn't: it must hide nobody.</summary>
    public Material GhostDeckMaterial = new("ghost's deck") { Blend = BlendMode.Alpha, Color = Colors.Rgba(0x9FD8FF, 0.25f), TakesCover = false };

    public CurrencySpriteProvider CurrencySprites = new();

    /// <summary>Holds whatever the date says.</summary>
    public GlobalSettings.SeasonalEvent ForcedSeasonalEvent;

    readonly DustEffectSO _dustEffects = ThemeDust.Create();

    public static GameData Instance { get; private set; } = null!;

    /// <summary>Each is named by its country's code in small letters; the first one stands for all others.</summary>
    public IReadOnlyList<Sprite> FlagSprites => Flags.All;

    public UIColorsSO UIColors { get; } = new();

    public LevelThemeSO LevelThemes { get; } = Brackenride.LevelThemes.Create();

    public BikeDataStorageSO BikeDataStorageSO => BikeDataManager.Instance.BikeDataStorageSO;

    public Template GetBikeTemplate(Bike bike) => BikeDataStorageSO.GetBikeDataForId((int)bike).BikePrefab;

    public DustEffectParameters GetDustParameters(Theme theme) => _dustEffects.GetDustParameters(theme);

    /// <summary>What track builders paint with, by the number of its kind (1 to 7), in the colours of the level's theme.</summary>
    public Material? GetMaterial(int index) =>
        RampStock.Of(Scenes.FindFirst<LevelMetaData>()?.Theme ?? Theme.Forest).GetMaterial((RampData.MaterialType)index);

    public Sprite GetFlagSprite(string? countryCode)
    {
        var name = countryCode?.ToLowerInvariant();
        foreach (var flag in FlagSprites)
            if (flag.Name == name) return flag;
        return (name?.EndsWith(Flags.Club, StringComparison.Ordinal) == true ? Flags.FindOfClub(name) : null) ?? FlagSprites[0];
    }

    /// <summary>For drives whose riders have shown none.</summary>
    public string DEBUG_EDITOR_ONLY_GetRandomFlag() => FlagSprites[Chance.Range(0, FlagSprites.Count)].Name;

    protected override void OnCreate()
    {
        if (Instance is not null) return;
        Instance = this;
        Statics.ResetWithHost(static () => Instance = null!);
        SceneObject.KeepAcrossLoads();
    }
}
