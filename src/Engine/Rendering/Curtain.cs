namespace Brackenride.Engine;

/// <summary>Lets the window keep the last picture of the world while another world is set up behind it. The interface is drawn as ever.</summary>
public static class Curtain
{
    static bool _isDown;

    public static bool IsDown
    {
        get => _isDown;
        set
        {
            _isDown = value;
            Statics.ResetWithHost(static () => _isDown = false);
        }
    }
}
