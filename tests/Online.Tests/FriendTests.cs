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
        var address = _service.Ask("ann", "challengeFriend", new { friendId = ben, replayData = hers, message = "Ann challenged you!", challengeId = "c1", testi = "lol", levelId = 3 });

        var news = _service.News("ben");
        Assert.Equal(["friend", "challenge"], news.Select(static n => n.Kind));
        Assert.Equal((ann, address, "Ann challenged you!"), (news[1].Text("friend"), news[1].Text("drive"), news[1].Text("message")));
        Assert.Equal((31.5f, 3), (news[1].Number("time"), news[1].Number("level")));
        Assert.Equal(hers, _service.Ask("ben", "getDrive", new { address }));

        _service.Ask("ben", "reportChallengeResult", new { friendId = ann, challengeResult = true, message = "Ha!", challengeId = "c1", replayData = new SampleDrive { Seconds = 30 }.Text, gameTime = 30f });

        var result = Assert.Single(_service.News("ann", since: _service.News("ann")[0].Mark));
        Assert.Equal(("result", "c1", true, 30), (result.Kind, result.Text("id"), result.Body.GetProperty("won").GetBoolean(), result.Number("time")));
    }

    [Fact]
    public void Whoever_is_turned_down_hears_of_it_once_and_may_send_again()
    {
        _service.Join("ann", "ben");
        var (ann, ben) = (TestService.Id("ann"), TestService.Id("ben"));
        _service.Ask("ann", "addFriend", new { ownId = ann, friendId = ben });
        _service.Ask("ann", "challengeFriend", new { friendId = ben, replayData = new SampleDrive().Text, message = "", challengeId = "c1", testi = "lol", levelId = 3 });

        for (var i = 0; i < 2; i++) _service.Ask("ben", "removeChallenges", new { friendId = ann, challengesToRemove = new[] { "c1" } });

        var dismissal = Assert.Single(_service.News("ann"), static n => n.Kind != "friend");
        Assert.Equal(("dismissed", "c1"), (dismissal.Kind, dismissal.Text("id")));
    }
}
