using System.Collections.Concurrent;
using System.Reflection;

namespace Brackenride;

/// <summary>The game's sounds by name. The first start makes them, which takes some seconds in the background; later ones read them from files.</summary>
public static class SoundLibrary
{
    static readonly Dictionary<string, AudioClip> _clips = SoundCatalogue.Effects.Concat(SoundCatalogue.Music).ToDictionary(r => r.Name, r => new AudioClip(r.Name));
    static int _isLoaded;

    /// <summary>The clip can be used at once; it is silent until its sound is there.</summary>
    public static AudioClip Get(string name) =>
        _clips.TryGetValue(name, out var clip) ? clip : throw new ArgumentException($"The sound catalogue has no '{name}'.", nameof(name));

    /// <summary>All takes of a sound that was made more than once.</summary>
    public static AudioClip[] GetTakes(string name) => [.. Enumerable.Range(1, SoundCatalogue.TakeCount).Select(take => Get(SoundCatalogue.NameOfTake(name, take)))];

    /// <summary>Brings in all sounds, once in a process, without keeping the caller waiting.</summary>
    public static void Load()
    {
        if (Interlocked.Exchange(ref _isLoaded, 1) == 1) return;
        new Thread(LoadAll) { Name = "Sounds", IsBackground = true, Priority = ThreadPriority.BelowNormal }.Start();
    }

    /// <summary>Null when the sound must be made anew.</summary>
    internal static AudioSamples? Read(SoundRecipe recipe, CacheFolder cache) => cache.Read(FileOf(recipe), WavFile.Read);

    /// <summary>Makes a sound and keeps it for the next start.</summary>
    internal static AudioSamples Make(SoundRecipe recipe, CacheFolder cache)
    {
        var made = Loudness.Finish(recipe.Make(), recipe.Lufs).ToSamples();
        cache.Write(FileOf(recipe), path => WavFile.Write(path, made));
        return made;
    }

    static string FileOf(SoundRecipe recipe) => recipe.Name + ".wav";

    static void LoadAll()
    {
        var cache = CacheFolder.Open("Sounds", RecipeStamp());
        var effects = ReadAll(SoundCatalogue.Effects, cache);
        var music = ReadAll(SoundCatalogue.Music, cache);
        if (effects.Count + music.Count == 0) return;

        // Half of the machine goes on drawing the first menu.
        var options = new ParallelOptions { MaxDegreeOfParallelism = Math.Max(1, Environment.ProcessorCount / 2) };
        Parallel.ForEach(Partitioner.Create(effects, loadBalance: true), options, recipe => Bring(recipe, cache));
        while (music.Count > 0)
        {
            var next = music.Find(static r => Get(r.Name).IsAwaited) ?? music[0];
            music.Remove(next);
            Bring(next, cache);
        }

        // Music leaves a quarter of a gigabyte of scraps. Somebody is riding by now, so they go in the background: a halt would be heard.
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
    }

    /// <summary>Fills the clips whose sounds are there, and returns the recipes of the others.</summary>
    static List<SoundRecipe> ReadAll(SoundRecipe[] recipes, CacheFolder cache)
    {
        var missing = new List<SoundRecipe>();
        foreach (var recipe in recipes)
        {
            if (Read(recipe, cache) is { } samples) Get(recipe.Name).Fill(samples);
            else missing.Add(recipe);
        }
        return missing;
    }

    static void Bring(SoundRecipe recipe, CacheFolder cache)
    {
        try { Get(recipe.Name).Fill(Make(recipe, cache)); }
        catch (Exception error) { Log.Exception(error, $"The sound '{recipe.Name}' could not be made"); }
    }

    /// <summary>Changes with every edit of a recipe or of the tools behind it; the build writes it into the program.</summary>
    static string RecipeStamp() =>
        typeof(SoundLibrary).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>().First(a => a.Key == "SoundRecipes").Value!;
}
