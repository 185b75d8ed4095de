/*
 * Checks whom a player meets in a pool when accounts go, when he is alone, when places are taken
 * and when his game lacks a bike. Tests fill pools through Ride and LetHouseIn, then look at them
 * through CountOf and Meet. Drives are told apart by rider name or by seconds, so each test picks
 * values that can't be confused.
 */
namespace Brackenride.Online.Tests;

/// <summary>Somebody to race against is there at any time.</summary>
public sealed class PoolTests : IDisposable
{
    static readonly (string Pool, int Places)[] _pools = [("_0_1000", 3), ("_1000_2000", 1), ("event", 3), ("t0r0", 10)];

    readonly TestService _service = new();

    public PoolTests() => _service.Join("ann", "ben", "eve");

    public void Dispose() => _service.Dispose();

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void After_an_account_is_deleted_each_search_finds_somebody(bool isHouseThere)
    {
        if (isHouseThere) LetHouseIn(seconds: 31);
        // Ann takes each place, but without the house the last one goes to ben, so that somebody
        // is left once she is gone. In a pool with one place, that is slot 0.
        foreach (var (pool, places) in _pools)
            for (var slot = 0; slot < places; slot++) Ride(slot == places - 1 && !isHouseThere ? "ben" : "ann", pool, slot, 40 + slot);

        _service.Ask("ann", "removeUser", new { });

        foreach (var (pool, _) in _pools)
        {
            var count = CountOf("eve", pool);
            // This must come first, since Assert.All passes on an empty range.
            Assert.True(count > 0, pool);
            Assert.All(Enumerable.Range(0, count), slot => Assert.NotEqual("ann", _service.Meet("eve", pool, slot).Rider.Name));
        }
    }

    [Fact]
    public void Whoever_plays_alone_never_meets_himself()
    {
        LetHouseIn(seconds: 31);

        for (var race = 0; race < 300; race++)
        {
            var (pool, places) = _pools[race % _pools.Length];
            // The house's drive takes 31 seconds and ann's at least 40, so 31 proves that she
            // didn't meet herself. CountOf must not be 0 here, or the remainder would throw.
            Assert.Equal(31, _service.Meet("ann", pool, race % CountOf("ann", pool)).Time / 1000);
            Ride("ann", pool, race % places, 40 + race);
        }
        Assert.Equal(1, CountOf("ann", "t0r0"));
    }

    [Fact]
    public void While_nobody_else_is_there_a_player_has_himself()
    {
        Ride("ann", "event", slot: 2, seconds: 40);

        // Her drive was saved for slot 2, yet slot 0 finds it, as it is the only one.
        Assert.Equal((1, 40), (CountOf("ann", "event"), _service.Meet("ann", "event", 0).Time / 1000));
    }

    [Fact]
    public void A_new_drive_takes_a_free_place_before_that_of_another()
    {
        foreach (var (player, seconds) in (ReadOnlySpan<(string, int)>)[("ann", 40), ("ben", 41), ("eve", 42)]) Ride(player, "event", slot: 0, seconds);
        _service.Ask("ben", "removeUser", new { });
        _service.Join("ben", "new");

        // Ben's removal left the middle place free. His new drive goes there although he names
        // slot 2 and then slot 0, so eve's 42 and ann's 40 stay.
        Ride("ben", "event", slot: 2, seconds: 43);
        Ride("ben", "event", slot: 0, seconds: 43);

        Assert.Equal([40, 43, 42], Enumerable.Range(0, 3).Select(slot => _service.Meet("new", "event", slot).Time / 1000));
    }

    [Fact]
    public void Whose_game_lacks_a_bike_meets_somebody_on_another()
    {
        LetHouseIn(seconds: 31);
        _service.Ask("ann", "saveOpponent", new { pool = "event", slot = 0, replayData = new SampleDrive { Bike = 11 }.Text });

        foreach (var (bikes, bike) in (ReadOnlySpan<(int, int)>)[(10, 1), (11, 11)])
            Assert.Equal(bike, SampleDrive.Read(_service.Ask("ben", "getOpponent", new { pool = "event", level = 3, slot = 0, bikes })).Rider.Bike);
    }

    void LetHouseIn(int seconds) => _service.LetHouseIn((1, new SampleDrive { Rider = "House1", Seconds = seconds }.Drive));

    void Ride(string player, string pool, int slot, int seconds) =>
        _service.Ask(player, "saveOpponent", new { pool, slot, replayData = new SampleDrive { Rider = player, Seconds = seconds }.Text });

    /// <summary>
    /// A pool without drives on level 3 lacks that key and counts as 0, but the pool itself must be
    /// in the answer.
    /// </summary>
    int CountOf(string player, string pool) =>
        System.Text.Json.JsonDocument.Parse(_service.Ask(player, "getDriveCounts", new { pools = new[] { pool } })).RootElement.GetProperty(pool)
            .TryGetProperty("3", out var count) ? count.GetInt32() : 0;
}
