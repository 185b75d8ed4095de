/*
 * Plays the start of the game in a headless host, with keys and clicks fed in by hand, up to the
 * menu or into a level. OpenMenu and Ride bring a test to a known place and fail if that takes
 * more than five seconds of game time. What a player did before is set up through stored settings,
 * and this has to happen before GameStart.Play. The log recorder shows whether the game ran into
 * errors on the way.
 */
namespace Brackenride.Tests;

/// <summary>The whole game from its start: where the player finds himself, and that he always finds back.</summary>
public sealed class GameStartTests : IDisposable
{
    readonly HeadlessHost _host = new();
    readonly LogRecorder _log = new();

    public void Dispose()
    {
        _host.Dispose();
        _log.Dispose();
    }

    [Fact]
    public void A_new_player_sees_nothing_but_the_loading_page_until_he_sits_on_his_bike_in_the_first_level()
    {
        GameStart.Play();
        // The screen doesn't exist in the first frames, so null counts as loading too. The limit
        // of 500 frames turns a start that hangs into a failed test instead of an endless loop.
        while (LoadingScreenUI.Instance is null or { IsOn: true })
        {
            Assert.True(Time.FrameCount < 500);
            _host.RunFrame();
        }

        var first = LevelDataManager.Instance.GetFirstLevelIndex();
        Assert.Equal((first, first, MainMenuState.Null), (LevelController.Instance.LevelID, SceneController.Instance.CurrentIndex, MainMenuUI.Instance!.state));
        Assert.Equal((GameType.SinglePlayer, GameState.NotStarted), (LevelController.Instance.GameType, LevelController.Instance.GameState));
        Assert.NotNull(LevelController.Instance.PlayerBike);
        Assert.False(PlayerPrefsHelper.IsFirstStart);
        Assert.Empty(_log.Errors);
    }

    [Fact]
    public void Others_come_to_the_menu_and_ride_on_where_they_were_with_one_key()
    {
        OpenMenu();
        Assert.False(SceneController.Instance.IsLevelLoaded);

        // Down for one frame, then up: one press, as a player would give it.
        InputSystem.Keyboard!["enter"] = 1;
        _host.RunFrame();
        InputSystem.Keyboard["enter"] = 0;

        Assert.True(_host.RunUntil(static () => LevelController.Instance.PlayerBike is not null, seconds: 5));
        Assert.Equal((PlayerPrefsHelper.LastLevelOpened, MainMenuState.Null), (LevelController.Instance.LevelID, MainMenuUI.Instance!.state));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Keys_and_clicks_while_the_game_loads_start_nothing(bool isNew)
    {
        // Where the button for the next level will be.
        InputSystem.Mouse!.Position = new Vector2(320, 75);
        PlayerPrefsHelper.IsFirstStart = isNew;
        GameStart.Play();
        do
        {
            // Down in odd frames and up in even ones, so there is a new press every second frame
            // and not one long hold.
            InputSystem.Keyboard!["enter"] = InputSystem.Mouse["leftButton"] = Time.FrameCount % 2;
            _host.RunFrame();
        }
        while (LoadingScreenUI.Instance is null or { IsOn: true });
        InputSystem.Keyboard["enter"] = InputSystem.Mouse["leftButton"] = 0;
        // Time for a press that was taken in late to show its effect.
        _host.RunFrames(20);

        Assert.Equal((isNew ? MainMenuState.Null : MainMenuState.Garage, isNew), (MainMenuUI.Instance!.state, LevelController.Instance.PlayerBike is not null));
        Assert.Empty(_log.Errors);
        if (isNew) return;

        // The same place, clicked once the menu is open, does start a level. This proves that the
        // clicks before would have hit the button.
        InputSystem.Mouse["leftButton"] = 1;
        _host.RunFrame();
        InputSystem.Mouse["leftButton"] = 0;
        _host.RunFrame();
        Assert.True(SceneController.Instance.IsLevelLoaded);
    }

    [Theory]
    [InlineData("currentBike")]
    [InlineData("Index_Char")]
    public void A_bike_or_rider_of_another_version_keeps_nobody_out_of_the_game(string setting)
    {
        // An index that fits no bike or rider, as a setting from elsewhere may hold. The game has
        // to choose a valid one and still put a bike on the track.
        Preferences.SetInt(setting, -1);

        OpenMenu();
        Ride(0);

        Assert.Empty(_log.Errors);
    }

    [Fact]
    public void A_menu_that_can_t_be_built_ends_the_game_with_a_sentence()
    {
        GameStart.Play();
        // Takes the place of the menu's builder before any frame has run, so the start meets the
        // exception when it comes to the menu.
        Scenes.Register(MenuScene.Name, static () => throw new InvalidOperationException("no more paint"), MenuScene.BuildIndex, isMadeAside: true);

        // A failed menu leaves nowhere to go back to, so the host has to quit and give the reason.
        Assert.True(_host.RunUntil(() => _host.ShouldQuit, seconds: 20));
        Assert.Contains("no more paint", _host.Failure);
    }

    [Fact]
    public void Whoever_has_come_to_the_second_rounds_finds_his_place_again_at_each_start()
    {
        const int place = LevelDataManager.SecondRoundLevelIndexOffset + 85, levelsBefore = 21;
        var told = new List<string>();
        void Note(string name, (string, object)[] _) => told.Add(name);
        // The event is static and outlives the test, so the handler is taken off again as soon as
        // the menu is open.
        Analytics.EventSent += Note;
        PlayerPrefsHelper.LastLevelOpened = place;
        Preferences.SetInt("SkipLevelIndex", levelsBefore);

        OpenMenu();
        Analytics.EventSent -= Note;

        // The start must not recalculate the stored place from the other setting, nor report a
        // shop that was not opened. The list of levels then selects the button of that same place.
        Assert.Equal(place, PlayerPrefsHelper.LastLevelOpened);
        Assert.DoesNotContain("shop_show", told);
        Assert.Equal("main_menu", TrackingControl.instance!.CurrentScreen);
        MainMenuUI.Instance!.SetMainMenuState(MainMenuState.Levels);
        Assert.Equal(place, MainMenuUI.Instance.LevelSelection!.IDofSelectedButton);
    }

    [Fact]
    public void Whoever_leaves_a_level_is_in_the_menu_and_nothing_of_the_level_is_left()
    {
        OpenMenu();
        Ride(0);

        InGameUIController.Instance!.OnMenuButtonClicked(toMain: true);
        _host.RunFrames(3);

        Assert.Equal((MainMenuState.Garage, GameState.Null), (MainMenuUI.Instance!.state, LevelController.Instance.GameState));
        // Includes inactive bikes, since one that is merely hidden would still be left over from
        // the level.
        Assert.Empty(Scenes.FindAll<BikeController>(includeInactive: true));
        Assert.Null(Scenes.FindFirst<LevelMetaData>());
        Assert.False(LoadingScreenUI.Instance!.IsOn);
    }

    [Theory]
    [InlineData(999, "There is no level 999.")]
    [InlineData(0, "no more planks")]
    public void A_level_that_is_missing_or_broken_puts_the_player_back_with_one_line_in_the_log(int level, string line)
    {
        OpenMenu();
        // Breaks level 0 only after the menu is open. It matters for the second case, as level 999
        // fails before anything is built.
        Scenes.Register("0", static () => throw new InvalidOperationException("no more planks"));

        // Not the helper Ride, which waits for a bike that will never come here.
        SceneController.Instance.Ride(level);
        _host.RunFrames(20);

        Assert.Contains(line, Assert.Single(_log.Errors));
        Assert.NotEqual(MainMenuState.Null, MainMenuUI.Instance!.state);
        Assert.False(LoadingScreenUI.Instance!.IsOn || SceneController.Instance.isLoading || SceneController.Instance.IsLevelLoaded);

        // Brings back the real builder of level 0. Riding it shows that the failure has left
        // nothing behind that blocks the next level.
        LevelScenes.Register();
        Ride(0);
    }

    void OpenMenu()
    {
        // Otherwise the game would take the player for a new one and go to the first level instead
        // of the menu.
        PlayerPrefsHelper.IsFirstStart = false;
        GameStart.Play();
        Assert.True(_host.RunUntil(static () => LoadingScreenUI.Instance is { IsOn: false }, seconds: 5));
        Assert.Equal(MainMenuState.Garage, MainMenuUI.Instance!.state);
    }

    void Ride(int level)
    {
        SceneController.Instance.Ride(level);
        // Loading takes several frames, and the bike is what tells that the level is ready.
        Assert.True(_host.RunUntil(static () => LevelController.Instance.PlayerBike is not null, seconds: 5));
    }
}
