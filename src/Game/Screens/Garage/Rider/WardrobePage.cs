/*
 * Builds the rider page once, switched off, from three groups: the sheet of clothes on the left,
 * the box about the chosen thing at the bottom right, and the column of rider cards. Each group
 * makes its views and hands them to the same CustomizePlayerUI, which from then on decides what
 * they show. Build returns the page inactive, and the caller switches it on; that runs the page's
 * OnEnable, which opens the first part and fills the list. The sample at the end takes this way
 * with prepared player data.
 */
using InputType = Brackenride.InputManager.InputType;

namespace Brackenride;

/// <summary>Lays out the page of riders and their clothes.</summary>
static class WardrobePage
{
    const int Columns = 4;
    /// <summary>
    /// The box's words and its button share 572 units: the name ends at 26 + 290 = 316, and the
    /// button takes 236 + 15 = 251 from the right, which leaves 5 between them.
    /// </summary>
    const float ItemsWidth = 492, Gap = 12, PortraitSize = 84, InfoWidth = 572, InfoHeight = 106;

    /// <summary>Of the sheet: what the parts of the body take above the list, and the free item below it.</summary>
    public const float PartsHeight = 78, OfferHeight = 70;

    static readonly Vector2 _tile = new(108, 150);

    public static SceneObject Build(RectTransform layer)
    {
        var page = layer.NewChild("Rider", active: false).Fill();
        page.Shade(Shades.Side.Left, 0.45f).AlongLeft(0, 760);
        page.Shade(Shades.Side.Bottom, 0.5f).AcrossBottom(0, 200);
        page.Title("Rider");
        var focus = page.SceneObject.AddComponent<FocusScope>();
        // The views are handed over in this callback because the page's OnCreate subscribes to the
        // tabs, the buttons and the list, and would fail on a field that is still null.
        page.SceneObject.AddComponent<CustomizePlayerUI>(wardrobe =>
        {
            wardrobe.Focus = focus;
            AddItems(page, wardrobe);
            AddInfo(page, wardrobe);
            AddRiders(page, wardrobe);
        });
        return page.SceneObject;
    }

    static void AddItems(RectTransform page, CustomizePlayerUI wardrobe)
    {
        var sheet = page.Glass("Items", Skin.SheetRadius).AlongLeft(MenuFrame.Left, ItemsWidth, MenuFrame.Top, Skin.Margin).Enters(-48, 0);
        // Tabs come from Slots in its own order, since the page turns the number of an opened tab
        // back into a part through the same array.
        wardrobe.Parts = sheet.Parts(0, hasKeys: true, [.. CustomizePlayerUI.Slots.Select(static slot => (slot.Drawing(), ""))]).AcrossTop(16, 58, 16, 16);
        // Gets no place here: SetFreeItemButton fills it each time a part opens, 78 below the top
        // and 70 above the bottom, or 0 when there is no free item.
        wardrobe.ListRoom = sheet.NewChild("Room");
        wardrobe.FreeItemButton = sheet.Push("Free today", Skin.Reward, PushButton.Small, CallAdsManager.HasRewards ? "ad" : null, InputType.bonusAction)
            .AcrossBottom(14, PushButton.Small, 16, 16);
        // Lies on the page rather than the sheet; its left edge at 492 - 128 = 364 from the
        // sheet's makes both end at the same right edge.
        wardrobe.ShopButton = page.Push("Shop", Skin.Secondary, PushButton.Small, "coin")
            .TopLeft(MenuFrame.Left + ItemsWidth - 128, Skin.Margin + 2, 128, PushButton.Small);
        var list = wardrobe.ListRoom.PooledGrid(Columns, _tile, Gap);
        var scroll = list.GetComponent<ScrollView>()!;
        scroll.FollowsSelection = false;
        scroll.Content.GetComponent<GridLayout>()!.Padding = (16, 16, 10, 12);
        wardrobe.List = sheet.SceneObject.AddComponent<CustomizeCharacterItemListController>(l => (l.osvLayout, l.Element) = (list, ElementOf(wardrobe)));
    }

    /// <summary>
    /// Makes a tile for the pooled list. ItemOwned and ItemRarity stay null on these tiles, which
    /// SetItem allows for.
    /// </summary>
    static Template ElementOf(CustomizePlayerUI wardrobe) => new("Item", root =>
    {
        var face = root.Transform.Rect().ItemTile();
        var news = root.Transform.Rect().Dot(16);
        var tile = root.AddComponent<SingleItemPreviewUI>(t => (t.VisualItem, t.NotificationIndicator) = (face, news.SceneObject));
        root.AddComponent<CharacterItemElementUI>(e => (e.Tile, e.Page) = (tile, wardrobe));
    });

    static void AddInfo(RectTransform page, CustomizePlayerUI wardrobe)
    {
        var sheet = page.Glass("Chosen", Skin.SheetRadius).BottomRight(Skin.Margin, Skin.Margin, InfoWidth, InfoHeight).Enters(0, -32, 0.06f);
        // Name, rarity and all offers hang under this one group, so that ItemInfoBoxUI can fade
        // them together through its alpha.
        var words = sheet.NewChild<CanvasGroup>("Words").Over();
        var name = words.Rect().Shout("", 32).TopLeft(26, 16, 290, 42);
        name.LeastSize = 20;
        // White is only a start: the box paints the pill's panel in the rarity's colour whenever
        // it names something.
        var rarity = words.Rect().Pill("", Vector4.One).TopLeft(26, 62, 64, 28);
        wardrobe.ItemInfoBox = sheet.SceneObject.AddComponent<ItemInfoBoxUI>(info =>
        {
            (info.NameText, info.RarityText, info.RarityGround, info.Words) = (name, rarity, rarity.GetComponent<Panel>()!, words);
            // The dearest price needs all the room there is.
            info.BuyButton = Add("", null, InputType.accept, price: 0);
            info.EquipItemButton = Add("Equip", null, InputType.accept);
            info.btUnlock = Add("Unlock", "ad", InputType.accept);
            info.LockedButton = words.Rect().Push("Locked", Skin.Primary, PushButton.Normal, "lock").Right(15, 236, PushButton.Normal);
            // It only tells what is still required, such as an XP level, so it can't be pressed
            // and has no key.
            info.LockedButton.IsInteractable = false;
            (info.EquippedText, info.InUse) = AddWorn(words.Rect());
        });

        // These buttons share one place and one key. That works because the box's Offer leaves
        // just one of its five offers switched on.
        GenericButton Add(string caption, string? icon, InputType key, int? price = null) =>
            words.Rect().Push(caption, Skin.Primary, PushButton.Large, icon, key, price).Right(15, 236, PushButton.Large);
    }

    /// <summary>
    /// Returns the row, to be switched as a whole, and its text apart, since it reads "Equipped"
    /// for clothes but "Your rider" for a rider.
    /// </summary>
    static (SceneObject, Text) AddWorn(RectTransform words)
    {
        var row = words.NewChild("Worn").Right(15, 236, PushButton.Large);
        var line = row.Row(Skin.Near, 0.5f);
        line.Icon("tick").Sized(24, 24).Color = Palette.Teal;
        return (row.SceneObject, line.Shout("Equipped", 24, color: Palette.Teal));
    }

    static void AddRiders(RectTransform page, CustomizePlayerUI wardrobe)
    {
        // Each card counts 84 + 12 = 96 units of height, so one gap is left over below the last.
        var column = page.NewChild<LinearLayout>("Riders", static l => (l.Spacing, l.IsVertical) = (Gap, true))
            .TopRight(Skin.Margin, MenuFrame.Top, PortraitSize, CharacterButton.Count * (PortraitSize + Gap)).Rect();
        wardrobe.characterButtons = [.. Enumerable.Range(0, CharacterButton.Count).Select(id => AddRider(column, wardrobe, id))];
    }

    static CharacterButton AddRider(RectTransform column, CustomizePlayerUI wardrobe, int id)
    {
        var card = column.Card("Rider " + id, out var face).Sized(PortraitSize, PortraitSize);
        // Inset by 3 on each side, which leaves 78 of 84, with the corner radius reduced by the
        // same 3 to run parallel to the card's.
        var portrait = face.Photo(null, Skin.CardRadius - 3).Over(3, 3, 3, 3);
        var (locked, _, requirement) = face.Foot("lock", Skin.CardRadius);
        var mark = face.Mark(Skin.CardRadius);
        var news = card.Rect().Dot(16).SceneObject;
        return card.SceneObject.AddComponent<CharacterButton>(r =>
        {
            (r.id, r.controller, r.Button, r.Portrait) = (id, wardrobe, card, portrait);
            (r.lockView, r.Requirement, r.selectView, r.NotificationIndicator) = (locked, requirement, mark, news);
        });
    }

    [PageSample("wardrobe", SamplePlace.GarageTorso)]
    static void Show(RectTransform page)
    {
        // Coins, level, owned items and the mark on helmet 4 are set before the page is switched
        // on, because it reads them as it opens.
        LocalDataManager.Instance.SetCurrency(12480, Currency.Coins);
        LocalDataManager.Instance.PlayerLevel = 2;
        ItemDataManager.Instance.OnItemAddedToInventory(1, ItemEquipmentSlot.Head);
        ItemDataManager.Instance.OnItemAddedToInventory(4, ItemEquipmentSlot.Head);
        ItemDataManager.Instance.AddNotificationToItem(ItemEquipmentSlot.Head, 4);
        Build(page).SetActive(true);
        MenuFrame.AddMoney(page);
        MenuFrame.AddPlaces(page).SetAccordingToState(MainMenuState.CustomizeCharacter);
    }
}
