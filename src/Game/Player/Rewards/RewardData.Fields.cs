namespace Brackenride;

// For those who write rewards: which fields a kind of reward reads.
public sealed partial record RewardData
{
    public bool UseBikeField() => storeItemType is Type.Bike or Type.BikeUpgrade;

    public bool UseIdField() => storeItemType is Type.BikeItem or Type.Character;

    public bool UseAmountField() => storeItemType is Type.Currency or Type.BikeUpgrade;
}
