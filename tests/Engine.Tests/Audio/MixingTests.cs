/*
 * Checks the mixer by listening to what it renders. AudioSystem plays into a TapeRecorder, which
 * renders only when asked, so sound time moves with Record and game time with RunFrame,
 * independently of each other. Tests that change the time scale or a group's volume therefore run
 * a frame before they listen. Clips of a constant level turn the last sample of a recording into a
 * reading of the volume, while sine tones serve for pitch, seams and peaks.
 */
namespace Brackenride.Engine.Tests;

public sealed class MixingTests : IDisposable
{
    readonly HeadlessHost _host = new();
    readonly TapeRecorder _recorder = new();

    /// <summary>
    /// Field initializers run before the constructor's body, so the host already exists when the
    /// sound starts.
    /// </summary>
    public MixingTests() => AudioSystem.Start(_recorder);

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData(1, 1, 440)]
    [InlineData(1.5f, 1, 660)]
    [InlineData(0.5f, 2, 440)]
    public void Source_and_group_pitch_change_the_tone_together(float pitch, float groupPitch, int expectedHz)
    {
        var group = new AudioMixer().AddGroup("engine");
        group.Pitch = groupPitch;
        Source(Tone(440), loop: true, s => (s.Pitch, s.Group) = (pitch, group)).Play();

        var (sound, _) = _recorder.Record(1);

        // A tone rises through zero once per cycle, so the rises in one second are its frequency:
        // 440 x 1.5 = 660, and 440 x 0.5 x 2 = 440 again. The margin of 2 allows for cycles cut at
        // either end.
        var rises = Enumerable.Range(1, sound.Length - 1).Count(i => sound[i - 1] <= 0 && sound[i] > 0);
        Assert.InRange(rises, expectedHz - 2, expectedHz + 2);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(1.37f)]
    public void A_loop_has_no_seam(float pitch)
    {
        // 100 Hz for 0.05 s are five whole cycles, so the clip's end meets its beginning and any
        // jump comes from the mixer.
        Source(Tone(100, seconds: 0.05f), loop: true, s => s.Pitch = pitch).Play();

        var (sound, _) = _recorder.Record(0.5f);

        // A sine of height 0.5 changes by at most 0.5 x tau x frequency / rate from one sample to
        // the next. Five per cent are added for rounding and interpolation.
        Assert.True(LargestStep(sound) < 0.5f * 1.05f * MathF.Tau * 100 * pitch / AudioClip.Rate);
    }

    [Fact]
    public void Starting_in_the_middle_pausing_and_stopping_never_clicks()
    {
        var source = Source(Level(0.5f), loop: true);

        source.StartPosition = 0.3f;
        source.Play();
        var start = _recorder.Record(0.1f).Left;
        source.Pause();
        var pause = _recorder.Record(0.1f).Left;
        source.Resume();
        var resume = _recorder.Record(0.1f).Left;
        AudioSystem.IsPaused = true;
        var minimised = _recorder.Record(0.1f).Left;
        AudioSystem.IsPaused = false;
        var back = _recorder.Record(0.1f).Left;
        source.StartPosition = 0.7f;
        source.Play();
        var again = _recorder.Record(0.1f).Left;
        source.Stop();
        var stop = _recorder.Record(0.1f).Left;

        // The recordings are joined so that jumps on the borders between them count too. With
        // steps below 0.01, going between 0 and 0.5 has to take at least 50 samples, and the next
        // line shows that the change is complete within 0.1 s.
        Assert.True(LargestStep([.. start, .. pause, .. resume, .. minimised, .. back, .. again, .. stop]) < 0.01f);
        Assert.Equal([0.5f, 0, 0.5f, 0, 0.5f, 0.5f, 0], new[] { start, pause, resume, minimised, back, again, stop }.Select(s => MathF.Round(s[^1], 3)));
    }

    [Fact]
    public void One_shots_sound_beside_each_other_and_beside_what_the_source_plays()
    {
        var source = Source(Level(0.1f), loop: true);

        source.Play();
        source.PlayOneShot(Level(0.2f));
        source.PlayOneShot(Level(0.2f), volume: 0.5f);
        _host.RunFrame();

        // The loop's 0.1, a one-shot at 0.2 and one at half of 0.2 add up to 0.4. After another
        // 1.5 s both one-shots, a second long, are over and the loop is left alone.
        Assert.Equal(0.4f, _recorder.Record(0.1f).Left[^1], 0.001f);
        Assert.Equal(0.1f, _recorder.Record(1.5f).Left[^1], 0.001f);
    }

    /// <summary>
    /// Loudness falls in a straight line from 1 at a distance of 1 to 0 at MaxDistance: at 51 it is
    /// 1 - 50 / 100 = 0.5, and beyond 101 it stays 0. Straight ahead both ears get that value;
    /// fully to one side the near ear gets it times the root of 2, 0.7071, and the other nothing,
    /// which keeps the power equal.
    /// </summary>
    [Theory]
    [InlineData(0, 0.5f, 1, 1)]
    [InlineData(0, 51, 0.5f, 0.5f)]
    [InlineData(0, 200, 0, 0)]
    [InlineData(51, 0, 0, 0.7071f)]
    [InlineData(-51, 0, 0.7071f, 0)]
    public void Sounds_in_the_world_fade_evenly_with_distance_and_come_from_their_side(float right, float ahead, float expectedLeft, float expectedRight)
    {
        // The camera of a ride looks along -x, so that +z lies to its right.
        var ears = new SceneObject("camera").AddComponent<Camera>();
        ears.Transform.Position = new Vector3(10, 2, 0);
        ears.Transform.LookAt(new Vector3(0, 2, 0));
        var source = Source(Level(0.5f), loop: true, s => (s.Is3D, s.MaxDistance) = (true, 101));
        source.Transform.Position = new Vector3(10 - ahead, 2, right);

        source.Play();
        var (left, rightSide) = _recorder.Record(0.1f);

        // The clip's level is 0.5, so doubling the sample gives the bare gain.
        Assert.Equal(expectedLeft, left[^1] * 2, 0.005f);
        Assert.Equal(expectedRight, rightSide[^1] * 2, 0.005f);
    }

    [Fact]
    public void The_world_falls_silent_while_the_game_is_paused_and_music_plays_on()
    {
        // The test makes no camera, and the sound in the world is then expected at its full level:
        // 0.5 + 0.1 = 0.6 once time runs again.
        Source(Level(0.5f), loop: true, s => s.Is3D = true).Play();
        Source(Level(0.1f), loop: true).Play();

        TimeScale.Set(this, 0);
        _host.RunFrame();
        Assert.Equal(0.1f, _recorder.Record(0.1f).Left[^1], 0.001f);

        TimeScale.Release(this);
        _host.RunFrame();
        Assert.Equal(0.6f, _recorder.Record(0.1f).Left[^1], 0.001f);
    }

    [Fact]
    public void A_group_answers_to_its_own_control_and_to_those_above_it()
    {
        var mixer = new AudioMixer();
        var master = mixer.AddGroup("master");
        mixer.ExposeVolume("all", master);
        var effects = mixer.AddGroup("effects", master);
        mixer.ExposeVolume("some", effects);
        Source(Level(0.5f), loop: true, s => s.Group = effects).Play();

        Assert.Equal(0.5f, Heard(), 0.001f);
        // Volumes are in decibels, and -6.0206 halves the sound. Group and parent multiply, so
        // both together leave 0.5 x 0.5 x 0.5 = 0.125. At -80 the result must be exactly 0, not
        // merely very small.
        mixer.SetFloat("some", -6.0206f);
        Assert.Equal(0.25f, Heard(), 0.001f);
        mixer.SetFloat("all", -6.0206f);
        Assert.Equal(0.125f, Heard(), 0.001f);
        mixer.SetFloat("some", -80);
        Assert.Equal(0, Heard());

        // The frame carries the mixer's new value over to the sound, and 0.2 s give the change
        // time to finish before the last sample is read.
        float Heard()
        {
            _host.RunFrame();
            return _recorder.Record(0.2f).Left[^1];
        }
    }

    [Fact]
    public void Many_loud_sounds_at_once_are_turned_down_and_not_cut_off()
    {
        var source = Source(Tone(100), loop: true);
        for (var i = 0; i < 8; i++) source.PlayOneShot(Tone(100));

        var (sound, _) = _recorder.Record(0.5f);

        // Nine tones in step would reach 9 x 0.5 = 4.5, yet the peak has to stay just below 1. A
        // clean sine with a peak of 0.98 spends about 13 % of its time above 0.9, which is under
        // the limit of 16 % below.
        Assert.InRange(sound.Max(), 0.9f, 0.98f);

        // A wave whose tops are cut off stays at the top for a long while.
        Assert.True(sound.Count(x => x > 0.9f) < sound.Length * 0.16f);
    }

    [Fact]
    public void A_loop_waits_for_a_sound_that_is_still_being_made_and_a_one_shot_is_dropped()
    {
        // The clip has no samples until Fill. The loop keeps its place and is heard as soon as
        // they arrive, while the sound that plays once is given up and doesn't start late.
        var clip = new AudioClip("late");
        var loop = Source(clip, loop: true);
        var once = Source(clip, loop: false);
        loop.Play();
        once.Play();
        Assert.Equal(0, _recorder.Record(0.1f).Left.Max());

        clip.Fill(Level(0.5f).Samples!);

        Assert.Equal(0.5f, _recorder.Record(0.1f).Left[^1], 0.001f);
        Assert.True(loop.IsPlaying);
        Assert.False(once.IsPlaying);
    }

    [Fact]
    public void Music_dies_away_before_the_next_piece_begins()
    {
        var source = Source(Level(0.5f), loop: true);
        source.FadeOut = 0.4f;
        source.Play();
        _recorder.Record(0.1f);

        source.Clip = Level(0.25f);
        // The old piece fades from this call on while the new one waits: 0.5 x (1 - 0.1 / 0.4) =
        // 0.375 after 0.1 s, and 0 just as the new piece begins. The last reading is taken at
        // 0.499 s because 0.5 s would lie past the end of the array.
        source.PlayDelayed(0.4f);
        var change = _recorder.Record(0.5f).Left;

        Assert.Equal([0.375f, 0.25f, 0.125f, 0, 0.25f], new[] { 0.1f, 0.2f, 0.3f, 0.4f, 0.499f }.Select(s => change[(int)(s * AudioClip.Rate)]),
            (expected, heard) => Math.Abs(expected - heard) < 0.01f);
    }

    [Fact]
    public void What_plays_fades_out_even_if_its_samples_are_gone_from_the_clip()
    {
        var clip = Level(0.5f);
        var source = Source(clip, loop: true);
        source.Play();
        _recorder.Record(0.1f);

        // The clip loses its samples while they are still being played, and Stop then asks for a
        // fade. A later Play finds nothing in the clip and stays silent instead of failing.
        clip.Empty();
        source.Stop();

        Assert.True(LargestStep(_recorder.Record(0.1f).Left) < 0.01f);
        source.Play();
        Assert.Equal(0, _recorder.Record(0.1f).Left.Max());
    }

    [Fact]
    public void A_delayed_sound_can_be_called_off()
    {
        var source = Source(Level(0.5f), loop: false);

        source.PlayDelayed(0.2f);
        Assert.Equal(0, _recorder.Record(0.19f).Left.Max());
        // The sound begins 0.01 s into this recording, so its greatest value is what counts.
        Assert.Equal(0.5f, _recorder.Record(0.1f).Left.Max(), 0.001f);

        source.PlayDelayed(0.2f);
        // Half of the delay has passed, so Stop has to call off a start that is still to come.
        _recorder.Record(0.1f);
        source.Stop();
        Assert.Equal(0, _recorder.Record(0.5f).Left.Max());
    }

    [Fact]
    public void A_sound_that_is_over_keeps_nothing_of_the_level_it_came_from()
    {
        // The voice is begun directly, since the test needs hold of it to see when it lets go of
        // its source.
        var voice = AudioSystem.Voices.Begin(Source(Level(0.5f), loop: false), Level(0.5f), isOneShot: true, volume: 1)!;

        _host.RunFrame();
        Assert.NotNull(voice.Source);

        // Five seconds outlast the clip's one. A voice that still pointed to its source afterwards
        // would keep that object in memory after its level is gone.
        _recorder.Record(5);
        _host.RunFrame();
        Assert.Null(voice.Source);
    }

    [Fact]
    public void A_place_that_is_no_number_does_not_silence_the_game()
    {
        new SceneObject("camera").AddComponent<Camera>();
        var lost = Source(Level(0.1f), loop: true, s => s.Is3D = true);
        // Whatever is added to NaN becomes NaN, so a single source at such a place could spoil the
        // whole mix. It has to add nothing: 0.5 is heard and not 0.6.
        lost.Transform.Position = new Vector3(float.NaN, 0, 0);
        lost.Play();
        Source(Level(0.5f), loop: true).Play();

        _host.RunFrame();

        Assert.Equal(0.5f, _recorder.Record(0.1f).Left[^1], 0.001f);
    }

    [Fact]
    public void Without_a_sound_device_sounds_end_with_the_game_s_time()
    {
        // Starting without an output takes the recorder's place. Nobody renders now, so frames
        // have to move the sound on: 45 x 0.02 s = 0.9 s, and ten more pass the clip's end at 1 s.
        AudioSystem.Start();
        var source = Source(Level(0.5f), loop: false);
        source.Play();

        _host.RunFrames(45);
        Assert.True(source.IsPlaying);
        Assert.Equal(0.9f, source.Position, 0.01f);

        _host.RunFrames(10);
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void Objects_that_are_switched_off_fall_silent()
    {
        var source = Source(Level(0.5f), loop: true);
        source.Play();
        _recorder.Record(0.1f);

        source.SceneObject.SetActive(false);

        Assert.Equal(0, _recorder.Record(0.1f).Left[^1]);
    }

    [Fact]
    public void Mixing_allocates_nothing()
    {
        for (var i = 0; i < 20; i++) Source(Tone(200), loop: true, s => s.Pitch = 1.1f).Play();
        // 480 frames of stereo, a hundred of which make up the second that is measured.
        var sound = new float[960];
        // Rendering once beforehand keeps work that is only done the first time out of the count.
        _recorder.Render(sound);

        // Now and then the runtime itself takes some bytes; mixing that did would do so every second.
        Assert.Contains(0, Enumerable.Range(0, 5).Select(_ => AllocatedInOneSecond()));

        long AllocatedInOneSecond()
        {
            // The counter covers the current thread only, which is enough because Render mixes on
            // the thread that calls it.
            var before = GC.GetAllocatedBytesForCurrentThread();
            for (var i = 0; i < 100; i++) _recorder.Render(sound);
            return GC.GetAllocatedBytesForCurrentThread() - before;
        }
    }

    static AudioSource Source(AudioClip clip, bool loop, Action<AudioSource>? setUp = null) => new SceneObject(clip.Name).AddComponent<AudioSource>(s =>
    {
        (s.Clip, s.Loop) = (clip, loop);
        // This runs after clip and loop are set, so a test can replace either of them.
        setUp?.Invoke(s);
    });

    static AudioClip Tone(float hz, float seconds = 1) => Clip("tone", seconds, t => 0.5f * MathF.Sin(MathF.Tau * hz * t));

    /// <summary>One second of a constant, which shows every change of volume.</summary>
    static AudioClip Level(float value) => Clip("level", 1, _ => value);

    /// <summary>
    /// Builds a mono clip from a function of time in seconds. The values have to lie between -1 and
    /// 1 to fit a short, and cutting off the fraction makes 0.5 come out slightly low, hence the
    /// small tolerances in the tests.
    /// </summary>
    static AudioClip Clip(string name, float seconds, Func<float, float> valueAt)
    {
        var clip = new AudioClip(name);
        clip.Fill(new AudioSamples([.. Enumerable.Range(0, (int)(seconds * AudioClip.Rate))
            .Select(i => (short)(32767 * valueAt(i / (float)AudioClip.Rate)))], 1));
        return clip;
    }

    /// <summary>
    /// Needs at least two samples, as Max throws on an empty sequence.
    /// </summary>
    static float LargestStep(float[] sound) => Enumerable.Range(1, sound.Length - 1).Max(i => Math.Abs(sound[i] - sound[i - 1]));
}
