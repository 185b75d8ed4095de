namespace Brackenride;

/// <summary>Shows what the player owns, in the upper right corner of the menu.</summary>
public sealed class TopBarUI : Component
{
    public ResourceContainerUI[] resourceContainers = [];

    public GenericButton openCoinsShopButton = null!;

    internal MyShopController Offer = null!;

    internal void OpenOffer() => Offer.SceneObject.SetActive(true);

    internal void CloseOffer() => Offer.Close();

    /// <summary>Without ads the coins would come for nothing, without end: the shop knows other ways to them.</summary>
    void GetMore()
    {
        if (CallAdsManager.HasRewards) OpenOffer();
        else MainMenuUI.Instance?.Shop?.OpenToCategory(ShopCategoryType.Coins);
    }

    public void FlashNoResources(Currency currency) => CounterOf(currency)?.FlashNotEnough();

    /// <summary>Money that is on its way arrives at once.</summary>
    public void ForceQuitResourceGotAnimation()
    {
        foreach (var counter in resourceContainers) counter.CancelAnimation();
    }

    /// <summary>Where money flies to.</summary>
    public Transform? GetCurrencyTarget(Currency currency) => CounterOf(currency)?.Transform;

    public void UpdateAllUICurrencies()
    {
        foreach (var counter in resourceContainers) counter.SetAmount(0, BalanceOf(counter.Currency), animate: false, animDelay: 0);
    }

    protected override void OnCreate() => openCoinsShopButton.AddListener(GetMore);

    protected override void OnEnable()
    {
        LocalDataManager.CurrencyChanged += OnCurrencyChanged;
        UpdateAllUICurrencies();
    }

    protected override void OnDisable()
    {
        LocalDataManager.CurrencyChanged -= OnCurrencyChanged;
        CloseOffer();
    }

    static int BalanceOf(Currency currency) => currency switch
    {
        Currency.Coins => LocalDataManager.Instance.Coins,
        Currency.Gems => LocalDataManager.Instance.Gems,
        Currency.Tickets => LocalDataManager.Instance.TournamentTickets,
        _ => 0,
    };

    ResourceContainerUI? CounterOf(Currency currency) => Array.Find(resourceContainers, c => c.Currency == currency);

    void OnCurrencyChanged(LocalDataManager.CurrencyChangeArgs change) =>
        CounterOf(change.Currency)?.SetAmount(change.delta, change.newTotal, animate: true, change.animDelay);
}
