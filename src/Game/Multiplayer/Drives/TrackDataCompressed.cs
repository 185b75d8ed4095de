using System.Globalization;

namespace Brackenride;

/// <summary>A drive as files and requests carry it, a minute in a few kilobytes. Names and order of the fields belong to the format.</summary>
public sealed class TrackDataCompressed
{
    /// <summary>After so many samples comes a correction.</summary>
    internal const int SamplesPerCorrection = 100;

    /// <summary>Bytes in any part of it, unpacked: several times as many as the longest ride needs.</summary>
    internal const int LargestPart = 1 << 20;

    /// <summary>Milliseconds on the race clock at the finish.</summary>
    public int T;

    /// <summary>When the rider died and was back; empty when he never did.</summary>
    public string? K = "";

    /// <summary>The <see cref="TrackDataPointsCompressed"/>.</summary>
    public string? D;

    /// <summary>The <see cref="PlayerProfileCompressed"/>.</summary>
    public string? P;

    /// <summary>The <see cref="Bike"/>.</summary>
    public int B;

    public int S;
    public int L;
    public int Tr;

    /// <summary>The <see cref="ErrorCorrectionCompressed"/>; absent in short drives.</summary>
    public string? E;

    /// <exception cref="FormatException">The drive is damaged.</exception>
    public TrackData GetDecompressed()
    {
        var corrections = GetCorrections();
        return new TrackData
        {
            Profile = Unpack<PlayerProfileCompressed>(P).GetDecompressed(),
            Time = T / (float)TrackData.TimeSteps,
            DeathData = K.IsNullOrEmpty() ? null : GetFloatArray(StringCompression.DecompressAtMost(LargestPart, K).Split(TrackData.Separator), TrackData.DeathSteps),
            Bike = (Bike)B,
            BikeSkin = S,
            LevelId = L,
            Trophies = Tr,
            Data = GetSamples(Unpack<TrackDataPointsCompressed>(D), corrections ?? []),
            CorrectionData = corrections,
        };
    }

    /// <summary>Reads a whole number of steps; no text is zero.</summary>
    public static float ParseFloat(string s, int accuracy) =>
        s.Length == 0 ? 0 : int.Parse(s, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture) / (float)accuracy;

    public static float[] GetFloatArray(string[]? stringArray, int accuracy) => [.. (stringArray ?? []).Select(s => ParseFloat(s, accuracy))];

    /// <summary>What the first letter stands for; -1 for other signs.</summary>
    public static int StringInt(string value) => value.Length == 0 ? -1 : TrackData.Letters.IndexOf(value[0]);

    static T Unpack<T>(string? text) where T : class =>
        StringCompression.DecompressAtMost<T>(LargestPart, text ?? "") ?? throw new FormatException($"The drive has no {typeof(T).Name}.");

    ErrorCorrection[]? GetCorrections()
    {
        if (E.IsNullOrEmpty()) return null;
        var packed = Unpack<ErrorCorrectionCompressed>(E);
        var heights = GetFloatArray(packed.Y.Split(TrackData.Separator), TrackData.ExactHeightSteps);
        return [.. GetFloatArray(packed.Z.Split(TrackData.Separator), TrackData.ExactWaySteps).Select((z, i) => new ErrorCorrection { Y = heights[i], Z = z })];
    }

    static TrackDataPoint[] GetSamples(TrackDataPointsCompressed packed, ErrorCorrection[] corrections)
    {
        var times = GetFloatArray(packed.T.Split(TrackData.Separator), TrackData.TimeSteps);
        var heights = GetFloatArray(packed.Y.Split(TrackData.Separator), TrackData.HeightSteps);
        var ways = GetFloatArray(packed.Z.Split(TrackData.Separator), TrackData.WaySteps);
        var angles = GetFloatArray(packed.A.Split(TrackData.Separator), TrackData.AngleSteps);
        var inputs = packed.I.Split(TrackData.Separator);

        var samples = new TrackDataPoint[times.Length];
        // Thousands of differences: sums of small floats would drift.
        double time = 0, height = 0, way = 0, angle = 0;
        for (var i = 0; i < samples.Length; i++)
        {
            time += times[i];
            height += heights[i];
            way += ways[i];
            angle += angles[i];
            if (corrections.Length > 0 && i % SamplesPerCorrection == SamplesPerCorrection - 1)
                (height, way) = (corrections[i / SamplesPerCorrection].Y, corrections[i / SamplesPerCorrection].Z);
            var pressed = StringInt(inputs[i]);
            samples[i] = new TrackDataPoint
            {
                Time = (float)time,
                Y = (float)height,
                Z = (float)way,
                AngleX = (float)angle,
                Gas = (pressed & 16) != 0,
                Brake = (pressed & 8) != 0,
                FlipF = (pressed & 4) != 0,
                FlipB = (pressed & 2) != 0,
                Jump = (pressed & 1) != 0,
            };
        }
        return samples;
    }
}
