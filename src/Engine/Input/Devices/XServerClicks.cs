/*
 * Listens to an X server for raw button presses and touches, whichever window they fall on, and
 * keeps running totals that MouseTaps compares with those it saw last. The connection is opened
 * once, when the class is first used; if that fails, _server stays 0 and the totals stay at zero.
 * Events are only fetched inside Count, which serves all buttons and Fingers in one go.
 */
using System.Runtime.InteropServices;

namespace Brackenride.Engine;

/// <summary>Counts the presses of mouse buttons that an X server reports, on a connection of its own. Where there is none it counts nothing.</summary>
static unsafe partial class XServerClicks
{
    const int GenericEvent = 35, RawButtonPress = 15, RawTouchBegin = 22, RawTouchEnd = 24, AllPointers = 1, MostButtons = 4;

    /// <summary>
    /// Indexed by X's button number: 1 left, 2 middle, 3 right. Higher ones, such as the wheel's,
    /// are dropped.
    /// </summary>
    static readonly uint[] _counts = new uint[MostButtons];
    static readonly nint _server = Connect();

    /// <summary>On a touch screen, when the buttons were counted last.</summary>
    public static int Fingers { get; private set; }

    public static uint Count(int button)
    {
        // XNextEvent would wait for an event if there were none, so XPending is asked first.
        while (_server != 0 && XPending(_server) > 0)
        {
            Event any;
            XNextEvent(_server, &any);
            // Where no data was fetched there is none to free, so the rest is skipped.
            if (any.Type != GenericEvent || XGetEventData(_server, &any) == 0) continue;
            // Has to be read before XFreeEventData, which ends the life of the data. For touches
            // the same field holds the touch's id, so it only serves as an index for presses.
            var pressed = any.Data->Button;
            if (any.Kind == RawButtonPress && pressed is >= 0 and < MostButtons) _counts[pressed]++;
            else if (any.Kind == RawTouchBegin) Fingers++;
            else if (any.Kind == RawTouchEnd) Fingers = Math.Max(0, Fingers - 1);
            XFreeEventData(_server, &any);
        }
        return _counts[button];
    }

    static nint Connect()
    {
        // Calling into a library that isn't installed would throw, so both are tried first.
        if (!NativeLibrary.TryLoad("libX11.so.6", out _) || !NativeLibrary.TryLoad("libXi.so.6", out _)) return 0;
        var server = XOpenDisplay(0);
        if (server == 0) return 0;

        // Version 2.2 is the first that knows touches.
        int major = 2, minor = 2;
        if (XQueryExtension(server, "XInputExtension", out _, out _, out _) == 0 || XIQueryVersion(server, ref major, ref minor) != 0) return 0;
        const int Length = 4;
        var wanted = stackalloc byte[Length];
        // One bit for each event type: 15 sets bit 7 of byte 1, 22 bit 6 of byte 2, 24 bit 0 of
        // byte 3. Four bytes reach up to type 31.
        foreach (var kind in (ReadOnlySpan<int>)[RawButtonPress, RawTouchBegin, RawTouchEnd]) wanted[kind / 8] |= (byte)(1 << kind % 8);
        var mask = new EventMask { Device = AllPointers, Length = Length, Mask = wanted };
        // Raw events are only delivered to root windows.
        XISelectEvents(server, XDefaultRootWindow(server), &mask, 1);
        XFlush(server);
        return server;
    }

    struct EventMask
    {
        public int Device, Length;
        public byte* Mask;
    }

    /// <summary>
    /// Xlib writes a whole event of its own here, so the size must stay 192 even though three
    /// fields are read. The offsets are those of 64-bit systems.
    /// </summary>
    [StructLayout(LayoutKind.Explicit, Size = 192)]
    struct Event
    {
        [FieldOffset(0)] public int Type;
        [FieldOffset(36)] public int Kind;
        [FieldOffset(48)] public RawEvent* Data;
    }

    [StructLayout(LayoutKind.Explicit)]
    struct RawEvent
    {
        [FieldOffset(56)] public int Button;
    }

    [LibraryImport("libX11.so.6")]
    private static partial nint XOpenDisplay(nint name);

    [LibraryImport("libX11.so.6")]
    private static partial nint XDefaultRootWindow(nint server);

    [LibraryImport("libX11.so.6", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int XQueryExtension(nint server, string name, out int code, out int firstEvent, out int firstError);

    [LibraryImport("libX11.so.6")]
    private static partial int XPending(nint server);

    [LibraryImport("libX11.so.6")]
    private static partial int XFlush(nint server);

    [LibraryImport("libX11.so.6")]
    private static partial int XNextEvent(nint server, Event* result);

    [LibraryImport("libX11.so.6")]
    private static partial int XGetEventData(nint server, Event* cookie);

    [LibraryImport("libX11.so.6")]
    private static partial void XFreeEventData(nint server, Event* cookie);

    [LibraryImport("libXi.so.6")]
    private static partial int XIQueryVersion(nint server, ref int major, ref int minor);

    [LibraryImport("libXi.so.6")]
    private static partial int XISelectEvents(nint server, nint window, EventMask* masks, int count);
}
