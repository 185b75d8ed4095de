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
        Canvas2D.Image(Sprite.Texture, area, part, Color, CornerRadius);
    }

    static Rectangle Fit(Rectangle area, float aspect)
    {
        var width = Math.Min(area.Width, area.Height * aspect);
        var height = width / aspect;
        return new Rectangle(area.X + (area.Width - width) / 2, area.Y + (area.Height - height) / 2, width, height);
    }
}
