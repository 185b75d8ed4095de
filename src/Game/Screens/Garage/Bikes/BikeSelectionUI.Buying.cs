/*
 * Sends the bike in view to be ridden if it is open, or else to a purchase question.
 */
namespace Brackenride;

public sealed partial class BikeSelectionUI
{
    /// <summary>Whatever the player's wish for the bike that he sees comes to.</summary>
    public void BuyOrEquipBike()
    {
        if (Bikes.IsBikeOpen(CurrentBike)) EquipCurrentBike();
        else Buy(CurrentData);
    }

    static void Buy(BikeDataSO bike)
    {
        // Reported before the money check, so it counts players who can't pay too.
        TrackingControl.instance?.SendShopClickEvent("bike", "coin", bike.Name);
        if (!LocalDataManager.CanAfford(bike.CurrencyUsedToUnlock, bike.Price, flashNoResource: true)) return;
        // Nothing is paid yet: BikeConfirmable checks ownership and money again on acceptance.
        new BikeConfirmable.BikeBuilder().SetBike(bike.BikeType)
            .SetTitleAndDescr("Purchase Bike", $"Do you want to buy {bike.Name}?").SetImage(bike.BikeSprite)
            .SetPrice(bike.Price, bike.CurrencyUsedToUnlock).SetRightButton(new(bike.GetCoinPrice(), Currency.Coins))
            .BuildAndOpen();
    }
}
