using System.Collections.Concurrent;
using System.Reflection;

namespace Brackenride;

/// <summary>The game's sounds by name. The first start makes them, which takes some seconds in the background; later ones read them from files.</summary>
public static class SoundLibrary
{
    static readonly Dictionary<string, AudioClip> _clips = SoundCatalogue.Effects.Concat(SoundCatalogue.Music).ToDictionary(r => r.Name, r => new AudioClip(r.Name));
    static int _isLoaded;

    /// <summary>The clip can be used at once; it is silent until its sound is there.</summary>
    public static AudioClip Get(string name) => _clips[name];

    /// <summary>Brings in all sounds, once in a process, without keeping the caller waiting.</summary>
    public static void Load()
    {
        if (Interlocked.Exchange(ref _isLoaded, 1) == 1) return;
        new Thread(LoadAll) { Name = "Sounds", IsBackground = true, Priority = ThreadPriority.BelowNormal }.Start();
    }

    /// <summary>Reads a sound from the cache, or makes it and leaves it there.</summary>
    internal static AudioSamples Fetch(SoundRecipe recipe, CacheFolder cache)
    {
        var file = recipe.Name + ".wav";
        if (cache.Read(file, WavFile.Read) is { } kept) return kept;

        var made = Loudness.Finish(recipe.Make(), recipe.Lufs).ToSamples();
        cache.Write(file, path => WavFile.Write(path, made));
        return made;
    }

    static void LoadAll()
    {
        var cache = CacheFolder.Open("Sounds", RecipeStamp());

        // Half of the machine goes on drawing the first menu.
        var options = new ParallelOptions { MaxDegreeOfParallelism = Math.Max(1, Environment.ProcessorCount / 2) };
        Parallel.ForEach(Partitioner.Create(SoundCatalogue.Effects, loadBalance: true), options, recipe => Bring(recipe, cache));
        foreach (var recipe in SoundCatalogue.Music) Bring(recipe, cache);
    }

    static void Bring(SoundRecipe recipe, CacheFolder cache)
    {
        try { _clips[recipe.Name].Fill(Fetch(recipe, cache)); }
        catch (Exception error) { Log.Exception(error, $"The sound '{recipe.Name}' could not be made"); }
    }

    /// <summary>Changes with every edit of a recipe or of the tools behind it; the build writes it into the program.</summary>
    static string RecipeStamp() =>
        typeof(SoundLibrary).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>().First(a => a.Key == "SoundRecipes").Value!;
}
