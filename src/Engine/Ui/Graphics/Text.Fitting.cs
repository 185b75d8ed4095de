namespace Brackenride.Engine;

public sealed partial class Text
{
    float _fittedSize;
    (int Version, Vector2 Room, float Size, float LeastSize, FontWeight Weight, float Spacing, bool Wraps) _fittedFor;

    /// <summary>How small the letters may get where the element is too small for them; 0 keeps their size.</summary>
    public float LeastSize { get; set; }

    /// <summary>The size in which the letters are shown: the largest that fits.</summary>
    public float ShownSize
    {
        get
        {
            if (LeastSize <= 0 || LeastSize >= Size) return Size;
            var wanted = (_version, Rect.Size, Size, LeastSize, Weight, LineSpacing, Wraps);
            if (wanted == _fittedFor) return _fittedSize;
            _fittedFor = wanted;
            return _fittedSize = FindFittingSize(Rect.Size);
        }
    }

    float FindFittingSize(Vector2 room)
    {
        // Nobody sees a smaller difference.
        const float step = 0.25f;
        if (Fits(Size, room)) return Size;
        var (fits, tooLarge) = (LeastSize, Size);
        while (tooLarge - fits > step)
        {
            var size = (fits + tooLarge) / 2;
            if (Fits(size, room)) fits = size;
            else tooLarge = size;
        }
        return fits;
    }

    bool Fits(float size, Vector2 room)
    {
        const float tolerance = 0.01f;
        Arrange(Wraps ? room.X : float.MaxValue, size);
        return _layout.Size.X <= room.X + tolerance && _layout.Size.Y <= room.Y + tolerance;
    }
}
