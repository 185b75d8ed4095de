namespace Brackenride;

/// <summary>Files that are built into the game, named by their path below the content folder.</summary>
public static class ContentFiles
{
    public static bool Has(string path) => typeof(ContentFiles).Assembly.GetManifestResourceInfo(path) is not null;

    public static string ReadText(string path)
    {
        using var reader = new StreamReader(Open(path));
        return reader.ReadToEnd();
    }

    public static byte[] ReadBytes(string path)
    {
        using var stream = Open(path);
        var content = new byte[stream.Length];
        stream.ReadExactly(content);
        return content;
    }

    static Stream Open(string path) =>
        typeof(ContentFiles).Assembly.GetManifestResourceStream(path) ?? throw new FileNotFoundException($"The game has no built-in file '{path}'.");
}
