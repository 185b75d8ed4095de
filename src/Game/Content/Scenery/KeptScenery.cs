using System.Reflection.Metadata;

[assembly: MetadataUpdateHandler(typeof(Brackenride.KeptScenery))]

namespace Brackenride;

/// <summary>What stands round the level that was played last. It outlives the level, so that a restart takes no longer than the track needs.</summary>
static class KeptScenery
{
    static (LevelRecipe Recipe, PictureQuality Quality)? _subject;
    static SceneryPart[] _parts = [];

    public static SceneryPart[] Get(LevelRecipe recipe, PictureQuality quality, Func<SceneryParts> describe)
    {
        if (_subject == (recipe, quality)) return _parts;

        Forget();
        Statics.ResetWithHost(Forget);
        _parts = describe().Make();
        _subject = (recipe, quality);
        return _parts;
    }

    /// <summary>Called by <c>dotnet watch</c> when the code of a level or of its scenery has changed.</summary>
    public static void UpdateApplication(Type[]? _) => _subject = null;

    static void Forget()
    {
        foreach (var part in _parts) part.Mesh.DestroyNow();
        (_subject, _parts) = (null, []);
    }
}
