namespace Brackenride;

/// <summary>Asks whether the player wants to buy a bike, and sells it to him.</summary>
public sealed class BikeConfirmable : Confirmable
{
    public Bike Bike { get; set; }

    /// <param name="canAfford">Whoever can't pay for it can only take note of that.</param>
    public static void Ask(BikeDataSO bike, bool canAfford) => new BikeBuilder().SetBike(bike.BikeType)
        .SetTitleAndDescr("Purchase Bike", canAfford ? $"Do you want to buy {bike.Name}?" : $"Not enough {bike.CurrencyUsedToUnlock}")
        .SetImage(bike.BikeSprite)
        .SetPrice(bike.Price, bike.CurrencyUsedToUnlock).SetRightButton(canAfford ? new(bike.GetCoinPrice(), Currency.Coins) : null)
        .BuildAndOpen();

    /// <summary>A bike is sold once, whatever has happened since the question was asked.</summary>
    public override bool OnRightBClicked()
    {
        var bikes = BikeDataManager.Instance;
        var bike = bikes.GetBikeDataForBike(Bike);
        if (bikes.IsBikeOpen(Bike)) return false;
        if (!LocalDataManager.CanAfford(UsedResource, Price))
        {
            TrackingControl.instance?.SendShopUnlockFailEvent("bike", "coin", bike.Name);
            return false;
        }
        bikes.UnlockBike(Bike);
        base.OnRightBClicked();
        TrackingControl.instance?.SendShopUnlockEvent("bike", "coin", bike.Name);
        new Builder().SetTitleAndDescr("New bike", $"You got {bike.Name}!").SetImage(bike.BikeSprite).SetStyle(GenericPopupUI.Style.Reward)
            .SetRightButton(null).SetLeftButton(null).SetMiddleButton(new("Nice!"))
            .BuildAndOpen();
        return true;
    }

    public sealed class BikeBuilder : BaseBuilder<BikeConfirmable, BikeBuilder>
    {
        public BikeBuilder SetBike(Bike bike) => Set(c => c.Bike = bike);
    }
}
