/*
 * Checks how drives are stored on disk and which packed drives are accepted from outside. The bank
 * is tested through its files and addresses, and the reader by spoiling single fields of a drive
 * that is otherwise good. A last test holds the race service's check against the reader with
 * thousands of randomly damaged drives. The tests share a headless host and a log recorder, which
 * are made anew for each case.
 */
using Brackenride.Online;

namespace Brackenride.Tests;

public sealed class DriveFileTests : IDisposable
{
    readonly HeadlessHost _host = new();
    readonly LogRecorder _log = new();

    /// <summary>
    /// The field initialisers have already made host and recorder. The player data is created and
    /// one frame run before a test touches the bank.
    /// </summary>
    public DriveFileTests()
    {
        PlayerData.Create();
        _host.RunFrame();
    }

    public void Dispose()
    {
        _host.Dispose();
        _log.Dispose();
    }

    [Fact]
    public void The_bank_keeps_the_last_two_hundred_drives_and_finds_them_by_their_address()
    {
        // The loop includes its upper bound and so saves 201 drives into 200 places. The last one
        // overwrites the first, "drives/0", and the next place to write is 1. Times are the number
        // plus ten, so "drives/200" is known by 210.
        for (var i = 0; i <= ReplayBank.MAX_REPLAY_COUNT; i++) ReplayBank.SaveReplayToLocalData(Drive(10 + i), $"drives/{i}");

        Assert.False(ReplayBank.Has("drives/0"));
        Assert.Equal(11, ReplayBank.Find("drives/1")!.Time);
        Assert.Equal(210, ReplayBank.Find("drives/200")!.Time);
        Assert.Equal(ReplayBank.MAX_REPLAY_COUNT, Directory.GetFiles(ReplayBank.FolderPath).Length);
        Assert.Equal(1, PlayerPrefsHelper.ReplayBankSaveIndex);
    }

    [Fact]
    public void A_drive_whose_file_is_gone_or_damaged_counts_as_missing_until_it_was_fetched_again()
    {
        ReplayBank.SaveReplayToLocalData(Drive(20), "gone");
        ReplayBank.SaveReplayToLocalData(Drive(21), "damaged");
        // Files are named by their place in the bank: the first drive saved lies in "0", the
        // second in "1".
        File.Delete(Path.Combine(ReplayBank.FolderPath, "0"));
        // The JSON breaks off before its closing brace, so the file is there but can't be parsed.
        File.WriteAllText(Path.Combine(ReplayBank.FolderPath, "1"), "{\"T\":21000,\"D\":\"H4s\"");

        foreach (var address in new[] { "gone", "damaged", "never there" })
            ReplayBank.GetReplay(address, static _ => Assert.Fail("There is no such drive."), null);

        Assert.Contains(_log.Errors, static e => e.Contains("Replay in dictionary but not in local data! gone, 0"));

        // Saving under the same address again must replace the entry whose file was lost.
        ReplayBank.SaveReplayToLocalData(Drive(20), "gone");
        Assert.Equal(20, ReplayBank.Find("gone")?.Time);
    }

    [Fact]
    public void A_drive_from_elsewhere_rides_in_what_this_game_has()
    {
        var drive = Drive(30);
        // One item that exists, one number too high and one negative, in a list that is too short.
        // Unknown items come back as 0 and the list is filled up to six places.
        drive.Profile!.Items = [1, 9999, -4];

        var back = DriveText.Read(DriveText.Write(drive))!;

        Assert.Equal([1, 0, 0, 0, 0, 0], back.Profile!.Items!);
        Assert.Equal(30, back.Time);
    }

    /// <summary>
    /// Each entry spoils one field of a good drive. Samples are written as differences joined by
    /// underscores, and an empty entry means no change: "20_" is a second moment at the same time
    /// as the first, "20_-40" one that lies before it.
    /// </summary>
    public static TheoryData<string, Action<TrackDataCompressed>> Faults => new()
    {
        { "no time", static d => d.T = 0 },
        { "no such bike", static d => d.B = 99 },
        { "no such level", static d => d.L = 4321 },
        { "one sample only", static d => d.D = Samples("20", "100", "1", "0", "a") },
        { "a clock that runs backwards", static d => d.D = Samples("20_-40", "100_", "1_1", "0_0", "a_a") },
        { "a clock that stands still", static d => d.D = Samples("20_", "100_", "1_1", "0_0", "a_a") },
        { "fewer heights than moments", static d => d.D = Samples("20_40", "100", "1_1", "0_0", "a_a") },
        { "a bike beyond the clouds", static d => d.D = Samples("20_40", "2000000000_1", "1_1", "0_0", "a_a") },
        { "no rider", static d => d.P = StringCompression.Compress("null") },
        { "text that is none", static d => d.D = "?" },
        { "more than there is memory", static d => d.P = StringCompression.Compress(new string(' ', 50_000_000)) },
    };

    [Theory]
    [MemberData(nameof(Faults))]
    public void A_drive_that_nobody_can_ride_never_gets_in(string fault, Action<TrackDataCompressed> spoil)
    {
        // The drive is good until it is spoiled, so a refusal can only come from the one fault.
        var packed = Drive(30).GetCompressed()!;
        spoil(packed);

        Assert.True(DriveText.Read(StringCompression.Compress(packed)) is null, fault);
    }

    /// <summary>Nobody could find an opponent where one waits whom the service takes and the games refuse.</summary>
    [Fact]
    public void What_the_race_service_takes_every_game_can_ride()
    {
        const string signs = "0123456789_-+.,:\"{}[]\\ eEaqZ\u00e9";
        // The fixed seed gives the same damage on each run, so a failure can be repeated.
        var (random, taken) = (new Random(1), 0);
        // All four parts that get spoiled need content, since no character can be replaced in an
        // empty text. Hence the two deaths and the correction, which belongs to the hundredth
        // sample: there Y is 100 % 7 = 2 and Z is 100 / 120, about 0.83.
        var ride = Drive(30);
        (ride.DeathData, ride.Data) =
            ([1, 2], [.. Enumerable.Range(1, 120).Select(static i => new TrackDataPoint { Time = i * 0.04f, Y = i % 7, Z = i / 120f })]);
        ride.CorrectionData = [new() { Y = 2, Z = 0.83f }];
        for (var i = 0; i < 6000; i++)
        {
            // Packed anew in each turn, so that damage doesn't add up from one turn to the next.
            var packed = ride.GetCompressed()!;
            switch (i % 4)
            {
                case 0: packed.D = Spoil(packed.D!); break;
                case 1: packed.P = Spoil(packed.P!); break;
                case 2: packed.E = Spoil(packed.E!); break;
                case 3: packed.K = Spoil(packed.K!); break;
            }
            var text = StringCompression.Compress(packed);
            // A refusal by the service ends the turn, for only what it accepts has to be readable
            // by the game.
            try { RaceService.CheckDrive(text); }
            catch (Refused) { continue; }
            taken++;
            Assert.True(DriveText.Read(text) is not null,
                $"{StringCompression.Decompress(packed.D!)} {StringCompression.Decompress(packed.P!)} "
                    + $"{StringCompression.Decompress(packed.E!)} {StringCompression.Decompress(packed.K!)}");
        }
        // Guards the test itself: if nearly everything were refused or nearly everything taken,
        // the comparison above would prove little.
        Assert.InRange(taken, 300, 5700);

        string Spoil(string part)
        {
            var text = StringCompression.Decompress(part).ToCharArray();
            // Counts down from 0, 1 or 2 to zero inclusive, so one to three characters are
            // replaced, perhaps by the same sign.
            for (var change = random.Next(3); change >= 0; change--) text[random.Next(text.Length)] = signs[random.Next(signs.Length)];
            return StringCompression.Compress(new string(text));
        }
    }

    static string Samples(string t, string y, string z, string a, string i) =>
        StringCompression.Compress(new TrackDataPointsCompressed { T = t, Y = y, Z = z, A = a, I = i });

    /// <summary>
    /// The smallest drive the reader accepts here: two samples, the later one at the end of the
    /// path. The time has to be above 0.02, or the clock of the samples wouldn't run forward.
    /// </summary>
    static TrackData Drive(float time) => new()
    {
        Profile = new PlayerProfileSimple { Name = "Odalys", Items = new int[6] },
        Time = time,
        Bike = Bike.Trial,
        Data = [new() { Time = 0.02f }, new() { Time = time, Z = 1 }],
    };
}
