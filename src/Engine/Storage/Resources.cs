using System.Collections.Concurrent;

namespace Brackenride.Engine;

/// <summary>What is built into the game under a name: templates, data assets, texts. Each is made on first use and shared.</summary>
public static class Resources
{
    static readonly ConcurrentDictionary<(Type Type, string Path), Lazy<object>> _known = [];

    public static void Register<T>(string path, Func<T> make) where T : class => _known[(typeof(T), path)] = new Lazy<object>(() => make());

    /// <summary>Null when nothing of that type has the name.</summary>
    public static T? Load<T>(string path) where T : class =>
        _known.TryGetValue((typeof(T), path), out var resource) ? (T)resource.Value : null;

    internal static void Reset() => _known.Clear();
}
