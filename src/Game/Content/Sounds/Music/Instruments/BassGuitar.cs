namespace Brackenride;

/// <summary>A bass guitar played with the fingers, near the neck.</summary>
public static class BassGuitar
{
    static readonly PluckedString String = new() { Sustain = 3.2, Shine = 0.07, Place = 0.27, Softness = 0.5 };

    public static float[] Play(Note note, double seconds, uint seed) =>
        String.Play(note.Pitch, Math.Min(seconds, 3) - 0.02, note.Force, seed).Bell(95, 0.8, 3).Bell(720, 0.9, 3).LowPass(2200).Drive(1.5);
}
