/*
 * Plays whole stories between two players, from the first friend request to the parting, against a
 * real server with its database in a temporary folder. Play opens the game from a folder named
 * after the player, so closing it and calling Play again with that name brings the same player
 * back with his save. The games run one after the other, since the friend list and the link are
 * static and belong to whoever is playing just then. Join decides which server the next game talks
 * to, and Open joins at once. News reach a player only while his own game runs, so the order of
 * the sessions is part of each test.
 */
using Brackenride.Server;
using Microsoft.Data.Sqlite;

namespace Brackenride.Tests;

/// <summary>Two players on two machines: the whole way from getting to know each other to parting.</summary>
public sealed class FriendCircleTests : IDisposable
{
    const int Level = 0;

    /// <summary>
    /// What has to outlast a closed game lies in here: one folder for each player name and the
    /// database files of the servers.
    /// </summary>
    readonly string _folder = Directory.CreateTempSubdirectory("friends-").FullName;
    readonly RaceServer _server;

    /// <summary>
    /// xUnit makes a new instance for each test, so every test begins with an empty folder and is
    /// joined to this server.
    /// </summary>
    public FriendCircleTests() => _server = Open("server.db");

    public void Dispose()
    {
        // The link to the server is static and would outlast the test. The server goes before the
        // folder, because its database file lies in there.
        RaceLink.Server = null;
        _server.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    /// <summary>
    /// Four sessions take turns: Ann becomes known to the server, Ben adds and challenges her, Ann
    /// answers, Ben watches the replay and parts from her. The last session checks that the parting
    /// has reached Ann as well.
    /// </summary>
    [Fact]
    public void Friends_meet_race_each_other_see_it_again_and_part()
    {
        string ann, ben;
        using (var game = Play("Ann"))
        {
            ann = RaceLink.PlayerId;
            game.RunFrames(30);
        }

        using (var game = Play("Ben"))
        {
            ben = RaceLink.PlayerId;
            game.Menu.SetMainMenuToFriendsState();
            game.RunFrames(30);
            Find<FriendsScreenUI>().addFriendButton.Click();
            game.RunFrames(30);
            var search = Find<AddFriendContentUI>();
            Assert.Equal(ben, search.localPlayfabIDLabel.Value);
            // The id is typed in small letters on purpose. AddFriend refuses those, so the window
            // has to turn them into capitals before it passes the id on.
            search.friendPlayfabIDInputField.Value = ann.ToLowerInvariant();
            search.addFriendButton.Click();
            game.RunUntil(() => FriendListManager.HasFriends, seconds: 3);
            Answer(game, "Friend added");
            CloseAll(game);
            Assert.Equal("Ann", Find<FriendListElementUI>().playerName.Value);

            Find<FriendListElementUI>().challengeFriendButton.Click();
            Assert.Equal(MainMenuState.Level_Challenge, game.Menu.GetCurrentState());
            SceneController.Instance.Ride(Level);
            Ride(game);
            // Ben's own challenge enters his list only once the server has answered, so the test
            // waits for it instead of looking right after the ride.
            game.RunUntil(static () => FriendListManager.Challenges.Count == 1, seconds: 3);
            game.RunUntil(static () => Scenes.FindFirst<NotificationTextUI>()?.notificationText.Value == "Ann has been challenged to beat you!", seconds: 10);
            Assert.True(game.Errors.Count == 0, string.Join("\n", game.Errors));
        }

        // Which of the two is faster isn't settled beforehand. The result is read after Ann's ride
        // and the later expectations are built from it.
        bool hasWon;
        using (var game = Play("Ann"))
        {
            game.RunUntil(static () => FriendListManager.Challenges.Count == 1, seconds: 3);
            // Ann has added nobody herself. Ben stands in her list because the server has told her
            // of his request, and with his name, not just his id.
            Assert.Equal(("Ben", ben), (FriendListManager.Friends[0].Profile!.Name, FriendListManager.Friends[0].ID));
            game.Menu.SetMainMenuToFriendsState();
            game.RunFrames(30);
            Find<FriendListElementUI>().acceptChallengeButton.Click();
            game.RunFrames(30);
            Find<AcceptFriendChallengeElementUI>().acceptButton.Click();
            game.RunUntil(() => game.Menu.GetCurrentState() == MainMenuState.PvpScreen, seconds: 3);
            PVPUI.Instance!.continueButton.Click();
            Ride(game);
            hasWon = LevelController.Instance.GameResult == GameResult.Victory;
            Find<InGameUI_PVPGameEnd>().continueButton.Click();
            Assert.Equal(Helpers.FormatRaceTime(FriendListManager.CurrentChallenge!.ChallengeGameTime), PVPUI.Instance.OpponentNameHolder.Time.Value);
            game.RunUntil(static () => FriendListManager.SentFriendlyMatchHistory.Count == 1, seconds: 3);
            // The totals are wins first, then losses, seen by whoever plays. If Ann has won, she
            // has [1, 0] here and Ben has [0, 1] in his next session.
            Assert.Equal([hasWon ? 1 : 0, hasWon ? 0 : 1], FriendListManager.GetTotalWinLossFriendAgainstFriends());
            Assert.True(game.Errors.Count == 0, string.Join("\n", game.Errors));
        }

        using (var game = Play("Ben"))
        {
            game.RunUntil(static () => FriendListManager.SentFriendlyMatchHistory.Count == 1, seconds: 3);
            Assert.Equal($"Ann has answered your challenge. You {(hasWon ? "LOST" : "WON")}!", Find<NotificationTextUI>().notificationText.Value);
            Assert.Equal([hasWon ? 0 : 1, hasWon ? 1 : 0], FriendListManager.GetTotalWinLossFriendAgainstFriends());
            game.Menu.SetMainMenuToFriendsState();
            game.RunFrames(30);
            Find<FriendsScreenUI>().matchHistoryButton.Click();
            game.RunFrames(60);
            Find<FriendlyChallengeHistoryElementUI>().OnClick();
            game.RunFrames(30);
            Find<ExtendedMatchHistoryContentUI>().replayButton.Click();
            game.RunUntil(static () => LevelController.Instance.ReplayGhost is not null, seconds: 10);
            // In Ben's game the replay puts his own ride first and Ann's second, although it was
            // Ann who finished the race.
            Assert.Equal(("Ben", "Ann"), (LevelController.Instance.ReplayData.Main!.Profile!.Name, LevelController.Instance.ReplayData.Second!.Profile!.Name));
            // The ghost needs some seconds of its own game time before its place on the path can
            // be told from the start.
            game.RunUntil(static () => LevelController.Instance.GhostGameTime > 3, seconds: 10);
            Assert.True(LevelController.Instance.ReplayGhost!.PercentageOnPath > 0);
            Find<InGameUI_Replay>().exitButton.Click();
            Assert.Equal(MainMenuState.Friends, game.Menu.GetCurrentState());

            game.RunFrames(30);
            Find<FriendListElementUI>().OnClick();
            game.RunFrames(30);
            Find<OtherProfileContentUI>().removeFriendButton.Click();
            Answer(game, "Remove Friend");
            // Confirming only sends the request. Ann leaves the list when the server has answered,
            // hence the wait.
            game.RunUntil(() => FriendListManager.GetFriendWithID(ann) is null, seconds: 3);
            Assert.True(game.Errors.Count == 0, string.Join("\n", game.Errors));
        }

        using (var game = Play("Ann"))
        {
            // Ann has done nothing, yet Ben's parting has to take him out of her list, along with
            // the races she had with him.
            game.RunUntil(() => FriendListManager.GetFriendWithID(ben) is null, seconds: 3);
            Assert.Empty(FriendListManager.GetMatchHistoryAndChallengesSortedByDate());
            Assert.True(game.Errors.Count == 0, string.Join("\n", game.Errors));
        }
    }

    /// <summary>
    /// Each block that closes stands for a game that is shut at an awkward moment: with a challenge
    /// just sent, on the screen before the race, and right after the goal. What was under way has
    /// to be made up for in a later session.
    /// </summary>
    [Fact]
    public void Whoever_closes_the_game_at_any_moment_loses_no_challenge_and_no_result()
    {
        string ann;
        using (var game = Play("Ann"))
        {
            ann = RaceLink.PlayerId;
            game.RunFrames(30);
        }
        using (var game = Play("Ben"))
        {
            BefriendAndChallenge(game, ann);
        }
        // The session before closed without waiting for the server's answer. The challenge has to
        // be there when Ben comes back, whether or not it had got through by then.
        using (var game = Play("Ben")) game.RunUntil(static () => FriendListManager.Challenges.Count == 1, seconds: 3);

        // On the way to the race.
        using (var game = Play("Ann")) Accept(game);
        // The session before ended on the screen before the race. Accept waits for exactly one
        // challenge, so it fails here if accepting alone had used the challenge up. This time the
        // game closes right after the goal, with no wait for the report.
        using (var game = Play("Ann"))
        {
            Accept(game);
            PVPUI.Instance!.continueButton.Click();
            Ride(game);
        }
        var (wins, losses) = (0, 0);
        // The second round opens the game once more, to show that a result that is already in the
        // history isn't counted again: wins and losses still add up to 1.
        foreach (var _ in (int[])[1, 2])
        {
            using var game = Play("Ann");
            game.RunUntil(static () => FriendListManager.SentFriendlyMatchHistory.Count == 1, seconds: 3);
            game.RunFrames(30);
            (wins, losses) = (FriendListManager.GetTotalWinLossFriendAgainstFriends()[0], FriendListManager.GetTotalWinLossFriendAgainstFriends()[1]);
            Assert.Equal((1, 0), (wins + losses, FriendListManager.Challenges.Count));
        }
        // Ben sees Ann's numbers the other way round. If she has (1, 0), he has [0, 1], and that
        // has to hold after reopening as well.
        foreach (var _ in (int[])[1, 2])
        {
            using var game = Play("Ben");
            game.RunUntil(static () => FriendListManager.SentFriendlyMatchHistory.Count == 1, seconds: 3);
            Assert.Equal([losses, wins], FriendListManager.GetTotalWinLossFriendAgainstFriends());
            Assert.True(FriendListManager.SentFriendlyMatchHistory[0].IsReplayable);
        }
    }

    /// <summary>
    /// The players move to an empty server in the middle of a challenge. Their friendship comes
    /// from their saves, and the new server learns of it as each of them plays there.
    /// </summary>
    [Fact]
    public void Friends_race_on_over_another_server_that_has_never_heard_of_them()
    {
        // A ready-made drive on a second track spares another full ride. Its twelve seconds lie
        // within the 10 to 600 seconds that a challenge may take.
        var ride = new RecordedRide(Level + 1, seconds: 12).Drive;
        string ann;
        using (Play("Ann")) ann = RaceLink.PlayerId;
        using (var game = Play("Ben"))
        {
            BefriendAndChallenge(game, ann);
            game.RunUntil(static () => FriendListManager.Challenges.Count == 1, seconds: 3);
        }
        using (var game = Play("Ann")) game.RunUntil(static () => FriendListManager.Challenges.Count == 1, seconds: 3);

        // Open joins the new server, so from here on both play there.
        using var other = Open("other.db");
        using (var game = Play("Ann"))
        {
            // Ben hasn't played on this server yet, so his drive can't be had and Ann is told that
            // he isn't here. The challenge stays in her list, which is why she counts two of them
            // later.
            ChallengeAnswers.Accept(FriendListManager.Challenges[0].ChallengeId);
            Answer(game, "Ben isn't here");
        }
        using (var game = Play("Ben"))
        {
            game.RunFrames(60);
            Assert.Equal("Ann", FriendListManager.Friends[0].Profile!.Name);
            SceneController.Instance.Ride(Level + 1);
            game.RunUntil(static () => LevelController.Instance.PlayerBike is not null, seconds: 15);
            // The order matters: the state of the last challenge is reset and the ready-made drive
            // put in place before ChallengeFriend sends it. The count of 2 is the challenge from
            // the first server and this one.
            FriendListManager.ResetFirstTimeChallenging();
            TrackDataManager.Instance!.TrackData = ride;
            FriendListManager.ChallengeFriend(ann);
            game.RunUntil(static () => FriendListManager.Challenges.Count == 2, seconds: 3);
        }

        using (var game = Play("Ann"))
        {
            game.RunUntil(static () => FriendListManager.Challenges.Count == 2, seconds: 3);
            ChallengeAnswers.Accept(FriendListManager.Challenges[0].ChallengeId);
            game.RunUntil(() => game.Menu.GetCurrentState() == MainMenuState.PvpScreen, seconds: 3);
            PVPUI.Instance!.continueButton.Click();
            Ride(game);
            game.RunUntil(static () => FriendListManager.SentFriendlyMatchHistory.Count == 1, seconds: 3);
        }
        using (var game = Play("Ben"))
        {
            game.RunUntil(static () => FriendListManager.SentFriendlyMatchHistory.Count == 1, seconds: 3);
            // Two challenges were open and Ann has answered one, so exactly one is left.
            Assert.Single(FriendListManager.Challenges);
            Assert.True(game.Errors.Count == 0, string.Join("\n", game.Errors));
        }
    }

    /// <summary>
    /// Ann is unknown on the second server when Ben challenges her there. He is told so, but the
    /// challenge is kept until she turns up.
    /// </summary>
    [Fact]
    public void A_challenge_waits_for_a_friend_who_has_yet_to_join_the_server()
    {
        var ann = BefriendOn(_server);
        using var other = Open("other.db");
        using (var game = Play("Ben"))
        {
            SceneController.Instance.Ride(Level);
            Ride(game);
            Challenge(game, ann);
            Answer(game, "Ann isn't here");
        }

        // Three steps in a fixed order: Ann makes herself known here, Ben's game then sends what
        // has been waiting, and Ann's next session receives it.
        using (var game = Play("Ann")) game.RunFrames(60);
        using (var game = Play("Ben")) game.RunFrames(60);
        using (var game = Play("Ann")) Accept(game);
    }

    /// <summary>
    /// A challenge is sent on the first server, ridden on the second, and its result is heard on
    /// the first again. The players' games have to carry it from one to the other, as the servers
    /// don't share a database.
    /// </summary>
    [Fact]
    public void Challenges_move_along_each_time_the_server_changes_hands()
    {
        using var other = Open("other.db");
        var ann = BefriendOn(_server, other);
        // BefriendOn leaves the last server joined, which is the other one, so the first has to be
        // joined again.
        _server.Join();
        using (var game = Play("Ben"))
        {
            game.RunFrames(30);
            SceneController.Instance.Ride(Level);
            Ride(game);
            Challenge(game, ann);
            game.RunUntil(static () => FriendListManager.Challenges.Count == 1, seconds: 3);
        }
        using (var game = Play("Ann")) game.RunUntil(static () => FriendListManager.Challenges.Count == 1, seconds: 3);

        other.Join();
        // Ben comes first, because his game has to bring the challenge to this server before Ann
        // can race against his drive.
        using (var game = Play("Ben")) game.RunFrames(60);
        using (var game = Play("Ann"))
        {
            Accept(game);
            PVPUI.Instance!.continueButton.Click();
            Ride(game);
            game.RunFrames(30);
        }
        // Before he has heard how it ended, both are back.
        _server.Join();
        // Ann comes first this time, because she is the one who knows the result and brings it
        // back to the server where Ben will ask.
        using (var game = Play("Ann")) game.RunFrames(60);
        using (var game = Play("Ben")) game.RunUntil(static () => FriendListManager.SentFriendlyMatchHistory.Count == 1, seconds: 3);
    }

    /// <summary>
    /// The first server still knows of the parting, while the players have met again on the second.
    /// Back on the first, that old news must not undo the newer friendship.
    /// </summary>
    [Fact]
    public void Whoever_has_parted_on_one_server_and_met_again_on_another_stays_a_friend()
    {
        using var other = Open("other.db");
        var ann = BefriendOn(_server);
        using (var game = Play("Ben"))
        {
            game.RunFrames(60);
            FriendListManager.RemoveFriend(ann);
            game.RunUntil(static () => !FriendListManager.HasFriends, seconds: 3);
        }
        using (var game = Play("Ann")) game.RunUntil(static () => !FriendListManager.HasFriends, seconds: 3);
        BefriendOn(other);

        _server.Join();
        using (var game = Play("Ben"))
        {
            // News are asked for several times, so that an old parting would have had the chance
            // to come in before the check.
            for (var i = 0; i < 3; i++)
            {
                FriendNews.Instance!.AskNow();
                game.RunFrames(30);
            }
            Assert.True(FriendListManager.HasFriends);
        }
    }

    /// <summary>
    /// The server has to give Ann her friends back. Her empty save must not be taken for a wish to
    /// part from them, which would cost Ben his friend.
    /// </summary>
    [Fact]
    public void Whoever_has_lost_his_save_finds_his_friends_again_and_they_keep_him()
    {
        string ann;
        using (Play("Ann")) ann = RaceLink.PlayerId;
        using (var game = Play("Ben"))
        {
            FriendListManager.AddFriend(ann, null, null, null, null);
            game.RunUntil(static () => FriendListManager.HasFriends, seconds: 3);
        }
        using (var game = Play("Ann")) game.RunUntil(static () => FriendListManager.HasFriends, seconds: 3);

        // The pattern also takes files whose names go on after demoSave.dat, so nothing of that
        // save can come back from them.
        foreach (var save in Directory.GetFiles(Path.Combine(_folder, "Ann"), "demoSave.dat*")) File.Delete(save);
        // Then she plays alone for a while.
        (var server, RaceLink.Server) = (RaceLink.Server, null);
        // With no server joined, this session writes a new save that lacks Ben. The next one
        // brings that save to the server.
        using (var game = Play("Ann")) game.RunFrames(30);
        RaceLink.Server = server;

        using (var game = Play("Ann")) game.RunUntil(static () => FriendListManager.HasFriends, seconds: 3);
        using (var game = Play("Ben"))
        {
            // Ben's game gets time to hear of a parting, if there had been one. Ann has to be his
            // only friend still, with the id she had before.
            game.RunFrames(60);
            Assert.Equal(ann, Assert.Single(FriendListManager.Friends).ID);
        }
    }

    /// <summary>
    /// With no server set, the game keeps its races in a file of the player's folder. The house
    /// riders found there take challenges, answer them and send their own.
    /// </summary>
    [Fact]
    public void Who_plays_alone_has_two_house_riders_as_friends()
    {
        RaceLink.Server = null;
        using (var game = Play("Mika"))
        {
            LevelDataManager.Instance.SetStarsFromLevel(Level, 1);
            FriendNews.Instance!.AskNow();
            game.RunUntil(static () => FriendListManager.Friends.Count == 2, seconds: 3);
            SceneController.Instance.Ride(Level);
            Ride(game);
            game.RunUntil(static () => InGameUIController.Instance!.GetUI<InGameUI_Won>()!.Buttons.IsInteractable, seconds: 20);
            InGameUIController.Instance!.GetUI<InGameUI_Won>()!.Challenge.challengeFriendsButton.Click();
            game.RunFrames(60);
            Find<ChallengeFriendListElementUI>().OnClick();
            game.RunUntil(static () => FriendListManager.Challenges.Count == 1, seconds: 3);
            Assert.Contains("Sent", Find<ChallengeFriendListElementUI>().challengeStateText.Value);
            Assert.True(game.Errors.Count == 0, string.Join("\n", game.Errors));
        }

        // A day goes by.
        using (var races = new SqliteConnection($"Data Source={Path.Combine(_folder, "Mika", HomeRaceServer.FileName)};Pooling=False"))
        {
            races.Open();
            using var command = races.CreateCommand();
            // The stored times are set far back instead of waiting. Rows whose visit is 0 keep it.
            // No game is open meanwhile, and without pooling the file is let go before the next
            // one starts.
            command.CommandText = "update challenges set due = 1; update players set visit = 1 where visit > 0";
            command.ExecuteNonQuery();
        }

        using (var game = Play("Mika"))
        {
            game.RunUntil(static () => FriendListManager.SentFriendlyMatchHistory.Count == 1, seconds: 3);
            Assert.True(FriendListManager.SentFriendlyMatchHistory[0].IsReplayable);
            // Accept wants exactly one open challenge. The player's own has moved to the history
            // with its result, so this one comes from a house rider.
            Accept(game);
            Assert.Equal(FriendListManager.GetFriendWithID(FriendListManager.Challenges[0].FriendId)!.Profile!.Name, PVPUI.Instance!.GetData()!.Profile!.Name);
            Assert.True(game.Errors.Count == 0, string.Join("\n", game.Errors));
        }
    }

    /// <summary>Ann and Ben are friends on the first server, and have seen each other on the others.</summary>
    /// <returns>Ann's id.</returns>
    string BefriendOn(params ReadOnlySpan<RaceServer> servers)
    {
        var ann = "";
        foreach (var server in servers)
        {
            // On each server Ann plays first, so that she is known when Ben adds her, and once
            // more at the end to hear of it. The server joined last stays joined.
            server.Join();
            using (var game = Play("Ann"))
            {
                ann = RaceLink.PlayerId;
                game.RunFrames(30);
            }
            using (var game = Play("Ben"))
            {
                FriendListManager.AddFriend(ann, null, null, null, null);
                game.RunUntil(static () => FriendListManager.HasFriends, seconds: 3);
                // On a second server HasFriends is true from the save already and the wait above
                // ends at once. These frames give the request time to get through.
                game.RunFrames(30);
            }
            using (var game = Play("Ann")) game.RunUntil(static () => FriendListManager.HasFriends, seconds: 3);
        }
        return ann;
    }

    RaceServer Open(string database) => TestServer.Start(Path.Combine(_folder, database)).Join();

    /// <summary>
    /// Returns as soon as the challenge is on its way. Whoever needs it to have arrived has to wait
    /// for it himself, and one test closes the game at this very point.
    /// </summary>
    static void BefriendAndChallenge(TestMenu game, string player)
    {
        FriendListManager.AddFriend(player, null, null, null, null);
        game.RunUntil(static () => FriendListManager.HasFriends, seconds: 3);
        SceneController.Instance.Ride(Level);
        Ride(game);
        Challenge(game, player);
    }

    static void Challenge(TestMenu game, string player)
    {
        // The drive may be ready a little later than the end of the race, and without one the
        // player would only be told that he was too slow.
        game.RunUntil(static () => TrackDataManager.Instance!.TrackData is not null, seconds: 1);
        FriendListManager.ChallengeFriend(player);
    }

    /// <summary>
    /// Waits for exactly one challenge, accepts it and returns on the screen before the race. It
    /// doesn't fit where two are open.
    /// </summary>
    static void Accept(TestMenu game)
    {
        game.RunUntil(static () => FriendListManager.Challenges.Count == 1, seconds: 3);
        ChallengeAnswers.Accept(FriendListManager.Challenges[0].ChallengeId);
        game.RunUntil(() => game.Menu.GetCurrentState() == MainMenuState.PvpScreen, seconds: 3);
    }

    static T Find<T>() where T : Component => Scenes.FindFirst<T>() ?? throw new InvalidOperationException($"There is no {typeof(T).Name}.");

    /// <summary>
    /// Checks that a window of that title is there and confirms it with the enter key. The frames
    /// before and after let it open and let its consequences run.
    /// </summary>
    static void Answer(TestMenu game, string title)
    {
        game.RunFrames(30);
        Assert.Contains(title, Scenes.FindAll<GenericPopupUI>().Select(static p => p.Confirmable?.Title));
        game.Press("enter");
        game.RunFrames(30);
    }

    static void CloseAll(TestMenu game)
    {
        PopupController.Instance!.EnqueueRequest(new CloseAllRequest());
        game.RunFrames(30);
    }

    /// <summary>To the goal.</summary>
    static void Ride(TestMenu game)
    {
        // A race has to be loading already when this is called. It returns when the game is over,
        // won or lost, and gives up after 120 seconds.
        new SceneObject("Rider").AddComponent<ScriptedRider>();
        game.RunUntil(static () => LevelController.Instance.GameState == GameState.GameOver, seconds: 120);
    }

    /// <summary>
    /// The caller has to dispose of the game before the next one is opened. The name is set before
    /// AddProfile, so that the profile the others see carries it.
    /// </summary>
    TestMenu Play(string name)
    {
        var game = TestMenu.Open(Path.Combine(_folder, name));
        PlayerPrefsHelper.PlayerName = name;
        PlayerPrefsHelper.HasSetName = true;
        FriendListManager.AddProfile();
        return game;
    }
}
