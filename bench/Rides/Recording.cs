/*
 * Renders the sound of a ride frame by frame into memory and writes it out as a stereo WAV file.
 * Save starts the audio system with a Recording as its output, waits for the sounds, starts the
 * level, and then lets each frame of the game be followed by one Take. The mixer has to arrive
 * through Play before the first Take.
 */
using System.Globalization;
using Brackenride.Engine;

namespace Brackenride.Bench;

/// <summary>Writes what a player hears of a ride to a WAV file. It needs no loudspeaker and no patience. Without keys a scripted rider has the bike.</summary>
sealed class Recording : IAudioOutput
{
    /// <summary>
    /// Rounded to whole samples before doubling, so that left and right stay in pairs: 800.2
    /// samples a step would give 1600 values.
    /// </summary>
    const int SamplesPerStep = (int)(AudioClip.Rate * Time.Step + 0.5f) * 2;

    /// <summary>The first time all sounds have to be made.</summary>
    static readonly TimeSpan _longestWait = TimeSpan.FromMinutes(3);

    readonly List<short> _sound = [];
    readonly float[] _step = new float[SamplesPerStep];
    VoiceMixer _mixer = null!;

    public void Play(VoiceMixer mixer) => _mixer = mixer;

    public void Dispose() { }

    public static void Save(string path, int level, float seconds, string part, string[] keys)
    {
        using var host = new HeadlessHost();
        var recording = new Recording();
        AudioSystem.Start(recording);
        SoundLibrary.Load();
        SpinWait.SpinUntil(static () => SoundCatalogue.Effects.All(IsReady), _longestWait);

        Chance.Seed(1);
        LevelStart.Play(level, keys.Length == 0 ? RiderStyle.Safe : null, host.RunFrame);
        // One finished piece of music is enough here, while the effects must all be ready. Either
        // wait gives up silently after _longestWait.
        SpinWait.SpinUntil(static () => SoundCatalogue.Music.Any(IsReady), _longestWait);
        if (part == "music") SoundController.Instance!.MuteSoundFx(true);
        if (part == "effects") SoundController.Instance!.MuteMusic(true);

        var presses = Array.ConvertAll(keys, KeyPress.Parse);
        var keyboard = InputSystem.AddDevice(DeviceKind.Keyboard, "Plan");
        for (var time = 0f; time < seconds; time += Time.Step)
        {
            // A key is down while any of its presses covers this moment. With w@0-2 and w@3-5, the
            // first would otherwise release at 3.5 s what the second holds. Times count from the
            // bike's arrival at the start, not by the race clock.
            foreach (var press in presses) keyboard[press.Key] = presses.Any(p => p.Key == press.Key && time >= p.From && time < p.To) ? 1 : 0;
            host.RunFrame();
            recording.Take();
        }
        WavFile.Write(path, new AudioSamples([.. recording._sound], 2));
    }

    static bool IsReady(SoundRecipe recipe) => SoundLibrary.Get(recipe.Name).IsReady;

    void Take()
    {
        _mixer.Render(_step);
        foreach (var sample in _step) _sound.Add((short)(Math.Clamp(sample, -1, 1) * short.MaxValue));
    }

    readonly record struct KeyPress(string Key, float From, float To)
    {
        public static KeyPress Parse(string text)
        {
            var parts = text.Split('@', '-');
            return new KeyPress(parts[0], float.Parse(parts[1], CultureInfo.InvariantCulture), float.Parse(parts[2], CultureInfo.InvariantCulture));
        }
    }
}
