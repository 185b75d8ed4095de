using System.Globalization;

namespace Brackenride;

/// <summary>Tells a bike's name, level and strengths, and what upgrades would add.</summary>
public sealed class BikeInfoBox : Component
{
    /// <summary>How players read a bike's figures: a whole step from the weakest to the best bike.</summary>
    const float Points = 2000;

    /// <summary>What the player can do with the bike that he sees: he can't ride it, he could, or he does.</summary>
    internal const int Locked = 0, Free = 1, Ridden = 2;

    /// <summary>Seconds from one colour of a promised gain to the other.</summary>
    const float PulseTime = 0.6f;

    static readonly Vector4 _pulseLow = new(0.72f, 0.72f, 0.72f, 1);

    internal Text title = null!;
    internal Sign UpgradeLevelText = null!, UpgradeLevelTo = null!;

    /// <summary>What shows where an upgrade leads.</summary>
    internal SceneObject BikeLevelChangeParent = null!;

    /// <summary>By <see cref="BikeStats"/>, as are all other lists here.</summary>
    internal StatRow[] Stats = [];

    float[] _least = [], _most = [];
    bool _isPreviewing;

    public Bike currentBikeId { get; private set; }

    public void SetInfoBoxValues(int bikeId)
    {
        currentBikeId = (Bike)bikeId;
        title.Value = BikeDataManager.Instance.GetBikeDataForBike(currentBikeId).Name;
    }

    /// <summary>From the weakest bike to the best one: the bars show where between them a bike is.</summary>
    public void InitializeSliders()
    {
        var catalogue = BikeDataManager.Instance.BikeDataStorageSO;
        (_least, _most) = (catalogue.GetMinimumValueForEachStat(), catalogue.GetMaximumValueForEachStat());
    }

    /// <summary>Lets the bars glide to what the bike is worth at a level.</summary>
    /// <param name="levelCount">How many upgrades more are shown behind that.</param>
    public void SetSlidersAccordingToController(int bikeLevel, bool setUpgrades, int levelCount)
    {
        var bikes = BikeDataManager.Instance;
        if (_least.Length == 0) InitializeSliders();
        _isPreviewing = setUpgrades;
        var now = bikes.GetBikeUpgradeStatModifiersFromLevelToLevel(0, bikeLevel, currentBikeId);
        var then = setUpgrades ? bikes.GetBikeUpgradeStatModifiersFromLevelToLevel(bikeLevel, bikeLevel + levelCount, currentBikeId) : now;
        for (var i = 0; i < Stats.Length; i++)
        {
            var gain = then[i] - now[i];
            Stats[i].Show(ShareOf(i, now[i]), gain > 0 ? ShareOf(i, then[i]) : 0, gain > 0 ? (int)(gain * Points) : 0);
        }
    }

    /// <summary>Levels as players count them.</summary>
    public void SetLevelChangeParentActive(bool active, int toLevel, int fromLevel)
    {
        (UpgradeLevelText.Value, UpgradeLevelTo.Value) = (Name(fromLevel), Name(toLevel));
        BikeLevelChangeParent.SetActive(active);
        UpgradeLevelTo.SceneObject.SetActive(active);

        static string Name(int level) => string.Create(CultureInfo.InvariantCulture, $"LVL {level}");
    }

    /// <returns><see cref="Locked"/>, <see cref="Free"/> or <see cref="Ridden"/>.</returns>
    public int GetCurrentStateOfContinueButton() =>
        currentBikeId == BikeDataManager.Instance.GetCurrentBike() ? Ridden : BikeSelectionUI.CanEquipBike(currentBikeId) ? Free : Locked;

    protected override void OnUpdate()
    {
        if (!_isPreviewing) return;
        var color = Vector4.Lerp(_pulseLow, Vector4.One, 0.5f + 0.5f * MathF.Cos(Time.RealNow / PulseTime * MathF.PI));
        foreach (var stat in Stats) stat.Bar.NextFill.GetComponent<Panel>()!.Color = color;
    }

    float ShareOf(int stat, float value) => (value - _least[stat]) / (_most[stat] - _least[stat]);
}
