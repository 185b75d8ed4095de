/*
 * Puts questions to RaceLink through LinkedGame, with no server, with a TestServer, or with a
 * LoginPage in its place. A second LinkedGame on the same folder is the same player starting the
 * game again, while the subfolder "friend" belongs to another player. Tests of an absent server
 * start one just to get an address, dispose it, and may later start another on that port with the
 * same server.db. What could not be delivered waits meanwhile in the file named by
 * UnsentRequests.FileName.
 */
using Brackenride.Server;

namespace Brackenride.Tests;

/// <summary>The way to the race service: in the game itself, or on a server where friends meet.</summary>
public sealed class RaceLinkTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("race-link-").FullName;
    readonly LogRecorder _log = new();

    public void Dispose()
    {
        _log.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public void The_game_answers_itself_after_the_call_and_on_its_own_thread()
    {
        using var game = new LinkedGame(_folder);
        var answers = new List<string>();

        // Asks RaceLink directly, since LinkedGame.Ask runs frames before it returns and would
        // hide an answer given within the call. A refusal lands in the same list, so its reason
        // would show up in the comparison.
        RaceLink.Ask("doesPlayerExist", LinkedGame.Fields(("friendId", RaceLink.PlayerId)), answers.Add, error => answers.Add(error.Reason));
        Assert.Empty(answers);
        game.RunFrames(2);

        Assert.Equal(["true"], answers);
        Assert.Matches("^[0-9A-F]{20}$", RaceLink.PlayerId);
        Assert.Empty(_log.Errors);
    }

    [Fact]
    public void A_player_keeps_his_id_until_he_deletes_his_account()
    {
        string id, next;
        using (var game = new LinkedGame(_folder))
        {
            id = RaceLink.PlayerId;
            game.Ask("getLeaderboard");
        }
        using (var game = new LinkedGame(_folder))
        {
            Assert.Equal(id, RaceLink.PlayerId);
            game.Ask("removeUser");
            // The id changes as soon as the account is removed, within the same session.
            next = RaceLink.PlayerId;
            Assert.NotEqual(id, next);
            game.Ask("getLeaderboard");
        }
        // A fresh start must find the new id again, so it has to have been stored and not just
        // held in memory.
        using (new LinkedGame(_folder)) Assert.Equal(next, RaceLink.PlayerId);
    }

    [Fact]
    public void While_the_server_is_away_reading_goes_on_progress_waits_and_friends_fail()
    {
        Uri address;
        // The server is closed again at once: its address is then valid, but nobody listens there.
        using (var first = NewServer()) address = new Uri(first.Address + '/');

        string id;
        using (var game = new LinkedGame(_folder, address))
        {
            id = RaceLink.PlayerId;
            Assert.NotNull(game.Ask("getLeaderboard"));
            // An empty answer means accepted, null means refused. Progress is accepted although no
            // server has it yet.
            Assert.Equal("", game.Ask("updateLeaderboard", ("playerId", id), ("trophies", "600"), ("name", "Mika"), ("flag", "fi")));
            Assert.Equal("", game.Ask("updateLeaderboard", ("playerId", id), ("trophies", "660"), ("name", "Mika"), ("flag", "fi")));
            // The player sees his latest result from the game's own service while the server is
            // away.
            Assert.Contains("660", game.Ask("getLeaderboard"));
            // Friends and news need the server itself, so these are refused rather than kept for
            // later.
            Assert.Null(game.Ask("addFriend", ("friendId", "0123456789ABCDEF0123")));
            Assert.Null(game.Ask("news", ("since", 0)));
        }

        using var server = NewServer(address.Port);
        using (var game = new LinkedGame(_folder, address))
        {
            Assert.Equal("[]", game.Ask("news", ("since", 0)));
            // Waiting results are sent beside the game, so the leaderboard is asked again until
            // the id turns up on the server.
            game.WaitUntil(() => game.Ask("getLeaderboard")!.Contains(id));
            Assert.Contains("660", game.Ask("getLeaderboard"));
            game.Ask("removeUser");
            Assert.DoesNotContain(id, game.Ask("getLeaderboard"));
        }
        // Without a server the game's own service answers, and it must have forgotten the removed
        // player too.
        using (var game = new LinkedGame(_folder)) Assert.DoesNotContain(id, game.Ask("getLeaderboard"));
        Assert.Empty(_log.Errors);
    }

    [Theory]
    [InlineData(200, 1)]
    [InlineData(404, 1)]
    [InlineData(200, 10_000)]
    public void What_somebody_else_answers_at_the_servers_address_takes_no_result(int status, int pages)
    {
        var ride = DriveText.Write(new RecordedRide(level: 0, seconds: 8).Drive);
        Uri address;
        // With 10,000 pages the answer grows beyond 10 MB and also carries the race service's
        // sign, so neither the status nor that header is enough to accept it.
        using (var hotel = new LoginPage(status, pages))
        {
            address = hotel.Address;
            using var game = new LinkedGame(_folder, address);
            Assert.Equal("", game.Ask("updateLeaderboard", ("playerId", RaceLink.PlayerId), ("trophies", "660"), ("name", "Mika"), ("flag", "fi")));
            // The inner question stores the ride and returns its address, the outer one fetches it
            // by that address; both must work although a stranger answers for the server.
            Assert.Equal(ride, game.Ask("getDrive", ("address", game.Ask("saveOpponent", ("pool", "event"), ("slot", 2), ("replayData", ride)))));
            Assert.Null(game.Ask("doesPlayerExist", ("friendId", RaceLink.PlayerId)));
        }

        // The real server takes over the port of the login page, so the address the game knows
        // stays the same.
        using var server = NewServer(address.Port);
        using (var game = new LinkedGame(_folder, address))
        {
            game.Ask("getLeaderboard");
            // Two bytes are left in the file once nothing waits in it. The condition runs no
            // frames, so the sending has to get on without them.
            game.WaitUntil(() => SafeFile.ReadBytes(Path.Combine(_folder, UnsentRequests.FileName)) is { Length: 2 });
            Assert.Contains("660", game.Ask("getLeaderboard"));
        }
        // The friend has a folder of his own, so the ride can reach him only by way of the server.
        using (var friend = new LinkedGame(Path.Combine(_folder, "friend"), address)) Assert.Equal(ride,
            friend.Ask("getOpponent", ("pool", "event"), ("level", 0), ("slot", 2)));
        Assert.Empty(_log.Errors);
    }

    [Fact]
    public void A_ride_for_which_the_server_has_no_room_today_holds_up_nothing_else()
    {
        var ride = DriveText.Write(new RecordedRide(level: 0, seconds: 8).Drive);
        using var server = TestServer.Start(Path.Combine(_folder, "server.db"), calls: 20);
        var address = new Uri(server.Address + '/');
        // Others at the same address have sent the 8 MB of a day.
        using (var web = new HttpClient())
            for (var i = 0; i < 32; i++)
                web.Send(new(HttpMethod.Post, address + "saveOpponent")
                    { Headers = { Authorization = new("Bearer", $"{i}") }, Content = new ByteArrayContent(new byte[250_000]) });

        // By now 32 posts of 250,000 bytes, 8,000,000 in all, have used up the day's room. Each
        // bore another token, so it is the shared address that is full, not this player's own
        // share.
        using var game = new LinkedGame(_folder, address);
        Assert.NotNull(game.Ask("saveOpponent", ("pool", "event"), ("slot", 2), ("replayData", ride)));
        game.Ask("updateLeaderboard", ("playerId", RaceLink.PlayerId), ("trophies", "660"), ("name", "Mika"), ("flag", "fi"));

        // Only the server answers this question here, so "true" shows that the result got past the
        // ride that was queued before it.
        Assert.Equal("true", game.Ask("doesPlayerExist", ("friendId", RaceLink.PlayerId)));
        var unsent = File.ReadAllText(Path.Combine(_folder, UnsentRequests.FileName));
        Assert.Contains("saveOpponent", unsent);
        Assert.DoesNotContain("updateLeaderboard", unsent);
    }

    [Fact]
    public void What_the_player_reaches_just_before_he_closes_the_game_is_kept()
    {
        Uri address;
        using (var server = NewServer()) address = new Uri(server.Address + '/');

        // Closes the game straight after the question, without a single frame in between;
        // LinkedGame.Ask would run five.
        using (new LinkedGame(_folder, address))
            RaceLink.Ask("updateLeaderboard", LinkedGame.Fields(("trophies", "660"), ("name", "Mika"), ("flag", "fi")), static _ => { }, static _ => { });

        Assert.Contains("660", File.ReadAllText(Path.Combine(_folder, UnsentRequests.FileName)));
    }

    [Fact]
    public void Of_whoever_has_deleted_his_account_nothing_is_sent_before_he_races_others_again()
    {
        Uri address;
        using (var first = NewServer()) address = new Uri(first.Address + '/');
        string id, next;
        // This result is left waiting under the old id, and must not reach the server once the
        // account is gone.
        using (var game = new LinkedGame(_folder, address)) Stand(game);

        using var server = NewServer(address.Port);
        using (var game = new LinkedGame(_folder, address))
        {
            id = RaceLink.PlayerId;
            Assert.NotNull(game.Ask("removeUser"));
            next = RaceLink.PlayerId;
            Stand(game);
            // The server is running now, yet the question is refused, because the player has not
            // raced others since deleting his account.
            Assert.Null(game.Ask("news", ("since", 0)));
        }
        using (var game = new LinkedGame(_folder, address))
        {
            Stand(game);
            // The server knows nothing of the old id, and the name is missing from the leaderboard
            // under the new id as well.
            Assert.Equal("false", game.Ask("doesPlayerExist", ("friendId", id)));
            Assert.DoesNotContain("Mika", game.Ask("getLeaderboard"));

            // Asking for an opponent is what counts as racing again, whatever the answer; the next
            // result is then sent under the new id.
            game.Ask("getOpponent", ("pool", "event"), ("level", 0), ("slot", 0));
            Stand(game);
            Assert.Contains(next, game.Ask("getLeaderboard"));
        }
        Assert.Empty(_log.Errors);

        // Reads the id at each call, so it reports for the old player before the removal and for
        // the new one after it.
        static void Stand(LinkedGame game) =>
            game.Ask("updateLeaderboard", ("playerId", RaceLink.PlayerId), ("trophies", "660"), ("name", "Mika"), ("flag", "fi"));
    }

    [Fact]
    public void A_recorded_ride_waits_for_others_just_as_it_was()
    {
        var ride = DriveText.Write(new RecordedRide(level: 0, seconds: 8).Drive);

        using var game = new LinkedGame(_folder);
        var address = game.Ask("saveOpponent", ("pool", "event"), ("slot", 2), ("replayData", ride));

        Assert.Matches("^[0-9A-F]{20}$", address);
        // The text must come back character for character, not merely as an equal drive.
        Assert.Equal(ride, game.Ask("getDrive", ("address", address)));
    }

    [Fact]
    public void Whoever_races_on_two_servers_misses_no_news_on_either()
    {
        using var server = NewServer();
        var address = new Uri(server.Address + '/');
        string id, friend;
        using (var game = new LinkedGame(_folder, address))
        {
            id = RaceLink.PlayerId;
            game.Ask("news", ("since", 0));
        }
        using (var other = new LinkedGame(Path.Combine(_folder, "friend"), address))
        {
            friend = RaceLink.PlayerId;
            other.Ask("addFriend", ("friendId", id));
        }

        // Hears the news at home in between; how far he has read there must not count for the
        // server, where the friend's request still waits.
        using (var game = new LinkedGame(_folder)) game.Ask("news", ("since", 0));

        // As if he had heard something at home since then, on a day when the clock was wrong.
        using (var game = new LinkedGame(_folder, address)) Assert.Contains(friend, game.Ask("news", ("since", 3_000_000_000)));
    }

    [Fact]
    public void A_damaged_file_is_kept_aside_and_the_service_begins_anew()
    {
        // Written before the game opens, so that the service meets the unreadable file as it
        // starts.
        File.WriteAllText(Path.Combine(_folder, HomeRaceServer.FileName), new string('x', 5000));

        using (var game = new LinkedGame(_folder)) Assert.Equal("true", game.Ask("doesPlayerExist", ("friendId", RaceLink.PlayerId)));

        Assert.Single(Directory.GetFiles(_folder, "*damaged*"));
        Assert.True(_log.Has("was damaged and is kept"));
    }

    /// <summary>
    /// A bare name gets http and port 5080, a given port or https stays as it is, and a slash is
    /// added at the end. Other schemes, text with spaces and empty text give null.
    /// </summary>
    [Theory]
    [InlineData("anna-laptop", "http://anna-laptop:5080/")]
    [InlineData("192.168.1.20:7000", "http://192.168.1.20:7000/")]
    [InlineData("https://races.example.org", "https://races.example.org/")]
    [InlineData("https://example.org/races", "https://example.org/races/")]
    [InlineData("brackenride://friend", null)]
    [InlineData("not an address", null)]
    [InlineData("", null)]
    public void Friends_tell_each_other_addresses_in_short(string text, string? address) => Assert.Equal(address, RaceLink.ReadAddress(text)?.AbsoluteUri);

    /// <summary>
    /// Servers of one test share server.db, so a later one goes on with what an earlier one stored.
    /// With port 0 the port is read from Address afterwards.
    /// </summary>
    RaceServer NewServer(int port = 0) => TestServer.Start(Path.Combine(_folder, "server.db"), port);
}
