/*
 * Builds the scene objects of shelves and cards in code and hands their parts to the components
 * that fill them. CategoryItemMap.CreateUI calls AddShelf once per shelf, and AddCard turns an
 * item into a card by running the factory which the item names in GetPrefab, such as Money or
 * Source. Those factories leave texts and pictures empty; they show something only after Init has
 * been given the item's data.
 */
namespace Brackenride;

/// <summary>Makes the shop's shelves, and what lies on them.</summary>
static class ShopCards
{
    static readonly BoxStyle _sunny = new(Colors.Rgba(0xFFC550), Colors.Rgba(0xEC6C30))
        { Radius = 22, Border = 2.5f, BorderColor = Colors.Rgba(0xFFF1C9, 0.8f) };

    /// <summary>
    /// Needs a living ShopController with its catalogue set, because the spacing is read from
    /// there.
    /// </summary>
    public static ShopCategoryUI AddShelf(this RectTransform content, string name, CategoryItemMap category)
    {
        var shelf = content.NewChild(name);
        var head = shelf.Row(14).AcrossTop(0, 42, ShopController.Instance!.Catalogue.CategorySpacing);
        var title = head.Shout(category.Name, 26);
        // A shelf filled only by its Choice, of a kind that isn't worn, gets no button: SeeAll
        // knows just pages for equipment slots and the one for coins.
        if (Helpers.IsEquipmentSlot(category.Type) || category.CurrencyExchangItems.Array.Length > 0)
            head.Quiet("See all", "right", height: 36).Sized(126, 36).AddListener(() => ShopController.Instance?.SeeAll(category.Type));
        var cards = shelf.NewChild("Cards");
        ShopCategoryLayoutGroup layout = category.Settings.RowCount > 1
            ? shelf.SceneObject.AddComponent<ShopCategory_Grid_LayoutGroup>()
            : shelf.SceneObject.AddComponent<ShopCategory_Horizontal_LayoutGroup>();
        layout.container = cards;
        return shelf.SceneObject.AddComponent<ShopCategoryUI>(c => (c.title, c.layoutGroup) = (title, layout));
    }

    /// <summary>
    /// GetPrefab and GetItemData must fit together, as the card made by the first is initialised
    /// with the second: an exchange offer pairs Money with CurrencyExchangeShopItemData.
    /// </summary>
    public static void AddCard(this RectTransform shelf, IShopItem item) => item.GetPrefab()(shelf).Init(item.GetItemData());

    /// <summary>One kind of money for another.</summary>
    public static ShopItemCurrencyConversionUI AddExchange(this RectTransform row, Sprite picture)
    {
        var card = row.Box("Exchange", _sunny).Sized(10, share: 1).Rect();
        // The text below fills 78 to 116 units from the bottom, so keeping 122 free leaves a gap
        // of 6. Change these numbers together.
        card.Photo(picture, 0).Over(14, 10, 14, 122).KeepsAspect = true;
        var yield = card.Shout("", 28, 0.5f).OverScene().AcrossBottom(78, 38, 6, 6);
        var buy = card.Push("Buy", Skin.Primary, price: 0).AcrossBottom(12, PushButton.Normal, 12, 12);
        return card.SceneObject.AddComponent<ShopItemCurrencyConversionUI>(c => (c.titleLabel, c.buyButton) = (yield, buy));
    }

    public static void AddPageDot(this RectTransform dots)
    {
        var dot = dots.NewChild<CanvasGroup>("Dot").Sized(26, 26);
        // A finger needn't hit the dot itself.
        dot.SceneObject.AddComponent<Panel>(static p => p.Style = new BoxStyle(Vector4.Zero));
        // The face is 10 units wide within a dot of 26, which leaves 8 on each side that still
        // count as a hit.
        dot.Rect().Box("Face", new BoxStyle(Palette.Cream) { Radius = 5 }).Middle(10, 10);
        dot.SceneObject.AddComponent<ShopPageTabButtonUI>(t => t.cg = dot);
    }

    public static ShopItemUI Clothes(RectTransform shelf)
    {
        var tile = shelf.Item();
        // The button comes with the tile and is looked up on it. ShopController selects a shelf's
        // first card through this field, so it has to be set.
        return tile.SceneObject.AddComponent<ShopItemUI_SingleItem>(c => (c.button, c.visuals) = (tile.GetComponent<GenericButton>()!, tile));
    }

    public static ShopItemUI Money(RectTransform shelf)
    {
        var card = shelf.Card("Money", out var face, _sunny).OfKind(ShopLayoutElement.Type.ItemSmall);
        var rays = face.Photo(Icons.Get("rays"), 20).Over(3, 3, 3, 3);
        (rays.CoversAll, rays.Color) = (true, new Vector4(1, 1, 1, 0.4f));
        face.Icon("glow").Over(0, 0, 0, 90).Color = new Vector4(1, 1, 0.92f, 0.7f);
        // From the bottom, the price box fills 8 to 68 and the amount 84 to 134. The heap starts
        // at 130, so the amount reaches 4 units over it.
        var heap = face.Photo(null, 0).Over(14, 20, 14, 130);
        heap.KeepsAspect = true;
        var amount = face.Shout("", 38, 0.5f).OverScene().AcrossBottom(84, 50);
        var price = face.Box("Price", new BoxStyle(Colors.Rgba(0x0E1730, 0.92f)) { Radius = 16 }).AcrossBottom(8, 60, 8, 8).Rect().Row(9, 0.5f);
        price.Icon("gem").Sized(30, 30);
        var gems = price.Shout("", 27);
        // Two components share this card: this one gets the labels and the picture, the next one
        // gets the button.
        card.SceneObject.AddComponent<ShopItemUIInitializer_Coins>(i => (i.titleLabel, i.priceLabel, i.illustration) = (amount, gems, heap));
        return card.SceneObject.AddComponent<ShopItemUI_CurrencyExchange>(c => c.button = card);
    }

    public static ShopItemUI Source(RectTransform shelf)
    {
        var card = shelf.Card("Source", out var face).OfKind(ShopLayoutElement.Type.ItemSmall);
        // The parts are stacked from the bottom: pay at 10 to 66, line at 80 to 106, title at 108
        // to 142. The picture keeps 152 free and so ends 10 above the title.
        var picture = face.Spot(radius: 16).Over(10, 10, 10, 152).Rect().Photo(null, 16).Over();
        var title = face.Shout("", 25).AcrossBottom(108, 34, 18, 10);
        var line = face.Say("", Skin.BodyText, color: Palette.Quiet).AcrossBottom(80, 26, 18, 10);
        title.LeastSize = line.LeastSize = 14;
        var pays = face.Box("Pays", new BoxStyle(Colors.Rgba(0x0E1730, 0.92f)) { Radius = 16 }).AcrossBottom(10, 56, 10, 10).Rect().Row(9, 0.5f);
        pays.Icon("coin").Sized(26, 26);
        var amount = pays.Say("", 18, FontWeight.Bold, color: Palette.Gold);
        return card.SceneObject.AddComponent<ShopItemUI_CoinSource>(c => (c.button, c.Title, c.Line, c.Pays, c.Picture) = (card, title, line, amount, picture));
    }

    /// <summary>
    /// Hands back the same card with its own type, so that the callers can still use it as a
    /// button. The width isn't fixed here: it is the kind's multiplier times the height, so 0.8 at
    /// a height of 300 would give 240.
    /// </summary>
    static T OfKind<T>(this T card, ShopLayoutElement.Type type) where T : Component
    {
        card.SceneObject.AddComponent<ShopLayoutElement>().SetType(type);
        return card;
    }
}
