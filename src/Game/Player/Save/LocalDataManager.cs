namespace Brackenride;

/// <summary>
/// Keeps all that the player has earned. Values live in memory as JSON text under their keys; whatever changes in a frame reaches the file
/// one frame later, in one write. Getters of lists, maps and records answer a fresh copy: write it back whole to keep a change.
/// </summary>
public sealed partial class LocalDataManager : Component
{
    public const string FileName = "/demoSave.dat";

    /// <summary>Seconds until a disk that has refused is asked again.</summary>
    const float SecondsToNextTry = 20;

    static readonly Listeners _saveFailed = new();

    readonly HashSet<string> _unreadable = [];
    OrderedDictionary<string, string> _data = [];
    bool _isSaving;
    bool _hasUnwrittenChanges;
    bool _hasFailed, _isTryingAgain;

    /// <summary>There from the first scene on.</summary>
    public static LocalDataManager Instance { get; private set; } = null!;

    /// <summary>What was earned can't be written. It is said once, until it could be.</summary>
    public static event Action SaveFailed { add => _saveFailed.Add(value); remove => _saveFailed.Remove(value); }

    public static string FolderPath => DataFolder.Path;

    public static string FilePath => FolderPath + FileName;

    /// <summary>Erases all that the player has earned and set, but only when really meant.</summary>
    public void ClearData(bool reallyDelete = false)
    {
        if (!reallyDelete) return;
        _data = [];
        _unreadable.Clear();
        _hasUnwrittenChanges = true;
        Preferences.DeleteAll();
        LevelDataManager.Instance?.ResetHighestUnlockedLevels();
        Save();
        PlayerData.ReadAnew();
    }

    protected override void OnCreate()
    {
        if (Instance.Exists())
        {
            SceneObject.Destroy();
            return;
        }
        _data = Read();
        Instance = this;
        Statics.ResetWithHost(Close);
        SceneObject.KeepAcrossLoads();
    }

    static OrderedDictionary<string, string> Read()
    {
        try { return SafeFile.Read(FilePath, SerializableData.Decode) ?? []; }
        catch (IOException)
        {
            // Playing on from zero would overwrite all that the player has.
            Host.Current!.Quit();
            throw;
        }
    }

    /// <summary>
    /// Writes what was changed in the very last frame, or could not be written before. All other objects are gone by now, and some save in their end.
    /// </summary>
    static void Close()
    {
        var last = Instance;
        Instance = null!;
        if (last._hasUnwrittenChanges) last.Save();
    }

    T GetData<T>(string key, T defaultValue)
    {
        if (!_data.TryGetValue(key, out var text)) return defaultValue;
        try { return Json.Read<T>(text) ?? defaultValue; }
        catch (FormatException error)
        {
            Log.Error("ERROR PARSING DATA: " + key);
            Log.Error(error.Message);
            _unreadable.Add(key);
            return defaultValue;
        }
    }

    void SaveData<T>(T value, string key)
    {
        // Another version of the game may be able to read what this one replaces.
        if (_unreadable.Contains(key))
        {
            // Where only the backup was left, there is no file to copy yet.
            if (!File.Exists(FilePath)) Save();
            SafeFile.KeepCopy(FilePath);
            _unreadable.Clear();
        }
        _data[key] = Json.Write(value);
        _hasUnwrittenChanges = true;
        // At the game's end there is no next frame any more.
        if (_isSaving || IsDestroyed) return;
        _isSaving = true;
        StartRoutine(SaveRoutine());
    }

    IEnumerator<Wait?> SaveRoutine()
    {
        yield return null;
        // Cleared first, so that a write that fails doesn't hold up the next one.
        _isSaving = false;
        Save();
        if (!_hasFailed || _isTryingAgain) yield break;

        _isTryingAgain = true;
        _saveFailed.Raise();
        while (_hasFailed)
        {
            yield return Wait.RealSeconds(SecondsToNextTry);
            if (_hasUnwrittenChanges) Save();
        }
        _isTryingAgain = false;
    }

    void Save()
    {
        try
        {
            SafeFile.Write(FilePath, SerializableData.Encode(_data));
            _hasUnwrittenChanges = _hasFailed = false;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            _hasFailed = true;
            Log.Exception(error, "The player's progress could not be written");
        }
    }
}
