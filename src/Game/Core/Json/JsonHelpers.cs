namespace Brackenride;

/// <summary>Reads and writes JSON; what can't be read is logged and answered with a default.</summary>
public static class JsonHelpers
{
    /// <summary>Where authoring tools keep the texts that are built into the game.</summary>
    public const string Path = "Assets/Resources/Json/";

    public static string Serialize<T>(T data) => Json.Write(data);

    public static T? DeserializeObject<T>(string json)
    {
        try { return Json.Read<T>(json); }
        catch (FormatException error)
        {
            Log.Info(json);
            Log.Error("Error getting json: " + error.Message);
            return default;
        }
    }

    /// <summary>Reads one of the game's built-in texts.</summary>
    public static T? GetDataFromJsonJson<T>(string fileName, T defaultValue)
    {
        try { return Json.Read<T>(ContentFiles.ReadText($"Json/{fileName}.json")); }
        catch (Exception error) when (error is FormatException or IOException)
        {
            Log.Error($"Error getting json: {error.Message}, {fileName}");
            return defaultValue;
        }
    }

    public static string GetPath(string fileName) => $"{Path}{fileName}.json";

    /// <summary>For authoring tools: the game never writes its built-in texts.</summary>
    public static void SaveJson<T>(T data, string fileName) { }
}
