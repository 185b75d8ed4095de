/*
 * Plays out what two friends and their games send to the online service, and checks which news
 * each of them finds afterwards. Players join under short names, which TestService.Id turns into
 * the ids that requests carry. News entries have marks, and asking with a mark leaves out what was
 * heard up to it. Add, Name and Challenge wrap requests that several tests share; Name is a news
 * request that also lists whom the player's game holds for friends.
 */
namespace Brackenride.Online.Tests;

public sealed class FriendTests : IDisposable
{
    readonly TestService _service = new();

    public void Dispose() => _service.Dispose();

    [Fact]
    public void Friends_race_each_other_and_hear_how_it_ended()
    {
        _service.Join("ann", "ben");
        var (ann, ben) = (TestService.Id("ann"), TestService.Id("ben"));
        var hers = new SampleDrive { Seconds = 31.5 }.Text;

        _service.Ask("ann", "addFriend", new { ownId = ann, friendId = ben });
        // The answer is the address of the stored drive. Ben's news carries that address and not
        // the drive, which he fetches with getDrive.
        var address = _service.Ask("ann", "challengeFriend",
            new { friendId = ben, replayData = hers, message = "Ann challenged you!", challengeId = "c1", testi = "lol", levelId = 3 });

        var news = _service.News("ben");
        Assert.Equal(["friend", "challenge"], news.Select(static n => n.Kind));
        Assert.Equal((ann, address, "Ann challenged you!"), (news[1].Text("friend"), news[1].Text("drive"), news[1].Text("message")));
        Assert.Equal((31.5f, 3), (news[1].Number("time"), news[1].Number("level")));
        Assert.Equal(hers, _service.Ask("ben", "getDrive", new { address }));

        _service.Ask("ben", "reportChallengeResult", new { friendId = ann, challengeResult = true, message = "Ha!",
            challengeId = "c1", replayData = new SampleDrive { Seconds = 30 }.Text, gameTime = 30f });

        // Nobody is challenged twice, be it that he hears everything anew.
        Assert.Equal(["friend"], _service.News("ben").Select(static n => n.Kind));
        // The first entry in Ann's news is the friendship, so asking from its mark leaves just the
        // result.
        var result = Assert.Single(_service.News("ann", since: _service.News("ann")[0].Mark));
        Assert.Equal(("result", "c1", true, 30), (result.Kind, result.Text("id"), result.Body.GetProperty("won").GetBoolean(), result.Number("time")));
    }

    [Fact]
    public void Whoever_is_turned_down_hears_of_it_once_and_may_send_again()
    {
        _service.Join("ann", "ben");
        var (ann, ben) = (TestService.Id("ann"), TestService.Id("ben"));
        _service.Ask("ann", "addFriend", new { ownId = ann, friendId = ben });
        _service.Ask("ann", "challengeFriend",
            new { friendId = ben, replayData = new SampleDrive().Text, message = "", challengeId = "c1", testi = "lol", levelId = 3 });

        // The same removal is sent twice, and the second must not tell Ann again.
        for (var i = 0; i < 2; i++) _service.Ask("ben", "removeChallenges", new { friendId = ann, challengesToRemove = new[] { "c1" } });

        var dismissal = Assert.Single(_service.News("ann"), static n => n.Kind != "friend");
        Assert.Equal(("dismissed", "c1"), (dismissal.Kind, dismissal.Text("id")));
    }

    [Fact]
    public void Friends_from_elsewhere_are_friends_here_as_soon_as_both_of_their_games_say_so()
    {
        _service.Join("ann", "ben");

        // One side naming the other twice is still only one side, so there is no friendship yet
        // and the challenge is refused.
        Name("ann", "ben");
        Name("ann", "ben");
        Assert.Empty(_service.News("ben"));
        Assert.Equal(403, Assert.Throws<Refused>(() => Challenge("ann", "ben")).Status);

        Name("ben", "ann");
        // Names him once more when both have spoken. Each player must still find a single "friend"
        // entry.
        Name("ann", "ben");
        foreach (var player in (string[])["ann", "ben"]) Assert.Equal("friend", Assert.Single(_service.News(player)).Kind);
        Challenge("ann", "ben");
        Assert.Equal(["friend", "challenge"], _service.News("ben").Select(static n => n.Kind));
    }

    [Fact]
    public void A_game_that_has_yet_to_hear_of_the_parting_brings_nobody_back()
    {
        _service.Join("ann", "ben");
        Add("ann", "ben");
        // The last mark Ann has from before the parting. A list of friends sent with it is out of
        // date and must not count as a wish to be friends again.
        var heard = _service.News("ann")[^1].Mark;
        _service.Ask("ben", "removeFriend", new { friendId = TestService.Id("ann") });

        Name("ann", "ben", heard);
        Name("ben", "ann");
        Assert.Throws<Refused>(() => Challenge("ann", "ben"));

        // Both are told when they find each other again.
        Add("ben", "ann");
        foreach (var player in (string[])["ann", "ben"]) Assert.Equal(["friend", "unfriend", "friend"], _service.News(player).Select(static n => n.Kind));
    }

    [Fact]
    public void Whoever_left_a_friend_on_another_server_has_left_him_here_too_and_can_add_him_again()
    {
        _service.Join("ann", "ben");
        Add("ann", "ben");
        // With mark 0 the game has not yet heard that Ben is a friend, so his absence from the
        // list means nothing. With the latest mark it does know of him, and leaving him out ends
        // the friendship.
        NameNobody(since: 0);
        Assert.Equal(["friend"], _service.News("ben").Select(static n => n.Kind));

        NameNobody(_service.News("ann")[^1].Mark);
        Assert.Equal(["unfriend"], _service.News("ben").Select(static n => n.Kind));
        Add("ann", "ben");
        foreach (var player in (string[])["ann", "ben"]) Assert.Equal("friend", _service.News(player)[^1].Kind);

        void NameNobody(long since) => _service.Ask("ann", "news", new { since, friends = Array.Empty<string>() });
    }

    [Fact]
    public void Whoever_heard_something_from_a_clock_that_went_wrong_still_hears_his_friends()
    {
        _service.Join("ann", "ben");
        _service.Ask("ann", "addFriend", new { friendId = TestService.Id("ben") });

        // A mark that lies ahead of the service's own must not hide what came below it. The mark
        // of the entry itself then works as usual, and nothing follows it.
        var news = Assert.Single(_service.News("ben", since: 3_000_000_000));

        Assert.Equal("friend", news.Kind);
        Assert.Empty(_service.News("ben", news.Mark));
    }

    void Add(string player, string friend) => _service.Ask(player, "addFriend", new { friendId = TestService.Id(friend) });

    /// <summary>
    /// The list also holds an id that has not joined and the player's own. Both must be passed over
    /// without an error and without a "friend" entry.
    /// </summary>
    void Name(string player, string friend, long since = 0) =>
        _service.Ask(player, "news", new { since, friends = new[] { TestService.Id(friend), TestService.Id("nobody"), TestService.Id(player) } });

    /// <summary>
    /// Throws Refused unless the two are friends, so tests also use it to ask whether a friendship
    /// stands.
    /// </summary>
    void Challenge(string player, string friend) =>
        _service.Ask(player, "challengeFriend",
            new { friendId = TestService.Id(friend), replayData = new SampleDrive().Text, message = "", challengeId = "c1" });
}
