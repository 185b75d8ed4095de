namespace Brackenride.Engine;

/// <summary>The size of the picture in pixels. Without a window there is one all the same, so that layout works.</summary>
public static class Screen
{
    /// <summary>
    /// Width over height up to which pictures and interface are cut at the sides. In a window that is still narrower they get smaller instead,
    /// so that half a screen shows all buttons and no less of the way ahead.
    /// </summary>
    public const float NarrowestAspect = 4 / 3f;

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
