namespace Brackenride;

/// <summary>How far a run has come.</summary>
public enum GameState
{
    /// <summary>No run: the menu, a load, or after a reset.</summary>
    Null = 0,

    /// <summary>The bike stands at the start and waits for the countdown or the first input.</summary>
    NotStarted = 1,

    /// <summary>The race clock runs; deaths and respawns happen in here.</summary>
    Running = 2,

    /// <summary>The goal was reached. A death never leads here.</summary>
    GameOver = 3,
}
