using System.Globalization;

namespace Brackenride;

// The player's best drives, and who rides along.
public sealed partial class TrackDataManager
{
    /// <summary>Waits to be brought into the level.</summary>
    TrackData? _ghostData;

    /// <summary>Holds the player's best drive of each level, under the level's number.</summary>
    public static string FolderPath => Path.Combine(DataFolder.Path, "Drives");

    public static string FileName => LevelController.Instance.LevelID.ToString(CultureInfo.InvariantCulture);

    /// <summary>A drive waits to be brought into the level.</summary>
    public bool GhostDriveFound { get; private set; }

    /// <summary>Makes this the player's best drive of the level that he rides.</summary>
    public static void SaveTrackData(TrackData data) => DriveFile.Write(Path.Combine(FolderPath, FileName), data, keepsBackup: true);

    /// <summary>The player's best drive of this level; null when there is none.</summary>
    public static TrackData? LoadTrackData() => DriveFile.Read(Path.Combine(FolderPath, FileName));

    /// <summary>Lets the player's own best drive ride along, if he wants that.</summary>
    public void LoadGhostData()
    {
        if (!PlayerPrefsHelper.UseGhosts) return;
        _ghostData = LoadTrackData();
        GhostDriveFound = _ghostData is not null;
        SpawnGhost();
    }

    /// <summary>Lets an opponent ride along. He waits until the level is there.</summary>
    public void SetOpponentData(TrackData data)
    {
        (_ghostData, GhostDriveFound) = (data, true);
        SpawnGhost();
    }

    /// <summary>Brings in the drive that waits, once.</summary>
    public void SpawnGhost()
    {
        if (!GhostDriveFound) return;
        GhostDriveFound = false;
        NewGhost("Ghost").Initialize(_ghostData!);
    }

    /// <summary>Brings a drive into the level that is to be watched.</summary>
    /// <param name="shouldFollow">Whether the camera is to follow it.</param>
    public GhostBikeController SpawnReplayGhost(TrackData data, bool shouldFollow)
    {
        var ghost = NewGhost(shouldFollow ? "MainGhost" : "Ghost");
        if (shouldFollow) ghost.SetReplayGhost();
        ghost.Initialize(data);
        return ghost;
    }

    static GhostBikeController NewGhost(string name) => new SceneObject(name).AddComponent<GhostBikeController>();
}
