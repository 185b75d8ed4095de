namespace Brackenride;

/// <summary>What frames the pages of the menu: the way to other places at the left, money above, keys below.</summary>
static class MenuFrame
{
    const float BarWidth = 96, PlaceHeight = 84, BarPadding = 7, PlaceGap = 2;

    /// <summary>Where a page's own things begin beside the bar, and below the title.</summary>
    public const float Left = Skin.Margin + BarWidth + 24, Top = 92;

    /// <summary>Darkens the picture where titles and bars lie.</summary>
    public static (Image Upper, Image Lower) AddEdges(RectTransform layer) =>
        (layer.Shade(Shades.Side.Top, 0.22f).AcrossTop(0, 110), layer.Shade(Shades.Side.Bottom, 0.62f).AcrossBottom(0, 210));

    /// <summary>Covers the picture while it goes to another place.</summary>
    public static Graphic AddDark(RectTransform layer)
    {
        var dark = layer.Box("Dark", new BoxStyle(Vector4.One)).Over(-3000, -3000, -3000, -3000);
        dark.Color = Colors.Rgba(0x0E1730, 0);
        dark.SceneObject.SetActive(false);
        return dark;
    }

    /// <summary>The places that the player can go to, in their order. Each is there as soon as it has a page.</summary>
    public static NavigationBarUI AddPlaces(RectTransform layer)
    {
        var bar = layer.Glass("Places", 26).Left(Skin.Margin, BarWidth, 0, -(Top - Skin.Margin) / 2);
        var column = bar.Column(PlaceGap).Fill(BarPadding);
        var places = new List<NavigationBarButtonUI>();
        Add("Home", "garage", static bar => bar.OnMainPressed(), MainMenuState.Garage);
        Add("Levels", "map", static bar => bar.OnLevelsPressed(), MainMenuState.Levels, MainMenuState.Level_Challenge);
        Add("Versus", "challenge", static bar => bar.OnMultiplayerPressed(), MainMenuState.GameModeSelection,
            MainMenuState.TournamentSelection, MainMenuState.Tournament, MainMenuState.Ranked);
        Add("Event", "event", static bar => bar.OnEventPressed(), MainMenuState.Events);
        Add("Friends", "friends", static bar => bar.OnFriendsPressed(), MainMenuState.Friends);
        Add("Bikes", "bike", static bar => bar.OnBikeCustomizationPressed(), MainMenuState.CustomizeBike,
            MainMenuState.UpgradeBike, MainMenuState.UpgradeBikeCeremony);
        Add("Rider", "helmet", static bar => bar.OnCharacterPressed(), MainMenuState.CustomizeCharacter);
        return bar.SceneObject.AddComponent<NavigationBarUI>(b => b.Buttons = [.. places]);

        void Add(string name, string icon, Action<NavigationBarUI> onClick, params MainMenuState[] subStates)
        {
            var tab = column.Place(name, icon).Sized(height: PlaceHeight);
            places.Add(tab.SceneObject.AddComponent<NavigationBarButtonUI>(p => (p.button, p.subStates, p.onClick) = (tab, subStates, onClick)));
        }
    }

    /// <summary>The height that so many places need.</summary>
    public static float HeightOf(int places) => places * (PlaceHeight + PlaceGap) - PlaceGap + 2 * BarPadding;

    public static TopBarUI AddMoney(RectTransform layer)
    {
        var row = layer.NewChild<LinearLayout>("Money", static l => (l.Spacing, l.Alignment, l.StretchAcross) = (10, new Vector2(1, 0.5f), false))
            .TopRight(Skin.Margin, Skin.Margin, 500, 48).Rect();
        var coins = row.Counter("coin", 0);
        var counter = coins.SceneObject.AddComponent<ResourceContainerUI>(c => (c.Currency, c.sign) = (Currency.Coins, coins));
        var more = row.Round("plus", 48).Sized(48, 48);
        var options = row.Round("gear", 48).Sized(48, 48);
        options.OnClick += static () => MainMenuUI.Instance!.OpenOptions();
        var offer = FreeCoinsPage.Build(layer, counter.Transform);
        return row.SceneObject.AddComponent<TopBarUI>(b => (b.resourceContainers, b.openCoinsShopButton, b.Offer) = ([counter], more, offer));
    }

    public static RectTransform Title(this RectTransform page, string title, float left = Skin.Margin)
    {
        var head = page.NewChild("Title").TopLeft(left, Skin.Margin, 600, 48);
        head.Box("Bar", new BoxStyle(Palette.Coral) { Radius = 3 }).Left(4, 7, 34).Transform.LocalRotation = Rotations.Euler(0, 0, -9);
        head.Shout(title, 36).OverScene().Left(22, 560, 48);
        return head;
    }
}
