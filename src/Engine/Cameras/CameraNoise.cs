namespace Brackenride.Engine;

/// <summary>How strongly a virtual camera trembles; an explosion or a hard landing raises it for a moment.</summary>
public sealed class CameraNoise
{
    const float MetresPerGain = 0.02f, DegreesPerGain = 0.12f, BeatsPerSecond = 11;

    public float AmplitudeGain { get; set; }

    /// <summary>Three slow waves of uneven length on each axis: they never seem to repeat and always return to the middle.</summary>
    internal (Vector3 Offset, Quaternion Turn) At(float time)
    {
        if (AmplitudeGain == 0) return (Vector3.Zero, Quaternion.Identity);
        var t = time * BeatsPerSecond;
        var offset = new Vector3(Wave(t, 0.3f), Wave(t, 1.7f), Wave(t, 4.1f)) * (MetresPerGain * AmplitudeGain);
        var turn = new Vector3(Wave(t, 2.9f), Wave(t, 5.3f), Wave(t, 0.9f)) * (DegreesPerGain * AmplitudeGain);
        return (offset, Rotations.Euler(turn));

        static float Wave(float t, float phase) => (MathF.Sin(t * 6.1f + phase) + MathF.Sin(t * 9.7f + phase * 3) + MathF.Sin(t * 3.3f + phase * 7)) / 3;
    }
}
