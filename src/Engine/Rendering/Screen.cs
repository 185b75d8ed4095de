namespace Brackenride.Engine;

/// <summary>The size of the picture in pixels. Without a window there is one all the same, so that layout works.</summary>
public static class Screen
{
    /// <summary>
    /// Width over height for which cameras are placed. A narrower window shows as much to the sides, with more sky and ground:
    /// nobody loses the bike's rear or the way ahead.
    /// </summary>
    public const float PictureAspect = 16 / 9f;

    /// <summary>
    /// Width over height down to which the interface keeps its size. In a window that is still narrower it gets smaller, so that all of it fits.
    /// </summary>
    public const float InterfaceAspect = 4 / 3f;

    static Vector2 _size = new(1280, 720);

    public static float Width => _size.X;

    public static float Height => _size.Y;

    public static Vector2 Size
    {
        get => _size;
        set
        {
            if (_size == value) return;
            _size = value;
            Statics.ResetWithHost(static () => _size = new Vector2(1280, 720));
        }
    }

    public static float Aspect => _size.X / _size.Y;
}
