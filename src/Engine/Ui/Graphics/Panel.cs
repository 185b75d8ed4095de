namespace Brackenride.Engine;

/// <summary>A rounded box: the ground of dialogs, buttons and bars.</summary>
public sealed class Panel : Graphic
{
    public BoxStyle Style { get; set; } = new(Vector4.One);

    /// <summary>Drawn before the box and larger than it; nothing without softness.</summary>
    public BoxStyle Shadow { get; set; }

    public Vector2 ShadowOffset { get; set; }

    protected internal override void Draw(Rectangle area)
    {
        if (Shadow.Softness > 0)
        {
            var below = new Rectangle(area.X + ShadowOffset.X, area.Y + ShadowOffset.Y, area.Width, area.Height);
            Canvas2D.Box(below, Shadow);
        }
        Canvas2D.Box(area, Color == Vector4.One
            ? Style
            : Style with { Top = Style.Top * Color, Bottom = Style.Bottom * Color, BorderColor = Style.BorderColor * Color });
    }
}
