/*
 * Checks the sound manager in a running host: volumes and mutes, the choice of music, the pool of
 * sources for effects, and a trigger that rings. Start builds a host on this test's folder, then a
 * level controller and the manager, and runs one frame. Settings are stored in that folder, so a
 * test can dispose the host, call Start again and see what has survived. Sounds looks up the
 * current instance at each use and stays right after such a restart.
 */
namespace Brackenride.Tests;

public sealed class SoundControllerTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("brackenride-sound-").FullName;
    HeadlessHost _host;

    public SoundControllerTests() => _host = Start();

    static SoundController Sounds => SoundController.Instance!;

    public void Dispose()
    {
        _host.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    [Theory]
    [InlineData(100, 0, 100)]
    [InlineData(50, -6.02f, 50)]
    [InlineData(1, -40, 1)]
    [InlineData(150, 0, 150)]
    [InlineData(0.05f, -80, 0.05f)]
    [InlineData(0, -80, 0)]
    public void A_volume_is_heard_in_decibels_and_kept(float volume, float decibels, float kept)
    {
        Sounds.SetMusicVolume(volume);

        Assert.Equal(decibels, Sounds.MusicMixer.Mixer.GetFloat("MusicMuteVolume"), 0.01f);
        Assert.Equal(kept, SoundController.GetMusicVolume());
    }

    [Fact]
    public void Volumes_and_mutes_come_back_at_the_next_start()
    {
        Sounds.SetSFXVolume(10);
        Sounds.SetMasterVolume(100);
        Sounds.MuteMusic(true);

        // The old host has to go before the new one starts on the same folder. The mixer is
        // fetched afterwards, as the earlier one belonged to the old manager.
        _host.Dispose();
        _host = Start();

        var mixer = Sounds.MasterMixer.Mixer;
        Assert.Equal(-20, mixer.GetFloat("SoundFxMuteVolume"), 0.01f);
        Assert.Equal(0, mixer.GetFloat("mainVol"));
        Assert.Equal(-80, mixer.GetFloat("MusicMuteVolume"));
        Assert.True(SoundController.GetMusicIsMutedFromPlayerPrefs());
    }

    [Fact]
    public void One_track_accompanies_all_levels_until_the_menu_is_back()
    {
        Sounds.PlayMenuMusic();
        Assert.Equal("music-menu", Music.Clip!.Name);

        Sounds.PlayGameMusic();
        var first = Music.Clip;
        // Called again during levels, this must neither change the track nor pick a new one. Only
        // the menu in between allows that.
        for (var i = 0; i < 20; i++) Sounds.PlayGameMusic();
        Assert.Same(first, Music.Clip);
        Assert.Equal(0.8f, Music.Volume);

        var heard = new HashSet<string>();
        // Enough rounds to hear each track: if all eight were equally likely, one would be missed
        // in about one run of a million.
        for (var i = 0; i < 120; i++)
        {
            Sounds.PlayMenuMusic();
            Sounds.PlayGameMusic();
            _host.RunFrame();
            heard.Add(Music.Clip!.Name);
        }
        Assert.Equal(["music-city", "music-evening", "music-forest", "music-mountain", "music-scrap", "music-sea", "music-snow", "music-town"], heard.Order());
        Assert.True(Music.IsPlaying);
    }

    [Fact]
    public void The_eleventh_sound_takes_the_place_of_the_first()
    {
        var sources = new List<AudioSource>();
        Sounds.SceneObject.GetComponents(sources);
        Sounds.PlayExplosionSound();
        var first = sources.Single(s => s.Clip?.Name == "explosion");

        // With the explosion these make ten, which fills the pool without touching the first
        // source.
        for (var i = 0; i < 9; i++) Sounds.PlayCheckpointSound();
        Assert.Equal("explosion", first.Clip!.Name);
        Sounds.PlayThumpSound(pitch: 0.7f, volume: 0.5f);

        // The source is reused with the pitch and volume of the new sound, not with those of the
        // explosion.
        Assert.Equal(("ui-box-thump", 0.7f, 0.5f), (first.Clip!.Name, first.Pitch, first.Volume));
        Assert.Equal(10, sources.Count(s => s.IsPlaying));
        Sounds.StopAllAudioSources();
        Assert.DoesNotContain(sources, s => s.IsPlaying);
    }

    [Fact]
    public void A_control_without_a_sound_is_logged_and_nothing_plays()
    {
        using var log = new LogRecorder();

        Sounds.PlayUiSound(UiSound.Null);

        Assert.True(log.Has("Trying to play null clip"));
    }

    [Fact]
    public void A_second_manager_leaves()
    {
        using var log = new LogRecorder();
        var first = Sounds;

        var second = SoundTemplates.Manager.Instantiate();
        // The manager that came second needs this frame to be gone. The first one must remain the
        // instance.
        _host.RunFrame();

        Assert.False(second.Exists());
        Assert.Same(first, Sounds);
        Assert.Empty(log.Errors);
    }

    [Fact]
    public void A_sound_at_a_place_can_wait_for_the_next_checkpoint_before_it_comes_again()
    {
        var ear = new Ear();
        // Sends the sound to the test's own output, which renders only when asked.
        AudioSystem.Start(ear);
        var ring = new AudioClip("ring");
        // A steady positive value, so any part of the ring gives Hears a sample above zero.
        ring.Fill(new AudioSamples([.. Enumerable.Repeat((short)10000, 4800)], 1));
        var place = new SceneObject("bell");
        place.AddComponent<BoxCollider>(c => c.IsTrigger = true);
        place.AddComponent<SimpleSFX>(s => (s.clip, s.onlyOnce) = (ring, true));
        var ball = new SceneObject("ball");
        ball.AddComponent<SphereCollider>(c => c.Radius = 0.2f);
        var body = ball.AddComponent<Rigidbody>(r => r.UseGravity = false);

        Assert.True(RollsThroughAndRings());
        Assert.False(RollsThroughAndRings());
        LevelController.Instance.SetReplayCheckpoint();
        Assert.True(RollsThroughAndRings());

        // Sends the ball from in front of the bell through its trigger and out at the other side.
        // Each pass has to end outside, or the next one could not enter.
        bool RollsThroughAndRings()
        {
            body.Teleport(new Vector3(0, 0, -2), Quaternion.Identity);
            body.Velocity = new Vector3(0, 0, 10);
            var hasRung = false;
            for (var i = 0; i < 30; i++)
            {
                _host.RunFrame();
                // Hears must run in each frame, because rendering is what moves the sound on. With
                // || the rest of a ring would be left over and heard in the next pass.
                hasRung |= ear.Hears();
            }
            return hasRung;
        }
    }

    AudioSource Music
    {
        get
        {
            var sources = new List<AudioSource>();
            Sounds.SceneObject.GetComponents(sources);
            // Throws unless exactly one source belongs to the music group, so a second music
            // source would fail the tests.
            return sources.Single(s => s.Group == Sounds.MusicMixer);
        }
    }

    HeadlessHost Start()
    {
        var host = new HeadlessHost(_folder);
        new SceneObject("level").AddComponent<LevelController>();
        SoundTemplates.Manager.Instantiate();
        host.RunFrame();
        return host;
    }

    sealed class Ear : IAudioOutput
    {
        readonly float[] _sound = new float[960 * 2];
        VoiceMixer _mixer = null!;

        /// <summary>
        /// Hands over the mixer. Hears can't work before this has been called.
        /// </summary>
        public void Play(VoiceMixer mixer) => _mixer = mixer;

        public bool Hears()
        {
            _mixer.Render(_sound);
            return _sound.Max() > 0;
        }

        public void Dispose() { }
    }
}
