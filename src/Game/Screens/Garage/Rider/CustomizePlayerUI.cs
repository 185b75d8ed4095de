namespace Brackenride;

/// <summary>The page on which the player chooses who rides for him and what he wears. He sees everything on the rider before he decides.</summary>
public sealed partial class CustomizePlayerUI : Component
{
    /// <summary>Where there is more than one thing to wear.</summary>
    internal static readonly ItemEquipmentSlot[] Slots = [ItemEquipmentSlot.Head, ItemEquipmentSlot.Torso, ItemEquipmentSlot.Legs];

    public ItemInfoBoxUI ItemInfoBox = null!;
    public CharacterButton[] characterButtons = [];

    internal FocusScope Focus = null!;
    internal TabRow Parts = null!;
    internal CustomizeCharacterItemListController List = null!;

    /// <summary>The item that the player looks at, and its price as it is stored.</summary>
    public int latestItemId { get; private set; } = -1;
    public int latestPrice { get; private set; } = -1;
    public Currency latestResource { get; private set; }

    public ItemEquipmentSlot currentSlot { get; private set; }

    static ItemDataManager Items => ItemDataManager.Instance;

    SingleItemData LatestItem => Items.GetItemDataWithIdForSlot(latestItemId, currentSlot);

    /// <summary>Whoever looks at a locked rider still buys for his own.</summary>
    static bool IsRiderMale => !RiderTemplates.OwnLookOf(RiderTemplates.Chosen).Figure.IsFemale;

    internal bool IsLookedAt(SingleItemData item) => ItemInfoBox.selectChar is null && (latestItemId, currentSlot) == (item.ItemId, item.EquipmentSlot);

    /// <summary>Marks the rider who rides from now on.</summary>
    public void ActiveButtons(CharacterButton chosen)
    {
        foreach (var button in characterButtons) button.selectView.SetActive(button == chosen);
    }

    /// <summary>The player looks at an item.</summary>
    public void OnSpecificItemClicked(int id, int price, Currency resourceType)
    {
        (latestItemId, latestPrice, latestResource) = (id, price, resourceType);
        CharacterMoveMenu.Instance?.TryOn(id, currentSlot);
        ItemInfoBox.SetItemInfo(Items.DoesPlayerOwnTheItem(id, currentSlot), IsWorn(id), wasActive: true, LatestItem);
        List.Refresh(IsRiderMale);
    }

    /// <summary>Whatever the player's wish for the item that he sees comes to.</summary>
    public void OnBuyOrEquipPressed()
    {
        if (latestItemId < 0 || IsWorn(latestItemId)) return;
        if (Items.IsItemOwned(latestItemId, currentSlot)) Items.Wear(latestItemId, currentSlot);
        else BuyItem();
    }

    public void BuyItem()
    {
        var item = LatestItem;
        if (DailyGift.Is(item))
        {
            TakeGift(item);
            return;
        }
        if (!item.IsForSale()) return;
        var price = item.GetPrice();
        if (!LocalDataManager.CanAfford(Currency.Coins, price, flashNoResource: true)) return;
        new ItemConfirmable.ItemBuilder().SetItem(item.ItemId, currentSlot)
            .SetTitleAndDescr("Purchase Items", $"Do you want to buy {item.ItemName}?").SetImage(item.GetSavedTexture)
            .SetPrice(price, Currency.Coins).SetRightButton(new(price, Currency.Coins))
            .BuildAndOpen();
    }

    internal void OnRiderShown(CharacterButton rider)
    {
        ItemInfoBox.InitCharacter(rider);
        List.Refresh(IsRiderMale);
    }

    protected override void OnCreate()
    {
        Parts.Opened.Add(part =>
        {
            OpenSlot(Slots[part]);
            MainMenuUI.Instance?.SetCameraStateTo(currentSlot == ItemEquipmentSlot.Legs ? MainMenuCameraState.Legs : MainMenuCameraState.Torso);
        });
        ItemInfoBox.BuyButton.AddListener(OnBuyOrEquipPressed);
        ItemInfoBox.EquipItemButton.AddListener(OnBuyOrEquipPressed);
        FreeItemButton.AddListener(OnFreeItemPressed);
        ShopButton.AddListener(GoToShop);
        Items.WornItemsSaved += OnWornItemsSaved;
        List.Ready = SelectWornItem;
    }

    protected override void OnEnable()
    {
        Parts.SetOpen(0);
        OpenSlot(Slots[0]);
        StartRoutine(OncePerDay.OnNewDays(Refresh));
        CharacterMoveMenu.Instance?.CanBeTurned = true;
        TrackingControl.instance?.CurrentScreen = "character_select";
        TrackingControl.instance?.SendShopShowEvent("character");
    }

    /// <summary>Whoever leaves takes his own rider with him, in his own clothes.</summary>
    protected override void OnDisable()
    {
        if (ItemDataManager.Instance is null || LocalDataManager.Instance is null || CharacterMoveMenu.Instance is not { } rider) return;
        rider.CanBeTurned = false;
        rider.BackToSaveCharacter();
    }

    bool IsWorn(int id) => Items.GetItemIdOfCurrentlyWornItemInSlot(currentSlot) == id;

    /// <summary>Begins with what the rider wears there.</summary>
    void OpenSlot(ItemEquipmentSlot slot)
    {
        currentSlot = slot;
        CharacterMoveMenu.Instance?.BackToSaveCharacter();
        latestItemId = Items.GetItemIdOfCurrentlyWornItemInSlot(slot);
        (latestPrice, latestResource) = LatestItem.GetOwnPrice();
        ItemInfoBox.UpdateWindow(LatestItem, isOwned: true, isEquipped: true);
        SetFreeItemButton();
        List.SetItemType(slot, IsRiderMale);
    }

    /// <summary>Keys go on from there, unless they have found something else to do.</summary>
    void SelectWornItem(OSVElement worn)
    {
        if (EventSystem.Selected is not { } selected || selected.Transform.IsChildOf(Parts.Transform)) worn.OnClick();
    }

    void OnWornItemsSaved()
    {
        if (SceneObject.IsActive) Refresh();
    }

    void Refresh()
    {
        SetFreeItemButton();
        if (ItemInfoBox.selectChar is null)
            ItemInfoBox.SetItemInfo(Items.DoesPlayerOwnTheItem(latestItemId, currentSlot), IsWorn(latestItemId), wasActive: false, LatestItem);
        List.Refresh(IsRiderMale);
    }
}
