namespace Brackenride;

// What the recorded rider pressed: his body still answers to it.
public sealed partial class GhostBikeController
{
    bool _wasFlipForwardDown, _wasFlipBackwardDown;

    public bool IsGasDown { get; private set; }

    public bool IsBrakeDown { get; private set; }

    public bool IsFlipForwardDown { get; private set; }

    public bool IsFlipBackwardDown { get; private set; }

    public bool IsJumpDown { get; private set; }

    public bool IsFlipDown => IsFlipForwardDown || IsFlipBackwardDown;

    public bool WasFlipForwardDownedThisFrame { get; private set; }

    public bool WasFlipBackwardDownedThisFrame { get; private set; }

    void UpdateInput()
    {
        var samples = _trackData.Data!;
        while (_sampleIndex > 0 && samples[_sampleIndex].Time >= GameTime) _sampleIndex--;
        while (_sampleIndex + 1 < samples.Length && samples[_sampleIndex + 1].Time < GameTime) _sampleIndex++;
        ref readonly var sample = ref samples[_sampleIndex];
        (IsGasDown, IsBrakeDown, IsFlipForwardDown, IsFlipBackwardDown) = (sample.Gas, sample.Brake, sample.FlipF, sample.FlipB);
        if (sample.Jump && !IsJumpDown) _onJumpPressed.Raise();
        IsJumpDown = sample.Jump;
    }

    /// <summary>Several physics steps may pass within a frame, and several frames within a step.</summary>
    void UpdateJustDowned()
    {
        WasFlipForwardDownedThisFrame = IsFlipForwardDown && !_wasFlipForwardDown;
        WasFlipBackwardDownedThisFrame = IsFlipBackwardDown && !_wasFlipBackwardDown;
        (_wasFlipForwardDown, _wasFlipBackwardDown) = (IsFlipForwardDown, IsFlipBackwardDown);
    }
}
