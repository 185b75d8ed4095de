namespace Brackenride.Engine;

/// <summary>Lets the window keep the last picture of the world while another world is set up behind it. The interface is drawn as ever.</summary>
public static class Curtain
{
    static bool _isDown, _isStageSet;

    public static bool IsDown
    {
        get => _isDown;
        set
        {
            // The last world's tracks and trees go, unless this one has the same.
            if (_isDown && !value) PaintedSurfaces.PutAwayUnworn();
            (_isDown, _isStageSet) = (value, false);
            Statics.ResetWithHost(static () => _isDown = false);
        }
    }

    /// <summary>
    /// All that stands behind it can be drawn without a wait. Whoever has brought something new sets it back, and waits until it is true again.
    /// While nobody watches there is nothing to wait for.
    /// </summary>
    public static bool IsStageSet { get => _isStageSet || !IsWatched; set => _isStageSet = value; }

    /// <summary>Whether there are frames that somebody sees.</summary>
    internal static bool IsWatched { get; set; }
}
