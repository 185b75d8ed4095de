using System.Runtime.InteropServices;

namespace Brackenride.Engine;

/// <summary>
/// Knows which mouse buttons went down since the last frame, also when they are up again: a tap on a touchpad takes no time at all.
/// The window library only tells how they are now, so the system is asked.
/// </summary>
static partial class MouseTaps
{
    const int SwappedButtons = 23;

    /// <summary>The system hides its pointer, because the player uses his fingers.</summary>
    const int Suppressed = 2;

    static readonly uint[] _counts = new uint[3];

    /// <param name="button">0 left, 1 right, 2 middle.</param>
    public static bool Take(int button)
    {
        if (OperatingSystem.IsWindows())
        {
            var isSwapped = button < 2 && GetSystemMetrics(SwappedButtons) != 0;
            return (GetAsyncKeyState(button == 2 ? 4 : isSwapped ? 2 - button : button + 1) & 1) != 0;
        }
        var count = OperatingSystem.IsMacOS()
            ? CGEventSourceCounterForEventType(stateId: 1, button switch { 0 => 1u, 1 => 3u, _ => 25u })
            : XServerClicks.Count(button switch { 0 => 1, 1 => 3, _ => 2 });
        var isNew = count != _counts[button];
        _counts[button] = count;
        return isNew;
    }

    /// <summary>A touch screen works the mouse too.</summary>
    public static bool AreByFinger()
    {
        if (!OperatingSystem.IsWindows()) return !OperatingSystem.IsMacOS() && XServerClicks.Fingers > 0;
        var pointer = new Pointer { Size = Marshal.SizeOf<Pointer>() };
        return GetCursorInfo(ref pointer) != 0 && pointer.State == Suppressed;
    }

    struct Pointer
    {
        public int Size, State;
        public nint Shape;
        public int X, Y;
    }

    [LibraryImport("user32")]
    private static partial int GetCursorInfo(ref Pointer pointer);

    [LibraryImport("user32")]
    private static partial short GetAsyncKeyState(int key);

    [LibraryImport("user32")]
    private static partial int GetSystemMetrics(int index);

    [LibraryImport("/System/Library/Frameworks/CoreGraphics.framework/CoreGraphics")]
    private static partial uint CGEventSourceCounterForEventType(int stateId, uint eventType);
}
