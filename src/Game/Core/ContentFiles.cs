namespace Brackenride;

/// <summary>Texts that are built into the game, named by their path below the content folder.</summary>
public static class ContentFiles
{
    public static string ReadText(string path)
    {
        using var stream = typeof(ContentFiles).Assembly.GetManifestResourceStream(path) ?? throw new FileNotFoundException($"The game has no built-in file '{path}'.");
        using var reader = new StreamReader(stream);
        return reader.ReadToEnd();
    }
}
