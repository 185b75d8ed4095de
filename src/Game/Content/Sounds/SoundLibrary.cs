using System.Collections.Concurrent;
using System.Reflection;

namespace Brackenride;

/// <summary>The game's sounds by name. The first start makes them, which takes some seconds in the background; later ones read them from files.</summary>
public static class SoundLibrary
{
    static readonly Dictionary<string, AudioClip> _clips = SoundCatalogue.Effects.Concat(SoundCatalogue.Music)
        .ToDictionary(r => r.Name, r => new AudioClip(r.Name));
    static readonly MusicShelf _music = new(SoundCatalogue.Music.ToDictionary(static r => Get(r.Name)));
    static int _isLoaded;

    /// <summary>The clip can be used at once; it is silent until its sound is there.</summary>
    public static AudioClip Get(string name) =>
        _clips.TryGetValue(name, out var clip) ? clip : throw new ArgumentException($"The sound catalogue has no '{name}'.", nameof(name));

    /// <summary>All takes of a sound that was made more than once.</summary>
    public static AudioClip[] GetTakes(string name) =>
        [.. Enumerable.Range(1, SoundCatalogue.TakeCount).Select(take => Get(SoundCatalogue.NameOfTake(name, take)))];

    /// <summary>Brings in all sounds, once in a process, without keeping the caller waiting.</summary>
    public static void Load()
    {
        if (Interlocked.Exchange(ref _isLoaded, 1) == 1) return;
        // New players ride before they see the menu, and this piece is among the quickest to make.
        var first = Get(PlayerPrefsHelper.IsFirstStart ? "music-mountain" : "music-menu");
        var cache = CacheFolder.Open("Sounds", RecipeStamp());
        Begin("Music", () => _music.Stock(cache, first));
        Begin("Sounds", () => LoadEffects(cache));

        static void Begin(string name, ThreadStart work) =>
            new Thread(work) { Name = name, IsBackground = true, Priority = ThreadPriority.BelowNormal }.Start();
    }

    /// <summary>Brings in a piece of music that begins to play; the one before leaves the memory.</summary>
    public static void PutOn(AudioClip music) => _music.Play(music);

    /// <summary>On the very first start most pieces of music are still to be made.</summary>
    public static bool IsAtHand(AudioClip music) => _music.IsAtHand(music);

    /// <summary>Null when the sound must be made anew.</summary>
    internal static AudioSamples? Read(SoundRecipe recipe, CacheFolder cache) => cache.Read(FileOf(recipe), WavFile.Read);

    /// <summary>Makes a sound and keeps it for the next start.</summary>
    internal static AudioSamples Make(SoundRecipe recipe, CacheFolder cache)
    {
        var made = Record(recipe);
        cache.Write(FileOf(recipe), path => WavFile.Write(path, made));
        return made;
    }

    internal static AudioSamples Record(SoundRecipe recipe) => Loudness.Finish(recipe.Make(), recipe.Lufs).ToSamples();

    internal static void Miss(SoundRecipe recipe, Exception error) => Log.Exception(error, $"The sound '{recipe.Name}' could not be made");

    static string FileOf(SoundRecipe recipe) => recipe.Name + ".wav";

    static void LoadEffects(CacheFolder cache)
    {
        var missing = new List<SoundRecipe>();
        foreach (var recipe in SoundCatalogue.Effects)
        {
            if (Read(recipe, cache) is { } samples) Get(recipe.Name).Fill(samples);
            else missing.Add(recipe);
        }

        // Half of the machine goes on drawing the first menu.
        var options = new ParallelOptions { MaxDegreeOfParallelism = Math.Max(1, Environment.ProcessorCount / 2) };
        Parallel.ForEach(Partitioner.Create(missing, loadBalance: true), options, recipe =>
        {
            try { Get(recipe.Name).Fill(Make(recipe, cache)); }
            catch (Exception error) { Miss(recipe, error); }
        });
    }

    /// <summary>Changes with every edit of a recipe or of the tools behind it; the build writes it into the program.</summary>
    static string RecipeStamp() =>
        typeof(SoundLibrary).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>().First(a => a.Key == "SoundRecipes").Value!;
}
