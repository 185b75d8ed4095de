/*
 * Builds the page over the garage: a card for the next level, a row of the player's bikes and the
 * name of the one he rides. Build lays these out while GarageUI is being added, and the helpers
 * store in it the texts, signs and pictures that change. Most start empty, and GarageUI writes
 * them once the page is enabled. Show makes the same page with sample data.
 */
using InputType = Brackenride.InputManager.InputType;

namespace Brackenride;

/// <summary>Lays out the menu's home.</summary>
static class HomePage
{
    /// <summary>
    /// LevelWidth also decides where the row of bikes begins: a wider card pushes that row to the
    /// right and leaves it less room.
    /// </summary>
    const float LevelWidth = 356, LevelHeight = 366;

    /// <summary>Of the player's bikes.</summary>
    const float CardWidth = 112, CardHeight = 92, CardGap = 10;

    public static SceneObject Build(RectTransform layer)
    {
        // Inactive until all is laid out, because GarageUI writes into its fields as soon as it is
        // enabled and would find them null.
        var page = layer.NewChild("Home", active: false).Fill();
        page.Shade(Shades.Side.Left, 0.26f).AlongLeft(0, 520);
        page.SceneObject.AddComponent<GarageUI>(home =>
        {
            AddNextLevel(page, home);
            AddBike(page, home);
            AddOwnBikes(page, home);
        });
        return page.SceneObject;
    }

    [PageSample("home", SamplePlace.Garage)]
    static void Show(RectTransform page)
    {
        // Levels, star, coins and bikes come before SetActive, which lets GarageUI look up the
        // next level and its stars at once.
        var levels = LevelDataManager.Instance;
        levels.List(LevelDataBaker.GetLevelDataFromJson());
        levels.SetStarsFromLevel(PlayerPrefsHelper.LastLevelOpened, 1);
        LocalDataManager.Instance.SetCurrency(12480, Currency.Coins);
        LocalDataManager.Instance.PlayerBikes = [(int)Bike.DirtBike, (int)Bike.Trial, (int)Bike.RoyalEnfield, (int)Bike.Monkey];
        MenuFrame.AddEdges(page);
        Build(page).SetActive(true);
        MenuFrame.AddMoney(page);
        MenuFrame.AddPlaces(page).SetAccordingToState(MainMenuState.Garage);
    }

    static void AddNextLevel(RectTransform page, GarageUI home)
    {
        var sheet = page.Glass("Next level", Skin.SheetRadius).BottomLeft(MenuFrame.Left, Skin.Margin, LevelWidth, LevelHeight).Enters(-48, 0, 0.05f);
        home.LevelPhoto = sheet.Photo(null, 18).AcrossTop(14, 168, 14, 14);
        home.LevelCode = sheet.Plate("", 46).TopLeft(2, 2, 64, 46);
        sheet.Say("Next level", 15, FontWeight.SemiBold, color: Palette.Gold).TopLeft(20, 190, 200, 20);
        home.LevelName = sheet.Shout("", 30).AcrossTop(210, 38, 19, 92);
        home.LevelName.LeastSize = 20;
        home.Stars = sheet.Stars(0, 30).TopRight(18, 190, 94, 30);
        var boxes = sheet.Row(6, 1).TopRight(18, 226, 90, 26);
        // Icon and number share one row, and BoxCount is that row, so both vanish together when a
        // level has no boxes.
        boxes.Icon("money-box").Sized(24, 24);
        (home.BoxCount, home.MoneyBoxes) = (boxes.SceneObject, boxes.Say("", 17, FontWeight.Bold));
        var ride = sheet.Push("Ride", Skin.Primary, PushButton.Large, "play", InputType.accept).AcrossBottom(15, PushButton.Large, 15, 15);
        ride.AddListener(home.Ride);
        page.SceneObject.AddComponent<FocusScope>(f => f.First = ride);
    }

    /// <summary>The room that so many cards need.</summary>
    public static float WidthOf(int bikes) => bikes * (CardWidth + CardGap) + CardGap;

    /// <summary>
    /// Has the same width that WidthOf reckons with; cards of another width would no longer fit the
    /// content.
    /// </summary>
    public static BikeSelectButton AddBikeCard(RectTransform row) => BikesPage.AddCard(row, CardWidth, CardHeight, isSmall: true);

    static void AddOwnBikes(RectTransform page, GarageUI home)
    {
        // Below the wheels, between the next level and the bike's name.
        const float left = MenuFrame.Left + LevelWidth + Skin.Near, right = 262;
        // One gap taller than the cards above and below, 92 + 2 × 10 = 112, and set one gap lower,
        // so that the cards themselves stand on the margin.
        var room = page.NewChild("Own bikes").AcrossBottom(Skin.Margin - CardGap, CardHeight + 2 * CardGap, left, right);
        var view = room.NewChild<RectMask>("View").Over().Rect();
        // Something has to catch the hand that pulls between the bikes.
        view.SceneObject.AddComponent<Panel>(static p => p.Style = new BoxStyle(Vector4.Zero));
        // Starts wide enough for one card: 112 + 10 + 10 = 132.
        var content = view.NewChild("Bikes").Left(0, WidthOf(1), CardHeight + 2 * CardGap);
        var row = content.Row(CardGap).Fill(CardGap, 0, CardGap, 0);
        var scroll = view.SceneObject.AddComponent<ScrollView>(s => (s.Content, s.IsHorizontal, s.IsVertical) = (content, true, false));
        var focus = view.SceneObject.AddComponent<ScrollRectFocus>(f => f._scrollRectComponent = scroll);
        home.OwnBikes = page.SceneObject.AddComponent<BikeSelectionSlider>(
            s => (s.BikeButtonScroll, s.Content, s.BikeSelectButtonParent, s.BikeSelectionScroll) = (room.SceneObject, content, row, focus));
    }

    static void AddBike(RectTransform page, GarageUI home)
    {
        var name = page.NewChild("Bike").BottomRight(Skin.Margin + 16, Skin.Margin, 400, 88).Enters(0, -32, 0.1f);
        home.BikeName = name.Shout("", 44, 1).OverScene().TopRight(0, 0, 400, 48);
        // Takes 58 to 86 of the 88 in height, which leaves 10 free below the name's 48.
        home.BikeLevel = name.Plate("", 28).BottomRight(2, 2, 72, 28);
    }
}
