namespace Brackenride.Engine;

/// <summary>How the game's window opens.</summary>
public sealed record WindowOptions(string Title)
{
    /// <summary>Nobody can ride in less.</summary>
    public const int SmallestWidth = 480, SmallestHeight = 270;

    public int Width { get; init; } = 1280;

    public int Height { get; init; } = 720;

    /// <summary>What stands for the game on the taskbar: a PNG file.</summary>
    public byte[]? Icon { get; init; }

    /// <summary>Null chooses by what the game runs on.</summary>
    public PictureQuality? Quality { get; init; }

    /// <summary>Switched off, no pointer lies on what is shown and no key is heard: for pictures.</summary>
    public bool HasInput { get; init; } = true;

    /// <summary>Asks the graphics card for errors after every frame and logs them, for those who work on the drawing.</summary>
    public bool LogsGraphicsErrors { get; init; }
}
