/*
 * Sends effects through a ring of ten sources and music through one looping source, each tied to a
 * mixer group. OnCreate builds these sources, so it must run before anything is played; OnStart
 * then applies the stored volumes and ties level music to level loading. The public play methods
 * pick a clip and end in PlayOneSfxClip or PlayTrack. Volumes and mutes write the same mixer
 * parameters, so whichever is set last is heard, while their stored values stay separate.
 */
namespace Brackenride;

/// <summary>Plays the music and every sound that has no place in the world, keeps the player's volumes, and makes the sources that have one.</summary>
public sealed class SoundController : Singleton<SoundController>
{
    public const int NumberOfAudioSources = 10;

    const string SoundFxIsMutedKey = "soundFxIsMuted";
    const string MusicIsMutedKey = "musicIsMuted";
    const string SoundFxValueKey = "soundFxValue";
    const string MusicValueKey = "musicValue";
    const string MasterValueKey = "masterValue";
    const float DefaultVolume = 50;

    /// <summary>
    /// Seconds of breath before a track, in which the last one fades out.
    /// A level that has just been loaded also tidies up now, which would cut into the first bar.
    /// </summary>
    const float PauseBeforeMusic = 0.4f;

    const string SoundFxParameter = "SoundFxMuteVolume";
    const string MusicParameter = "MusicMuteVolume";
    const string MasterParameter = "mainVol";
    const string EnginePitchParameter = "EnginePitch";

    public AudioMixerGroup SfxMixer = null!;
    public AudioMixerGroup MusicMixer = null!;
    public AudioMixerGroup MasterMixer = null!;
    public AudioMixerGroup EngineSoundMixer = null!;

    /// <summary>Box shatter, explosion, checkpoint, gun, impact, thump.</summary>
    public AudioClip[] AudioClips = [];

    /// <summary>The beep, and the final one.</summary>
    public AudioClip[] CountdownClips = [];

    /// <summary>By <see cref="UiSound"/>.</summary>
    public AudioClip?[] UiSoundClips = [];

    /// <summary>The menu's music, then that of the levels.</summary>
    public AudioClip[] MusicTracks = [];

    public AudioClip? SecretCollectibleFoundClip;
    public AudioClip? UpgradeBikeClip;
    public AudioClip? whooshClip;
    public AudioClip? UpgradeClip;
    public AudioClip? recieveRewardClip;

    public float GameMusicVolume = 0.8f;

    /// <summary>The level's music plays on from one level to the next.</summary>
    public bool isPlayingInGameTrack;

    readonly AudioSource[] _sfxSources = new AudioSource[NumberOfAudioSources];
    AudioSource _musicSource = null!;
    int _audioSourceIndex;
    /// <summary>
    /// Index into MusicTracks; -1 until a track has been started, so the first call for menu music
    /// gets through.
    /// </summary>
    int _currentlyPlayingTrack = -1;

    /// <summary>All groups belong to it.</summary>
    AudioMixer Mixer => MasterMixer.Mixer;

    public static float GetSfxVolume() => Preferences.GetFloat(SoundFxValueKey, DefaultVolume);

    public static float GetMusicVolume() => Preferences.GetFloat(MusicValueKey, DefaultVolume);

    public static float GetMasterVolume() => Preferences.GetFloat(MasterValueKey, DefaultVolume);

    public static bool GetSoundFxIsMutedFromPlayerPrefs() => Preferences.GetInt(SoundFxIsMutedKey) == 1;

    public static bool GetMusicIsMutedFromPlayerPrefs() => Preferences.GetInt(MusicIsMutedKey) == 1;

    /// <summary>Volumes run from 0 to 100.</summary>
    public void SetSFXVolume(float volume) => SetVolume(SoundFxParameter, SoundFxValueKey, volume);

    public void SetMusicVolume(float volume) => SetVolume(MusicParameter, MusicValueKey, volume);

    public void SetMasterVolume(float volume) => SetVolume(MasterParameter, MasterValueKey, volume);

    /// <summary>Unmuting brings full volume; whoever has a slider sets its volume again afterwards.</summary>
    public void MuteSoundFx(bool isMuted)
    {
        Mute(SoundFxParameter, isMuted);
        SetSoundFxIsMutedFromPlayerPrefs(isMuted);
    }

    public void MuteMusic(bool isMuted)
    {
        Mute(MusicParameter, isMuted);
        SetMusicIsMutedFromPlayerPrefs(isMuted);
    }

    /// <summary>
    /// Nothing is stored here, and unmuting leaves the master at 0 dB rather than at the kept
    /// volume.
    /// </summary>
    public void MuteAllAudio(bool isMuted) => Mute(MasterParameter, isMuted);

    /// <summary>Advertisements call it around a full-screen film; on desktops their sound doesn't mix with the game's.</summary>
    public void MuteAllAudioIOs(bool isMuted) { }

    public void SetSoundFxIsMutedFromPlayerPrefs(bool isMuted) => KeepMute(SoundFxIsMutedKey, isMuted);

    public void SetMusicIsMutedFromPlayerPrefs(bool isMuted) => KeepMute(MusicIsMutedKey, isMuted);

    public void PlayMenuMusic()
    {
        // Coming back to a menu while its track is the current one must not start it again from
        // the beginning.
        if (_currentlyPlayingTrack == 0) return;
        isPlayingInGameTrack = false;
        PlayTrack(0, volume: 1);
    }

    public void PlayGameMusic()
    {
        // Each loaded level calls this, so the flag is what keeps a running track from being
        // replaced.
        if (isPlayingInGameTrack) return;
        isPlayingInGameTrack = true;
        // Index 0 is the menu's, so with four tracks the candidates are 1, 2 and 3, less those
        // SoundLibrary does not report at hand. An empty MusicTracks would make the count -1,
        // which throws.
        var tracks = Enumerable.Range(1, MusicTracks.Length - 1).Where(track => SoundLibrary.IsAtHand(MusicTracks[track])).ToArray();
        // Draws among the tracks at hand; when there are none, any level track may be chosen.
        PlayTrack(tracks.Length > 0 ? tracks[Chance.Range(0, tracks.Length)] : Chance.Range(1, MusicTracks.Length), GameMusicVolume);
    }

    public void PlayBoxShatterSound(float pitch = 1, float volume = 1) => PlayOneSfxClip(0, pitch, volume);

    public void PlayExplosionSound() => PlayOneSfxClip(1);

    public void PlayCheckpointSound() => PlayOneSfxClip(2);

    public void PlayGunSound() => PlayOneSfxClip(3);

    public void PlayImpactSound() => PlayOneSfxClip(4);

    public void PlayThumpSound(float pitch = 1, float volume = 1, float delay = 0) => PlayOneSfxClip(5, pitch, volume, delay);

    /// <summary>
    /// The enum value is the index, so the array must reach as far as the highest value used:
    /// Denied, 6, needs seven entries. An empty entry only logs an error.
    /// </summary>
    public void PlayUiSound(UiSound clip) => PlayOneSfxClip(UiSoundClips[(int)clip]);

    public void PlayUpgradeBikeSound() => PlayOneSfxClip(UpgradeBikeClip);

    public void PlayUpgradeSound() => PlayOneSfxClip(UpgradeClip);

    public void PlayWhooshSound() => PlayOneSfxClip(whooshClip);

    public void PlayRecieveRewardSound(float pitch = 1, float volume = 1, float delay = 0) => PlayOneSfxClip(recieveRewardClip, pitch, volume, delay);

    public void PlayCountdownBeep(bool isFinalBeep) => PlayOneSfxClip(CountdownClips[isFinalBeep ? 1 : 0]);

    public void PlaySecretCollectibleCollectedSound() => PlayOneSfxClip(SecretCollectibleFoundClip);

    /// <summary>
    /// Silences the ring of effects only; music and sources made for other objects play on.
    /// </summary>
    public void StopAllAudioSources()
    {
        foreach (var source in _sfxSources) source.Stop();
    }

    /// <summary>Makes a source that follows the player's effect volume, on the manager itself when no object is given.</summary>
    public AudioSource CreateAudioSource(SceneObject? parent = null, AudioClip? clip = null, bool isLooping = false, bool is3dSound = false) =>
        (parent ?? SceneObject).AddComponent<AudioSource>(s => (s.Group, s.Clip, s.Loop, s.Is3D) = (SfxMixer, clip, isLooping, is3dSound));

    /// <summary>
    /// Replaces the effects group that CreateAudioSource assigns.
    /// </summary>
    public void SetAudioMixerGroupAsEngineSound(AudioSource source) => source.Group = EngineSoundMixer;

    public void SetEngineMixerGroupPitch(float pitch = 1) => Mixer.SetFloat(EnginePitchParameter, pitch);

    protected override void OnCreate()
    {
        base.OnCreate();
        // The base call has either registered this component or marked its object for destruction;
        // a duplicate must not go on to make sources.
        if (Instance != this) return;
        SceneObject.KeepAcrossLoads();
        for (var i = 0; i < _sfxSources.Length; i++) _sfxSources[i] = CreateAudioSource();
        // The fade lasts exactly as long as the delay in PlayTrack, so the old track is gone when
        // the new one begins.
        _musicSource = SceneObject.AddComponent<AudioSource>(s => (s.Group, s.Loop, s.FadeOut) = (MusicMixer, true, PauseBeforeMusic));
    }

    /// <summary>
    /// Writes the stored volumes to the mixer, which overrides a mute set earlier on the same
    /// parameters. LevelController must exist by now.
    /// </summary>
    protected override void OnStart()
    {
        SetMusicVolume(GetMusicVolume());
        SetSFXVolume(GetSfxVolume());
        SetMasterVolume(GetMasterVolume());
        LevelController.Instance.OnLevelLoaded += PlayGameMusic;
    }

    void SetVolume(string parameter, string key, float volume)
    {
        var share = volume / 100;
        // Turns a linear share into decibels: 100 gives 0 dB, 50 about -6 dB, 10 gives -20 dB.
        // Shares under 0.001 become Silence because the logarithm of zero is minus infinity, and
        // values above 100 are held at 0 dB, though stored as given.
        Mixer.SetFloat(parameter, share < 0.001f ? AudioMixerGroup.Silence : 20 * MathF.Log10(Math.Min(share, 1)));
        Preferences.SetFloat(key, volume);
    }

    void Mute(string parameter, bool isMuted) => Mixer.SetFloat(parameter, isMuted ? AudioMixerGroup.Silence : 0);

    /// <summary>
    /// Stores 1 or 0 and saves at once; the getters take anything other than 1 as not muted.
    /// </summary>
    static void KeepMute(string key, bool isMuted)
    {
        Preferences.SetInt(key, isMuted ? 1 : 0);
        Preferences.Save();
    }

    void PlayTrack(int track, float volume)
    {
        _currentlyPlayingTrack = track;
        _musicSource.Volume = volume;
        _musicSource.Clip = MusicTracks[track];
        SoundLibrary.PutOn(MusicTracks[track]);
        _musicSource.PlayDelayed(PauseBeforeMusic);
    }

    /// <summary>
    /// Indices follow the order of AudioClips; thump uses 5, so the array needs six entries.
    /// </summary>
    void PlayOneSfxClip(int index, float pitch = 1, float volume = 1, float delay = 0) => PlayOneSfxClip(AudioClips[index], pitch, volume, delay);

    void PlayOneSfxClip(AudioClip? clip, float pitch = 1, float volume = 1, float delay = 0)
    {
        if (clip is null)
        {
            Log.Error("Trying to play null clip");
            return;
        }
        var source = _sfxSources[_audioSourceIndex];
        // Steps on and wraps from 9 to 0. An eleventh sound therefore takes over the source of the
        // first, even if that one is still playing or waiting out its delay.
        _audioSourceIndex = (_audioSourceIndex + 1) % NumberOfAudioSources;
        (source.Clip, source.Pitch, source.Volume) = (clip, pitch, volume);
        source.PlayDelayed(delay);
    }
}
