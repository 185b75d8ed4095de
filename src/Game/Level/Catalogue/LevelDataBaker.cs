namespace Brackenride;

/// <summary>Reads the document that lists all levels.</summary>
public static class LevelDataBaker
{
    internal const string StandardCatalogue = "Levels_Zelph";

    /// <summary>In the order of the level map; empty when the document can't be read.</summary>
    public static LevelData[] GetLevelDataFromJson()
    {
        try { return JsonHelpers.DeserializeObject<LevelData[]>(ContentFiles.ReadText($"Json/{CatalogueName()}.json")) ?? []; }
        catch (IOException)
        {
            Log.Error("Levels not found");
            return [];
        }
    }

    /// <summary>The name comes from afar and must not lead to other files.</summary>
    static string CatalogueName()
    {
        var name = RemoteConfigControl.customConfig.levelJSonName;
        if (!name.IsNullOrEmpty() && name.All(static c => char.IsAsciiLetterOrDigit(c) || c is '_' or '-')) return name;
        Log.Warning($"'{name}' can't be the name of a level catalogue.");
        return StandardCatalogue;
    }
}
