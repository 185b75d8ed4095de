/*
 * Plays through the friends page and the ways that lead to it and away from it: gift, challenges,
 * name, faces and past races. Friends and challenges are put straight into the lists of
 * FriendListManager, and the page shows them after OnFriendListUpdated or when it is opened. Open
 * always passes through the garage, so that the page is entered anew. Most tests fill the lists
 * first, then open the page and read what is shown or selected.
 */
namespace Brackenride.Tests;

public sealed class FriendsPageTests : IDisposable
{
    const int Gift = 44;

    readonly TestMenu _game = new();

    /// <summary>
    /// Searched for at each use, so it has to be used after Open. AddFriends goes through
    /// Menu.FriendsScreen instead and can run earlier.
    /// </summary>
    static FriendsScreenUI Page => Scenes.FindFirst<FriendsScreenUI>()!;

    static bool IsGiftOwned => ItemDataManager.Instance.DoesPlayerOwnTheItem(Gift, ItemEquipmentSlotBike.Skin);

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Valentines_week_gives_a_paint_job_once_to_those_who_have_a_friend()
    {
        Open();
        Assert.Equal((true, false), (Page.zeroFriendParent.IsActive, Page.friendEventParent.IsActive));

        // Forces the event whatever the date is. The event alone changes what the page shows, but
        // without a friend there is no gift yet.
        GameData.Instance.ForcedSeasonalEvent = GlobalSettings.SeasonalEvent.ValentinesDay;
        Open();
        Assert.Equal((false, true, false), (Page.zeroFriendParent.IsActive, Page.friendEventParent.IsActive, IsGiftOwned));

        AddFriends(1);
        Open();
        Assert.True(IsGiftOwned && PopupController.HasWindow);
        _game.Press("enter");
        _game.RunFrames(30);
        // Enter in the window does more than close it: the bike the paint belongs to becomes the
        // current one and wears the gift.
        Assert.Equal((Bike.Phantom, Gift), (BikeDataManager.Instance.CurrentBike, ItemDataManager.Instance.GetWornSkinIdForBike(Bike.Phantom)));

        Open();
        // The gift is owned by now, so opening the page again brings neither the window nor the
        // event's part.
        Assert.Equal((false, false, false), (PopupController.HasWindow, Page.zeroFriendParent.IsActive, Page.friendEventParent.IsActive));
        Assert.Empty(_game.Errors);
    }

    [Fact]
    public void The_page_opens_at_the_friend_who_waits_for_an_answer()
    {
        AddFriends(60);
        // Two friends far down the list wait for an answer, and the page has to select the nearer
        // one, 41, not the last.
        foreach (var friend in (int[])[41, 50])
            FriendListManager.Challenges.Add(new()
                { ChallengeId = "c" + friend, FriendId = FriendListManager.Friends[friend].ID, WhoChallenged = FriendListManager.Challenger.Friend });
        Open();

        Assert.Equal(41, EventSystem.Selected?.GetComponentInParent<FriendListElementUI>()?.Index);
        Assert.Equal("Accept", EventSystem.Selected?.Name);
        // There are 60 friends but at most 20 rows, so the list may not make a row for each
        // friend.
        Assert.InRange(Scenes.FindAll<FriendListElementUI>().Count, 10, 20);

        // He has taken it back: keys go on from what can be done with him now.
        FriendListManager.Challenges.Clear();
        _game.Menu.FriendsScreen!.GetComponent<FriendsScreenUI>()!.List.OnFriendListUpdated();
        Assert.Equal("Challenge", EventSystem.Selected?.Name);
    }

    [Fact]
    public void The_player_says_here_how_his_friends_shall_call_him()
    {
        Open();
        Page.Own.GetComponentInParent<GenericButton>()!.Click();
        _game.RunUntil(static () => Scenes.FindFirst<LocalProfileContentUI>() is not null, seconds: 2);
        Scenes.FindFirst<LocalProfileContentUI>()!.playerName.Value = "Tamsin";
        _game.RunFrames(30);
        _game.Press("escape");
        _game.RunFrames(30);

        // Read from the page that stayed open underneath, so the new name has to reach it without
        // the page being opened again.
        Assert.Equal("Tamsin", Page.GetComponentInChildren<LocalPlayerDisplay>()!.nameText.Value);
        Assert.Empty(_game.Errors);
    }

    [Fact]
    public void A_rider_has_the_same_face_in_lists_and_on_the_leaderboard_as_on_the_track()
    {
        var (house, friend) = (Rivals.House.First(static r => r.Name == "Oskar"), Rivals.Juniper);
        // Ada borrows Juniper's items, so both must get the same face although their names differ.
        FriendListManager.Friends.Add(new FriendListManager.Friend
            { ID = "friend", Profile = new PlayerProfileExtended { Name = "Ada", Items = friend.Profile.Items } });
        var page = PageLayer.Popups.NewCanvas("Faces").Rect;
        var portrait = page.Portrait(12);
        var row = RankRows.Rank.Instantiate(page).GetComponent<LeaderboardElementUI>()!;

        portrait.Show(FriendListManager.Friends[^1].Profile);
        // Assert.Same asks for the very same sprite, so Faces has to keep one for each look and
        // not draw it again.
        Assert.Same(Faces.Of(friend.Profile.Look()), portrait.Face.Sprite);
        row.SetContent(0, new LeaderboardData { name = "Ada", flag = "", playerId = "friend" });
        Assert.Same(portrait.Face.Sprite, row.Portrait.Face.Sprite);
        // No friend has this id, so the row has to find the rider by the name and flag it is
        // given.
        row.SetContent(0, new LeaderboardData { name = house.Name, flag = house.Flag, playerId = "house" });
        Assert.Same(Faces.Of(house.Profile.Look()), row.Portrait.Face.Sprite);
        row.SetContent(0, new LeaderboardData { playerId = "nameless" });
        Assert.Equal("Player", row.playerName.Value);
    }

    [Fact]
    public void Whoever_turns_back_from_the_map_challenges_nobody()
    {
        AddFriends(2);
        Open();
        // Nobody waits for an answer, so the selection rests on the first friend, and its button
        // opens the map with his id noted.
        EventSystem.Selected!.GetComponent<Button>()!.Click();
        Assert.Equal((MainMenuState.Level_Challenge, FriendListManager.Friends[0].ID), (_game.Menu.GetCurrentState(), FriendListManager.autoSendInviteToID));

        _game.RunFrames(20);
        Assert.Equal("Challenge Rider", Scenes.FindFirst<LevelSelectionUI>()!.titleBar.textTitle.Value);
        _game.Press("escape");

        Assert.Equal(MainMenuState.Friends, _game.Menu.GetCurrentState());
        // Going back has to clear the id as well, or it would still name a friend nobody means to
        // challenge any more.
        Assert.Equal("", FriendListManager.autoSendInviteToID);
    }

    [Fact]
    public void A_race_against_somebody_who_is_gone_stays_readable_but_leads_nowhere()
    {
        AddFriends(1);
        // One race belongs to a friend in the list and one to an id nobody has. Both keep result
        // and level name, but only the first row can be pressed.
        foreach (var friend in (string[])[FriendListManager.Friends[0].ID!, "gone"])
            FriendListManager.SentFriendlyMatchHistory.Add(new()
                { ChallengeId = friend, FriendId = friend, LevelID = 1, ChallengeStatus = FriendListManager.Status.Finished });
        Open();
        Page.OnMatchHistoryPressed();
        _game.RunFrames(60);

        var rows = Scenes.FindAll<FriendlyChallengeHistoryElementUI>();
        Assert.Equal([("Rider", true), ("A former friend", false)], rows.Select(static r => (r.opponentName.Value, r.GetComponent<Button>()!.IsInteractable)));
        Assert.All(rows, static r => Assert.Equal(("You won", LevelDataManager.Instance.GetLevelName(1)), (r.result.Value, r.LevelName.Value)));
    }

    [Fact]
    public void Whoever_has_nobody_to_send_his_ride_to_is_led_to_where_friends_are_found()
    {
        SceneController.Instance.Ride(1);
        _game.RunUntil(static () => LevelController.Instance.PlayerBike is not null && !Curtain.IsDown, seconds: 10);
        _game.Press("w");
        // Reaches the goal directly, so the level need not be ridden.
        LevelController.Instance.SetGoalReached();
        _game.RunFrames(10);

        InGameUIController.Instance!.GetUI<InGameUI_Won>()!.Challenge.OnChallengeFriendsPressed();
        _game.RunFrames(30);
        Scenes.FindFirst<ChallengeFriendsContentUI>()!.goToAddFriendButton.Click();
        _game.RunFrames(30);

        // One click has to do three things: close the window, unload the level and open the
        // friends page.
        Assert.Equal((MainMenuState.Friends, false, false), (_game.Menu.GetCurrentState(), PopupController.HasWindow, SceneController.Instance.IsLevelLoaded));
        Assert.Empty(_game.Errors);
    }

    void Open()
    {
        // Coming from another page makes the menu enter the friends page anew, even if it was open
        // before.
        _game.Menu.SetMainMenuState(MainMenuState.Garage);
        _game.Menu.SetMainMenuToFriendsState();
        _game.RunFrames(40);
    }

    void AddFriends(int count)
    {
        // The id is the index in hexadecimal, filled with zeros to 20 digits, so 10 ends in A.
        // Counting starts at 0 each time, so a second call in one test would repeat ids.
        for (var i = 0; i < count; i++) FriendListManager.Friends.Add(new() { ID = $"{i:X20}", Profile = new() { Name = "Rider" } });
        _game.Menu.FriendsScreen!.GetComponent<FriendsScreenUI>()!.List.OnFriendListUpdated();
    }
}
