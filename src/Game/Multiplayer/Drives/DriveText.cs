namespace Brackenride;

/// <summary>Drives as requests carry them ("replayData"), and the gate that every drive from elsewhere passes before anything plays it.</summary>
public static class DriveText
{
    /// <summary>Empty without a drive.</summary>
    public static string Write(TrackData? drive) => drive?.GetCompressed() is { } packed ? StringCompression.Compress(packed) : "";

    /// <summary>The drive of another player, or null, with a line in the log, when it can't be ridden here.</summary>
    public static TrackData? Read(string? text)
    {
        if (text.IsNullOrEmpty()) return null;
        try
        {
            var drive = StringCompression.Decompress<TrackDataCompressed>(text)?.GetDecompressed();
            return drive;
        }
        catch (Exception error)
        {
            Log.Warning($"A drive from elsewhere can't be read: {error.Message}");
            return null;
        }
    }
}
