/*
 * Calls the functions of the race service with the fields a game sends, and checks how each answer
 * begins and that the same call made again changes nothing more. The constructor prepares the
 * players, friendship, challenge, drive and standings on which the rows of Calls rely. xUnit makes
 * a new instance for each row, and with it a new service, so a row that removes a friend or a
 * player does not disturb the next. Further tests compare ranks with a simple count, rebuild them
 * from an older state, and look for functions that have no row.
 */
namespace Brackenride.Online.Tests;

/// <summary>Each function once, as the game calls it. Ann and Ben are friends; he has a challenge of hers, c1, and a drive of hers waits in an event.</summary>
public sealed class FunctionTests : IDisposable
{
    static readonly string _ann = TestService.Id("ann"), _ben = TestService.Id("ben"), _eve = TestService.Id("eve");
    /// <summary>
    /// The two differ in time and level, so they have different addresses. The old one keeps the
    /// default level 3, which is the "3" in the row for getDriveCounts.
    /// </summary>
    static readonly string _old = new SampleDrive { Seconds = 31.5 }.Text, _new = new SampleDrive { Seconds = 29, Level = 7 }.Text;
    /// <summary>
    /// Read from the drives themselves, so that a row can expect an address before the service has
    /// stored anything.
    /// </summary>
    static readonly string _oldAddress = SampleDrive.Read(_old).Address, _newAddress = SampleDrive.Read(_new).Address;

    /// <summary>
    /// Answers are compared with this as text, so the order of the fields and the quotes around "3"
    /// and "4" have to survive storage.
    /// </summary>
    const string Profile =
        """{"Name":"Ann","Flag":"fi","IsMale":false,"Items":[1,2,3,4,5,6],"Bike":2,"BikeSkin":1,"Trophies":900,"Level":12,"RankedWins":"3","RankedLosses":"4"}""";

    readonly TestService _service = new();

    /// <summary>
    /// The friendship has to come before the challenge, which only a friend may send. Ben's 900
    /// trophies against Ann's 700 make the ranks 1 and 2 in the row for getLeaderboard.
    /// </summary>
    public FunctionTests()
    {
        _service.Join("ann", "ben", "eve");
        Ask("ann", "addFriend", new { friendId = _ben });
        Ask("ann", "addProfile", new { profile = Profile });
        Ask("ann", "challengeFriend", new { friendId = _ben, replayData = _old, message = "Come on!", challengeId = "c1" });
        Ask("ann", "saveOpponent", new { pool = "event", slot = 1, replayData = _old });
        Ask("ann", "updateLeaderboard", new { playerId = _ann, trophies = "700", name = "Ann", flag = "fi" });
        Ask("ben", "updateLeaderboard", new { playerId = _ben, trophies = "900", name = "Ben", flag = "se" });
    }

    /// <summary>Who asks, what, and what the answer begins with.</summary>
    public static TheoryData<string, string, object, string> Calls => new()
    {
        { "new", "hello", new { }, "" },
        { "ann", "doesPlayerExist", new { ownId = _ann, friendId = _ben }, "true" },
        { "ann", "doesPlayerExist", new { ownId = _ann, friendId = TestService.Id("nobody") }, "false" },
        { "eve", "addFriend", new { ownId = _eve, friendId = _ben }, "" },
        { "ann", "removeFriend", new { ownId = _ann, friendId = _ben }, "" },
        { "ann", "news", new { ownId = _ann, since = 0 }, """[{"mark":""" },
        { "ben", "challengeFriend", new { ownId = _ben, friendId = _ann, replayData = _new, message = "Ben challenged you!",
            challengeId = "c2", testi = "lol", levelId = 7 }, _newAddress },
        { "ben", "challengeFriend", new { ownId = _ben, friendId = _ann, replayKey = _oldAddress,
            message = "", challengeId = "c2", testi = "lol", levelId = 3 }, _oldAddress },
        { "ben", "reportChallengeResult", new { ownId = _ben, friendId = _ann, challengeResult = true, message = "Ha!",
            challengeId = "c1", testi = "lol", replayData = _new, gameTime = 29f }, _newAddress },
        { "ben", "reportChallengeResult", new { ownId = _ben, friendId = _ann, challengeResult = false,
            message = "", challengeId = "c1", testi = "lol", replayData = "", gameTime = 0f }, "" },
        { "ben", "removeChallenges", new { ownId = _ben, friendId = _ann, challengesToRemove = new[] { "c1" } }, "" },
        { "ann", "removeOldResults", new { ownId = _ann, friendId = _ben, resultsToRemove = new[] { "c1" } }, "" },
        { "ben", "addProfile", new { ownId = _ben, profile = Profile }, "" },
        { "ben", "getProfile", new { version = "PROD", playerId = _ann }, Profile },
        { "ben", "getTournamentProfiles", new { ownId = _ben }, $"[{Profile}]" },
        { "ben", "updateLeaderboard", new { version = "PROD", playerId = _ben, trophies = "950", name = "Ben", flag = "fi" }, "" },
        { "ann", "getLeaderboard", new { ownId = _ann },
            $$"""[{"name":"Ben","flag":"se","trophies":900,"rank":1,"playerId":"{{_ben}}"},"""
                + $$"""{"name":"Ann","flag":"fi","trophies":700,"rank":2,"playerId":"{{_ann}}"}]""" },
        { "ann", "saveOpponent", new { ownId = _ann, pool = "t1r2", slot = 9, replayData = _new }, _newAddress },
        { "ben", "getOpponent", new { ownId = _ben, pool = "event", level = 3, slot = 1 }, _old },
        { "ben", "getDrive", new { ownId = _ben, address = _oldAddress }, _old },
        { "ben", "getDriveCounts", new { ownId = _ben, pools = new[] { "event", "_4000_" } }, """{"event":{"3":1},"_4000_":{}}""" },
        { "ben", "updateEventsDriveAmounts", new { version = "PROD", gameVersion = "", playerId = _ben, level = 3, number = 1 }, "0001" },
        { "ben", "updateRankedDriveAmounts", new { version = "PROD", gameVersion = "", playerId = _ben, trophyRange = "_0_1000", level = 3, number = 1 }, "" },
        { "ann", "clearOldReplaysDaily", new { }, "" },
        { "ann", "removeUser", new { ownId = _ann }, "" },
    };

    [Theory]
    [MemberData(nameof(Calls))]
    public void Each_function_answers_and_changes_nothing_more_when_it_is_asked_again(string player, string function, object fields, string answer)
    {
        var first = Ask(player, function, fields);
        // Taken after the first call, which may well change something; only the repeated call is
        // held to changing nothing.
        var stored = _service.Contents;

        Assert.StartsWith(answer, first);
        // Every text starts with "", so without this line a row that expects an empty answer would
        // accept any. Other rows give only the beginning, as for news, where a mark follows that
        // is not known beforehand.
        Assert.Equal(answer.Length == 0, first.Length == 0);
        Assert.Equal(first, Ask(player, function, fields));
        Assert.Equal(stored, _service.Contents);
    }

    [Fact]
    public void Ranks_stay_right_while_players_win_lose_and_leave()
    {
        var trophies = new Dictionary<string, int>();
        // The fixed seed repeats the same moves in each run, so a failure can be looked into.
        var random = new Random(1);
        for (var i = 0; i < 150; i++)
        {
            var player = $"p{random.Next(25)}";
            // Joins at every step, because the player may have been removed in an earlier one.
            _service.Join(player);
            if (random.Next(8) == 0)
            {
                Ask(player, "removeUser", new { });
                trophies.Remove(player);
                continue;
            }
            // At most 11 * 50 = 550, which is below Ann's 700. Twelve possible values for up to 25
            // players make ties likely, and those are the harder case for ranks.
            trophies[player] = random.Next(12) * 50;
            Ask(player, "updateLeaderboard", new { trophies = $"{trophies[player]}", name = player, flag = "" });
        }

        // The dictionary is the plain model against which the service is checked. Players with
        // more trophies stand ahead, and among equals those whose id is greater in ordinal order.
        // With two players ahead on trophies and one on a tie, the rank is 3 + 2 + 1 = 6.
        foreach (var (player, own) in trophies)
        {
            // Ann and Ben are better than all of them.
            var rank = 3
                + trophies.Count(other => other.Value > own
                    || (other.Value == own && string.CompareOrdinal(TestService.Id(other.Key), TestService.Id(player)) > 0));
            Assert.Contains($$""""trophies":{{own}},"rank":{{rank}},"playerId":"{{TestService.Id(player)}}"}"""", Ask(player, "getLeaderboard", new { }));
        }
    }

    [Fact]
    public void Whoever_raced_before_ranks_were_counted_has_his_too()
    {
        // Empties the counted ranks but leaves the players and their trophies, from which the
        // ranks can be counted again.
        _service.Store.Write(static db => db.Run($"delete from standings") + db.Run($"delete from contents"));
        // Opening a second store on the same database is all that is needed: the count has to
        // happen there, before Ann asks for her rank.
        using (new Store(_service.Database)) { }

        Assert.Contains(""""trophies":700,"rank":2"""", Ask("ann", "getLeaderboard", new { }));
    }

    /// <summary>
    /// Column 1 of a row is the name of the function. Except looks one way only, so it finds a
    /// function without a row but not a row without a function.
    /// </summary>
    [Fact]
    public void No_function_is_left_out_here() => Assert.Empty(RaceService.FunctionNames.Except(Calls.Select(static c => (string)c[1])));

    public void Dispose() => _service.Dispose();

    string Ask(string player, string function, object fields) => _service.Ask(player, function, fields);
}
