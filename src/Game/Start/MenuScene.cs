/*
 * Builds the menu out of three stages (garage, valley and versus), the cameras that look at them,
 * and the pages. Each stage gets a root that is switched off before it is filled. Build then hands
 * the three places to MenuCameras, and last gives a MainMenuUI the cameras, the roots and the
 * pages. The order counts, as later steps take objects out of earlier ones.
 */
namespace Brackenride;

/// <summary>The menu: it is loaded on top of what all levels share, and stays while a level is played.</summary>
static class MenuScene
{
    public const string Name = "Menu";
    public const int BuildIndex = 2;

    /// <summary>Metres between the places, far beyond what a camera sees.</summary>
    const float FarAway = 3000;

    public static void Build()
    {
        var (garage, workshop) = BuildGarage();
        // BuildGarage has already brought the progress to 0.4, so it only rises.
        Scenes.BuildProgress = 0.8f;
        // The root comes first and the place second here, the other way round from BuildGarage.
        var (environment, valley) = BuildValley();
        var stage = BuildVersus();
        var cameras = MenuCameras.Build(garage, valley, new MenuPlace(stage.Transform, stage.Air));
        var edges = PageLayer.Menu.NewCanvas("Menu edges").Rect;
        // The main camera has to carry a MenuLens already, or this line fails.
        cameras.mainCamera.GetComponent<MenuLens>()!.Dark = MenuFrame.AddDark(edges);
        var layer = PageLayer.Menu.NewCanvas("Menu").Rect;
        layer.SceneObject.AddComponent<ContextMenu>();
        NotificationCenterUI.Build().SceneObject.AddComponent<FriendNews>();
        layer.SceneObject.AddComponent<MainMenuUI>(menu =>
        {
            (menu.mainMenuCameraHandler, menu.CustomizationEnvironment, menu.MenuEnvironment, menu.PvpEnvironment) =
                (cameras, workshop, environment, stage.Transform.Parent!.SceneObject);
            (menu.VignetteUpper, menu.VignetteLower) = MenuFrame.AddEdges(edges);

            // Each page that is built here can be reached from then on.
            menu.GarageUI = HomePage.Build(layer);
            // The bike and the rider lie under the garage's root, which is still switched off.
            // Without includeInactive the search would pass them over and reading Transform would
            // fail.
            menu.GarageUI.Transform.Rect().AddPicks(workshop.GetComponentInChildren<GarageBike>(includeInactive: true)!.Transform,
                workshop.GetComponentInChildren<CharacterMoveMenu>(includeInactive: true)!.Transform);
            menu.LevelSelectionUI = MapPage.Build(layer);
            menu.CustomizeBikeUI = BikesPage.Build(layer);
            // Needs the page from the line before, with a BikeSelectionUI on it, so the two can't
            // change places.
            menu.UpgradeBikeWindow = UpgradePage.Build(layer, menu.CustomizeBikeUI.GetComponent<BikeSelectionUI>()!);
            menu.boxCeremony = BoxPage.Build(layer);
            menu.CustomizePlayerUI = WardrobePage.Build(layer);
            menu.Shop = ShopPage.Build(layer);
            AddRacePages(menu, layer, stage);

            menu.SettingsMenu = SettingsPage.Build();
            menu.resourcesUI = MenuFrame.AddMoney(layer);
            menu.SideBarUI = MenuFrame.AddPlaces(layer);
            menu.RewardScreenUI = RewardChestPage.Build(layer);
        });
    }

    static void AddRacePages(MainMenuUI menu, RectTransform layer, VersusStage stage)
    {
        menu.GameModeSelectionScreen = ModesPage.Build(layer).SceneObject;
        // The page shares the one stage that the cameras were given, rather than building its own.
        var versus = VersusPage.Build(layer);
        (menu.PvpScreen, versus.Stage) = (versus.SceneObject, stage);
        menu.RankedScreen = RankedPage.Build(layer).SceneObject;
        menu.TournamentSelectionScreen = TournamentsPage.Build(layer).SceneObject;
        menu.TournamentScreen = BracketPage.Build(layer).SceneObject;
        menu.FriendsScreen = FriendsPage.Build(layer).SceneObject;
        menu.EventScreen = EventPage.Build(layer).SceneObject;
    }

    /// <summary>In the middle of the world, where the levels are too: only one of the two is ever there.</summary>
    static (MenuPlace, SceneObject) BuildGarage()
    {
        var root = new SceneObject("Garage");
        // Switched off before anything is put under it, so the bike and the rider are made in an
        // inactive object.
        root.SetActive(false);
        var garage = GarageStage.Build(root.Transform, Display.Quality);
        Scenes.BuildProgress = 0.4f;
        // Made here, they don't hold anybody up when the garage opens.
        new SceneObject("Player's bike", garage.BikeSpot).AddComponent<GarageBike>(b => b.Refresh());
        new SceneObject("Player's rider", garage.RiderSpot).AddComponent<CharacterMoveMenu>(r =>
        {
            (r.DefaultSpot, r.UpgradeSpot) = (garage.RiderSpot, garage.RiderBackSpot);
            r.BackToSaveCharacter();
        });
        RewardBoxes.CreateCeremony(garage.BoxSpot);
        return (new MenuPlace(garage.Transform, garage.Air) { HasSeasons = true }, root);
    }

    /// <summary>In the garage's place, which isn't there while two riders meet.</summary>
    static VersusStage BuildVersus()
    {
        var root = new SceneObject("Start");
        root.SetActive(false);
        // Build takes the stage's parent as PvpEnvironment, so the stage has to hang directly
        // under this root.
        return VersusStage.Build(root.Transform, Display.Quality);
    }

    static (SceneObject, MenuPlace) BuildValley()
    {
        var root = new SceneObject("Valley");
        root.SetActive(false);
        // At (0, 0, 3000), while the roots of the garage and the versus stage aren't moved and
        // share one place.
        root.Transform.Position = new Vector3(0, 0, FarAway);
        var (valley, air) = BackdropStage.Build(root.Transform, Display.Quality);
        return (root, new MenuPlace(valley.Transform, air));
    }
}
