/*
 * Builds the garage page on which the player looks through bikes and buys, equips, upgrades or
 * paints one. Build makes the page and hands its parts to a BikeSelectionUI: AddChosen gives it
 * the sheet with the shown bike's details and buttons, AddAll an empty scrolling row. AddCard and
 * AddInfo are public, so that other layouts can use the same card and the same details. The code
 * here only lays things out and wires them; which button shows and which bike is chosen is left to
 * the components that receive the parts.
 */
using InputType = Brackenride.InputManager.InputType;

namespace Brackenride;

/// <summary>Lays out the page of all bikes.</summary>
static class BikesPage
{
    const float CardWidth = 138, CardHeight = 132, Gap = 12, RowHeight = 164, StatHeight = 58;

    public static SceneObject Build(RectTransform layer)
    {
        // The page stays inactive while its parts are put together and is returned that way, so
        // the caller has to switch it on, as Show does.
        var page = layer.NewChild("Bikes", active: false).Fill();
        page.Shade(Shades.Side.Left, 0.4f).AlongLeft(0, 600);
        page.Shade(Shades.Side.Bottom, 0.5f).AcrossBottom(0, 260);
        page.Title("Bikes");
        var focus = page.SceneObject.AddComponent<FocusScope>();
        page.SceneObject.AddComponent<BikeSelectionUI>(garage =>
        {
            garage.Focus = focus;
            AddChosen(page, garage);
            AddAll(page, garage);
            AddArrow("left", InputType.pageLeft, isNext: false).Left(520, 52, 52, 40);
            AddArrow("right", InputType.pageRight, isNext: true).Right(Skin.Margin, 52, 52, 40);

            GenericButton AddArrow(string icon, InputType key, bool isNext)
            {
                var arrow = page.Round(icon);
                arrow.inputType = key;
                arrow.AddListener(() => garage.SelectNextBike(isNext));
                return arrow;
            }
        });
        return page.SceneObject;
    }

    /// <summary>A bike in the row of all bikes.</summary>
    /// <param name="isSmall">The picture says it all.</param>
    public static BikeSelectButton AddCard(RectTransform row, float width = CardWidth, float height = CardHeight, bool isSmall = false)
    {
        var root = row.Touchable("Bike", Skin.CardRadius, out var ring).Sized(width, height);
        var ground = root.Box("Face", Skin.Card).Over();
        (ground.Shadow, ground.ShadowOffset) = (Skin.Shadow(Skin.CardRadius, 0.35f, 10), new Vector2(0, 4));
        var face = ground.Rect();
        // On a normal card the picture ends 88 below the top, and the strip for name or price
        // begins at 132 - 12 - 24 = 96. A small card gives the picture its whole height.
        var picture = face.Photo(null, 0).AcrossTop(isSmall ? 0 : 10, isSmall ? height : 78, 4, 4);
        picture.KeepsAspect = true;
        // A small card has no name, so NameText is null there and its users must allow for that.
        var name = isSmall ? null : face.Say("", 16, FontWeight.Bold, 0.5f).AcrossBottom(12, 24);
        // Takes the same strip as the name, so the two would cover each other if both were seen at
        // once.
        var price = face.Row(5, 0.5f).AcrossBottom(12, 24);
        var amount = price.Amount("coin", 0, 16);
        var ridden = face.Box("Ridden", new BoxStyle(Palette.Teal) { Radius = 13, Border = 2, BorderColor = Palette.Cream }).TopRight(7, 7, 26, 26);
        ridden.Rect().Icon("tick").Middle(14, 14);
        var mark = face.Mark(Skin.CardRadius);
        var button = root.SceneObject.AddComponent<Selectable>().Feels(ring);
        return root.SceneObject.AddComponent<BikeSelectButton>(b =>
            (b.ownButton, b.BikeImage, b.NameText, b.Price, b.priceText, b.EquippedImage, b.HighlightImage) =
                (button, picture, name, price.SceneObject, amount, ridden.SceneObject, mark));
    }

    /// <summary>What a page tells of a bike: name, level and strengths.</summary>
    /// <param name="levelWidth">The room for its level, or for two with the way between them.</param>
    public static BikeInfoBox AddInfo(RectTransform sheet, float padding, float statHeight, float levelWidth)
    {
        // The right margin leaves out the level's room: with padding 24 and levelWidth 84 the name
        // stops 108 from the edge, and the levels begin at 22 + 84 = 106. Longer names shrink,
        // down to size 22.
        var name = sheet.Shout("", 34).AcrossTop(18, 42, padding, padding + levelWidth);
        name.LeastSize = 22;
        var levels = sheet.Row(9, 1).TopRight(padding - 2, 22, levelWidth, 34);
        var level = levels.Plate("LVL 1", 32);
        var way = levels.Icon("right").Sized(16, 16);
        way.Color = Palette.Gold;
        var next = levels.Plate("LVL 2", 32, Palette.Gold);
        // The height must fit the number of stats made below. Four rows of 58 take 232, so they
        // end at 74 + 232 = 306 in the chosen bike's sheet of 424, which leaves 118 for the
        // button.
        var rows = sheet.Column(0).AcrossTop(74, 4 * statHeight, padding, padding);
        return sheet.SceneObject.AddComponent<BikeInfoBox>(i =>
        {
            (i.title, i.UpgradeLevelText, i.UpgradeLevelTo, i.BikeLevelChangeParent) = (name, level, next, way.SceneObject);
            i.Stats = [.. Enumerable.Range(0, 4).Select(stat => rows.Stat(stat, statHeight))];
        });
    }

    static void AddChosen(RectTransform page, BikeSelectionUI garage)
    {
        var sheet = page.Glass("Chosen", Skin.SheetRadius).TopLeft(MenuFrame.Left, MenuFrame.Top, 352, 424).Enters(-48, 0);
        garage.BikeInfoBox = AddInfo(sheet, 24, StatHeight, levelWidth: 84);
        // The dearest price needs all the room there is.
        garage.purchaseButton = Add("", Skin.Primary, null, InputType.accept, price: 0);
        // Shares its place and the accept key with the purchase button, just as Upgrade and Paint
        // share the secondary key. All of these lie on one spot, so no more than one should be
        // visible at a time.
        garage.equipButton = Add("Equip", Skin.Primary, null, InputType.accept);
        garage.UpgradeButton = Add("Upgrade", Skin.Primary, "wrench", InputType.secondaryAction);
        garage.skinsButton = Add("Paint", Skin.Primary, null, InputType.secondaryAction);
        garage.WonLaterButton = Add("Win level 1", Skin.Secondary, "lock", InputType.none);
        // Merely a notice: it has no key and can't be pressed.
        garage.WonLaterButton.IsInteractable = false;

        GenericButton Add(string caption, ButtonPaint paint, string? icon, InputType key, int? price = null) =>
            sheet.Push(caption, paint, PushButton.Large, icon, key, price).AcrossBottom(16, PushButton.Large, 16, 16);
    }

    static void AddAll(RectTransform page, BikeSelectionUI garage)
    {
        var sheet = page.Glass("All", Skin.SheetRadius).AcrossBottom(Skin.Margin, RowHeight, MenuFrame.Left, Skin.Margin).Enters(0, -32, 0.06f);
        var view = sheet.NewChild<RectMask>("View").Over(5, 0, 5, 0).Rect();
        // Something has to catch the hand that pulls between the bikes.
        view.SceneObject.AddComponent<Panel>(static p => p.Style = new BoxStyle(Vector4.Zero));
        var count = BikeDataManager.Instance.BikeDataStorageSO.BikeDataSOsOrdered.Count - 1;
        // Each card brings one gap, and one more closes the row: 10 cards take 10 * 150 + 12 =
        // 1512, which is 10 * 138 for the cards and 11 * 12 for the gaps. The width is fixed here,
        // before the row has any cards, so whoever fills it must keep to this count, card width
        // and gap.
        var content = view.NewChild("Bikes").Left(0, count * (CardWidth + Gap) + Gap, RowHeight);
        var row = content.Row(Gap).Fill(Gap, 0, Gap, 0);
        var scroll = view.SceneObject.AddComponent<ScrollView>(
            s => (s.Content, s.IsHorizontal, s.IsVertical, s.FollowsSelection) = (content, true, false, false));
        garage.BikeSelectionScroll = view.SceneObject.AddComponent<ScrollRectFocus>(f => f._scrollRectComponent = scroll);
        garage.BikeSelectButtonParent = row;
    }

    [PageSample("bikes", SamplePlace.GarageBike)]
    static void Show(RectTransform page)
    {
        // Trial isn't among the owned bikes, so the sample looks at one the player doesn't have.
        // Bikes and coins are set before the page goes active, so that its components find them.
        LocalDataManager.Instance.PlayerBikes = [(int)Bike.DirtBike, (int)Bike.RoyalEnfield];
        LocalDataManager.Instance.SetCurrency(12480, Currency.Coins);
        Build(page).SetActive(true);
        MenuFrame.AddMoney(page);
        page.GetComponentInChildren<BikeSelectionUI>()!.SelectBikeWithID((int)Bike.Trial, onDisable: false, isClick: false);
    }
}
