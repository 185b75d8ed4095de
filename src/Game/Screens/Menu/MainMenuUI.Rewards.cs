namespace Brackenride;

// What the menu brings to the player, wherever he is in it.
public sealed partial class MainMenuUI
{
    /// <summary>Things to wear come in a chest. It lies over whatever page is open.</summary>
    public RewardScreenUI RewardScreenUI = null!;

    /// <summary>Shows items that were won.</summary>
    /// <param name="setId">The one item to show, of the slot; 0 or less for as many others as are wanted.</param>
    public void OpenRewardChest(int amountOfRewards, int setId, int setSlot)
    {
        var items = ItemDataManager.Instance!;
        RewardScreenUI.SceneObject.SetActive(true);
        RewardScreenUI.StartRewardProcedure(setId > 0 ? [items.GetItemDataWithIdForSlot(setId, (ItemEquipmentSlot)setSlot)] : items.ItemDataAllSO.GetRandomItemsWithoutDefaults(amountOfRewards));
    }

    /// <summary>Pays and shows money that was won.</summary>
    public void OpenCurrencyReward(Currency currency, int amount)
    {
        LocalDataManager.Instance.ModifyCurrency(amount, currency);
        CurrencyRewardPage.Open(this.Rect(), currency, amount);
    }
}
