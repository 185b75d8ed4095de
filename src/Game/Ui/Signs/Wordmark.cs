namespace Brackenride;

/// <summary>The game's name as it is drawn: out of the fern, along the kerb, and up the ramp. Nobody waits for it; it appears once it is painted.</summary>
public sealed class Wordmark : Graphic
{
    /// <summary>Width over height.</summary>
    public const float Aspect = Width / (float)Height;

    /// <summary>Pixels: enough for the largest place on a large screen.</summary>
    const int Width = 1680, Height = 360;

    static readonly SharedAssets<string, Texture> _drawings = new();

    readonly Texture _drawing = _drawings.Get("wordmark", static () => Texture.FromSvg("wordmark", ReadDrawing(), Width, Height));

    /// <summary>For painters of signs and posters.</summary>
    public static string ReadDrawing() => ContentFiles.ReadText("Drawings/wordmark.svg");

    protected override void Draw(Rectangle area)
    {
        if (!_drawing.IsReady) return;
        var width = Math.Min(area.Width, area.Height * Aspect);
        var size = new Vector2(width, width / Aspect);
        Canvas2D.Image(_drawing, new Rectangle(area.Center.X - size.X / 2, area.Center.Y - size.Y / 2, size.X, size.Y), Color);
    }
}
