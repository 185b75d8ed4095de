namespace Brackenride;

/// <summary>Asks whether the player wants to pay for a bike's next level.</summary>
public sealed class UpgradeConfirmable : Confirmable
{
    Bike _bike;
    int _fromLevel;

    /// <summary>The answer counts for the level that was asked about, and for no other.</summary>
    public override bool OnRightBClicked() =>
        BikeDataManager.Instance is { } bikes && !bikes.IsBikeAtMaxLevel(_bike) && bikes.GetUpgradeLevelForBike(_bike) == _fromLevel && base.OnRightBClicked();

    public sealed class UpgradeBuilder : BaseBuilder<UpgradeConfirmable, UpgradeBuilder>
    {
        public UpgradeBuilder SetBike(Bike bike, int fromLevel) => Set(c => (c._bike, c._fromLevel) = (bike, fromLevel));
    }
}
