namespace Brackenride.Engine;

/// <summary>The places in a frame where the engine's systems and the game's managers take their turn, in this order.</summary>
public enum FramePhase
{
    Input,

    /// <summary>Once for each physics step, after the components' own steps.</summary>
    Solver,

    /// <summary>The first thing that happens in the per-frame part.</summary>
    Timers,

    /// <summary>After routines have resumed and the components have animated themselves.</summary>
    Animators,

    /// <summary>After every component's last call of the frame.</summary>
    Cameras,
    Layout,
    Draw,
    Sound,

    /// <summary>After everything else, just before what was destroyed goes.</summary>
    End,
}
