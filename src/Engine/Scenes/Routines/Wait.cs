namespace Brackenride.Engine;

/// <summary>What a routine waits for; <c>yield return null</c> waits for the next frame.</summary>
public readonly struct Wait
{
    internal enum Kind { Frame, GameTime, RealTime, PhysicsSteps, EndOfFrame, Condition, Routine }

    /// <summary>When in a frame a routine goes on.</summary>
    internal enum Turn { Frame, PhysicsStep, EndOfFrame }

    internal readonly Kind What;
    internal readonly double Moment;
    internal readonly object? Target;

    Wait(Kind what, double moment = 0, object? target = null) => (What, Moment, Target) = (what, moment, target);

    public static Wait Frame => new(Kind.Frame);

    public static Wait EndOfFrame => new(Kind.EndOfFrame);

    /// <summary>Seconds of game time: they stand still while the game is paused.</summary>
    public static Wait Seconds(float seconds) => new(Kind.GameTime, Time.PreciseNow + seconds);

    public static Wait RealSeconds(float seconds) => new(Kind.RealTime, Time.PreciseRealNow + seconds);

    /// <summary>Game time to the physics step, however long frames are: for whatever pushes bodies.</summary>
    public static Wait PhysicsSeconds(float seconds) => new(Kind.PhysicsSteps, Time.StepCount + Math.Round(seconds / Time.Step));

    public static Wait Until(Func<bool> condition) => new(Kind.Condition, 0, condition);

    public static Wait For(Routine routine) => new(Kind.Routine, 0, routine);

    public static Wait For(SceneOperation operation) => new(Kind.Condition, 0, new Func<bool>(() => operation.IsDone));

    internal Turn GoesOnIn => What switch
    {
        Kind.PhysicsSteps => Turn.PhysicsStep,
        Kind.EndOfFrame => Turn.EndOfFrame,
        _ => Turn.Frame,
    };

    internal bool IsOver => What switch
    {
        Kind.PhysicsSteps => Time.StepCount >= Moment,
        Kind.GameTime => Time.PreciseNow >= Moment,
        Kind.RealTime => Time.PreciseRealNow >= Moment,
        Kind.Condition => ((Func<bool>)Target!)(),
        Kind.Routine => ((Routine)Target!).IsOver,
        _ => true,
    };
}
