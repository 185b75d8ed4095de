namespace Brackenride.Engine;

/// <summary>Adds up everything that is being played. One thread plays and tunes, another fetches the sound; they never wait for each other.</summary>
public sealed class VoiceMixer
{
    /// <summary>More sounds than anybody could tell apart; one that finds no free voice isn't played.</summary>
    const int VoiceCount = 96;

    readonly Voice[] _voices = [.. Enumerable.Range(0, VoiceCount).Select(_ => new Voice())];
    readonly float[] _block = new float[Voice.BlockFrames * 2];
    readonly Limiter _limiter = new();
    int _used = Voice.BlockFrames * 2;

    /// <summary>Fills a stretch of stereo sound, left and right in turn.</summary>
    public void Render(Span<float> sound)
    {
        while (!sound.IsEmpty)
        {
            if (_used == _block.Length) MixBlock();
            var count = Math.Min(sound.Length, _block.Length - _used);
            _block.AsSpan(_used, count).CopyTo(sound);
            _used += count;
            sound = sound[count..];
        }
    }

    /// <summary>Lets time pass where nobody listens, so that sounds still come to their end.</summary>
    public void Skip(float seconds)
    {
        foreach (var voice in _voices) voice.Skip((int)(seconds * AudioClip.Rate));
    }

    internal Voice? Begin(AudioSource source, AudioClip clip, bool isOneShot, float volume, float from = 0, float delay = 0)
    {
        foreach (var voice in _voices)
        {
            if (voice.IsBusy) continue;
            voice.Begin(source, clip, isOneShot, volume, from, delay);
            return voice;
        }
        return null;
    }

    /// <summary>Passes on what has changed at the sources since the last frame.</summary>
    internal void Tune()
    {
        foreach (var voice in _voices)
        {
            if (voice.IsSounding) voice.Tune();
            else voice.Rest();
        }
    }

    internal void Stop(AudioSource source)
    {
        foreach (var voice in _voices)
            if (voice.IsBusy && voice.Source == source) voice.Stop();
    }

    internal void Pause(AudioSource source, bool isPaused)
    {
        foreach (var voice in _voices)
            if (voice.IsBusy && voice.Source == source) voice.Pause(isPaused);
    }

    internal void StopAll()
    {
        foreach (var voice in _voices) voice.Stop();
    }

    void MixBlock()
    {
        Array.Clear(_block);
        foreach (var voice in _voices)
            if (voice.IsBusy) voice.Mix(_block);
        _limiter.Run(_block);
        _used = 0;
    }
}
