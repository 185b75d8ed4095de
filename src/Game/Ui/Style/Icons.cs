using System.Text.RegularExpressions;

namespace Brackenride;

/// <summary>The interface's own drawings, by the name of their file.</summary>
public static class Icons
{
    /// <summary>Pixels: enough for the largest place on a large screen, or on a small one.</summary>
    static int Size => Display.Quality == PictureQuality.Low ? 128 : 192;

    static readonly SharedAssets<string, Sprite> _sprites = new();

    /// <summary>Lets texts show those of <see cref="IconNames"/> between their letters.</summary>
    public static void OfferToTexts()
    {
        foreach (var icon in Enum.GetValues<IconNames>()) TextSprites.Register(icon.ToString(), Get(FileOf(icon)));
    }

    public static Sprite Get(string name) =>
        _sprites.Get(name, () => new Sprite(Texture.FromSvg(name, ContentFiles.ReadText($"Icons/{name}.svg"), Size, Size)));

    /// <summary>KeyUp is drawn in key-up.</summary>
    static string FileOf(IconNames icon) => Regex.Replace(icon.ToString(), "(?<=.)([A-Z])", "-$1").ToLowerInvariant();
}
