/*
 * Checks when notices appear, in what order, and what closing one does. The tests queue notices
 * through the notification center, run frames, and read Shown, which is the text of the last
 * notice found in the scenes, or null when there is none. The place the player is in matters: a
 * ride or a box ceremony holds a general notice back, and closing a notice about a friend may
 * change the page.
 */
namespace Brackenride.Tests;

public sealed class NoticeTests : IDisposable
{
    readonly TestMenu _game = new();

    static NotificationCenterUI Center => NotificationCenterUI.Instance!;

    static string? Shown => Scenes.FindAll<NotificationTextUI>().LastOrDefault()?.notificationText.Value;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Notices_come_one_after_the_other()
    {
        foreach (var text in (string[])["one", "two", "three"]) Center.AddGeneralTextNotification(text);

        // The null at the end asks that the queue runs empty after "three".
        foreach (var text in (string?[])["one", "two", "three", null])
        {
            _game.RunUntil(() => Shown == text, seconds: 5);
            // Looked at as soon as the text has changed, when an old and a new notice could
            // overlap.
            Assert.True(Scenes.FindAll<NotificationTextUI>().Count <= 1);
        }
    }

    [Fact]
    public void Closing_one_about_a_friend_leads_to_the_friends_and_takes_the_others_along()
    {
        var friend = new FriendListManager.Friend { ID = "A", Profile = new() { Name = "<size=500%>Ann" } };
        FriendListManager.Friends.Add(friend);
        Center.AddNewFriendNotification(friend);
        Center.AddNewChallengeNotification(new() { FriendId = "A" });
        Center.AddNewChallengeNotification(new() { FriendId = "nobody" });
        Center.AddGeneralTextNotification("last");
        _game.RunFrames(20);
        // The angle brackets of the name must come out as other characters, so that its markup is
        // shown as text and does not change the size.
        Assert.Equal("\u2039size=500%\u203AA is your friend now!", Shown);

        Scenes.FindFirst<NotificationTextUI>()!.closeButton.Click();

        Assert.Equal(MainMenuState.Friends, _game.Menu.GetCurrentState());
        // Both challenges queued behind the friend must be dropped, even the one from an unknown
        // id, while the general notice stays in line.
        _game.RunUntil(static () => Shown == "last", seconds: 2);
        _game.RunUntil(static () => Shown is null, seconds: 5);

        // Dropping concerned what was waiting then; a later challenge by the same friend is shown,
        // even on the friends page.
        Center.AddNewChallengeNotification(new() { FriendId = "A" });
        _game.RunFrames(5);
        Assert.EndsWith("challenged you to a race!", Shown);
        Assert.Same(_game.Menu.Transform, Scenes.FindFirst<NotificationTextUI>()!.Transform.Parent);
    }

    [Theory]
    [InlineData(MainMenuState.Level_Challenge)]
    [InlineData(MainMenuState.Tournament)]
    public void Closing_one_takes_nobody_away_from_what_he_is_in_the_middle_of(MainMenuState place)
    {
        var friend = new FriendListManager.Friend { ID = "A", Profile = new() { Name = "Ann" } };
        FriendListManager.Friends.Add(friend);
        _game.Menu.SetMainMenuState(place);
        Center.AddNewFriendNotification(friend);
        _game.RunFrames(5);

        Scenes.FindFirst<NotificationTextUI>()!.closeButton.Click();

        // The notice goes, but the jump to the friends page is left out here.
        Assert.Equal(place, _game.Menu.GetCurrentState());
        _game.RunUntil(static () => Shown is null, seconds: 2);
    }

    [Fact]
    public void Closing_one_over_a_window_leaves_the_window_and_its_page_alone()
    {
        var friend = new FriendListManager.Friend { ID = "A", Profile = new() { Name = "Ann" } };
        FriendListManager.Friends.Add(friend);
        _game.Menu.OpenOptions();
        Center.AddNewFriendNotification(friend);
        _game.RunFrames(5);

        Scenes.FindFirst<NotificationTextUI>()!.closeButton.Click();

        // Garage is the page below the options; without the window this click would have led to
        // Friends.
        Assert.Equal(MainMenuState.Garage, _game.Menu.GetCurrentState());
    }

    [Fact]
    public void Notices_wait_until_they_lie_over_no_title_and_come_again_when_they_had_to_go()
    {
        Center.AddGeneralTextNotification("news");
        // Ten frames are too few for the notice to count as read, so it is kept for a page with
        // room. After the hundred frames in the next test it does not come again.
        _game.RunFrames(10);
        BoxCeremonyManager.Instance!.StartCeremony(BoxRarity.Rare);
        _game.RunUntil(static () => Shown is null, seconds: 2);
        _game.RunFrames(200);
        Assert.Null(Shown);

        _game.Menu.SetMainMenuToFriendsState();
        _game.RunUntil(static () => Shown == "news", seconds: 1);
    }

    [Fact]
    public void What_was_read_does_not_come_again_on_the_next_page()
    {
        Center.AddGeneralTextNotification("news");
        _game.RunFrames(100);
        Assert.Equal("news", Shown);

        _game.Menu.ToggleSettingsScreen(true, null);
        _game.RunUntil(static () => Shown is null, seconds: 2);
        _game.Menu.ToggleSettingsScreen(false, null);
        _game.RunFrames(100);

        Assert.Null(Shown);
    }

    [Fact]
    public void A_ride_has_room_only_for_what_was_just_found()
    {
        SceneController.Instance.Ride(LevelDataManager.Instance.GetFirstLevelIndex());
        _game.RunUntil(static () => LevelController.Instance.PlayerBike is not null && !Curtain.IsDown, seconds: 10);
        Center.AddGeneralTextNotification("news");
        InGameUIController.Instance!.GetUI<InGameUI_On>()!.AnimateNewCollectedCollectible(default, 300);
        _game.RunFrames(5);
        // The find overtakes "news", which was queued first and has to wait for the menu.
        Assert.Equal("Money Box Found", Shown);
        _game.RunFrames(300);
        Assert.Null(Shown);

        InGameUIController.Instance!.OnMenuButtonClicked(toMain: true);
        _game.RunUntil(static () => Shown == "news", seconds: 1);
        Assert.Empty(_game.Errors);
    }

    [Fact]
    public void Whoever_wants_none_gets_none()
    {
        PlayerPrefsHelper.NotificationsEnabled = false;
        Center.AddGeneralTextNotification("news");
        _game.RunFrames(5);
        Assert.Null(Shown);
    }
}
