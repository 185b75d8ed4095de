/*
 * Follows a player through the whole game: by keys from the garage into a level and back, through
 * the settings, through the seasonal gifts, and home from the menu's pages. Most tests use a fresh
 * TestMenu; the one about lasting settings opens two games in turn on the same folder, so the
 * second reads what the first has saved. Open shows the settings and hands back their menu.
 */
namespace Brackenride.Tests;

/// <summary>From the garage into a level and back, and what lasts until the next start.</summary>
public sealed class MenuWayTests : IDisposable
{
    /// <summary>
    /// Each test has a folder of its own, deleted afterwards, so settings saved in one run cannot
    /// colour another.
    /// </summary>
    readonly string _folder = Directory.CreateTempSubdirectory("menu-").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void Keys_alone_lead_from_the_garage_into_the_next_level_and_back()
    {
        using var game = new TestMenu();
        // Read before the ride, as the level that enter in the garage is expected to start.
        var next = PlayerPrefsHelper.LastLevelOpened;

        game.Press("enter");
        game.RunUntil(static () => LevelController.Instance.PlayerBike is not null && !Curtain.IsDown, seconds: 10);
        Assert.Equal((MainMenuState.Null, next), (game.Menu.GetCurrentState(), LevelController.Instance.LevelID));

        game.Press("escape");
        // Keys are skipped once Menu is selected: if the second one gets there, the other three
        // are not pressed. The enter that follows takes whatever is selected then.
        foreach (var key in (ReadOnlySpan<string>)["downArrow", "downArrow", "rightArrow", "rightArrow", "leftArrow"])
            if (EventSystem.Selected?.Name != "Menu") game.Press(key);
        game.Press("enter");

        Assert.Equal(MainMenuState.Garage, game.Menu.GetCurrentState());
        Assert.False(SceneController.Instance.IsLevelLoaded);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void Settings_hold_at_once_and_at_the_next_start()
    {
        // The block ends the first game before the second start opens the folder.
        using (var game = TestMenu.Open(_folder))
        {
            var settings = Open(game);
            settings.masterVolume.Value = 37.8f;
            settings.musicVolume.Value = 0;
            // Turns all four over. Together with the expected values this means that ghosts begin
            // off and the other three on.
            foreach (var toggle in Toggles(settings)) toggle.IsOn = !toggle.IsOn;

            Assert.Equal("37", settings.masterVolumeText.Value);
            // Checked while the window is still open, so the settings must work without being
            // closed first.
            AssertSet();
            settings.CloseSettings();
        }

        using (var game = TestMenu.Open(_folder))
        {
            AssertSet();
            var settings = Open(game);
            // The slider keeps 37.8 in full. Its text reads "37" after a change but "37.8" in a
            // window opened anew.
            Assert.Equal((37.8f, "37.8", "0"), (settings.masterVolume.Value, settings.masterVolumeText.Value, settings.musicVolumeText.Value));
            Assert.Equal([true, false, false, false], Toggles(settings).Select(static t => t.IsOn));
        }

        // The order matters: the expected array lists ghosts, full screen, shadows and vibration
        // in the same way.
        static Toggle[] Toggles(PC_SettingsMenu settings) =>
            [settings.ghost, settings.fullScreen, settings.GetComponent<SettingsWindowUI>()!.shadows, settings.GetComponentInChildren<ToggleButtonUI>()!.Toggle];

        static void AssertSet()
        {
            Assert.Equal(AudioMixerGroup.Silence, SoundController.Instance!.MusicMixer.Mixer.GetFloat("MusicMuteVolume"));
            Assert.Equal((true, false, false, false),
                (PlayerPrefsHelper.UseGhosts, Display.IsFullScreen, Display.HasShadows, VibrationManager.GetInstance().IsOn));
        }
    }

    [Fact]
    public void Shadows_that_a_slow_machine_has_gone_without_come_back_with_one_click()
    {
        using var game = new TestMenu();
        // Changes the display alone and not the player's saved wish. The toggle has to show what
        // is really drawn, or one click could not bring the shadows back.
        Display.HasShadows = false;

        var shadows = Open(game).GetComponent<SettingsWindowUI>()!.shadows;
        Assert.False(shadows.IsOn);
        shadows.IsOn = true;

        Assert.Equal((true, true), (Display.HasShadows, PlayerPrefsHelper.UseShadows));
    }

    [Fact]
    public void Whoever_opened_the_settings_hears_once_that_they_are_closed()
    {
        using var game = new TestMenu();
        var calls = 0;

        game.Menu.ToggleSettingsScreen(true, () => calls++);
        game.Press("escape");
        // Opens a second time without a callback. If the first were still kept, this closing would
        // raise the count to 2.
        game.Menu.ToggleSettingsScreen(true, null);
        game.Press("escape");

        Assert.Equal((1, false), (calls, game.Menu.SettingsMenu.SceneObject.IsActive));
    }

    [Fact]
    public void The_new_year_brings_an_outfit_once_to_those_who_have_ridden_a_while()
    {
        using var game = new TestMenu();
        GameData.Instance.ForcedSeasonalEvent = GlobalSettings.SeasonalEvent.LNY;
        game.Menu.OpenMainMenu(toMain: true);
        Assert.Empty(Gifts());

        // The event alone gave nothing above; with 30 levels finished the next opening of the menu
        // brings three gifts.
        LocalDataManager.Instance.LevelStars = [.. Enumerable.Repeat(1, 30)];
        LevelDataManager.Instance.ForceLoadLevelData();
        game.Menu.OpenMainMenu(toMain: true);
        game.RunFrames(30);
        Assert.Equal(3, Gifts().Count);
        game.Press("enter");
        game.RunFrames(30);
        // Enter in the window puts the gifts on, so each must now be worn in its slot.
        Assert.All(Gifts(), static gift => Assert.Equal(gift.ItemId, ItemDataManager.Instance.GetItemIdOfCurrentlyWornItemInSlot(gift.EquipmentSlot)));

        game.Menu.OpenMainMenu(toMain: true);
        game.RunFrames(30);
        // The gifts are already owned, so opening the menu again must bring no window.
        Assert.False(PopupController.HasWindow);
        Assert.Empty(game.Errors);

        static List<SingleItemData> Gifts() =>
            [.. RiderItems.NewYearGifts.Where(static g => ItemDataManager.Instance.DoesPlayerOwnTheItem(g.ItemId, g.EquipmentSlot))];
    }

    [Theory]
    [InlineData(MainMenuState.CustomizeBike)]
    [InlineData(MainMenuState.CustomizeCharacter)]
    [InlineData(MainMenuState.UpgradeBike)]
    [InlineData(MainMenuState.Levels)]
    [InlineData(MainMenuState.Ranked)]
    [InlineData(MainMenuState.TournamentSelection)]
    [InlineData(MainMenuState.Friends)]
    [InlineData(MainMenuState.Events)]
    public void The_key_that_declines_leads_back_from_every_page(MainMenuState page)
    {
        using var game = new TestMenu();
        game.Menu.SetMainMenuState(page);
        game.RunFrames(20);

        // Two presses are allowed, for pages that lead back over another one. Pressing stops at
        // the garage, where escape would have a different job.
        for (var presses = 0; presses < 2 && game.Menu.GetCurrentState() != MainMenuState.Garage; presses++)
        {
            game.Press("escape");
            game.RunFrames(20);
        }

        Assert.Equal(MainMenuState.Garage, game.Menu.GetCurrentState());
    }

    static PC_SettingsMenu Open(TestMenu game)
    {
        game.Menu.ToggleSettingsScreen(true, null);
        // Gives the window two frames before its controls are touched.
        game.RunFrames(2);
        return game.Menu.SettingsMenu;
    }
}
