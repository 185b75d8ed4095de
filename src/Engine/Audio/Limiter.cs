namespace Brackenride.Engine;

/// <summary>
/// Keeps the sum of many sounds below full scale. It holds each block back until it has seen the next one,
/// and so turns the volume down before a peak arrives instead of cutting it off.
/// </summary>
sealed class Limiter
{
    const float Ceiling = 0.97f;
    const float SecondsToRecover = 0.3f;
    const float Recovery = Voice.BlockFrames / (SecondsToRecover * AudioClip.Rate);

    readonly float[] _held = new float[Voice.BlockFrames * 2];
    float _heldBears = 1;
    float _gain = 1;

    /// <summary>Takes a block and returns the one before it in its place.</summary>
    public void Run(Span<float> block)
    {
        var peak = Ceiling;
        foreach (var sample in block) peak = Math.Max(peak, Math.Abs(sample));
        var bears = Ceiling / peak;

        // The gain runs in a line between the borders of blocks, and at each border both neighbours bear it.
        var next = Math.Min(Math.Min(_heldBears, bears), _gain + Recovery);
        var step = (next - _gain) / Voice.BlockFrames;
        for (var i = 0; i < block.Length; i += 2)
        {
            (_held[i], block[i]) = (block[i], _held[i] * _gain);
            (_held[i + 1], block[i + 1]) = (block[i + 1], _held[i + 1] * _gain);
            _gain += step;
        }
        (_heldBears, _gain) = (bears, next);
    }
}
