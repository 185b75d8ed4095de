namespace Brackenride.Engine;

/// <summary>Shows a sprite.</summary>
public sealed class Image : Graphic
{
    public Sprite? Sprite { get; set; }

    /// <summary>Leaves room at the sides rather than stretch the picture.</summary>
    public bool KeepsAspect { get; set; }

    /// <summary>The share of the picture that is shown, from the left; the rest is cut off.</summary>
    public float FillAmount { get; set; } = 1;

    public float CornerRadius { get; set; }

    protected internal override void Draw(Rectangle area)
    {
        if (Sprite is null || FillAmount <= 0) return;
        if (KeepsAspect) area = Fit(area, Sprite.AspectRatio);
        var part = Sprite.Part;
        if (FillAmount < 1)
        {
            area = new Rectangle(area.X, area.Y, area.Width * FillAmount, area.Height);
            part = new Rectangle(part.X, part.Y, part.Width * FillAmount, part.Height);
        }
        if (Sprite.Ends > 0 && area.Width > area.Height * Sprite.AspectRatio) DrawWide(area, part, Sprite.Ends);
        else Canvas2D.Image(Sprite.Texture, area, part, Color, CornerRadius);
    }

    /// <summary>Only the middle is stretched.</summary>
    void DrawWide(Rectangle area, Rectangle part, float ends)
    {
        var end = area.Height * Sprite!.AspectRatio * ends;
        Draw(0, end, 0, ends);
        Draw(end, area.Width - end, ends, 1 - ends);
        Draw(area.Width - end, area.Width, 1 - ends, 1);

        void Draw(float from, float to, float partFrom, float partTo) => Canvas2D.Image(
            Sprite.Texture, area with { X = area.X + from, Width = to - from }, part with { X = part.X + part.Width * partFrom, Width = part.Width * (partTo - partFrom) }, Color);
    }

    static Rectangle Fit(Rectangle area, float aspect)
    {
        var width = Math.Min(area.Width, area.Height * aspect);
        var height = width / aspect;
        return new Rectangle(area.X + (area.Width - width) / 2, area.Y + (area.Height - height) / 2, width, height);
    }
}
