namespace Brackenride;

/// <summary>Finds what is built into the game by its name.</summary>
public static class LoadSource
{
    /// <summary>Null when nothing of that type has the name.</summary>
    public static T? LoadObject<T>(string path) where T : class => Resources.Load<T>(path);
}
