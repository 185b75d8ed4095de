/*
 * Asks one running menu for its states and compares what is switched on with a table of the page,
 * bars and camera view for each. AssertShows does the comparing, and AddMissingPages supplies the
 * pages to look through. The game is shared as a class fixture and keeps its state from test to
 * test, so each test first asks for the state it starts from or opens the menu itself.
 */
using Camera = Brackenride.MainMenuCameraState;
using State = Brackenride.MainMenuState;

namespace Brackenride.Tests;

/// <summary>All of them share one running game: its menu can be asked for anything at any time.</summary>
public sealed class MenuTests(TestMenu game) : IClassFixture<TestMenu>
{
    /// <summary>What the menu shows in each state: its page, the two bars, and the view.</summary>
    static readonly Dictionary<State, (string? Page, bool HasTopBar, bool HasSideBar, Camera View)> _states = new()
    {
        [State.Null] = (null, false, false, Camera.Null),
        [State.Garage] = ("Home", true, true, Camera.Default),
        [State.Levels] = ("Levels", false, true, Camera.Levels),
        [State.CustomizeCharacter] = ("Rider", true, true, Camera.Torso),
        [State.CustomizeBike] = ("Bikes", true, true, Camera.Bike),
        [State.Tournament] = ("Tournament", false, false, Camera.Tournament),
        [State.PvpScreen] = ("Versus", false, false, Camera.PVPScreen),
        [State.GameModeSelection] = ("Modes", true, true, Camera.Tournament),
        [State.UpgradeBike] = ("Upgrade", true, false, Camera.UpgradeBike),
        [State.UpgradeBikeCeremony] = ("Upgrade", false, false, Camera.UpgradeBikeCeremony),
        [State.PreviewShopPack] = (null, false, false, Camera.PreviewShopPack),
        [State.TournamentSelection] = ("Tournaments", true, true, Camera.Tournament),
        [State.Ranked] = ("Ranked", true, true, Camera.Ranked),
        [State.Friends] = ("Friends", true, true, Camera.Friends),
        [State.Level_Challenge] = ("Levels", false, false, Camera.Levels),
        [State.Events] = ("Event", true, true, Camera.Friends),
        [State.BoxCeremony] = ("Box", false, false, Camera.BoxCeremony),
        [State.WorldSpacePreview] = ("Preview", false, false, Camera.Null),
    };

    [Fact]
    public void Every_way_through_the_menu_leaves_only_what_belongs_there()
    {
        var menu = game.Menu;
        // Must come before the first change of state, as the preview page is missing until then.
        // It is created only if there is none, so a second call in the shared game reuses it.
        var pages = AddMissingPages(menu);

        // 18 states make 324 ways, including those from a state to itself. What the first state
        // switched on must not be left over in the second.
        foreach (var from in _states.Keys)
            foreach (var to in _states.Keys)
            {
                menu.SetMainMenuState(from);
                menu.SetMainMenuState(to);
                AssertShows(to, menu, pages, $"{from} to {to}");
            }
    }

    /// <summary>
    /// Shop has no row in the table: a request for it is ignored and the garage stays.
    /// </summary>
    [Fact]
    public void The_shop_stays_closed()
    {
        game.Menu.SetMainMenuState(State.Garage);

        game.Menu.SetMainMenuState(State.Shop);

        Assert.Equal(State.Garage, game.Menu.GetCurrentState());
    }

    [Fact]
    public void A_box_gives_the_player_back_where_it_took_him()
    {
        game.Menu.SetMainMenuState(State.Levels);

        game.Menu.SetMainMenuState(State.BoxCeremony);
        // The state before the ceremony has to be remembered by the menu, since nothing here tells
        // it where to go back to.
        game.Menu.OpenPreviouslyOpenedMainMenuState();

        Assert.Equal(State.Levels, game.Menu.GetCurrentState());
    }

    [Fact]
    public void After_a_race_the_menu_opens_once_where_its_starter_said()
    {
        AddMissingPages(game.Menu);
        // The wish is used up by the first opening, so the second falls back to the garage
        // although it is called in the same way.
        game.Menu.SetOpenStateAfterLevel(State.Ranked);

        game.Menu.OpenMainMenu(toMain: true);
        var first = game.Menu.GetCurrentState();
        game.Menu.OpenMainMenu(toMain: true);

        Assert.Equal((State.Ranked, State.Garage), (first, game.Menu.GetCurrentState()));
    }

    /// <summary>
    /// Runs right after the change with no frame between, so everything must be switched by the
    /// time SetMainMenuState returns. The way, such as "Garage to Levels", goes into every message
    /// because one test walks them all.
    /// </summary>
    static void AssertShows(State state, MainMenuUI menu, SceneObject[] pages, string way)
    {
        var (page, hasTopBar, hasSideBar, view) = _states[state];
        var isInMenu = state != State.Null;
        Assert.True(state == menu.GetCurrentState(), way);
        // Compares the names of all pages that are on, so a leftover page fails just as a missing
        // one does. Levels and Upgrade each serve two states, which only the bars or the view tell
        // apart.
        Assert.True(pages.Where(static p => p.IsSwitchedOn).Select(static p => p.Name).SequenceEqual(page is null ? [] : [page]), way + ": pages");
        Assert.True(hasTopBar == menu.GetTopBar.SceneObject.IsSwitchedOn, way + ": top bar");
        Assert.True(hasSideBar == menu.SideBarUI.SceneObject.IsSwitchedOn, way + ": side bar");
        Assert.True(view == menu.mainMenuCameraHandler.currentCameraState, way + ": view");
        Assert.True(isInMenu == menu.MenuEnvironment.IsSwitchedOn, way + ": place");
        // The garage is part of the place but is hidden behind the versus page, so it has one more
        // exception than the check above.
        Assert.True((isInMenu && state != State.PvpScreen) == menu.CustomizationEnvironment.IsSwitchedOn, way + ": garage");
        // Slots in the list may be empty and are passed over. Camera.Null expects no camera, the
        // bike view none or one, and the others exactly one.
        var shown = menu.mainMenuCameraHandler.VirtualCameras.Where(static v => v?.SceneObject.IsSwitchedOn == true);
        // The page for bikes may keep the picture waiting.
        Assert.True(view == Camera.Bike ? shown.Count() <= 1 : shown.Count() == (view == Camera.Null ? 0 : 1), way + ": cameras");
        // Only outside the menu do the keys belong to the riding controls.
        Assert.True((isInMenu ? InputManager.InputMapType.UI : InputManager.InputMapType.Core) == InputManager.Instance!.CurrentInputMap, way + ": keys");
    }

    /// <summary>The one without a page gets one to stand in.</summary>
    static SceneObject[] AddMissingPages(MainMenuUI menu) =>
    [
        menu.GarageUI!, menu.LevelSelectionUI!, menu.CustomizePlayerUI!, menu.CustomizeBikeUI!, menu.TournamentScreen!,
        menu.PvpScreen!, menu.GameModeSelectionScreen!, menu.UpgradeBikeWindow!,
        menu.TournamentSelectionScreen!, menu.RankedScreen!, menu.FriendsScreen!, menu.EventScreen!,
        menu.boxCeremony!, menu.worldSpacePreview ??= Page("Preview"),
    ];

    static SceneObject Page(string name)
    {
        // Starts switched off, so that it shows up among the pages only when the menu has turned
        // it on.
        var page = new SceneObject(name);
        page.SetActive(false);
        return page;
    }
}
