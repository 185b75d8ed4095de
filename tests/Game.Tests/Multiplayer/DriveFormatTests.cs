/*
 * Pins down the packed form of a drive, both as exact text and by what comes back after unpacking.
 * A small drive of two samples shows names, order and rounding, while one of 250 samples shows how
 * rounding errors are corrected on the way. A change to a field name, a unit or the order of
 * fields breaks these tests.
 */
namespace Brackenride.Tests;

/// <summary>Drives that others have kept or sent must stay readable, so that the form is held to the letter.</summary>
public sealed class DriveFormatTests
{
    static readonly PlayerProfileSimple _rider = new() { Name = "Player1234", IsMale = true, Items = new int[6] };

    [Fact]
    public void The_compact_form_of_a_drive_keeps_names_order_and_rounding()
    {
        var packed = TwoSamples().GetCompressed()!;

        // Values are differences in whole steps: 0.02 and 0.06 seconds become 20 and 40
        // thousandths, and an unchanged height leaves its entry empty. The angle goes from 3.25 to
        // -2 in tenths, stored as 32 and -52, which add up to -20.
        Assert.Equal("""{"T":"20_40","Y":"150_","Z":"12_3","A":"32_-52","I":"q_r"}""", StringCompression.Decompress(packed.D!));
        Assert.Equal("""{"N":"Player1234","F":null,"M":true,"I":[0,0,0,0,0,0]}""", StringCompression.Decompress(packed.P!));
        Assert.Equal(
            $$"""{"T":12344,"K":"","D":"{{packed.D}}","P":"{{packed.P}}","B":2,"S":0,"L":17,"Tr":500,"E":null}""",
            StringCompression.Decompress(DriveText.Write(TwoSamples())));
    }

    [Fact]
    public void A_drive_comes_back_from_its_compact_form()
    {
        var drive = TwoSamples().GetCompressed()!.GetDecompressed();

        Assert.Equal((12.344f, Bike.Trial, 17, 500), (drive.Time, drive.Bike, drive.LevelId, drive.Trophies));
        // Without deaths K is an empty text and without corrections E is null. Both come back as
        // null, not as empty lists.
        Assert.Null(drive.DeathData);
        Assert.Null(drive.CorrectionData);
        Assert.Equal(("Player1234", true), (drive.Profile!.Name, drive.Profile.IsMale));
        Assert.Equal([(0.02f, 1.5f, 0.0012f, 3.2f), (0.06f, 1.5f, 0.0015f, -2)], drive.Data!.Select(static s =>
            (MathF.Round(s.Time, 5), MathF.Round(s.Y, 5), MathF.Round(s.Z, 6), MathF.Round(s.AngleX, 4))));
        Assert.Equal([(true, false), (true, true)], drive.Data!.Select(static s => (s.Gas, s.Jump)));
    }

    [Fact]
    public void Each_hundredth_sample_is_put_right_and_deaths_keep_their_time()
    {
        var drive = TwoSamples();
        // The steps are chosen to vanish: 0.0049 is under half of a hundredth and 0.00004 under
        // half of a ten-thousandth, so the packed differences are zero and only the corrections
        // move the bike.
        drive.Data = [.. Enumerable.Range(0, 250)
            .Select(static i => new TrackDataPoint { Time = i * 0.04f, Y = i * 0.0049f, Z = i * 0.00004f, FlipB = i % 2 == 0 })];
        drive.CorrectionData = [.. new[] { 99, 199 }.Select(i => new ErrorCorrection { Y = drive.Data[i].Y, Z = drive.Data[i].Z })];
        drive.DeathData = [0, 2.5f];

        var packed = drive.GetCompressed()!;
        var back = packed.GetDecompressed();

        // The death at zero leaves an empty entry, and 2.5 seconds become 25000 ten-thousandths.
        Assert.Equal("_25000", StringCompression.Decompress(packed.K!));
        Assert.StartsWith("{\"Z\":", StringCompression.Decompress(packed.E!));
        Assert.Equal([0, 2.5f], back.DeathData!);
        Assert.Equal(0, back.Data![98].Y); // each difference was less than half a step
        Assert.Equal(drive.Data[99].Y, back.Data[99].Y, 0.0006f);
        Assert.Equal(drive.Data[199].Z, back.Data[199].Z, 0.000006f);
        Assert.Equal(drive.Data[249].Time, back.Data[249].Time, 0.001f);
        Assert.All(back.Data.Index(), static s => Assert.Equal(s.Index % 2 == 0, s.Item.FlipB));
    }

    static TrackData TwoSamples() => new()
    {
        Profile = _rider,
        Time = 12.3445f,
        Bike = Bike.Trial,
        LevelId = 17,
        Trophies = 500,
        Data = [new() { Time = 0.02f, Y = 1.5f, Z = 0.0012f, AngleX = 3.25f, Gas = true },
            new() { Time = 0.06f, Y = 1.5f, Z = 0.0015f, AngleX = -2, Gas = true, Jump = true }],
    };
}
