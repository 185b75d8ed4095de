using Brackenride.Online;

namespace Brackenride;

/// <summary>Drives as requests carry them ("replayData"), and the gate that every drive from elsewhere passes before anything plays it.</summary>
public static class DriveText
{
    /// <summary>Empty without a drive.</summary>
    public static string Write(TrackData? drive) => drive?.GetCompressed() is { } packed ? StringCompression.Compress(packed) : "";

    /// <summary>The drive of another player; null, with the reason in the log, when it can't be ridden here.</summary>
    public static TrackData? Read(string? text)
    {
        if (text.IsNullOrEmpty()) return null;
        try
        {
            RaceService.CheckDrive(text);
            var drive = StringCompression.DecompressAtMost<TrackDataCompressed>(TrackDataCompressed.LargestPart, text)!.GetDecompressed();
            if (FindUnknown(drive) is not { } unknown) return Dressed(drive);
            Log.Warning($"A drive from elsewhere can't be ridden: {unknown}");
        }
        catch (Exception error) { Log.Warning($"A drive from elsewhere can't be ridden: {error.Message}"); }
        return null;
    }

    /// <summary>Another version of the game may have other bikes and levels.</summary>
    static string? FindUnknown(TrackData drive) =>
        !Enum.IsDefined(drive.Bike) ? $"There is no bike {drive.Bike}."
        : LevelDataManager.Instance?.DoesLevelExist(drive.LevelId) != true ? $"There is no level {drive.LevelId}."
        : null;

    /// <summary>Another version of the game may have other clothes: instead of those that are missing here he wears what everybody starts with.</summary>
    static TrackData Dressed(TrackData drive)
    {
        var outfit = ItemDataManager.GetDefaultCharacter();
        var items = drive.Profile!.Items ?? [];
        for (var slot = 0; slot < Math.Min(outfit.Length, items.Length); slot++)
            if (ItemDataManager.Instance is { } wardrobe && items[slot] > 0
                && items[slot] < wardrobe.GetAllCharacterItemsInSlot((ItemEquipmentSlot)slot).Count) outfit[slot] = items[slot];
        drive.Profile.Items = outfit;
        return drive;
    }
}
