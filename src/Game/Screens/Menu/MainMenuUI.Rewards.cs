namespace Brackenride;

// What the menu brings to the player, wherever he is in it.
public sealed partial class MainMenuUI
{
    /// <summary>Things to wear come in a chest. It lies over whatever page is open.</summary>
    public RewardScreenUI RewardScreenUI = null!;

    /// <summary>Finished levels before the game gives presents.</summary>
    const int LevelsBeforeGifts = 6;

    /// <summary>The player is back in the menu: what waits for him there comes now, one thing at a time.</summary>
    internal void Welcome()
    {
        BoxCeremonyManager.Instance?.OpenNext();
        if (state != MainMenuState.BoxCeremony) TryShowLimitedTimeLNYOfferPopup(forceOpen: false);
        // Windows would lead whoever only wants to ride on away from his levels.
        ModeUnlocks.Announce(this);
    }

    /// <summary>Gives an outfit at the lunar new year, once.</summary>
    /// <param name="forceOpen">To players who have just begun too, and with an answer for those who have it.</param>
    public static bool TryShowLimitedTimeLNYOfferPopup(bool forceOpen)
    {
        if (GlobalSettings.CurrentSeasonalEvent() != GlobalSettings.SeasonalEvent.LNY) return false;
        if (!forceOpen && LevelDataManager.Instance.GetAmountOfLevelsCompleted() < LevelsBeforeGifts) return false;

        SingleItemData[] gifts = [.. RiderItems.NewYearGifts];
        if (ItemDataManager.Instance.DoesPlayerOwnTheItem(gifts[0].ItemId, gifts[0].EquipmentSlot))
        {
            if (forceOpen) ConfirmableTemplateProvider.Tell("Free Offer", "Free offer already claimed!");
            return forceOpen;
        }
        PopupController.Instance?.EnqueueRequest(new OpenCustomContentRequest(CustomContentType.LimitedTimeOfferLNY,
            OnContentCreated: content => (content as FreeOfferContent)?.SetData(gifts)));
        return true;
    }

    /// <summary>For developers: opens one window after the other.</summary>
    /// <returns>What to ask for next time; -1 begins anew.</returns>
    public static int DEBUG_ForceOpenPopUp(int prevIndex)
    {
        switch (prevIndex)
        {
            case -1:
                Instance?.OpenFreeTicketPopUp();
                break;
            case 0:
                RankedManager.OpenRankedPopUp();
                break;
            case 1:
                RateMePopupController.OpenRateMePopUp();
                break;
            default:
                TryShowLimitedTimeLNYOfferPopup(forceOpen: true);
                return -1;
        }
        return prevIndex + 1;
    }

    /// <summary>Shows items that were won.</summary>
    /// <param name="setId">The one item to show, of the slot; 0 or less for as many others as are wanted.</param>
    public void OpenRewardChest(int amountOfRewards, int setId, int setSlot)
    {
        var items = ItemDataManager.Instance;
        RewardScreenUI.SceneObject.SetActive(true);
        RewardScreenUI.StartRewardProcedure(setId > 0
            ? [items.GetItemDataWithIdForSlot(setId, (ItemEquipmentSlot)setSlot)]
            : items.ItemDataAllSO.GetRandomItemsWithoutDefaults(amountOfRewards));
    }

    /// <summary>Pays and shows money that was won.</summary>
    /// <param name="tryToOpenDaily">It was won with a tournament: the first victory of the day brings a box too, which opens afterwards.</param>
    public void OpenCurrencyReward(Currency currency, int amount, bool tryToOpenDaily = false)
    {
        LocalDataManager.Instance.ModifyCurrency(amount, currency);
        // Both go into the file together, however soon the player leaves.
        if (tryToOpenDaily && TournamentScreenUI.Instance is { currentTournamentIndex: var tournament }
            && TournamentManager.Instance is { } rules && rules.IsDailyTournamentWinRewardAvailable(tournament))
        {
            rules.ClaimDailyTournamentReward(tournament);
            BoxCeremonyManager.Keep(BoxRarity.Epic);
        }
        CurrencyRewardPage.Open(this.Rect(), currency, amount).Closed = OnCurrencyRewardClosed;
    }

    static void OnCurrencyRewardClosed() => BoxCeremonyManager.Instance?.OpenNext();
}
