namespace Brackenride;

/// <summary>The game's one sound manager: the mixing desk, the clips in their slots, and the signals that sound by themselves.</summary>
public static class SoundTemplates
{
    public static Template Manager { get; } = new("Sound manager", BuildManager);

    /// <summary>Gives a bike its engine, its tyres and the voice of its rider. It belongs on the bike's body.</summary>
    /// <param name="pitch">Small engines speak higher than large ones of the same kind.</param>
    public static void AddBikeSounds(SceneObject body, EngineVoice voice = EngineVoice.Single, float pitch = 1) => body.AddComponent<BikeSoundController>(s =>
    {
        s.SoundClips = new BikeSoundClipsSO
        {
            GasClips = [Engine("pull-round"), Engine("pull-bark"), Engine("pull-growl")],
            IdleClip = Engine("idle"),
            ReleaseGasClip = Engine("release"),
            StartClip = Engine("start"),
        };
        s.Pitch = pitch;
        (s.YeehawClip, s.YeehawClipFemale) = (SoundLibrary.Get("rider-cheer-man"), SoundLibrary.Get("rider-cheer-woman"));
        (s.OuchClips, s.OuchClipsFemale) = (Clips("rider-pain-man-1", "rider-pain-man-2"), Clips("rider-pain-woman-1", "rider-pain-woman-2"));

        if (SoundController.Instance is not { } sounds) return;
        s.UseLimiter = true;
        s.LimiterSource = sounds.CreateAudioSource(body, Engine("limiter"), isLooping: true, is3dSound: true);
        s.StartLimiterSource = sounds.CreateAudioSource(body, Engine("into-limiter"), is3dSound: true);

        AudioClip Engine(string sound) => SoundLibrary.Get(SoundCatalogue.NameOfEngine(voice, sound));
    });

    static void BuildManager(SceneObject root)
    {
        if (AudioSystem.IsAudible) SoundLibrary.Load();
        else AudioSystem.BecameAudible += SoundLibrary.Load;

        var mixer = new AudioMixer();
        var output = mixer.AddGroup("Output");
        var master = mixer.AddGroup("Master", output);
        var allMusic = mixer.AddGroup("All music", master);
        var band = mixer.AddGroup("Band", allMusic);
        var music = mixer.AddGroup("Music", band);
        var effects = mixer.AddGroup("Sfx", master);
        var engine = mixer.AddGroup("Engine", effects);
        // New players have every slider in the middle, 12 dB below the loudness at which the sounds were mixed. Half of that is given back.
        output.Decibels = 6;
        // The engine is nearer to the ear than the band; without this one would hear only the lead of it.
        band.Decibels = 4.5f;
        mixer.ExposeVolume("mainVol", master);
        mixer.ExposeVolume("MusicMuteVolume", music);
        mixer.ExposeVolume("SoundFxMuteVolume", effects);
        mixer.ExposePitch("EnginePitch", engine);
        OfferToServices(effects, music);

        root.AddComponent<SoundController>(s =>
        {
            (s.MasterMixer, s.MusicMixer, s.SfxMixer, s.EngineSoundMixer) = (master, music, effects, engine);
            s.AudioClips = Clips("planks-break", "explosion", "checkpoint", "gun", "impact", "ui-box-thump");
            s.CountdownClips = Clips("countdown", "countdown-go");
            s.UiSoundClips = [null, .. Clips("ui-click", "coins", "gems", "ui-popup-open", "ui-popup-close", "ui-denied")];
            s.MusicTracks = Clips("music-menu", "music-forest", "music-snow", "music-city",
                "music-sea", "music-town", "music-scrap", "music-mountain", "music-evening");
            s.SecretCollectibleFoundClip = SoundLibrary.Get("collectible");
            s.UpgradeBikeClip = SoundLibrary.Get("ui-upgrade");
            s.UpgradeClip = SoundLibrary.Get("ui-level-up");
            s.whooshClip = SoundLibrary.Get("ui-whoosh");
            s.recieveRewardClip = SoundLibrary.Get("ui-reward");
        });
        root.AddComponent<StoredMutes>();
        root.AddComponent<GoalFanfare>(f => (f.Clip, f.Music) = (SoundLibrary.Get("goal-fanfare"), allMusic));
    }

    /// <summary>The services' pages sound like the game's, and follow the same volumes.</summary>
    static void OfferToServices(AudioMixerGroup effects, AudioMixerGroup music)
    {
        AudioSetting.Register(() => new AudioSetting(Channel("FX", effects), Channel("Music", music)));
        Resources.Register(nameof(AudioController),
            static () => new AudioController
                { clickAud = Sound("ui-click"), pop = Sound("ui-popup-open"), coin = Sound("coins"), noMoneySound = Sound("ui-denied") });

        static AudioSetting.AudioType Channel(string name, AudioMixerGroup parent)
        {
            var group = parent.Mixer.AddGroup(name, parent);
            parent.Mixer.ExposeVolume("V_" + name, group);
            return new AudioSetting.AudioType(name, group);
        }

        static PlayAudioChannelSO Sound(string name) => new(SoundLibrary.Get(name), new AudioPlayer.AudCommonConf { CanStackPlay = true });
    }

    static AudioClip[] Clips(params string[] names) => [.. names.Select(SoundLibrary.Get)];
}
