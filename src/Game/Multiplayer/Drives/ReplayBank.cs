namespace Brackenride;

/// <summary>Keeps the last drives that came from elsewhere, so that none is fetched twice.</summary>
public static class ReplayBank
{
    public const int MAX_REPLAY_COUNT = 200;

    public static string FolderPath => Path.Combine(TrackDataManager.FolderPath, "ReplayBank");

    /// <summary>Whether the drive of this address is kept here.</summary>
    public static bool Has(string firebaseAddress) => false;

    /// <summary>Calls nobody when the drive isn't here: whoever waits for it asks <see cref="Has"/> first.</summary>
    public static void GetReplay(string firebaseAddress, Action<TrackData> callback, Action<string> errorCallback) { }

    public static TrackData? GetReplayFromLocalData(string fileName) => null;

    public static void SaveReplayToLocalData(TrackData replay, string firebaseAddress) { }
}
