/*
 * Checks the riders that LetHouseIn settles: the pools they wait in, the friendships and
 * challenges they offer, their answers and their replacement. The constructor settles twelve
 * drives and joins ann and ben; xUnit builds the class anew for each test, so each has its own
 * database and clock. Time passes only where a test advances the clock, after which it asks for
 * news, often with the mark of an earlier entry to leave older ones out.
 */
using System.Text.Json;

namespace Brackenride.Online.Tests;

/// <summary>Riders who come with the game keep a player company.</summary>
public sealed class HouseTests : IDisposable
{
    readonly TestService _service = new();

    public HouseTests()
    {
        // Twelve drives make three for each of four riders, and the first number is the seconds
        // over the three-star time of 30. For i = 5 that is House1 with 40 seconds, 10 over and
        // 500 trophies.
        _service.LetHouseIn([.. Enumerable.Range(0, 12)
            .Select(static i =>
                (i * 2f, new SampleDrive { Rider = $"House{i % 4}", Flag = "fi-club", Seconds = 30 + i * 2, Trophies = 400 + i % 4 * 100 }.Drive))]);
        _service.Join("ann", "ben");
        _service.Ask("ann", "updateLeaderboard", new { name = "Ann", trophies = "520", flag = "" });
    }

    public void Dispose() => _service.Dispose();

    [Fact]
    public void They_wait_in_all_pools_with_drives_that_suit_them()
    {
        Assert.Equal("0003", _service.Ask("ann", "updateEventsDriveAmounts", new { }));
        Assert.Equal([42, 34, 30], Enumerable.Range(0, 3).Select(slot => _service.Meet("ann", "event", slot).Time / 1000));
        // The settled drives carry 400 to 700 trophies, so the one handed out must show a number
        // fitted to the pool.
        Assert.InRange(_service.Meet("ann", "_3000_4000", slot: 0).Rider.Trophies, 3000, 3999);
        Assert.Equal("""{"_0_1000":{"3":2},"_3000_4000":{"3":1},"t0r0":{"3":6},"t1r2":{"3":4}}""",
            _service.Ask("ann", "getDriveCounts", new { pools = new[] { "_0_1000", "_3000_4000", "t0r0", "t1r2" } }));
    }

    [Fact]
    public void Two_of_them_offer_themselves_once_after_the_first_won_level()
    {
        Assert.Empty(_service.News("ann"));

        var news = _service.News("ann", 0, 3);

        Assert.Equal(["friend", "friend"], news.Select(static n => n.Kind));
        // With 520 trophies ann is nearest to House1 with 500 and House2 with 600. Sorting leaves
        // open which of them comes first.
        Assert.Equal(["House1", "House2"], news.Select(n => Profile.Read(_service.Ask("ann", "getProfile", new { playerId = n.Text("id") })).Name).Order());

        // Removing both must also end their offers and challenges, even three days on with level 3
        // still won.
        foreach (var friend in news) _service.Ask("ann", "removeFriend", new { friendId = friend.Text("id") });
        _service.Clock.Advance(TimeSpan.FromDays(3));
        Assert.DoesNotContain(_service.News("ann", news[1].Mark, 3), static n => n.Kind is "friend" or "challenge");
    }

    [Fact]
    public void They_answer_a_challenge_after_a_minute_or_two_with_a_time_near_the_players()
    {
        var news = _service.News("ann", 0, 3);
        var friend = news[0].Text("id");
        _service.Ask("ann", "challengeFriend", new { friendId = friend, replayData = new SampleDrive { Seconds = 39 }.Text, message = "", challengeId = "c1" });

        _service.Clock.Advance(TimeSpan.FromSeconds(55));
        Assert.Empty(_service.News("ann", news[1].Mark));
        // 55 seconds were too early; 66 more make 121, by which the answer must be in.
        _service.Clock.Advance(TimeSpan.FromSeconds(66));

        var result = Assert.Single(_service.News("ann", news[1].Mark));
        Assert.Equal(("result", "c1"), (result.Kind, result.Text("id")));
        Assert.InRange(result.Number("time"), 36, 42);
        // Here won speaks of the friend: it is true if his time beats the 39 seconds that ann
        // sent.
        Assert.Equal(result.Number("time") < 39, result.Body.GetProperty("won").GetBoolean());
        var drive = SampleDrive.Read(_service.Ask("ann", "getDrive", new { address = result.Text("drive") }));
        Assert.Equal((HouseRiders.IdOf(drive.Rider.Name!), result.Number("time")), (friend, drive.Time / 1000f));
        Assert.Single(_service.News("ann", news[1].Mark));
    }

    [Fact]
    public void Of_several_servers_with_one_database_a_single_one_answers()
    {
        var friend = _service.News("ann", 0, 3)[0].Text("id");
        for (var i = 0; i < 5; i++)
            _service.Ask("ann", "challengeFriend",
                new { friendId = friend, replayData = new SampleDrive { Seconds = 39 }.Text, message = "", challengeId = $"c{i}" });
        _service.Clock.Advance(TimeSpan.FromMinutes(2));

        // Each turn opens its own Store on the shared database, as a separate server would, and
        // asks when all five answers are due. An answer written twice would show up below as a
        // repeated id.
        Parallel.For(0, 6, _ =>
        {
            using var store = new Store(_service.Database);
            new RaceService(store, _service.Clock)
                .Ask("news", JsonSerializer.SerializeToElement(new { since = 0, wonLevels = new[] { 3 } }), TestService.Secret("ann"));
        });

        Assert.Equal(["c0", "c1", "c2", "c3", "c4"], _service.News("ann").Where(static n => n.Kind == "result").Select(static n => n.Text("id")).Order());
    }

    [Fact]
    public void Now_and_then_one_sends_a_challenge_on_a_level_that_the_player_has_won()
    {
        var mark = _service.News("ann", 0, 3)[1].Mark;

        _service.Clock.Advance(TimeSpan.FromMinutes(11));
        var challenge = Assert.Single(_service.News("ann", mark, 3));
        _service.Clock.Advance(TimeSpan.FromHours(1));

        Assert.Equal(("challenge", 3), (challenge.Kind, challenge.Number("level")));
        Assert.Empty(_service.News("ann", challenge.Mark, 3));
        // Two challenges are waiting at most, however long the player is away.
        for (var day = 0; day < 5; day++)
        {
            _service.Clock.Advance(TimeSpan.FromDays(1));
            _service.News("ann", 0, 3);
        }
        Assert.Equal(2, _service.News("ann").Count(static n => n.Kind == "challenge"));
    }

    [Fact]
    public void They_are_back_with_new_drives_when_the_game_brings_others_and_players_keep_their_places()
    {
        _service.Ask("ann", "saveOpponent", new { pool = "event", slot = 0, replayData = new SampleDrive { Seconds = 50 }.Text });

        _service.LetHouseIn((1, new SampleDrive { Rider = "House1", Seconds = 33 }.Drive));

        // Ben finds ann's 50 seconds in slot 0, while ann gets 33 there because she isn't given
        // her own drive. House1's single drive serves the other slots for both.
        Assert.Equal([50, 33, 33], Enumerable.Range(0, 3).Select(slot => _service.Meet("ben", "event", slot).Time / 1000));
        Assert.Equal([33, 33, 33], Enumerable.Range(0, 3).Select(slot => _service.Meet("ann", "event", slot).Time / 1000));
    }

    [Fact]
    public void A_drive_that_nobody_can_ride_stays_away_alone()
    {
        var faults = new List<string>();

        // Two drives are spoilt: ??? isn't Base64, and the next has one entry in Times where its
        // other series have two. Both faults are reported, and House9's drive is settled all the
        // same.
        HouseRiders.Settle(_service.Store, new SampleContent("???", new SampleDrive { Times = "20" }.Text,
            new SampleDrive { Rider = "House9", Bike = 11, Seconds = 33 }.Text), faults.Add);

        Assert.Equal(2, faults.Count);
        Assert.All(Enumerable.Range(0, 3), slot => Assert.Equal("House9", _service.Meet("ann", "event", slot).Rider.Name));
    }
}
