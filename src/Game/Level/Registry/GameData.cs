namespace Brackenride;

/// <summary>The assets that the whole game shares. It outlives every load.</summary>
public sealed class GameData : Component
{
    /// <summary>What track builders paint with, by the number of their kind.</summary>
    public List<Material> Materials = [];

    public Material? GhostMaterial;

    /// <summary>Holds whatever the date says.</summary>
    public GlobalSettings.SeasonalEvent ForcedSeasonalEvent;

    public static GameData? Instance { get; private set; }

    public Template GetBikeTemplate(Bike bike) => BikeTemplate.Create(bike);

    public Material GetMaterial(int index) => Materials[index];

    protected override void OnCreate()
    {
        if (Instance is not null) return;
        Instance = this;
        Statics.ResetWithHost(static () => Instance = null);
        SceneObject.KeepAcrossLoads();
    }
}
