/*
 * Lends audio sources to sounds on named channels and takes them back when a sound ends, fades out
 * or is stopped. PlayAudioClip applies the conf, borrows a slot through GetAvailableAudio and,
 * unless the sound loops, starts a routine that returns it after the clip's length. A slot is
 * either in _free or in one channel's list, and it goes back only through the StopAudio that takes
 * a slot. Ins makes the player on first use, and OnCreate loads the channels.
 */
namespace Brackenride;

/// <summary>Plays the services' sounds on named channels, each on a source that is free.</summary>
public sealed partial class AudioPlayer : Component
{
    const float FadeSeconds = 0.75f;

    static AudioPlayer? _ins;

    readonly Stack<AudioSlot> _free = new();

    public static AudioPlayer Ins
    {
        get
        {
            if (_ins.Exists()) return _ins;
            var player = new SceneObject("Audio player", DDOL.Instance.Transform);
            return _ins = player.AddComponent<AudioPlayer>();
        }
    }

    public AudioSetting Setting { get; private set; } = null!;

    public void PlayAudioClip(AudioClip clip, AudCommonConf conf, Action? OnComplete = null)
    {
        if (FindChannel(conf.ChannelType) is not { } channel) return;
        // The order matters: once StopAll has emptied the channel, IgnoreIfPlaying finds nothing
        // there and the sound starts anew.
        if (conf.StopAll) StopAllCurrentAudio(channel);
        if (conf.IgnoreIfPlaying && CheckSoundPlay(channel, clip)) return;
        if (!conf.CanStackPlay) StopAudio(channel, clip.Name);

        var slot = GetAvailableAudio(channel);
        (slot.source.Clip, slot.source.Loop, slot.source.Volume, slot.source.Pitch) = (clip, conf.Loop, conf.Volume, conf.Pitch);
        slot.source.Play();
        // A looping sound gets no end call, so neither OnComplete is ever invoked for it.
        if (!conf.Loop) slot.corou = StartRoutine(DelayCallMaster.WaitAndDoIE(clip.Length, End));

        void End()
        {
            // During a fade the slot is left to the fade, which stops it and calls onFadeComplete
            // instead of the two OnComplete actions.
            if (slot.isFadingOut) return;
            // The slot is given back before the callbacks, so a sound that they start can use it
            // again.
            StopAudio(channel, slot);
            conf.OnComplete?.Invoke();
            OnComplete?.Invoke();
        }
    }

    public void StopAudioClip(string name, string channelName)
    {
        if (FindChannel(channelName) is { } channel) StopAudio(channel, name);
    }

    /// <summary>Lets the first sound of that name fade out.</summary>
    public void StopEaseAudioClip(string name, AudCommonConf conf, EasingFunction.Ease ease, Action? onFadeComplete = null)
    {
        if (FindChannel(conf.ChannelType) is not { } channel || channel.listCurrentAud.Find(s => s.NameClip == name) is not { } slot) return;
        slot.Fade?.Cancel();
        // The fade starts from conf.Volume, not from what the source has now. The slot returns at
        // volume 0, which the next PlayAudioClip overwrites.
        slot.Fade = TweenShortcuts.TweenFloatTime(conf.Volume, 0, FadeSeconds, volume => slot.source.Volume = volume).Ease(ease).Then(() =>
        {
            StopAudio(channel, slot);
            onFadeComplete?.Invoke();
        });
    }

    public void PauseAllCurrentAudio(string chanelName) => FindChannel(chanelName)?.listCurrentAud.ForEach(static s => s.source.Pause());

    public void UnPauseAllCurrentAudio(string chanelName) => FindChannel(chanelName)?.listCurrentAud.ForEach(static s => s.source.Resume());

    public void StopAllCurrentAudio(string chanelName)
    {
        if (FindChannel(chanelName) is { } channel) StopAllCurrentAudio(channel);
    }

    /// <summary>
    /// Each StopAudio removes the first slot from the list, so the loop ends; a foreach would break
    /// on the changing list.
    /// </summary>
    public void StopAllCurrentAudio(AudioSetting.AudioType channel)
    {
        LogHelper.CheckPoint("stop all 2");
        while (channel.listCurrentAud.Count > 0) StopAudio(channel, channel.listCurrentAud[0]);
    }

    public void ChangeFXVolume(float value) => ChangeVol("FX", value);

    public void ChangeMusicVolume(float value) => ChangeVol("Music", value);

    /// <param name="value">0 to 1.</param>
    public void ChangeVol(string typeName, float value)
    {
        // Turns the linear value into decibels: 1 gives 0, 0.5 about -6, 0.1 gives -20. Zero has
        // no finite logarithm, hence Silence.
        if (Setting.GetAudioType(typeName) is { } channel)
            channel.audioMixerGroup.Mixer.SetFloat("V_" + typeName, value <= 0 ? AudioMixerGroup.Silence : 20 * MathF.Log10(value));
        else Log.Error("CANNOT FIND TYPE: " + typeName);
    }

    /// <summary>
    /// Sounds are compared by name, so two clips of the same name count as one.
    /// </summary>
    public static bool CheckSoundPlay(AudioSetting.AudioType channel, AudioClip clip) => channel.listCurrentAud.Exists(s => s.NameClip == clip.Name);

    /// <summary>Lends a source to the channel, until it is stopped there.</summary>
    public AudioSlot GetAvailableAudio(AudioSetting.AudioType channel)
    {
        if (!_free.TryPop(out var slot)) slot = new AudioSlot(SceneObject.AddComponent<AudioSource>());
        slot.source.Group = channel.audioMixerGroup;
        channel.listCurrentAud.Add(slot);
        return slot;
    }

    /// <summary>Answers what had played the sound.</summary>
    public List<AudioSlot> StopAudio(AudioSetting.AudioType channel, string audio)
    {
        // FindAll copies the matches, so the channel's list can shrink meanwhile. The slots
        // answered are already free and have no clip.
        var stopped = channel.listCurrentAud.FindAll(s => s.NameClip == audio);
        stopped.ForEach(s => StopAudio(channel, s));
        return stopped;
    }

    public void StopAudio(AudioSetting.AudioType channel, AudioSlot slot)
    {
        // Stopping a slot twice does nothing the second time; otherwise it would lie in _free
        // twice and be lent to two sounds.
        if (!channel.listCurrentAud.Remove(slot)) return;
        slot.source.Stop();
        slot.source.Clip = null;
        slot.source.Group = null;
        // A pending End would otherwise stop whatever sound the slot plays next.
        StopRoutine(slot.corou);
        slot.Fade?.Cancel();
        (slot.corou, slot.Fade) = (null, null);
        _free.Push(slot);
    }

    protected override void OnCreate()
    {
        Setting = AudioSetting.Load();
        Setting.Init();
        Statics.ResetWithHost(static () => _ins = null);
        LoadSceneManager.BeforeExitScene += FallSilent;
    }

    protected override void OnDestroy() => LoadSceneManager.BeforeExitScene -= FallSilent;

    void FallSilent()
    {
        foreach (var channel in Setting.ListAudioTypes)
            if (channel.isDestroyOnLoad) StopAllCurrentAudio(channel);
    }

    AudioSetting.AudioType? FindChannel(string name)
    {
        var channel = Setting.GetAudioType(name);
        if (channel is null) Log.Error("AUDIO PLAYER => CANNOT FIND TYPE: " + name);
        return channel;
    }
}
