namespace Brackenride;

// What the bike, the camera, the track, the pages and everything else in a level listen to.
public sealed partial class LevelController
{
    readonly Listeners _onGameStarted = new();
    readonly Listeners _onGameFinished = new();
    readonly Listeners _onCheckpointReached = new();
    readonly Listeners _onCheckpointActivated = new();
    readonly Listeners _onRewound = new();
    readonly Listeners _onPlayerBikeSet = new();
    readonly Listeners _onLevelLoaded = new();
    readonly Listeners _onDataReset = new();
    readonly Listeners<bool, int> _onFlip = new();

    /// <summary>The race clock starts to run: at the end of the countdown or with the first input.</summary>
    public event Action OnGameStarted { add => _onGameStarted.Add(value); remove => _onGameStarted.Remove(value); }

    /// <summary>There is a <see cref="GameResult"/>: after each death, while the run goes on, and at the goal.</summary>
    public event Action OnGameFinished { add => _onGameFinished.Add(value); remove => _onGameFinished.Remove(value); }

    public event Action OnCheckpointReached { add => _onCheckpointReached.Add(value); remove => _onCheckpointReached.Remove(value); }

    /// <summary>A new bike stands at a checkpoint. The one signal to put things back to how they were.</summary>
    public event Action OnCheckpointActivated { add => _onCheckpointActivated.Add(value); remove => _onCheckpointActivated.Remove(value); }

    /// <summary>A watched race begins anew. What happens only once happens again; a respawn and the start follow.</summary>
    public event Action OnRewound { add => _onRewound.Add(value); remove => _onRewound.Remove(value); }

    public event Action OnPlayerBikeSet { add => _onPlayerBikeSet.Add(value); remove => _onPlayerBikeSet.Remove(value); }

    /// <summary>The first bike of a run stands at the start.</summary>
    public event Action OnLevelLoaded { add => _onLevelLoaded.Add(value); remove => _onLevelLoaded.Remove(value); }

    public event Action OnDataReset { add => _onDataReset.Add(value); remove => _onDataReset.Remove(value); }

    /// <summary>A flip was completed: whether backwards, and its number within the current jump.</summary>
    public event Action<bool, int> OnFlip { add => _onFlip.Add(value); remove => _onFlip.Remove(value); }

    // Nothing raises those from here on, and whoever listens must do without.
    public event Action OnBeforeCheckpointActivated { add { } remove { } }

    public event Action OnCoinCollected { add { } remove { } }

    public event Action OnGameReseted { add { } remove { } }

    public event Action OnGameAborted { add { } remove { } }

    public event Action OnEndlessModeNewLifeStarted { add { } remove { } }

    public event Action<bool> OnPlayerBikeParentedStatusChanged { add { } remove { } }
}
