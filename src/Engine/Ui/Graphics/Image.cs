namespace Brackenride.Engine;

/// <summary>Shows a sprite.</summary>
public sealed class Image : Graphic
{
    public Sprite? Sprite { get; set; }

    /// <summary>Leaves room at the sides rather than stretch the picture.</summary>
    public bool KeepsAspect { get; set; }

    /// <summary>Cuts off the sides rather than stretch the picture or leave room.</summary>
    public bool CoversAll { get; set; }

    /// <summary>The share of the picture that is shown; the rest is cut off.</summary>
    public float FillAmount { get; set; } = 1;

    public FillDirection FillDirection { get; set; }

    /// <summary>Takes the colours out, as for what can't be had yet.</summary>
    public bool IsGrey { get; set; }

    public float CornerRadius { get; set; }

    /// <summary>Where the picture is less opaque than this, the pointer goes through to what lies below.</summary>
    public float LeastOpacityToCatch { get; set; }

    (Texture Texture, PixelGrid Pixels)? _known;

    protected internal override bool IsSolidAt(Vector2 point)
    {
        if (LeastOpacityToCatch <= 0 || Sprite is null) return true;
        var at = Rect.InverseTransformPoint(new Vector3(point, 0));
        var (area, part) = Lay(new Rectangle(0, 0, Rect.Size.X, Rect.Size.Y));
        var (u, v) = ((at.X - Rect.Min.X - area.X) / area.Width, (Rect.Max.Y - at.Y - area.Y) / area.Height);
        if (u is < 0 or > 1 || v is < 0 or > 1) return false;
        if (_known?.Texture != Sprite.Texture) _known = (Sprite.Texture, Sprite.Texture.ReadPixels());
        return _known.Value.Pixels.OpacityAt(part.X + u * part.Width, part.Y + v * part.Height) >= LeastOpacityToCatch;
    }

    protected internal override void Draw(Rectangle area)
    {
        if (Sprite is null || FillAmount <= 0) return;
        (area, var part) = Lay(area);
        var look = new ImageStyle { Radius = CornerRadius, IsGrey = IsGrey };
        if (FillDirection == FillDirection.Around) look = look with { Around = Math.Min(1, FillAmount) };
        if (Sprite.Ends > 0 && area.Width > area.Height * Sprite.AspectRatio) DrawWide(area, part, look);
        else Canvas2D.Image(Sprite.Texture, area, part, Color, look);
    }

    /// <summary>Which part of the texture is shown, and where.</summary>
    (Rectangle Area, Rectangle Part) Lay(Rectangle area)
    {
        var part = Sprite!.Part;
        if (CoversAll) part = Cut(part, Sprite.AspectRatio, area.Width / area.Height);
        else if (KeepsAspect) area = Fit(area, Sprite.AspectRatio);
        return FillDirection == FillDirection.Around || FillAmount >= 1 ? (area, part) : (Share(area), Share(part));
    }

    /// <summary>Only the middle is stretched.</summary>
    void DrawWide(Rectangle area, Rectangle part, ImageStyle look)
    {
        var ends = Sprite!.Ends;
        var end = area.Height * Sprite.AspectRatio * ends;
        Draw(0, end, 0, ends);
        Draw(end, area.Width - end, ends, 1 - ends);
        Draw(area.Width - end, area.Width, 1 - ends, 1);

        void Draw(float from, float to, float partFrom, float partTo) => Canvas2D.Image(
            Sprite.Texture, area with { X = area.X + from, Width = to - from },
            part with { X = part.X + part.Width * partFrom, Width = part.Width * (partTo - partFrom) }, Color, look);
    }

    static Rectangle Fit(Rectangle area, float aspect)
    {
        var width = Math.Min(area.Width, area.Height * aspect);
        var height = width / aspect;
        return new Rectangle(area.X + (area.Width - width) / 2, area.Y + (area.Height - height) / 2, width, height);
    }

    /// <summary>The largest part from the middle that has another aspect.</summary>
    static Rectangle Cut(Rectangle part, float aspect, float wanted)
    {
        var width = part.Width * Math.Min(1, wanted / aspect);
        var height = part.Height * Math.Min(1, aspect / wanted);
        return new Rectangle(part.X + (part.Width - width) / 2, part.Y + (part.Height - height) / 2, width, height);
    }

    Rectangle Share(Rectangle whole)
    {
        float width = whole.Width * FillAmount, height = whole.Height * FillAmount;
        return FillDirection switch
        {
            FillDirection.Left => whole with { X = whole.Right - width, Width = width },
            FillDirection.Up => whole with { Y = whole.Bottom - height, Height = height },
            FillDirection.Down => whole with { Height = height },
            _ => whole with { Width = width },
        };
    }
}
