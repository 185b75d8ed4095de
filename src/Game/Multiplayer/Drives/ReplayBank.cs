using System.Globalization;

namespace Brackenride;

/// <summary>Keeps the last drives that came from elsewhere, so that none is fetched twice.</summary>
public static class ReplayBank
{
    public const int MAX_REPLAY_COUNT = 200;

    /// <summary>Where each kept drive came from, by the number of its file; empty where there is none.</summary>
    static List<string>? _savedReplayNames;

    public static string FolderPath => Path.Combine(TrackDataManager.FolderPath, "ReplayBank");

    static List<string> SavedReplayNames
    {
        get
        {
            if (_savedReplayNames is not null) return _savedReplayNames;
            Statics.ResetWithHost(static () => _savedReplayNames = null);
            try { return _savedReplayNames = PlayerPrefsHelper.ReplayBankFiles ?? []; }
            catch (Exception error)
            {
                // All of it can be fetched again.
                Log.Exception(error, "The list of kept replays is damaged.");
                return _savedReplayNames = [];
            }
        }
    }

    /// <summary>Whether the drive of this address should be here.</summary>
    public static bool Has(string firebaseAddress) => firebaseAddress.Length > 0 && SavedReplayNames.Contains(firebaseAddress);

    /// <summary>Calls nobody when the drive isn't here: whoever can fetch it uses <see cref="Find"/>.</summary>
    public static void GetReplay(string firebaseAddress, Action<TrackData> callback, Action<string>? errorCallback)
    {
        if (Find(firebaseAddress) is { } replay) callback(replay);
    }

    /// <summary>Null when the drive has to be fetched.</summary>
    public static TrackData? Find(string firebaseAddress)
    {
        if (!Has(firebaseAddress)) return null;
        var fileName = SavedReplayNames.IndexOf(firebaseAddress).ToString(CultureInfo.InvariantCulture);
        var replay = GetReplayFromLocalData(fileName);
        if (replay is null) Log.Error($"Replay in dictionary but not in local data! {firebaseAddress}, {fileName}");
        return replay;
    }

    public static TrackData? GetReplayFromLocalData(string fileName) => DriveFile.Read(Path.Combine(FolderPath, fileName));

    /// <summary>Takes the place of the oldest one when there are enough. One whose file was lost comes back to its own.</summary>
    public static void SaveReplayToLocalData(TrackData replay, string firebaseAddress)
    {
        var (next, own) = (Math.Clamp(PlayerPrefsHelper.ReplayBankSaveIndex, 0, MAX_REPLAY_COUNT - 1), SavedReplayNames.IndexOf(firebaseAddress));
        var index = own < 0 ? next : own;
        while (SavedReplayNames.Count <= index) SavedReplayNames.Add("");
        // Whatever happens in between, no address ever leads to somebody else's drive.
        if (SavedReplayNames[index].Length > 0)
        {
            Rename(index, "");
            Preferences.Save();
        }
        if (!DriveFile.Write(Path.Combine(FolderPath, index.ToString(CultureInfo.InvariantCulture)), replay, keepsBackup: false)) return;
        if (index == next) PlayerPrefsHelper.ReplayBankSaveIndex = (next + 1) % MAX_REPLAY_COUNT;
        Rename(index, firebaseAddress);
    }

    static void Rename(int index, string firebaseAddress)
    {
        SavedReplayNames[index] = firebaseAddress;
        PlayerPrefsHelper.ReplayBankFiles = SavedReplayNames;
    }
}
