/*
 * Feeds the race service senseless fields, other players' ids, unknown secrets and broken drives,
 * and compares the stored contents before and after. The constructor makes Ann and Ben friends
 * with an open challenge, while Eve has joined but is nobody's friend, so there is something she
 * could spoil. Refused and BadDrives supply the rows: the former go to Races.Ask as raw JSON with
 * Eve's secret, the latter are sent by Ann as opponents for an event. The last test is about a
 * text that is accepted, but changed before others see it.
 */
using System.IO.Compression;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Brackenride.Online.Tests;

/// <summary>What no game of ours would send. It is refused in one line, or does no harm.</summary>
public sealed class HostileRequestTests : IDisposable
{
    static readonly string _ann = TestService.Id("ann"), _ben = TestService.Id("ben"), _eve = TestService.Id("eve");

    readonly TestService _service = new();

    public HostileRequestTests()
    {
        _service.Join("ann", "ben", "eve");
        _service.Ask("ann", "addFriend", new { friendId = _ben });
        _service.Ask("ann", "challengeFriend", new { friendId = _ben, replayData = new SampleDrive().Text, message = "", challengeId = "c1" });
    }

    public static TheoryData<string, string> Refused => new()
    {
        { "noSuchThing", "{}" },
        { "news", "[]" },
        { "news", "{}" },
        { "news", """{"since":"0"}""" },
        { "news", """{"since":1e300}""" },
        { "news", $$"""{"since":0,"ownId":"{{_ann}}"}""" },
        { "news", """{"since":0,"ownId":5}""" },
        { "news", """{"since":0,"friends":[5]}""" },
        { "removeUser", $$"""{"ownId":"{{_ann}}"}""" },
        { "updateLeaderboard", $$"""{"playerId":"{{_ann}}","trophies":"9","name":"Eve","flag":""}""" },
        { "updateLeaderboard", """{"trophies":"-5","name":"Eve","flag":""}""" },
        { "updateLeaderboard", """{"trophies":"99999999999999999999","name":"Eve","flag":""}""" },
        { "updateLeaderboard", """{"trophies":"9","name":"E\u0000ve","flag":""}""" },
        { "updateLeaderboard", """{"trophies":"9","name":"\ud83c","flag":""}""" },
        { "addFriend", $$"""{"friendId":"{{_eve}}"}""" },
        { "addFriend", """{"friendId":"' or ''='"}""" },
        { "addFriend", $$"""{"friendId":"{{new string('A', 70)}}"}""" },
        { "challengeFriend", $$"""{"friendId":"{{_ann}}","replayKey":"x","message":"","challengeId":"c9"}""" },
        { "reportChallengeResult", $$"""{"friendId":"{{_ann}}","challengeResult":true,"message":"","challengeId":"c1","replayData":"","gameTime":0}""" },
        { "addProfile", """{"profile":"{\"Items\":[1,null]}"}""" },
        { "addProfile", """{"profile":"{\"Trophies\":\"many\"}"}""" },
        { "addProfile", """{"profile":"null"}""" },
        { "saveOpponent", """{"pool":"event","slot":0,"replayData":5}""" },
        { "saveOpponent", """{"pool":"event","slot":0,"replayData":"\ud83c"}""" },
        { "saveOpponent", """{"pool":"event","slot":0,"replayData":null}""" },
        { "addProfile", """{"profile":"{\"Name\":\"\\ud83c\"}"}""" },
        { "news", """{"since":0,"\ud83c":1}""" },
        { "getOpponent", """{"pool":"event","level":3,"slot":-9223372036854775808}""" },
        { "saveOpponent", $$"""{"pool":"event","slot":3,"replayData":"{{new SampleDrive().Text}}"}""" },
        { "saveOpponent", $$"""{"pool":"event'; drop table pool; --","slot":0,"replayData":"{{new SampleDrive().Text}}"}""" },
        { "getDriveCounts", """{"pools":"event"}""" },
        { "getDriveCounts", """{"pools":["event",7]}""" },
        { "getDrive", """{"address":"../../etc/passwd"}""" },
    };

    [Theory]
    [MemberData(nameof(Refused))]
    public void What_makes_no_sense_or_is_for_somebody_else_is_refused_in_one_line(string function, string fields)
    {
        var before = _service.Contents;

        // The fields are parsed from text, so that odd escapes and numbers arrive just as the row
        // has them. Assert.Throws takes the exact type only, so an exception of the JSON reader
        // that got through would fail the test.
        var refused = Assert.Throws<Refused>(() => _service.Races.Ask(function, JsonDocument.Parse(fields).RootElement, TestService.Secret("eve")));

        // Long enough to say something and short enough for one line in a log.
        Assert.InRange(refused.Message.Length, 5, 80);
        Assert.DoesNotContain('\n', refused.Message);
        Assert.Equal(before, _service.Contents);
    }

    /// <summary>
    /// An empty secret, one that is too short and one of good length that belongs to nobody all get
    /// the same status. Online.Refused is written out because the plain name means the property of
    /// this class here.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("short")]
    [InlineData("a secret that nobody has drawn, but long enough")]
    public void Nobody_gets_in_without_his_secret(string secret) => Assert.Equal(Online.Refused.UnknownPlayer,
        Assert.Throws<Refused>(() => _service.Races.Ask("news", JsonSerializer.SerializeToElement(new { since = 0 }), secret)).Status);

    /// <summary>
    /// The first column is the reason, shown when the test fails. SampleDrive's defaults make a
    /// drive that is accepted, so a row changes only what should be refused. Samples in a series
    /// are joined by "_", and the series must match in length: a single height does not do for two
    /// times. In the row on missing corrections the other series have 200 samples each, so that
    /// only the corrections are too short. Three million equal letters pack into a small text, so
    /// the size has to be limited while unpacking.
    /// </summary>
    public static TheoryData<string, string> BadDrives => new()
    {
        { "no text of ours", "???" },
        { "no drive", SampleDrive.Pack(new { T = 1 }) },
        { "one sample", new SampleDrive { Times = "20" }.Text },
        { "time runs back", new SampleDrive { Times = "20_-40" }.Text },
        { "heights are missing", new SampleDrive { Heights = "150" }.Text },
        { "a height is no number", new SampleDrive { Heights = "150_x" }.Text },
        { "a height is beyond all numbers", new SampleDrive { Heights = "150_99999999999" }.Text },
        { "an unknown input", new SampleDrive { Inputs = "q_Z" }.Text },
        { "corrections are missing",
            new SampleDrive { Times = Many("20"), Heights = Many("1"), Places = Many("1"), Angles = Many("1"),
                Inputs = Many("q"), Corrections = SampleDrive.Pack(new { Z = "1", Y = "1" }) }.Text },
        { "no bike", new SampleDrive { Bike = 0 }.Text },
        { "time stands still", new SampleDrive { Times = "20_" }.Text },
        { "a bike beyond the clouds", new SampleDrive { Heights = "150_2000000" }.Text },
        { "a place behind the level", new SampleDrive { Places = "12_30000" }.Text },
        { "it falls before it rides", new SampleDrive { FirstFall = -5 }.Text },
        { "a field that means something else to other readers", SampleDrive.Pack(WithReference(new SampleDrive().Text)) },
        { "a level beyond the list", new SampleDrive { Level = 1_000_000_000 }.Text },
        { "an endless ride", new SampleDrive { Seconds = 601 }.Text },
        { "a name with tags", new SampleDrive { Rider = "<size=900>" }.Text },
        { "a rider who says that he belongs to the house", new SampleDrive { Flag = "fi-club" }.Text },
        { "it unpacks to more than a game can bear", new SampleDrive { Inputs = new string('q', 3_000_000) }.Text },
    };

    [Theory]
    [MemberData(nameof(BadDrives))]
    public void A_drive_that_could_break_another_game_is_not_stored(string why, string replayData)
    {
        var before = _service.Contents;

        Assert.Throws<Refused>(() => _service.Ask("ann", "saveOpponent", new { pool = "event", slot = 0, replayData }));

        // Assert.True is used because it takes a message, and so can name the row that was stored.
        Assert.True(before == _service.Contents, why);
    }

    [Fact]
    public void Texts_for_others_arrive_short_and_harmless()
    {
        _service.Ask("eve", "updateLeaderboard", new { trophies = "9", name = "<b>E\u202Ev\u0336\u0336\u0336e'); drop table players; --", flag = "fi" });

        // The constructor sets no standings, so the first entry is Eve's.
        var name = JsonDocument.Parse(_service.Ask("ann", "getLeaderboard", new { })).RootElement[0].GetProperty("name").GetString();

        // The angle brackets and the direction mark U+202E are gone, three combining strokes have
        // become one, and the rest is cut to 12 characters. The quote stays, since it is stored as
        // plain data and the table of players is still there to answer.
        Assert.Equal("bEv\u0336e'); dro", name);
    }

    /// <summary>
    /// Unpacks a good drive from Base64 and gzip and puts "$ref" before its other fields. Some JSON
    /// readers take an object that begins so for a reference to another one and pass over its data,
    /// so two readers could see different drives.
    /// </summary>
    static JsonObject WithReference(string drive)
    {
        using var unzip = new GZipStream(new MemoryStream(Convert.FromBase64String(drive)), CompressionMode.Decompress);
        var fields = JsonNode.Parse(unzip)!.AsObject();
        fields.Insert(0, "$ref", "1");
        return fields;
    }

    /// <summary>
    /// Makes a series of 200 equal samples, such as "20_20_20" and so on.
    /// </summary>
    static string Many(string item) => string.Join('_', Enumerable.Repeat(item, 200));

    public void Dispose() => _service.Dispose();
}
