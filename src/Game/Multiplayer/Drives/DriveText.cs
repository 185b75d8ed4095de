namespace Brackenride;

/// <summary>Drives as requests carry them ("replayData"), and the gate that every drive from elsewhere passes before anything plays it.</summary>
public static class DriveText
{
    /// <summary>Metres above or below zero, and shares of the level, that no rider gets to.</summary>
    const float Highest = 10_000, Farthest = 2;

    /// <summary>Empty without a drive.</summary>
    public static string Write(TrackData? drive) => drive?.GetCompressed() is { } packed ? StringCompression.Compress(packed) : "";

    /// <summary>The drive of another player; null, with the reason in the log, when it can't be ridden here.</summary>
    public static TrackData? Read(string? text)
    {
        if (text.IsNullOrEmpty()) return null;
        try
        {
            var drive = StringCompression.Decompress<TrackDataCompressed>(text, TrackDataCompressed.LargestPart)?.GetDecompressed();
            if (FindFault(drive) is not { } fault) return Dressed(drive!);
            Log.Warning($"A drive from elsewhere can't be ridden: {fault}");
        }
        catch (Exception error) { Log.Warning($"A drive from elsewhere is damaged: {error.Message}"); }
        return null;
    }

    static string? FindFault(TrackData? drive)
    {
        if (drive is not { Data: [_, _, ..] samples }) return "It has no way.";
        if (drive.Time <= 0) return "It took no time.";
        if (drive.Bike == Bike.Null || !Enum.IsDefined(drive.Bike)) return $"There is no bike {drive.Bike}.";
        if (LevelDataManager.Instance?.DoesLevelExist(drive.LevelId) != true) return $"There is no level {drive.LevelId}.";
        if (drive.DeathData is { } deaths && !IsRising(deaths)) return "Its rider falls before he rides.";
        if (!IsRising([.. samples.Select(static s => s.Time)]) || samples[0].Time == samples[^1].Time) return "Its time runs backwards.";
        return Array.Exists(samples, static s => !(MathF.Abs(s.Y) < Highest && MathF.Abs(s.Z) < Farthest && float.IsFinite(s.AngleX))) ? "It leaves the world." : null;
    }

    static bool IsRising(float[] times)
    {
        for (var i = 0; i < times.Length; i++)
            if (!(times[i] >= (i == 0 ? 0 : times[i - 1]) && float.IsFinite(times[i]))) return false;
        return true;
    }

    /// <summary>Another version of the game may have other clothes: instead of those that are missing here he wears what everybody starts with.</summary>
    static TrackData Dressed(TrackData drive)
    {
        var outfit = ItemDataManager.GetDefaultCharacter();
        var items = drive.Profile!.Items ?? [];
        for (var slot = 0; slot < Math.Min(outfit.Length, items.Length); slot++)
            if (ItemDataManager.Instance is { } wardrobe && items[slot] > 0 && items[slot] < wardrobe.GetAllCharacterItemsInSlot((ItemEquipmentSlot)slot).Count) outfit[slot] = items[slot];
        drive.Profile.Items = outfit;
        return drive;
    }
}
