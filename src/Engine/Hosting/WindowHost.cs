using System.Diagnostics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Brackenride.Engine;

/// <summary>Runs the game in a window, at the pace of the player's clock.</summary>
public sealed class WindowHost : Host
{
    /// <summary>The program's exit code when no window can be opened.</summary>
    public const int NoWindowExitCode = 3;

    /// <summary>
    /// What the window library says when there will be no window: its own words, and the errors for
    /// "no OpenGL", "OpenGL too old", "no such pixels", "no display" and whatever Windows' OpenGL complains of, after which it may not come to say them.
    /// </summary>
    static readonly string[] _fatalTraces = ["Failed to initialize", "Error: 65542", "Error: 65543", "Error: 65545", "Error: 65550", "WGL: "];

    /// <summary>Milliseconds.</summary>
    const double LongestRest = 12;

    /// <summary>Milliseconds without a picture while the game hurries.</summary>
    const double LongestBlink = 80;

    static string _openingTrouble = "";
    static bool _isOpening;

    readonly Stopwatch _clock = Stopwatch.StartNew();
    readonly SceneRenderer _scene;
    readonly WindowOptions _options;
    bool _isStageSet;
    Func<bool>? _isThere;
    bool _hadFocus, _waitsForScreen = true;

    /// <summary>Ends the program with a clear message where there is no display or no OpenGL 3.3.</summary>
    public WindowHost(WindowOptions options) : base(options.HasInput ? new RaylibInput() : null)
    {
        _options = options;
        Open(options);
        Gpu.Open();
        TextureCache.Folder = TextureCache.OpenFolder();
        Display.Quality = options.Quality ?? (Gpu.IsSoftware ? PictureQuality.Low : PictureQuality.High);
        _scene = new SceneRenderer(Display.Quality);
        Canvas2D.Open(_scene.MakeFrost);
        AudioSystem.Start(new SoundServerOutput(), new DeviceOutput());
        SetWatched(true);
        FrameLoop.Add(FramePhase.Input, FollowWindow);
        FrameLoop.Add(FramePhase.Draw, Draw);
        ReadSize();
    }

    public override bool HasWindow => true;

    public PictureQuality Quality => Display.Quality;

    /// <summary>Draw calls and triangles of the last frame that was drawn, shadows included.</summary>
    public (int DrawCalls, int Triangles) LastPicture { get; private set; }

    /// <summary>Runs until the player closes the window or the game quits.</summary>
    public void Run()
    {
        _clock.Restart();
        while (!ShouldQuit && !Raylib.WindowShouldClose())
        {
            AudioSystem.IsPaused = Raylib.IsWindowMinimized();
            if (AudioSystem.IsPaused) Rest();
            else
            {
                RunFrame();
                KeepPace();
            }
        }
    }

    public override void HurryUntil(Func<bool> isThere) => _isThere = isThere;

    public void RunFrame()
    {
        if (_isThere is not null) Hurry(_isThere);
        var seconds = (float)_clock.Elapsed.TotalSeconds;
        _clock.Restart();
        RunFrame(seconds);
    }

    /// <summary>Draws one frame that lasts as long as is said, whatever the clock shows.</summary>
    public void RunFrame(float seconds)
    {
        FrameLoop.RunFrame(seconds);
        Canvas2D.Flush();
        if (_options.LogsGraphicsErrors) Gpu.LogErrors("the frame");
        Raylib.SwapScreenBuffer();
        Gpu.FreeWhatIsDue();
        TidyAfterLoading();
    }

    /// <summary>Gives the window another size, as a player does at its edge.</summary>
    public void Resize(int width, int height)
    {
        Raylib.SetWindowSize(width, height);
        // The system answers in its own time, and without input nobody else would listen.
        for (var tries = 0; tries < 50 && (Raylib.GetRenderWidth() != width || Raylib.GetRenderHeight() != height); tries++)
        {
            Thread.Sleep(5);
            Raylib.PollInputEvents();
        }
    }

    /// <summary>Lets the game run on by whole physics steps without drawing, as fast as it can.</summary>
    public void Skip(int frames)
    {
        SetWatched(false);
        for (var i = 0; i < frames && !ShouldQuit; i++) FrameLoop.RunFrame(Time.Step, draw: false);
        SetWatched(true);
        _clock.Restart();
    }

    /// <summary>What takes long goes on beside frames that somebody sees, and between those that nobody does.</summary>
    static void SetWatched(bool isWatched) => Scenes.MakesAside = Curtain.IsWatched = isWatched;

    /// <summary>Draws a frame and writes it to a PNG file.</summary>
    public void SaveScreenshot(string path)
    {
        FrameLoop.RunFrame(0);
        Canvas2D.Flush();
        Screenshot.Save(path);
        Raylib.SwapScreenBuffer();
        _clock.Restart();
    }

    public override void Dispose()
    {
        if (Current != this) return;
        base.Dispose();
        Curtain.IsWatched = false;
        Canvas2D.Close();
        Gpu.Close();
        Raylib.CloseWindow();
    }

    void Hurry(Func<bool> isThere)
    {
        var start = Stopwatch.GetTimestamp();
        AudioSystem.IsHurried = true;
        while (!isThere() && !ShouldQuit && Stopwatch.GetElapsedTime(start).TotalMilliseconds < LongestBlink) FrameLoop.RunFrame(Time.Step, draw: false);
        AudioSystem.IsHurried = false;
        // Somebody may have wished for another moment meanwhile.
        if (_isThere == isThere && isThere()) _isThere = null;
        _clock.Restart();
    }

    /// <summary>Nobody sees a minimised game. It stands still, but hears when it is wanted again or should end.</summary>
    void Rest()
    {
        Thread.Sleep(50);
        Raylib.PollInputEvents();
        FollowFocus();
        _clock.Restart();
    }

    /// <summary>The system's sleep is coarse: the last moments are spent awake.</summary>
    void KeepPace()
    {
        // A processor that draws by itself has a world to set up behind the curtain.
        if (Curtain.IsDown && Gpu.IsSoftware) Thread.Sleep((int)Math.Min(LongestRest, _clock.Elapsed.TotalMilliseconds));
        if (Display.MostFramesPerSecond <= 0) return;
        var length = 1.0 / Display.MostFramesPerSecond;
        while (length - _clock.Elapsed.TotalSeconds is var left and > 0)
            if (left > 0.002) Thread.Sleep(1);
            else Thread.SpinWait(100);
    }

    void FollowWindow()
    {
        // Who hears keys has asked the window already.
        if (!_options.HasInput) Raylib.PollInputEvents();
        ReadSize();
        FollowFocus();
        if (Raylib.IsWindowState(ConfigFlags.BorderlessWindowMode) != Display.IsFullScreen) Raylib.ToggleBorderlessWindowed();
        if (_waitsForScreen == Display.WaitsForScreen) return;
        _waitsForScreen = Display.WaitsForScreen;
        if (_waitsForScreen) Raylib.SetWindowState(ConfigFlags.VSyncHint);
        else Raylib.ClearWindowState(ConfigFlags.VSyncHint);
    }

    /// <summary>Some systems never give a window the focus; it can't lose what it never had.</summary>
    void FollowFocus()
    {
        bool hasFocus = Raylib.IsWindowFocused();
        _hadFocus |= hasFocus;
        SetForeground(!Raylib.IsWindowMinimized() && (hasFocus || !_hadFocus));
        Device.KeepScreenOn(IsInForeground);
    }

    static unsafe void Open(WindowOptions options)
    {
        NativeHeap.GiveBackLargeBlocks();
        _isOpening = true;
        Raylib.SetTraceLogCallback(&OnTrace);
        // Without the last one, the window library itself would wait while the window is minimised, and nobody could end the game.
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.VSyncHint | ConfigFlags.AlwaysRunWindow);
        Raylib.InitWindow(options.Width, options.Height, options.Title);
        Raylib.SetWindowMinSize(WindowOptions.SmallestWidth, WindowOptions.SmallestHeight);
        if (OperatingSystem.IsWindows()) FitIntoScreen(options);
        Raylib.SetExitKey(KeyboardKey.Null);
        if (options.Icon is not null)
        {
            var icon = Raylib.LoadImageFromMemory(".png", options.Icon);
            Raylib.SetWindowIcon(icon);
            Raylib.UnloadImage(icon);
        }
        _isOpening = false;
    }

    /// <summary>
    /// The window library puts the picture into the middle of the screen. On a low one the title bar would lie above its edge,
    /// and nobody could move the window. Desktops of other systems see to it themselves.
    /// </summary>
    static void FitIntoScreen(WindowOptions options)
    {
        const int titleBar = 40, taskbar = 60;
        var screen = Raylib.GetCurrentMonitor();
        var height = Raylib.GetMonitorHeight(screen) - titleBar - taskbar;
        if (height >= options.Height) return;
        var width = options.Width * height / options.Height;
        var corner = Raylib.GetMonitorPosition(screen);
        Raylib.SetWindowSize(width, height);
        Raylib.SetWindowPosition((int)corner.X + (Raylib.GetMonitorWidth(screen) - width) / 2, (int)corner.Y + titleBar);
    }

    /// <summary>The window library goes on after it failed to open a window, and crashes. Its own log is the last chance to leave in good order.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static unsafe void OnTrace(int level, sbyte* text, sbyte* arguments)
    {
        if (level < (int)TraceLogLevel.Warning) return;
        var message = Logging.GetLogMessage((nint)text, (nint)arguments);
        Log.Warning(message);
        if (!_isOpening) return;
        if (!Array.Exists(_fatalTraces, message.Contains))
        {
            _openingTrouble = message;
            return;
        }
        if (_openingTrouble == "") _openingTrouble = message;
        Device.Tell($"The game needs a display and OpenGL 3.3 or later, and can't open a window here. {_openingTrouble}".TrimEnd(), Console.Error);
        Environment.Exit(NoWindowExitCode);
    }

    /// <summary>Loading leaves more than all that stays. The last of it goes in the moment before the curtain rises.</summary>
    void TidyAfterLoading()
    {
        // Not while the level is still being made: the stage counts as set until that comes in.
        var wasSet = _isStageSet;
        _isStageSet = Curtain.IsDown && Curtain.IsStageSet;
        if (!wasSet && _isStageSet) Leftovers.ClearAtOnce();
        else if (Curtain.IsDown) Leftovers.ClearInPassing();
    }

    static void ReadSize()
    {
        var size = new Vector2(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        // Some systems give a window that is being minimised no size at all.
        if (size.X > 0 && size.Y > 0) Screen.Size = size;
    }

    void Draw()
    {
        Gpu.DrawCalls = Gpu.Triangles = 0;
        _scene.SetQuality(Display.Quality);
        _scene.Draw((int)Screen.Width, (int)Screen.Height);
        Canvas2D.Begin();
        LastPicture = (Gpu.DrawCalls, Gpu.Triangles);
    }
}
