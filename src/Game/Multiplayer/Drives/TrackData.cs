using System.Globalization;
using System.Text;

namespace Brackenride;

/// <summary>One ride through a level, as opponents and ghosts ride it again: who rode it, on what, and where he was when.</summary>
public sealed class TrackData
{
    internal const string Letters = "abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ";
    internal const char Separator = '_';

    /// <summary>Steps per unit of each number in the compact form.</summary>
    internal const int TimeSteps = 1000, HeightSteps = 100, WaySteps = 10000, AngleSteps = 10,
        DeathSteps = 10000, ExactHeightSteps = 1000, ExactWaySteps = 100000;

    public PlayerProfileSimple? Profile;

    /// <summary>Seconds on the race clock at the finish.</summary>
    public float Time;

    /// <summary>When the rider died, when he was back, when he died again, and so on; absent or empty when he never did.</summary>
    public float[]? DeathData;

    public Bike Bike;
    public int BikeSkin;
    public int LevelId;

    /// <summary>What the rider had when he rode.</summary>
    public int Trophies;

    public TrackDataPoint[]? Data;
    public ErrorCorrection[]? CorrectionData;

    /// <summary>The form in which drives are kept and sent; none without samples.</summary>
    public TrackDataCompressed? GetCompressed()
    {
        if (Data is not { Length: > 0 } samples) return null;
        return new TrackDataCompressed
        {
            T = CompressFloat(Time, TimeSteps),
            K = Pack(StringifyFloatArray(DeathData)),
            D = StringCompression.Compress(CompressSamples(samples)),
            P = StringCompression.Compress((Profile ?? new PlayerProfileSimple()).GetCompressed()),
            B = (int)Bike,
            S = BikeSkin,
            L = LevelId,
            Tr = Trophies,
            E = CorrectionData is { Length: > 0 } corrections ? StringCompression.Compress(CompressCorrections(corrections)) : null,
        };
    }

    /// <summary>Whether the time is one that somebody can ride.</summary>
    public bool VerifyData(int levelIndex) => Time > LevelDataManager.Instance.GetTargetTimeFor3Stars(levelIndex) / 2;

    /// <summary>Rounds to the nearest step, and halves to the even one.</summary>
    public static int CompressFloat(float f, int accuracy) => (int)Math.Round((double)(accuracy * f), MidpointRounding.ToEven);

    /// <summary>Zero takes no room.</summary>
    public static string Stringify(int i) => i == 0 ? "" : i.ToString(CultureInfo.InvariantCulture);

    public static string StringifyFloatArray(float[]? data) =>
        data is null ? "" : string.Join(Separator, data.Select(static seconds => Stringify(CompressFloat(seconds, DeathSteps))));

    /// <summary>The letter for what was pressed.</summary>
    public static string GetInput(TrackDataPoint point) =>
        IntToString(Convert.ToInt32(GetBinary(point.Gas) + GetBinary(point.Brake)
            + GetBinary(point.FlipF) + GetBinary(point.FlipB) + GetBinary(point.Jump), 2));

    public static string GetBinary(bool value) => value ? "1" : "0";

    public static string IntToString(int value) =>
        value >= 0 && value < Letters.Length ? Letters[value].ToString() : value.ToString(CultureInfo.InvariantCulture) + "|";

    static string Pack(string text) => text.Length == 0 ? "" : StringCompression.Compress(text);

    static TrackDataPointsCompressed CompressSamples(TrackDataPoint[] samples)
    {
        var (times, heights, ways, angles, inputs) = (new StringBuilder(), new StringBuilder(), new StringBuilder(), new StringBuilder(), new StringBuilder());
        var before = new TrackDataPoint();
        foreach (var sample in samples)
        {
            if (inputs.Length > 0)
                foreach (var text in (ReadOnlySpan<StringBuilder>)[times, heights, ways, angles, inputs]) text.Append(Separator);
            times.Append(Stringify(CompressFloat(sample.Time - before.Time, TimeSteps)));
            heights.Append(Stringify(CompressFloat(sample.Y - before.Y, HeightSteps)));
            ways.Append(Stringify(CompressFloat(sample.Z - before.Z, WaySteps)));
            angles.Append(Stringify(CompressFloat(sample.AngleX - before.AngleX, AngleSteps)));
            inputs.Append(GetInput(sample));
            before = sample;
        }
        return new TrackDataPointsCompressed
            { T = times.ToString(), Y = heights.ToString(), Z = ways.ToString(), A = angles.ToString(), I = inputs.ToString() };
    }

    static ErrorCorrectionCompressed CompressCorrections(ErrorCorrection[] corrections) => new()
    {
        Z = string.Join(Separator, corrections.Select(static c => Stringify(CompressFloat(c.Z, ExactWaySteps)))),
        Y = string.Join(Separator, corrections.Select(static c => Stringify(CompressFloat(c.Y, ExactHeightSteps)))),
    };
}
