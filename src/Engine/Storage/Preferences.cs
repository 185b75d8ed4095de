using System.Text;

namespace Brackenride.Engine;

/// <summary>Settings and flags of this machine: numbers and texts under text keys. They reach the disk by themselves.</summary>
public static class Preferences
{
    public const string FileName = "preferences.json";

    /// <summary>Seconds without a further change after which changes are written: a slider that is dragged costs one write.</summary>
    const double Rest = 0.5;

    // Replaced whole at each change: scenes that are made beside the game may ask at any moment.
    static Dictionary<string, object>? _values;
    static bool _hasChanges;
    static double _nextWrite;

    static Dictionary<string, object> Values => _values ??= Load();

    public static string FilePath => Path.Combine(DataFolder.Path, FileName);

    public static bool HasKey(string key) => Values.ContainsKey(key);

    public static int GetInt(string key, int defaultValue = 0) => Values.TryGetValue(key, out var value) && value is int number ? number : defaultValue;

    public static float GetFloat(string key, float defaultValue = 0) => Values.TryGetValue(key, out var value) && value is float number ? number : defaultValue;

    public static string GetString(string key, string defaultValue = "") =>
        Values.TryGetValue(key, out var value) && value is string text ? text : defaultValue;

    public static void SetInt(string key, int value) => Set(key, value);

    public static void SetFloat(string key, float value) => Set(key, value);

    public static void SetString(string key, string value) => Set(key, value);

    public static void DeleteKey(string key)
    {
        var others = new Dictionary<string, object>(Values);
        if (!others.Remove(key)) return;
        _values = others;
        NoteChange();
    }

    public static void DeleteAll()
    {
        if (Values.Count == 0) return;
        _values = [];
        NoteChange();
    }

    /// <summary>Writes changes at once. Without a call they are written half a second later, or when the game ends.</summary>
    public static void Save()
    {
        if (!_hasChanges) return;
        // A disk that refuses is asked again at the next change or when the game ends, not in every frame.
        _nextWrite = double.PositiveInfinity;
        try
        {
            SafeFile.Write(FilePath, Encoding.UTF8.GetBytes(Json.Write(Values)));
            _hasChanges = false;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { Log.Error($"The settings could not be written: {error.Message}"); }
    }

    static void Set(string key, object value)
    {
        if (Values.TryGetValue(key, out var old) && Equals(old, value)) return;
        _values = new(Values) { [key] = value };
        NoteChange();
    }

    static void NoteChange()
    {
        _hasChanges = true;
        _nextWrite = Time.PreciseRealNow + Rest;
    }

    static Dictionary<string, object> Load()
    {
        FrameLoop.Add(FramePhase.End, SaveAtRest);
        Statics.ResetWithHost(Close);
        return SafeFile.Read(FilePath, Decode) ?? [];
    }

    static Dictionary<string, object> Decode(byte[] content)
    {
        // Players may edit the file, and editors leave marks of their encoding in it.
        using var text = new StreamReader(new MemoryStream(content));
        var stored = Json.Read<Dictionary<string, object>>(text.ReadToEnd()) ?? throw new FormatException("The file is empty.");
        var values = new Dictionary<string, object>(stored.Count);
        foreach (var (key, value) in stored)
        {
            values[key] = value switch
            {
                long number => (int)number,
                double number => (float)number,
                _ => value,
            };
        }
        return values;
    }

    static void SaveAtRest()
    {
        if (Time.PreciseRealNow >= _nextWrite) Save();
    }

    static void Close()
    {
        Save();
        _values = null;
        _hasChanges = false;
    }
}
