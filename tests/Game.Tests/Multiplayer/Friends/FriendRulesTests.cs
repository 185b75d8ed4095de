/*
 * Checks the rules that the game itself keeps about friends, challenges and results, without a
 * server. The constructor puts a SilentLink in place of the real link; it holds each request open
 * until the test takes it by its function name and answers it or lets it fail. So a test can stop
 * between question and answer and decide in which order things arrive. One game serves all the
 * tests, and the friend list is static, so the constructor empties the lists and adds the same
 * three friends, while Dispose puts the link back and closes the windows. Tests that change the
 * menu lead it back to the garage.
 */
using static Brackenride.FriendListManager;

namespace Brackenride.Tests;

public sealed class FriendRulesTests : IClassFixture<TestMenu>, IDisposable
{
    /// <summary>
    /// The letters A to F are hexadecimal digits, so these pass as ids. The first letter also
    /// serves as the friend's name, which is why windows speak of "A".
    /// </summary>
    const string Ann = "AAAAAAAAAAAAAAAAAAAA", Ben = "BBBBBBBBBBBBBBBBBBBB", Cem = "CCCCCCCCCCCCCCCCCCCC";

    readonly TestMenu _game;
    /// <summary>
    /// Kept to be put back after the test, and for the one test that asks the server itself.
    /// </summary>
    readonly IRaceLink _before = RaceLink.Current!;
    /// <summary>
    /// Open lists the requests that nobody has answered yet. Take removes one of them, so an empty
    /// Open at the end means that nothing else was asked.
    /// </summary>
    readonly SilentLink _link = new();

    public FriendRulesTests(TestMenu game)
    {
        _game = game;
        _game.RunFrames(5);
        RaceLink.Current = _link;
        var data = LocalDataManager.Instance;
        (data.Friends, data.FriendlyChallenges, data.SentChallengesMatchHistory, data.UnsentChallenges, data.PvPWinLossData) = ([], [], [], [], []);
        // Comes after the saved lists have been replaced, so that the friend list starts from the
        // empty ones. The friends are added only then, and in this order: tests rely on Friends[0]
        // being Ann.
        InitializeFriendList(forceInitialize: true);
        foreach (var id in (string[])[Ann, Ben, Cem]) Friends.Add(new Friend { ID = id, Profile = new() { Name = id[..1] } });
        // Thirty seconds lie well within the limits for a challenge, so tests that don't care
        // about the drive can send it.
        TrackDataManager.Instance!.TrackData = Drive(30);
    }

    /// <summary>
    /// The game goes on into the next test, so the windows get some frames to close.
    /// </summary>
    public void Dispose()
    {
        RaceLink.Current = _before;
        PopupController.Instance!.EnqueueRequest(new CloseAllRequest());
        _game.RunFrames(30);
    }

    /// <summary>
    /// An id has to be made of capital hexadecimal digits: 16 and 20 of them pass, 9 and 31 don't,
    /// nor does a G. The case with a line break at the end matters because in a .NET pattern "$"
    /// also matches before a last line break. "own" stands for the player's id, which isn't known
    /// until the test runs.
    /// </summary>
    [Theory]
    [InlineData("0123456789ABCDEF", "asks")]
    [InlineData("0123456789abcdef", "error")]
    [InlineData("012345678", "error")]
    [InlineData("0123456789ABCDEF0123456789ABCDE", "error")]
    [InlineData("0123456789ABCDEG", "error")]
    [InlineData("0123456789ABCDEF\n", "error")]
    [InlineData("", "error")]
    [InlineData(Ann, "friends")]
    [InlineData("own", "own")]
    public void Only_what_can_be_an_id_is_looked_for(string id, string outcome)
    {
        var answers = new List<string>();

        AddFriend(id == "own" ? RaceLink.PlayerId : id, null, () => answers.Add("error"), () => answers.Add("friends"), () => answers.Add("own"));

        if (outcome == "asks") Assert.Equal(id, _link.Take("doesPlayerExist").Fields["friendId"]);
        else Assert.Equal([outcome], answers);
        // The server is told even when the two are friends here already, since it may not know of
        // it.
        if (outcome == "friends") Assert.Equal(id, _link.Take("addFriend").Fields["friendId"]);
        Assert.Empty(_link.Open);
    }

    /// <summary>
    /// An invitation may carry the id in small letters; it is asked for in capitals. The null case
    /// is the one that gets as far as asking the server, the others end in a window with that text.
    /// </summary>
    [Theory]
    [InlineData("0123456789abcdef", null)]
    [InlineData("nobody", "Failed to add friend, retry?")]
    [InlineData(Ann, "Already friends with A")]
    [InlineData("aaaaaaaaaaaaaaaaaaaa", "Already friends with user")]
    [InlineData("own", "You can not add yourself as a friend")]
    public void An_invitation_makes_friends_once_the_player_agrees(string id, string? told)
    {
        AddFriendThroughtLink(id == "own" ? RaceLink.PlayerId : id, "Dora");
        // Until the player has agreed, nothing may go out.
        Assert.Empty(_link.Open);
        Answer("Add Friend");

        if (told is null)
        {
            Assert.Equal("0123456789ABCDEF", _link.Take("doesPlayerExist").Fields["friendId"]);
            return;
        }
        _game.RunFrames(30);
        Assert.Equal(told, Scenes.FindFirst<GenericPopupUI>()!.Confirmable!.Description);
    }

    /// <summary>
    /// The player is led to his friends only from the garage. If he has moved to the levels or into
    /// no menu at all while the server was being asked, he stays there.
    /// </summary>
    [Theory]
    [InlineData(MainMenuState.Garage, MainMenuState.Friends)]
    [InlineData(MainMenuState.Levels, MainMenuState.Levels)]
    [InlineData(MainMenuState.Null, MainMenuState.Null)]
    public void Who_has_a_new_friend_is_led_to_him_unless_he_has_gone_elsewhere(MainMenuState goesTo, MainMenuState ends)
    {
        AddFriendThroughtLink("0123456789ABCDEF", "Dora");
        Answer("Add Friend");
        // The move falls between the player's yes and the server's answers, which is the moment
        // the test is about.
        _game.Menu.SetMainMenuState(goesTo);

        _link.Take("doesPlayerExist").Answer("true");
        _link.Take("addFriend").Answer("");

        Assert.Equal(ends, _game.Menu.GetCurrentState());
        _game.Menu.SetMainMenuState(MainMenuState.Garage);
    }

    [Fact]
    public void A_link_that_one_player_copies_brings_the_other_one_to_him()
    {
        Open<AddFriendContentUI>(CustomContentType.AddFriend).copyInvitationLinkButton.Click();
        var sender = RaceLink.PlayerId;
        // The test becomes the other player here, as a link with one's own id would be turned
        // down. Paste clicks once and the button it returns is clicked again.
        RaceLink.PlayerId = "DDDDDDDDDDDDDDDDDDDD";
        // A double click asks once.
        Paste($"Race me! {Device.Clipboard} See you").Click();

        Answer("Add Friend");

        Assert.Equal(sender, _link.Take("doesPlayerExist").Fields["friendId"]);
        // A second click that counted would have left a second window behind.
        Assert.False(PopupController.HasWindow);
        RaceLink.PlayerId = sender;
    }

    /// <summary>
    /// The name in a link is shown to the player, so it is tidied first. Angle brackets become
    /// harmless look-alikes, and ‹size=900›Ann, 13 characters long, is cut to 12 and ends in "An".
    /// What can't be decoded stays as it is, as %ZZ does. A missing name becomes "Player". An id of
    /// 32 digits or with dots and slashes is refused.
    /// </summary>
    [Theory]
    [InlineData("0123456789ABCDEF/%3Csize%3D900%3EAnn%0A%E2%80%AE", "Do you want to add \u2039size=900\u203AAn?")]
    [InlineData("0123456789ABCDEF/%FF%00%ZZ", "Do you want to add %FF %ZZ?")]
    [InlineData("0123456789ABCDEF/", "Do you want to add Player?")]
    [InlineData("0123456789ABCDEF0123456789ABCDEF/Ann", "Failed to add friend, please check that the ID entered is correct.")]
    [InlineData("..%2F..%2Fid/Ann", "Failed to add friend, please check that the ID entered is correct.")]
    public void Links_can_be_made_up_by_anybody(string link, string told)
    {
        Paste("brackenride://friend/" + link);
        _game.RunFrames(30);

        // Windows that are closed may still be found, so the last active one with a question is
        // taken.
        Assert.Equal(told, Scenes.FindAll<GenericPopupUI>().Last(static p => p.SceneObject.IsActive && p.Confirmable is not null).Confirmable!.Description);
        Assert.DoesNotContain(_link.Open, static q => q.Function == "doesPlayerExist");
    }

    /// <summary>
    /// A drive is sent once, with the first challenge, and the server answers with its address.
    /// Until then further challenges wait, and a second one to the same friend is dropped. So three
    /// calls lead to one request.
    /// </summary>
    [Fact]
    public void The_first_challenge_takes_the_drive_along_and_the_others_its_address()
    {
        ResetFirstTimeChallenging();
        foreach (var id in (string[])[Ann, Ann, Ben]) ChallengeFriend(id);
        var first = Assert.Single(_link.Open);
        Assert.Equal((Ann, "challengeFriend"), (first.Fields["friendId"], first.Function));
        Assert.NotNull(DriveText.Read((string)first.Fields["replayData"]!));

        _link.Take("challengeFriend").Answer("there");
        ChallengeFriend(Cem);

        // Ben had been waiting for the address and Cem is challenged after it came, so both
        // requests carry "there" and no drive of their own.
        Assert.Equal([(Ben, "there"), (Cem, "there")], _link.Open.Select(static q => ((string)q.Fields["friendId"]!, (string)q.Fields["replayKey"]!)));
        Assert.Equal([ChallengeSendState.Sent, ChallengeSendState.Sending, ChallengeSendState.Sending],
            Friends.Select(static f => GetChallengeSendState(f.ID!)));
        // Only Ann's challenge is in the list, because a challenge enters it with the server's
        // answer.
        Assert.Equal("there", Assert.Single(Challenges).ChallengeReplayAddress);
    }

    /// <summary>
    /// Ben's challenge depends on Ann's request, as that one carries the drive. If it fails, both
    /// go back to NotSent and nothing is kept for later.
    /// </summary>
    [Fact]
    public void When_the_drive_does_not_arrive_all_who_waited_for_it_can_be_challenged_again()
    {
        ResetFirstTimeChallenging();
        ChallengeFriend(Ann);
        ChallengeFriend(Ben);
        _link.Take("challengeFriend").Fail(new RaceError(0, "away"));
        Assert.All(Friends, static f => Assert.Equal(ChallengeSendState.NotSent, GetChallengeSendState(f.ID!)));
        Assert.Empty(LocalDataManager.Instance.UnsentChallenges);

        ChallengeFriend(Ben);
        // No address has come back, so Ben's request has to carry the drive itself.
        Assert.NotEqual("", _link.Take("challengeFriend").Fields["replayData"]);
    }

    /// <summary>
    /// Both limits are part of the range: 10 and 600 seconds are sent, 9.99 and 600.01 are not.
    /// </summary>
    [Theory]
    [InlineData(9.99f, false)]
    [InlineData(10, true)]
    [InlineData(600, true)]
    [InlineData(600.01f, false)]
    public void Drives_that_are_too_short_or_too_long_stay_here(float seconds, bool isSent)
    {
        TrackDataManager.Instance!.TrackData = Drive(seconds);
        ResetFirstTimeChallenging();
        ChallengeFriend(Ann);
        Assert.Equal(isSent, _link.Open.Count == 1);
    }

    /// <summary>
    /// Ann has five open challenges from the player on other tracks, Ben has one on this track, so
    /// both count as challenged. Cem's five came from him and don't use up the player's share, so
    /// he can still be challenged.
    /// </summary>
    [Fact]
    public void A_friend_gets_five_challenges_and_one_for_each_track()
    {
        for (var level = 0; level < MaxChallengesPerFriend; level++) Challenges.Add(Challenge(Ann, Challenger.Me, level + 100));
        Challenges.Add(Challenge(Ben, Challenger.Me, LevelController.Instance.LevelID));
        for (var i = 0; i < MaxChallengesPerFriend; i++) Challenges.Add(Challenge(Cem, Challenger.Friend, i));

        // The states are worked out from the lists at this call, so the lists have to be filled
        // before.
        ResetFirstTimeChallenging();

        Assert.Equal([ChallengeSendState.Sent, ChallengeSendState.Sent, ChallengeSendState.NotSent], Friends.Select(static f => GetChallengeSendState(f.ID!)));
    }

    /// <summary>
    /// A victory in 9.5 seconds is too quick to be believed and isn't reported, while a defeat in
    /// that time is. A victory in 700 seconds counts, but its drive is too long to go along and the
    /// field stays empty.
    /// </summary>
    [Theory]
    [InlineData(true, 9.5f, false, false)]
    [InlineData(false, 9.5f, true, true)]
    [InlineData(true, 700, true, false)]
    public void A_victory_has_to_be_a_real_race(bool won, float seconds, bool isReported, bool hasDrive)
    {
        Challenges.Add(Challenge(Ann, Challenger.Friend, 0));

        SetChallengeResult(Challenges[0].ChallengeId, won, "", Drive(seconds).GetCompressed());

        Assert.Equal(isReported, Challenges[0].ChallengeStatus == Status.Finished);
        if (isReported) Assert.Equal(hasDrive, (string)_link.Take("reportChallengeResult").Fields["replayData"]! != "");
    }

    [Fact]
    public void Only_the_first_result_counts_and_the_friend_waits_no_more()
    {
        Challenges.Add(Challenge(Ann, Challenger.Friend, 0));
        var id = Challenges[0].ChallengeId;
        // The defeat comes first and has to stand. The victory after it would turn the final ["0",
        // "1"] into ["1", "0"].
        SetChallengeResult(id, won: false, "", null);
        SetChallengeResult(id, won: true, "", null);
        Assert.False(HasChallengeAgainstFriend(Ann));

        // The first report is still unanswered, so this sends it a second time. Both answers
        // arrive, yet the race may enter the history only once.
        SendAllUnsent();
        _link.Take("reportChallengeResult").Answer("");
        _link.Take("reportChallengeResult").Answer("");

        Assert.Equal((0, 1), (Challenges.Count, SentFriendlyMatchHistory.Count));
        Assert.Equal(["0", "1"], GetWinLossDataValueAgainstFriend(Friends[0]));
    }

    [Fact]
    public void Whoever_leaves_a_friends_race_has_lost_it()
    {
        var challenge = Challenge(Ann, Challenger.Friend, 0);
        challenge.ChallengeReplayAddress = "ann's drive";
        // With the drive stored under the challenge's address, accepting needs no request and
        // leads straight to the screen before the race.
        ReplayBank.SaveReplayToLocalData(Drive(30), challenge.ChallengeReplayAddress);
        Challenges.Add(challenge);
        ChallengeAnswers.Accept(challenge.ChallengeId);
        Assert.Equal(MainMenuState.PvpScreen, _game.Menu.GetCurrentState());
        PVPUI.Instance!.OnStartGamePressed();
        _game.RunUntil(static () => LevelController.Instance.IsGameRunning, seconds: 15);

        // Leaving for the main menu in the middle of the race has to end on the screen of the lost
        // race, with "DNF" for a time and a report without a drive.
        InGameUIController.Instance!.ForceMenu(toMain: true);

        var report = _link.Take("reportChallengeResult").Fields;
        Assert.Equal((false, "You win... This time", ""), (report["challengeResult"], report["message"], report["replayData"]));
        Assert.Equal((MainMenuState.PvpScreen, PVPUI.PVPUIState.Lost, "DNF"),
            (_game.Menu.GetCurrentState(), PVPUI.Instance.CurrentState, PVPUI.Instance.PlayerNameHolder.Time.Value));
        _game.Menu.SetMainMenuState(MainMenuState.Garage);
    }

    /// <summary>
    /// The drive isn't stored here, so accepting has to ask for it. Meanwhile the player opens a
    /// friend's profile, and the answer has to close that window on the way to the race.
    /// </summary>
    [Fact]
    public void A_drive_that_comes_late_leads_to_the_race_and_out_of_all_windows()
    {
        var challenge = Challenge(Ann, Challenger.Friend, 0);
        challenge.ChallengeReplayAddress = "late";
        Challenges.Add(challenge);
        ChallengeAnswers.Accept(challenge.ChallengeId);
        Open<OtherProfileContentUI>(CustomContentType.OtherProfile).SetData(Friends[0]);

        _link.Take("getDrive").Answer(DriveText.Write(Drive(30)));
        _game.RunFrames(30);

        Assert.Equal((MainMenuState.PvpScreen, false), (_game.Menu.GetCurrentState(), PopupController.HasWindow));
        _game.Menu.SetMainMenuState(MainMenuState.Garage);
    }

    [Fact]
    public void A_drive_that_could_not_be_fetched_can_be_asked_for_again()
    {
        var challenge = Challenge(Ann, Challenger.Friend, 0);
        challenge.ChallengeReplayAddress = "far";
        Challenges.Add(challenge);
        Open<AcceptFriendChallengeContentUI>(CustomContentType.AcceptFriendChallenge, static c => c.SetData(Ann)).OnAccept(challenge.ChallengeId!);

        _link.Take("getDrive").Fail(new RaceError(0, "away"));
        // Confirming this window asks for the drive again, which the next Take depends on.
        Answer("Failed to connect");
        _link.Take("getDrive").Answer(DriveText.Write(Drive(30)));
        _game.RunFrames(30);

        Assert.Equal(MainMenuState.PvpScreen, _game.Menu.GetCurrentState());
        _game.Menu.SetMainMenuState(MainMenuState.Garage);
    }

    /// <summary>
    /// Removing a friend takes effect with the server's answer. After the failure the three friends
    /// and Ann's challenge are still there; confirming the window repeats the request, and then
    /// both Ann and her challenge go.
    /// </summary>
    [Fact]
    public void A_friend_and_his_races_stay_until_the_service_has_parted_the_two()
    {
        Challenges.Add(Challenge(Ann, Challenger.Friend, 0));
        Open<OtherProfileContentUI>(CustomContentType.OtherProfile).SetData(Friends[0]);
        Scenes.FindFirst<OtherProfileContentUI>()!.removeFriendButton.Click();
        Answer("Remove Friend");

        _link.Take("removeFriend").Fail(new RaceError(0, "away"));
        Assert.Equal((3, true), (Friends.Count, HasChallengeAgainstFriend(Ann)));
        Answer("Failed to connect");
        _link.Take("removeFriend").Answer("");

        Assert.Equal([Ben, Cem], Friends.Select(static f => f.ID));
        Assert.Empty(Challenges);
    }

    [Fact]
    public void Nothing_opens_for_a_challenge_that_is_over_by_now()
    {
        Challenges.Add(Challenge(Ann, Challenger.Friend, 0));
        _game.Menu.SetMainMenuState(MainMenuState.Garage);
        _game.Menu.SetMainMenuToFriendsState();
        _game.RunFrames(30);
        var row = Scenes.FindAll<FriendListElementUI>().Single(static r => r.Data.FriendData.ID == Ann);
        // The row was built while the challenge was still open and isn't rebuilt here, so the
        // click meets a button that is out of date. It has to open nothing and hide that button.
        Challenges.Clear();

        row.acceptChallengeButton.Click();
        _game.RunFrames(5);
        Assert.Equal((false, false), (PopupController.HasWindow, row.acceptChallengeButtonRoot.IsActive));

        // Or it is over while the window is on its way.
        Open<AcceptFriendChallengeContentUI>(CustomContentType.AcceptFriendChallenge, static c => c.SetData(Ann));
        // The window is filled for a friend who has no open challenge any more, so it has to close
        // by itself.
        _game.RunFrames(30);
        Assert.False(PopupController.HasWindow);
        _game.Menu.SetMainMenuState(MainMenuState.Garage);
    }

    /// <summary>
    /// When the drive is gone (404), the game asks whether the friend is known on this server. If
    /// so, the challenge has expired, is removed and the next one moves up. If not, the drive may
    /// lie on another server, so both challenges stay.
    /// </summary>
    [Theory]
    [InlineData("true", "Challenge expired", 1)]
    [InlineData("false", "A isn't here", 2)]
    public void A_challenge_without_a_drive_makes_room_unless_the_friend_is_on_another_server(string isThere, string told, int left)
    {
        var (old, next) = (Challenge(Ann, Challenger.Friend, 0), Challenge(Ann, Challenger.Friend, 1));
        (old.ChallengeReplayAddress, next.ChallengeTime) = ("gone", DateTime.Now);
        Challenges.AddRange([old, next]);

        // Of two open challenges the older one is offered first.
        ChallengeAnswers.Accept(GetWaitingChallenge(Ann)!.ChallengeId);
        _link.Take("getDrive").Fail(new RaceError(404, "there is no such drive"));
        _link.Take("doesPlayerExist").Answer(isThere);
        Answer(told);

        if (left == 1) _link.Take("removeChallenges").Answer("");
        Assert.Equal((left, left == 1 ? next : old), (Challenges.Count, GetWaitingChallenge(Ann)));
    }

    [Fact]
    public void A_challenge_on_a_bike_that_this_game_doesn_t_have_can_be_dismissed()
    {
        var challenge = Challenge(Ann, Challenger.Friend, 0);
        challenge.ChallengeReplayAddress = "new";
        Challenges.Add(challenge);
        var drive = Drive(30);
        // One above the highest value of the enum is a bike that this game can't have.
        drive.Bike = Enum.GetValues<Bike>().Max() + 1;

        ChallengeAnswers.Accept(challenge.ChallengeId);
        _link.Take("getDrive").Answer(DriveText.Write(drive));
        Answer("Newer game needed");
        _link.Take("removeChallenges").Answer("");
        // Another server offers it again.
        AskForNews();
        // The raw string has three dollar signs, so that the braces of the JSON stand for
        // themselves and {{{ }}} fills in a value. The challenge was dismissed before, so it must
        // not come back, and this server is told to drop it too.
        _link.Take("news").Answer($$$"""[{"mark":9,"kind":"challenge","body":{"id":"{{{challenge.ChallengeId}}}","friend":"{{{Ann}}}"}}]""");

        Assert.Empty(Challenges);
        Assert.Equal(Ann, _link.Take("removeChallenges").Fields["friendId"]);
    }

    /// <summary>
    /// News of a friend on this server make the game offer her the open challenge again. No
    /// connection (0) and no friendship here (403) may pass, so it stays in the queue. A 404 means
    /// that the drive itself is lost, and waiting would be of no use.
    /// </summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(403, 1)]
    [InlineData(404, 0)]
    public void A_challenge_waits_for_its_friend_on_another_server_but_not_for_a_drive_that_is_lost(int status, int left)
    {
        var challenge = Challenge(Ann, Challenger.Me, 0);
        (challenge.ChallengeReplayAddress, challenge.ChallengeTime) = ("lost", DateTime.Now);
        Challenges.Add(challenge);
        AskForNews();
        _link.Take("news").Answer($$$"""[{"mark":5,"kind":"friend","body":{"id":"{{{Ann}}}"}}]""");

        _link.Take("challengeFriend").Fail(new RaceError(status, ""));
        // After a 403 the game fetches the news and tries once more before it leaves the challenge
        // for later.
        if (status == 403)
        {
            _link.Take("news").Answer("[]");
            _link.Take("challengeFriend").Fail(new RaceError(status, ""));
        }

        Assert.Equal(left, LocalDataManager.Instance.UnsentChallenges.Count);
    }

    [Fact]
    public void Whom_nobody_has_answered_for_months_can_be_challenged_again()
    {
        for (var level = 0; level < MaxChallengesPerFriend; level++) Challenges.Add(Challenge(Ann, Challenger.Me, level));
        foreach (var challenge in Challenges) challenge.ChallengeTime = DateTime.Now.AddDays(-119);
        // The limit lies between 119 and 121 days, so only this one of the five is dropped. That
        // brings Ann below her limit.
        Challenges[0].ChallengeTime = DateTime.Now.AddDays(-121);

        SendAllUnsent();

        Assert.Equal((4, false), (Challenges.Count, GetMaxChallengesReached(Ann)));
    }

    /// <summary>
    /// The answer to the first question may have been put together before the new friend was added.
    /// So the game has to ask again right after it, which the last Take shows.
    /// </summary>
    [Fact]
    public void Whoever_is_added_while_older_news_come_in_is_there_right_after_them()
    {
        FriendNews.Instance!.AskNow();
        _game.RunFrames(2);
        AddFriend("0123456789ABCDEF", null, null, null, null);
        _link.Take("doesPlayerExist").Answer("true");
        _link.Take("addFriend").Answer("");
        _game.RunFrames(2);

        _link.Take("news").Answer("[]");
        _game.RunFrames(2);

        _link.Take("news").Answer("[]");
    }

    [Fact]
    public void After_a_deletion_the_player_is_found_once_he_has_copied_his_id_for_somebody()
    {
        RaceLink.Current = _before;
        DeleteAccount(null, null);
        _game.RunFrames(5);
        // Asking for news must not make the deleted player known to the server again.
        FriendNews.Instance!.AskNow();
        Assert.False(IsFound());

        // Whoever doesn't see his id can't tell it in another way.
        var window = Open<AddFriendContentUI>(CustomContentType.AddFriend);
        Assert.NotEqual(RaceLink.PlayerId, window.localPlayfabIDLabel.Value);
        // Copying the id is what brings him back, because from then on somebody else may look for
        // it.
        window.shareIDButton.Click();
        Assert.Equal(RaceLink.PlayerId, window.localPlayfabIDLabel.Value);
        Assert.True(IsFound());

        // The callback runs only if the server knows the profile, so no answer within these frames
        // counts as not found.
        bool IsFound()
        {
            var isFound = false;
            _game.RunFrames(5);
            GetProfile(RaceLink.PlayerId, _ => isFound = true, null);
            _game.RunFrames(5);
            return isFound;
        }
    }

    /// <summary>
    /// Status 0 means that no server was reached, so the connection is named. With 400 and 404 a
    /// server has answered, and only then is the invitation at fault.
    /// </summary>
    [Theory]
    [InlineData("doesPlayerExist", 0, "Failed to connect")]
    [InlineData("doesPlayerExist", 400, "Invite unsuccesful")]
    [InlineData("addFriend", 0, "Failed to connect")]
    [InlineData("addFriend", 404, "Invite unsuccesful")]
    public void An_id_is_blamed_only_by_those_who_know_it(string function, int status, string told)
    {
        var window = Open<AddFriendContentUI>(CustomContentType.AddFriend);
        window.friendPlayfabIDInputField.Value = "0123456789ABCDEF";
        window.addFriendButton.Click();

        if (function == "addFriend") _link.Take("doesPlayerExist").Answer("true");
        _link.Take(function).Fail(new RaceError(status, ""));

        Answer(told);
    }

    [Fact]
    public void Whoever_rides_too_slowly_for_a_challenge_is_told_so()
    {
        // With no drive at hand there is nothing to send. The player gets a window instead, and
        // the friend stays open for another try.
        TrackDataManager.Instance!.TrackData = null;
        ResetFirstTimeChallenging();

        ChallengeFriend(Ann);

        Answer("Too slow for a challenge");
        Assert.Equal(ChallengeSendState.NotSent, GetChallengeSendState(Ann));
    }

    [Fact]
    public void Who_has_left_the_player_meanwhile_leaves_the_list_of_those_who_can_be_challenged()
    {
        ResetFirstTimeChallenging();
        Open<ChallengeFriendsContentUI>(CustomContentType.SendFriendChallenge);
        Scenes.FindAll<ChallengeFriendListElementUI>()[0].OnClick();

        _link.Take("challengeFriend").Fail(new RaceError(403, "no friend"));
        // The 403 alone doesn't say whether Ann has parted or is just unknown here. These news
        // settle it, so the repeated 403 leads to "No longer friends" and her row goes. With empty
        // news it would be "isn't here".
        _link.Take("news").Answer($$$"""[{"mark":5,"kind":"unfriend","body":{"id":"{{{Ann}}}"}}]""");
        _link.Take("challengeFriend").Fail(new RaceError(403, "no friend"));

        Answer("No longer friends");
        Assert.Equal(["B", "C"], Scenes.FindAll<ChallengeFriendListElementUI>().Select(static r => r.playerName.Value));
    }

    /// <summary>
    /// Ann's request failed for good, so the drive has no address yet. Ben is next in line and has
    /// to carry it, and Cem then gets the address from Ben's answer.
    /// </summary>
    [Fact]
    public void The_drive_goes_along_with_the_next_challenge_when_the_first_friend_is_on_another_server()
    {
        ResetFirstTimeChallenging();
        foreach (var id in (string[])[Ann, Ben, Cem]) ChallengeFriend(id);

        _link.Take("challengeFriend").Fail(new RaceError(403, "no friend"));
        _link.Take("news").Answer("[]");
        _link.Take("challengeFriend").Fail(new RaceError(403, "no friend"));

        Answer("A isn't here");
        var second = _link.Take("challengeFriend");
        Assert.Equal(Ben, second.Fields["friendId"]);
        Assert.NotEqual("", second.Fields["replayData"]);
        second.Answer("there");
        Assert.Equal("there", _link.Take("challengeFriend").Fields["replayKey"]);
    }

    [Fact]
    public void The_history_keeps_a_hundred_races_and_all_are_counted()
    {
        // The entry that belongs to no friend must not enter the totals, and the one that can't be
        // read has to count as nothing instead of stopping the sum.
        LocalDataManager.Instance.PvPWinLossData = new() { ["Ranked1v1"] = "7:7", [Ben] = "damaged" };
        for (var i = 0; i < 101; i++) AddNewFriendMatchHistoryData(Challenge(Ann, Challenger.Me, i, Challenger.Me), received: true);
        AddNewFriendMatchHistoryData(Challenge(Ben, Challenger.Me, 500, Challenger.Friend), received: true);

        // Of 102 races the newest hundred stay, newest first: level 500, then 100 down to 2. The
        // totals are kept apart from the history, so they still give 101 wins and 1 defeat.
        Assert.Equal((100, 500, 2), (SentFriendlyMatchHistory.Count, SentFriendlyMatchHistory[0].LevelID, SentFriendlyMatchHistory[^1].LevelID));
        Assert.Equal([101, 1], GetTotalWinLossFriendAgainstFriends());
    }

    /// <summary>
    /// The same six news arrive twice and may take effect once. The challenge from a stranger is
    /// left out, the result moves the player's own challenge to the history, and the dismissed one
    /// disappears. The highest mark is kept as the place up to which news have been read.
    /// </summary>
    [Fact]
    public void News_that_come_twice_change_things_once()
    {
        var news = $$$"""
            [{"mark":5,"kind":"friend","body":{"id":"DDDDDDDDDDDDDDDDDDDD"}},
             {"mark":6,"kind":"challenge","body":{"id":"c1","friend":"{{{Ann}}}","level":3,"drive":"d1","time":41.5,"message":"hi"}},
             {"mark":7,"kind":"challenge","body":{"id":"c2","friend":"EEEEEEEEEEEEEEEEEEEE","level":3,"drive":"d1","time":41.5,"message":"who?"}},
             {"mark":8,"kind":"result","body":{"id":"mine","won":true,"drive":"d2","time":40.25,"message":"!"}},
             {"mark":9,"kind":"unfriend","body":{"id":"{{{Cem}}}"}},
             {"mark":10,"kind":"dismissed","body":{"id":"refused"}}]
            """;
        var mine = Challenge(Ben, Challenger.Me, 4);
        mine.ChallengeId = "mine";
        var refused = Challenge(Ann, Challenger.Me, 4);
        refused.ChallengeId = "refused";
        Challenges.AddRange([mine, refused]);
        var banners = 0;
        OnNewChallengeResult += Count;

        for (var i = 0; i < 2; i++)
        {
            var isOver = false;
            AskForNews(() => isOver = true);
            _link.Take("news").Answer(news);
            // Only the first round has a new friend whose profile is asked for. That it can't be
            // found must neither stop the news nor cost the friendship.
            if (i == 0) _link.Take("getProfile").Fail(new RaceError(404, "unknown"));
            Assert.True(isOver);
        }

        // The event is static, so a handler left behind would go on counting in later tests.
        OnNewChallengeResult -= Count;
        Assert.Equal([Ann, Ben, "DDDDDDDDDDDDDDDDDDDD"], Friends.Select(static f => f.ID));
        Assert.Equal(("c1", Ann, 3, 41.5f),
            (Assert.Single(Challenges).ChallengeId, Challenges[0].FriendId, Challenges[0].LevelID, Challenges[0].GetOpponentFinishTime));
        Assert.Equal((Challenger.Friend, 40.25f, 1),
            (Assert.Single(SentFriendlyMatchHistory).Winner, SentFriendlyMatchHistory[0].GetOpponentFinishTime, banners));
        Assert.Equal(10, LocalDataManager.Instance.FriendNewsMark);

        void Count(FriendlyChallenge _) => banners++;
    }

    /// <summary>
    /// A finished race is placed by the time of its result, not of its challenge, which here lies a
    /// day later and would put it first. As its result falls at the same moment as the open
    /// challenge, the open one goes before it.
    /// </summary>
    [Fact]
    public void What_is_open_and_what_is_over_stand_together_with_the_newest_first()
    {
        var now = new DateTime(2026, 5, 5);
        var (old, open, over) = (Challenge(Ann, Challenger.Me, 1), Challenge(Ann, Challenger.Me, 2), Challenge(Ann, Challenger.Me, 3));
        (old.ChallengeTime, open.ChallengeTime) = (now.AddDays(-9), now);
        (over.ChallengeStatus, over.ChallengeTime, over.ResultTime) = (Status.Finished, now.AddDays(1), now);
        Challenges.AddRange([old, open]);
        SentFriendlyMatchHistory.Add(over);

        Assert.Equal([open, over, old], GetMatchHistoryAndChallengesSortedByDate());
    }

    /// <summary>
    /// The window is made from a queue, so frames have to run before it can be returned. The fill
    /// action runs in the callback, so the window has its data from the moment it is made.
    /// </summary>
    T Open<T>(CustomContentType type, Action<T>? fill = null) where T : BaseCustomContent
    {
        T? opened = null;
        PopupController.Instance!.EnqueueRequest(new OpenCustomContentRequest(type, OnContentCreated: content =>
        {
            opened = (T)content;
            fill?.Invoke(opened);
        }));
        _game.RunFrames(30);
        return opened!;
    }

    /// <summary>
    /// Returns the button it has clicked, so that a test can click it a second time.
    /// </summary>
    GenericButton Paste(string text)
    {
        PopupController.Instance!.EnqueueRequest(new CloseAllRequest());
        var window = Open<AddFriendContentUI>(CustomContentType.AddFriend);
        window.friendPlayfabIDInputField.Value = text;
        window.addFriendButton.Click();
        return window.addFriendButton;
    }

    /// <summary>Says yes to the window of that title.</summary>
    void Answer(string title)
    {
        // Takes the last active window, since closed ones may still be around, and wants the exact
        // title.
        _game.RunFrames(30);
        var window = Scenes.FindAll<GenericPopupUI>().Last(static p => p.SceneObject.IsActive && p.Confirmable is not null);
        Assert.Equal(title, window.Confirmable!.Title);
        _game.Press("enter");
        _game.RunFrames(30);
    }

    /// <summary>
    /// Makes a challenge without putting it in a list; the test does that itself. Tests that need a
    /// known id overwrite the generated one.
    /// </summary>
    static FriendlyChallenge Challenge(string friend, Challenger who, int level, Challenger winner = default)
    {
        var challenge = new FriendlyChallenge { FriendId = friend, WhoChallenged = who, LevelID = level, Winner = winner };
        challenge.GenerateID();
        return challenge;
    }

    /// <summary>
    /// Two points are enough: one near the start and one at the given time. The bike is one that
    /// the game has, so a test can swap it for an unknown one.
    /// </summary>
    static TrackData Drive(float seconds) => new()
    {
        Profile = new() { Name = "Mika", IsMale = true, Items = new int[6] },
        Time = seconds,
        Bike = Bike.DirtBike,
        Data = [new TrackDataPoint { Time = 0.02f, Y = 1 }, new TrackDataPoint { Time = seconds, Y = 1, Z = 1 }],
    };
}
