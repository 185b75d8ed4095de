namespace Brackenride;

/// <summary>A strip of country that passes by for ever: the ends of its picture fit together.</summary>
public sealed class PassingStrip : Graphic
{
    public Texture Picture = null!;

    /// <summary>Units a second, to the left.</summary>
    public float Speed;

    protected override void Draw(Rectangle area)
    {
        // A strip that is still being painted is left out: the screen has to be there at once.
        if (!Picture.IsReady) return;
        var width = area.Height * Picture.Width / Picture.Height;
        for (var x = -(float)(Time.PreciseRealNow * Speed % width); x < area.Width; x += width)
            Canvas2D.Image(Picture, new Rectangle(area.X + x, area.Y, width, area.Height), Color);
    }
}
