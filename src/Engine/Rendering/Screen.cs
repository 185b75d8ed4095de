namespace Brackenride.Engine;

/// <summary>The size of the picture in pixels. Without a window there is one all the same, so that layout works.</summary>
public static class Screen
{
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
