namespace Brackenride.Engine;

/// <summary>How the player wants his picture. All of it may change while the game runs; without a window it is only remembered.</summary>
public static class Display
{
    static PictureQuality _quality = PictureQuality.High;
    static bool _hasShadows = true, _isFullScreen, _waitsForScreen = true;
    static int _mostFramesPerSecond;

    /// <summary>What was built for another quality, such as a level's scenery, stays as it is until it's built anew.</summary>
    public static PictureQuality Quality { get => _quality; set => Change(ref _quality, value); }

    /// <summary>Low quality has none in any case.</summary>
    public static bool HasShadows { get => _hasShadows; set => Change(ref _hasShadows, value); }

    /// <summary>The game fills the screen without a frame round it, and gives way to other windows at once.</summary>
    public static bool IsFullScreen { get => _isFullScreen; set => Change(ref _isFullScreen, value); }

    /// <summary>Shows each picture when the screen is ready for it: no picture is ever torn.</summary>
    public static bool WaitsForScreen { get => _waitsForScreen; set => Change(ref _waitsForScreen, value); }

    /// <summary>0 is no limit.</summary>
    public static int MostFramesPerSecond { get => _mostFramesPerSecond; set => Change(ref _mostFramesPerSecond, value); }

    static void Change<T>(ref T kept, T value)
    {
        kept = value;
        Statics.ResetWithHost(static () => (_quality, _hasShadows, _isFullScreen, _waitsForScreen, _mostFramesPerSecond) =
            (PictureQuality.High, true, false, true, 0));
    }
}
