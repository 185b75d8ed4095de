/*
 * Calls the menu's public methods as other parts of the game do and checks what comes of it:
 * refreshing after the save has changed, reporting whether something lies over the page, giving
 * out the free ticket, and fading a blurred backdrop. The save is changed directly through
 * LocalDataManager, so the open page learns of it only from FullyRefreshUI.
 */
namespace Brackenride.Tests;

/// <summary>What the menu does for those who ask it from outside its pages.</summary>
public sealed class MenuRequestTests : IDisposable
{
    /// <summary>
    /// xUnit builds the class anew for each test and each row of data, so no game or save is
    /// carried over.
    /// </summary>
    readonly TestMenu _game = new();

    static LocalDataManager Data => LocalDataManager.Instance;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Another_save_is_seen_on_the_page_that_is_open()
    {
        _game.Menu.SetMainMenuState(MainMenuState.CustomizeBike);
        _game.RunFrames(5);
        // The same card is read again at the end, so the refresh has to update the cards that are
        // there.
        var card = _game.Menu.CustomizeBikeUI!.GetComponentsInChildren<BikeSelectButton>().First(static b => b.isLock);

        Data.PlayerBikes = [.. Data.PlayerBikes, (int)card.OwnBike];
        Data.LevelStars = [.. Enumerable.Repeat(3, 30)];
        _game.Menu.FullyRefreshUI();
        _game.RunFrames(5);

        Assert.Equal((false, 30), (card.isLock, LevelDataManager.Instance.GetAmountOfLevelsCompleted()));
        Assert.Equal(MainMenuState.CustomizeBike, _game.Menu.GetCurrentState());
        Assert.True(_game.Menu.CustomizeBikeUI.IsActive);
        Assert.Empty(_game.Errors);
    }

    [Fact]
    public void What_was_erased_is_gone_from_the_open_page_too()
    {
        Data.SetCurrency(5000, Currency.Coins);
        RiderTemplates.Chosen = 2;
        CharacterMoveMenu.Instance!.BackToSaveCharacter();
        _game.RunFrames(100);

        Data.ClearData(reallyDelete: true);
        _game.Menu.FullyRefreshUI();

        // No frame has run since the refresh, so coins and selected rider must be back at 0 as
        // soon as it returns.
        Assert.Equal((0, 0), (_game.Menu.GetTopBar.resourceContainers[0].currentAmount, CharacterMoveMenu.Instance.selectIndex));
    }

    [Fact]
    public void Windows_settings_and_options_all_count_as_something_over_the_page()
    {
        // The check at the top of each round also proves that escape closed the one before; the
        // check after the loop does so for the last.
        foreach (var open in (ReadOnlySpan<Action>)[_game.Menu.OpenFreeTicketPopUp, _game.Menu.OpenOptions, () => _game.Menu.ToggleSettingsScreen(true, null)])
        {
            Assert.False(_game.Menu.IsPopUpOpen());
            open();
            _game.RunFrames(30);
            Assert.True(_game.Menu.IsPopUpOpen());
            _game.Press("escape");
            _game.RunFrames(30);
        }
        Assert.False(_game.Menu.IsPopUpOpen());
    }

    [Theory]
    [InlineData(false, 0)]
    [InlineData(true, 200)]
    public void A_ticket_is_free_once_a_day_for_those_who_can_use_it(bool hasTournaments, int coins)
    {
        if (hasTournaments) LevelDataManager.Instance.UnlockAllLevels();
        var before = Data.Coins;

        // Neither call may open a window. The 200 coins are the sum of both, so the second call on
        // the same day adds nothing.
        for (var i = 0; i < 2; i++) Assert.False(MainMenuUI.TryToShownFreeTicketWindow());

        Assert.Equal(coins, Data.Coins - before);
    }

    /// <summary>
    /// The fade lasts 1, and 0.6 after 30 frames comes to 0.02 a frame. With a wait of 1 nothing
    /// shows by then, but all 105 frames make 2.1, just past wait and fade together.
    /// </summary>
    [Theory]
    [InlineData(0, 0.6f)]
    [InlineData(1, 0)]
    public void A_blurred_picture_comes_and_goes_with_the_views_of_the_menu(float wait, float halfWay)
    {
        var group = UiObjects.NewCanvas("backdrop").SceneObject.AddComponent<CanvasGroup>(static g => g.Alpha = 0);
        var picture = group.Rect().NewChild<Image>("picture");
        group.SceneObject.AddComponent<BlurImageOptions>(b =>
            (b.OwnCanvasGroup, b.BlurImage, b.blurTimeTillFinished, b.blurStartTimeFromEnable) = (group, picture, 1, wait));
        _game.RunFrames(1);

        _game.Menu.SetMainMenuState(MainMenuState.Levels);
        _game.RunFrames(30);
        Assert.Equal(halfWay, group.Alpha, 0.05f);
        _game.RunFrames(75);
        Assert.Equal(1, group.Alpha);

        _game.Menu.SetMainMenuState(MainMenuState.CustomizeBike);
        _game.RunFrames(55);
        Assert.Equal((0, true), (group.Alpha, picture.SceneObject.IsActive));

        // Leaving the menu switches the picture off at once, whereas going to the bikes only faded
        // it and left it active.
        _game.Menu.SetMainMenuState(MainMenuState.Null);
        Assert.False(picture.SceneObject.IsActive);
    }
}
