namespace Brackenride;

/// <summary>The assets that the whole game shares. It outlives every load.</summary>
public sealed partial class GameData : Component
{
    public Material? GhostMaterial;
    public CurrencySpriteProvider CurrencySprites = new();

    /// <summary>Holds whatever the date says.</summary>
    public GlobalSettings.SeasonalEvent ForcedSeasonalEvent;

    readonly DustEffectSO _dustEffects = ThemeDust.Create();

    public static GameData? Instance { get => field.IfExists(); private set; }

    public BikeDataStorageSO BikeDataStorageSO => BikeDataManager.Instance!.BikeDataStorageSO;

    public Template GetBikeTemplate(Bike bike) => BikeDataStorageSO.GetBikeDataForId((int)bike).BikePrefab;

    public DustEffectParameters GetDustParameters(Theme theme) => _dustEffects.GetDustParameters(theme);

    /// <summary>What track builders paint with, by the number of its kind (1 to 7), in the colours of the level's theme.</summary>
    public Material? GetMaterial(int index) =>
        RampStock.Of(Scenes.FindFirst<LevelMetaData>()?.Theme ?? Theme.Forest).GetMaterial((RampData.MaterialType)index);

    protected override void OnCreate()
    {
        if (Instance is not null) return;
        Instance = this;
        Statics.ResetWithHost(static () => Instance = null);
        SceneObject.KeepAcrossLoads();
    }
}
