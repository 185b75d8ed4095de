namespace Brackenride;

/// <summary>The page of all bikes: the player looks at them, buys them, and chooses the one that he rides.</summary>
public sealed partial class BikeSelectionUI : Component
{
    public BikeInfoBox BikeInfoBox = null!;
    public RectTransform BikeSelectButtonParent = null!;
    public ScrollRectFocus BikeSelectionScroll = null!;

    /// <summary>They take each other's place: what a player can do next with the bike that he sees.</summary>
    public GenericButton purchaseButton = null!, equipButton = null!, UpgradeButton = null!, skinsButton = null!;

    /// <summary>Tells of a bike that is won on the map how far the player has to go for it.</summary>
    public GenericButton WonLaterButton = null!;

    internal FocusScope Focus = null!;

    readonly List<BikeSelectButton> _buttons = [];

    /// <summary>The bike that the player sees. It needn't be his.</summary>
    public Bike CurrentBike { get; private set; } = Bike.DirtBike;

    static BikeDataManager Bikes => BikeDataManager.Instance;

    BikeDataSO CurrentData => Bikes.GetBikeDataForBike(CurrentBike);

    /// <summary>Whether the player can ride it, be it only to try it out.</summary>
    public static bool CanEquipBike(Bike bike) => Bikes.IsBikeOpen(bike) || (Bikes.IsTestDriveOn && Bikes.GetCurrentTestDriveBike() == bike);

    /// <summary>As <see cref="BikeInfoBox.GetCurrentStateOfContinueButton"/>.</summary>
    public int GetCurrentStateOfContinueButton() => BikeInfoBox.GetCurrentStateOfContinueButton();

    /// <summary>Shows a bike.</summary>
    /// <param name="onDisable">The page closes: the bike is ridden from now on.</param>
    /// <param name="isClick">With the mouse: a second click on a bike buys it.</param>
    public void SelectBikeWithID(int id, bool onDisable, bool isClick)
    {
        var wasSeen = (int)CurrentBike == id;
        CurrentBike = (Bike)id;
        SetAllSkinsToWorn();
        ShowBike();
        if (!isClick) ScrollToCurrentSelectedBike();
        if (onDisable) EquipCurrentBike();
        else
        {
            if (!wasSeen) GarageBike.Instance?.Flash();
            MainMenuCameraHandler.Instance?.SetBikeCustomizationCameraByBike(CurrentBike);
        }
        if (wasSeen && isClick) BuyOrEquipBike();
    }

    public void SelectNextBike(bool isNext) =>
        SelectBikeWithID(Bikes.BikeDataStorageSO.GetNextBikeInOrderFromId((int)CurrentBike, isNext), onDisable: false, isClick: false);

    /// <summary>Lets the player ride the bike that he sees. If he can't, he sees his own again.</summary>
    public void EquipCurrentBike()
    {
        if (CanEquipBike(CurrentBike))
        {
            Bikes.SetCurrentBike(CurrentBike);
            ShowButtons();
        }
        else SelectPreviouslySelectedBike();
    }

    /// <summary>Back to the bike that the player rides.</summary>
    public void SelectPreviouslySelectedBike() => SelectBikeWithID((int)Bikes.GetCurrentBike(), onDisable: false, isClick: false);

    /// <summary>Whatever the player's wish for the bike that he sees comes to.</summary>
    public void BuyOrEquipBike()
    {
        if (CanEquipBike(CurrentBike)) EquipCurrentBike();
        else Buy(CurrentData);
    }

    public void ScrollToCurrentSelectedBike()
    {
        if (_buttons.Find(b => b.OwnBike == CurrentBike) is { } button) BikeSelectionScroll.MoveToTargetRectTransform(button.Rect());
    }

    public void OnUpgradeButtonsPressed()
    {
        EquipCurrentBike();
        MainMenuUI.Instance?.SetMainMenuState(MainMenuState.UpgradeBike);
    }

    protected override void OnCreate()
    {
        purchaseButton.AddListener(BuyOrEquipBike);
        equipButton.AddListener(BuyOrEquipBike);
        UpgradeButton.AddListener(OnUpgradeButtonsPressed);
        skinsButton.AddListener(OnUpgradeButtonsPressed);
        Bikes.OnBikeUnlocked += OnBikeUnlocked;
        Bikes.OnNewBikeEquipped += RefreshButtons;
        CurrentBike = Bikes.GetCurrentBike();
        SetAllSkinsToWorn();
        CreateBikeSelectButtons();
    }

    protected override void OnEnable()
    {
        SelectPreviouslySelectedBike();
        TrackingControl.instance?.CurrentScreen = "bike_select";
        TrackingControl.instance?.SendShopShowEvent("bike");
    }

    /// <summary>Whoever leaves takes his own bike with him.</summary>
    protected override void OnDisable()
    {
        if (BikeDataManager.Instance is null || LocalDataManager.Instance is null) return;
        CurrentBike = Bikes.GetCurrentBike();
        GarageBike.Instance?.Refresh();
    }

    static void Buy(BikeDataSO bike)
    {
        TrackingControl.instance?.SendShopClickEvent("bike", "coin", bike.Name);
        if (LocalDataManager.CanAfford(bike.CurrencyUsedToUnlock, bike.Price, flashNoResource: true)) BikeConfirmable.Ask(bike, canAfford: true);
    }

    void CreateBikeSelectButtons()
    {
        var catalogue = Bikes.BikeDataStorageSO.BikeDataSOsOrdered;
        for (var i = 0; i < catalogue.Count; i++)
        {
            if (catalogue[i] is not { } bike) continue;
            var button = BikesPage.AddCard(BikeSelectButtonParent);
            button.SetBikeButton(bike, i, this);
            _buttons.Add(button);
        }
    }

    void ShowBike()
    {
        GarageBike.Instance?.Show(CurrentSkin.Look);
        var level = Bikes.GetUpgradeLevelForBike(CurrentBike);
        BikeInfoBox.SetInfoBoxValues((int)CurrentBike);
        BikeInfoBox.SetSlidersAccordingToController(level, setUpgrades: false, 0);
        BikeInfoBox.SetLevelChangeParentActive(false, level + 1, level + 1);
        foreach (var button in _buttons)
        {
            var isSeen = button.OwnBike == CurrentBike;
            button.HighlightButton(isSeen);
            if (!isSeen) continue;
            Focus.First = button.ownButton;
            if (SceneObject.IsActive && EventSystem.Selected?.GetComponent<BikeSelectButton>() is not null) button.SetButtonSelected();
        }
        ShowButtons();
    }

    void ShowButtons()
    {
        var state = GetCurrentStateOfContinueButton();
        var (isLocked, isOwnAndRidden) = (state == BikeInfoBox.Locked, state == BikeInfoBox.Ridden && Bikes.IsBikeOpen(CurrentBike));
        var wonAfter = MapRewards.All.GetBikeUnlock() is { } unlock && unlock.Reward.bike == CurrentBike ? unlock.UnlocksAfterLevel + 1 : 0;
        purchaseButton.SetPrice(Currency.Coins, CurrentData.GetCoinPrice());
        purchaseButton.SceneObject.SetActive(isLocked && wonAfter == 0);
        if (wonAfter > 0) WonLaterButton.SetText(GenericButtonType.Default, $"Win level {wonAfter}");
        WonLaterButton.SceneObject.SetActive(isLocked && wonAfter > 0);
        equipButton.SceneObject.SetActive(state == BikeInfoBox.Free);
        UpgradeButton.SceneObject.SetActive(isOwnAndRidden && !Bikes.IsBikeAtMaxLevel(CurrentBike));
        skinsButton.SceneObject.SetActive(isOwnAndRidden && Bikes.IsBikeAtMaxLevel(CurrentBike));
    }

    void RefreshButtons()
    {
        foreach (var button in _buttons) button.Refresh();
    }

    void OnBikeUnlocked(bool shouldEquip)
    {
        if (shouldEquip && SceneObject.IsActive) EquipCurrentBike();
        SetTestDriveButton();
    }
}
