namespace Brackenride.Engine;

/// <summary>Runs the very same game without window and sound, as fast as it can: one frame is one physics step.</summary>
public sealed class HeadlessHost : Host
{
    readonly IDisposable? _ownDataFolder;

    /// <summary>Without a data folder it keeps the player's files in one of its own, which goes with it: each run starts as a new player.</summary>
    public HeadlessHost(string? dataFolder = null)
    {
        if (dataFolder is null) _ownDataFolder = DataFolder.UseTemporary();
        else DataFolder.Use(dataFolder);
    }

    public override bool HasWindow => false;

    /// <summary>Lets scenes be made while frames go on, as in a window. No two runs are quite alike then.</summary>
    public bool MakesScenesAside { init => Scenes.MakesAside = value; }

    public void RunFrame() => FrameLoop.RunFrame(Time.Step, draw: false);

    public void RunFrames(int count)
    {
        for (var i = 0; i < count && !ShouldQuit; i++) RunFrame();
    }

    /// <summary>Runs until the condition holds; false when it didn't within that many seconds of game time.</summary>
    public bool RunUntil(Func<bool> condition, float seconds)
    {
        var frames = (int)MathF.Ceiling(seconds / Time.Step);
        for (var i = 0; i < frames; i++)
        {
            if (condition()) return true;
            RunFrame();
        }
        return condition();
    }

    public override void Dispose()
    {
        if (Current != this) return;
        base.Dispose();
        if (_ownDataFolder is null) DataFolder.Use(null);
        else _ownDataFolder.Dispose();
    }
}
