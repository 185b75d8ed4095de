/*
 * Replays the recorded rider's buttons from the samples of his drive. UpdateInput looks up the
 * sample for GameTime through GetCurrentDataIndex, copies its buttons into the properties and
 * raises the jump event. UpdateJustDowned then compares the held buttons with those of its own
 * previous call, so it sees only what UpdateInput has set before it.
 */
namespace Brackenride;

// What the recorded rider pressed: his body still answers to it.
public sealed partial class GhostBikeController
{
    bool _wasGasDown, _wasBrakeDown, _wasFlipForwardDown, _wasFlipBackwardDown;

    public bool IsGasDown { get; private set; }

    public bool IsBrakeDown { get; private set; }

    public bool IsFlipForwardDown { get; private set; }

    public bool IsFlipBackwardDown { get; private set; }

    public bool IsJumpDown { get; private set; }

    public bool IsFlipDown => IsFlipForwardDown || IsFlipBackwardDown;

    public bool IsAnyInputDown => IsGasDown || IsBrakeDown || IsFlipDown || IsJumpDown;

    public bool WasGasDownedThisFrame { get; private set; }

    public bool WasBrakeDownedThisFrame { get; private set; }

    public bool WasFlipForwardDownedThisFrame { get; private set; }

    public bool WasFlipBackwardDownedThisFrame { get; private set; }

    /// <summary>The last of his samples before a moment.</summary>
    public int GetCurrentDataIndex(float time)
    {
        // The search walks on from the last index found, either way, so samples must be in order
        // of time. With samples at 0, 0.1 and 0.2, time 0.2 gives index 1, and time 0 gives 0.
        var samples = _trackData.Data!;
        while (_sampleIndex > 0 && samples[_sampleIndex].Time >= time) _sampleIndex--;
        while (_sampleIndex + 1 < samples.Length && samples[_sampleIndex + 1].Time < time) _sampleIndex++;
        return _sampleIndex;
    }

    void UpdateInput()
    {
        ref readonly var sample = ref _trackData.Data![GetCurrentDataIndex(GameTime)];
        (IsGasDown, IsBrakeDown, IsFlipForwardDown, IsFlipBackwardDown) = (sample.Gas, sample.Brake, sample.FlipF, sample.FlipB);
        // Must come before IsJumpDown is overwritten: a jump held over several samples is raised
        // once.
        if (sample.Jump && !IsJumpDown) _onJumpPressed.Raise();
        IsJumpDown = sample.Jump;
    }

    /// <summary>Several physics steps may pass within a frame, and several frames within a step.</summary>
    void UpdateJustDowned()
    {
        // A press that begins and ends between two calls isn't noticed.
        WasGasDownedThisFrame = IsGasDown && !_wasGasDown;
        WasBrakeDownedThisFrame = IsBrakeDown && !_wasBrakeDown;
        WasFlipForwardDownedThisFrame = IsFlipForwardDown && !_wasFlipForwardDown;
        WasFlipBackwardDownedThisFrame = IsFlipBackwardDown && !_wasFlipBackwardDown;
        (_wasGasDown, _wasBrakeDown, _wasFlipForwardDown, _wasFlipBackwardDown) = (IsGasDown, IsBrakeDown, IsFlipForwardDown, IsFlipBackwardDown);
    }
}
