namespace Brackenride.Engine;

/// <summary>
/// One clip while it is being played. An idle voice belongs to the game's thread, which sets it up; a busy one belongs to the mixer,
/// which gives it back at its end. In between the game only leaves wishes, each a single word that can be read at any moment.
/// </summary>
sealed class Voice
{
    /// <summary>Stereo frames that are mixed at a time; wishes are heard from the next block on.</summary>
    public const int BlockFrames = 64;

    /// <summary>Starts, stops and pauses take this many blocks (5 ms): short enough for the ear, too long to click.</summary>
    const float FadeStep = 1 / 4f;

    /// <summary>How much of the way to a wished volume or pitch one block goes: most of it within 15 ms, so that slow frames don't make steps.</summary>
    const float Ease = 0.12f;

    AudioClip _clip = null!;
    AudioSamples? _samples;
    bool _loops;
    double _at;
    int _delay;
    float _fade, _endStep, _left, _right, _pitch;
    float _wishedLeft, _wishedRight, _wishedPitch;
    volatile bool _isBusy, _shouldStop, _isPaused, _isFrozen;

    /// <summary>Whom the sound comes from; only the game's thread asks.</summary>
    public AudioSource? Source { get; private set; }

    public bool IsOneShot { get; private set; }

    public bool IsBusy => _isBusy;

    public bool IsSounding => _isBusy && !_shouldStop;

    public float Position => (float)(Volatile.Read(ref _at) / AudioClip.Rate);

    bool IsHeld => _isPaused || _isFrozen || AudioSystem.IsPaused;

    float Volume { get; set; }

    public void Begin(AudioSource source, AudioClip clip, bool isOneShot, float volume, float from, float delay)
    {
        (Source, IsOneShot, Volume) = (source, isOneShot, volume);
        (_clip, _samples, _loops) = (clip, null, source.Loop && !isOneShot);
        _at = from * AudioClip.Rate;
        _delay = (int)(delay * AudioClip.Rate);
        (_shouldStop, _isPaused) = (false, false);
        Tune();
        (_left, _right, _pitch) = (_wishedLeft, _wishedRight, _wishedPitch);

        // A one-shot begins in silence by itself, and its first blow must stay hard. Loops and later starts are cut in.
        _fade = _loops || from > 0 ? 0 : 1;
        _isBusy = true;
    }

    public void Tune()
    {
        _isFrozen = Source!.Is3D && TimeScale.Current == 0;
        Source.Hear(out var left, out var right, out var pitch);

        // One sample that is no number would silence the whole game from then on.
        if (!float.IsFinite(left + right + pitch + Volume)) return;
        (_wishedLeft, _wishedRight, _wishedPitch) = (left * Volume, right * Volume, pitch);
    }

    /// <summary>An idle voice that remembered its last source would keep a whole level that is long gone.</summary>
    public void Rest()
    {
        if (!_isBusy) (Source, _samples) = (null, null);
    }

    /// <param name="fade">Seconds in which it dies away; without them it is gone as soon as it can be without a click.</param>
    public void Stop(float fade = 0)
    {
        _endStep = Math.Min(FadeStep, BlockFrames / (fade * AudioClip.Rate));
        _shouldStop = true;
    }

    public void Pause(bool isPaused) => _isPaused = isPaused;

    /// <summary>Adds one block of the sound to what others play.</summary>
    public void Mix(Span<float> block)
    {
        if (!IsDue(BlockFrames, out var samples)) return;

        var (left, right, fade) = (_left * _fade, _right * _fade, _fade);
        var wantsSilence = _shouldStop || IsHeld;
        _fade = Math.Clamp(_fade + (_shouldStop ? -_endStep : wantsSilence ? -FadeStep : FadeStep), 0, 1);
        _left += (_wishedLeft - _left) * Ease;
        _right += (_wishedRight - _right) * Ease;
        _pitch += (_wishedPitch - _pitch) * Ease;
        if (wantsSilence && fade == 0)
        {
            if (_shouldStop) _isBusy = false;
            return;
        }

        var (leftStep, rightStep) = ((_left * _fade - left) / BlockFrames, (_right * _fade - right) / BlockFrames);
        if (left + right + _left + _right < 1e-5f)
        {
            Advance(BlockFrames * (double)_pitch, samples.Frames);
            return;
        }

        samples.Unpack((int)_at - 1, (int)(BlockFrames * _pitch) + 5);
        var frames = samples.Frames;
        var isStereo = samples.Channels == 2;
        for (var i = 0; i < block.Length; i += 2)
        {
            var whole = (int)_at;
            var part = (float)(_at - whole);
            if (isStereo)
            {
                block[i] += Read(samples, 0, whole, part) * left;
                block[i + 1] += Read(samples, 1, whole, part) * right;
            }
            else
            {
                var sample = Read(samples, 0, whole, part);
                block[i] += sample * left;
                block[i + 1] += sample * right;
            }
            left += leftStep;
            right += rightStep;
            if (!Advance(_pitch, frames)) return;
        }
    }

    /// <summary>Lets time pass unheard.</summary>
    public void Skip(int frames)
    {
        if (_shouldStop) _isBusy = false;
        if (!IsHeld && IsDue(frames, out var samples)) Advance(frames * (double)_wishedPitch, samples.Frames);
    }

    /// <summary>Whether there is something to hear now. A loop waits for samples that are still missing, a one-shot has missed its moment.</summary>
    bool IsDue(int frames, [System.Diagnostics.CodeAnalysis.NotNullWhen(true)] out AudioSamples? samples)
    {
        samples = null;
        if (!_isBusy) return false;
        if (_delay > 0)
        {
            if (_shouldStop) _isBusy = false;
            else if (!IsHeld) _delay -= frames;
            return false;
        }
        samples = _samples ??= _clip.Samples;
        if (samples is null && (!_loops || _shouldStop)) _isBusy = false;
        return samples is not null;
    }

    bool Advance(double by, int frames)
    {
        var at = _at + by;
        if (at >= frames)
        {
            if (!_loops)
            {
                _isBusy = false;
                return false;
            }
            at %= frames;
        }
        Volatile.Write(ref _at, at);
        return true;
    }

    /// <summary>The curve through four samples, so that a changed pitch doesn't hiss.</summary>
    float Read(AudioSamples samples, int channel, int whole, float x)
    {
        float a, b, c, d;
        if (whole >= 1 && whole < samples.Frames - 2)
        {
            var (values, channels) = (samples.Values, samples.Channels);
            var at = samples.PlaceOf(whole - 1) + channel;
            (a, b, c, d) = (values[at], values[at + channels], values[at + 2 * channels], values[at + 3 * channels]);
        }
        else
        {
            a = ReadNearEnds(samples, channel, whole - 1);
            b = ReadNearEnds(samples, channel, whole);
            c = ReadNearEnds(samples, channel, whole + 1);
            d = ReadNearEnds(samples, channel, whole + 2);
        }
        return (b + 0.5f * x * (c - a + x * (2 * a - 5 * b + 4 * c - d + x * (3 * (b - c) + d - a)))) * (1 / 32768f);
    }

    float ReadNearEnds(AudioSamples samples, int channel, int at)
    {
        if (_loops) at = (at + samples.Frames) % samples.Frames;
        return at >= 0 && at < samples.Frames ? samples.Values[samples.PlaceOf(at) + channel] : 0;
    }
}
