namespace Brackenride.Engine.Tests;

/// <summary>Catches the mixed sound, as much of it as a test asks for.</summary>
sealed class TapeRecorder : IAudioOutput
{
    VoiceMixer _mixer = null!;

    public void Play(VoiceMixer mixer) => _mixer = mixer;

    public void Dispose() { }

    public (float[] Left, float[] Right) Record(float seconds)
    {
        var sound = new float[(int)(seconds * AudioClip.Rate) * 2];
        _mixer.Render(sound);
        return ([.. sound.Where((_, i) => i % 2 == 0)], [.. sound.Where((_, i) => i % 2 == 1)]);
    }

    public void Render(Span<float> sound) => _mixer.Render(sound);
}
