/*
 * Plays one-second clips through AudioPlayer and checks which sounds the FX channel holds, how
 * many sources were made and which callbacks came. The constructor registers the setting with its
 * one channel, and the tests then watch that channel's list of current sounds through Playing.
 * Play notes the clip's name in _calls when the player calls back.
 */
namespace Brackenride.Tests;

public sealed class AudioPlayerTests : IDisposable
{
    readonly HeadlessHost _host = new();
    readonly AudioClip _bell = Clip("bell"), _drum = Clip("drum");
    readonly List<string> _calls = [];
    readonly AudioSetting.AudioType _channel;

    public AudioPlayerTests()
    {
        var mixer = new AudioMixer();
        var group = mixer.AddGroup("FX");
        mixer.ExposeVolume("V_FX", group);
        // Registered before AudioPlayer is asked for its setting, so that the first audio type on
        // the next line is the FX channel built on this group.
        AudioSetting.Register(() => new AudioSetting(new AudioSetting.AudioType("FX", group)));
        _channel = AudioPlayer.Ins.Setting.ListAudioTypes[0];
    }

    string[] Playing => [.. _channel.listCurrentAud.Select(static s => s.NameClip!)];

    /// <summary>
    /// Counts the source components on the player's object, idle ones too, so it shows whether
    /// sources are used again.
    /// </summary>
    int Sources
    {
        get
        {
            var sources = new List<AudioSource>();
            AudioPlayer.Ins.SceneObject.GetComponents(sources);
            return sources.Count;
        }
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Sounds_stack_replace_or_ignore_each_other_as_they_are_told()
    {
        Play(_bell, new() { CanStackPlay = true });
        Play(_bell, new() { CanStackPlay = true });
        Assert.Equal(["bell", "bell"], Playing);
        Play(_bell, new() { IgnoreIfPlaying = true });
        Play(_drum, new());
        Assert.Equal(["bell", "bell", "drum"], Playing);
        // Without options a clip replaces its own running copies and leaves others alone: bell,
        // bell, drum becomes drum, bell.
        Play(_bell, new());
        Assert.Equal(["drum", "bell"], Playing);
        Play(_drum, new() { StopAll = true, IgnoreIfPlaying = true });
        Assert.Equal(["drum"], Playing);

        _host.RunFrames(60);

        // Only what came to its end by itself says so.
        Assert.Empty(Playing);
        Assert.Equal(["drum"], _calls);
        // Three sounded at once at the most (bell, bell, drum), and the later ones took sources
        // that had been given back.
        Assert.Equal(3, Sources);
    }

    [Fact]
    public void A_sound_that_is_stopped_while_it_fades_gives_its_source_back_once()
    {
        Play(_bell, new() { Loop = true });
        AudioPlayer.Ins.StopEaseAudioClip("bell", new(), EasingFunction.Ease.Linear, () => _calls.Add("faded"));
        _host.RunFrames(10);
        // Cuts the fade short. A source given back by both the stop and the fade could be lent to
        // the two next sounds at once, and Sources would then be 1 instead of 2.
        AudioPlayer.Ins.StopAllCurrentAudio("FX");

        Play(_bell, new() { Loop = true, CanStackPlay = true });
        Play(_drum, new() { Loop = true, CanStackPlay = true });
        _host.RunFrames(60);

        Assert.Equal(["bell", "drum"], Playing);
        // Full volume shows that the old fade no longer works on a source that has been lent
        // again.
        Assert.All(_channel.listCurrentAud, static s => Assert.Equal(1, s.source.Volume));
        Assert.Equal((2, 0), (Sources, _calls.Count));
    }

    [Fact]
    public void A_new_player_knows_nothing_of_what_the_last_one_played()
    {
        Play(_bell, new() { Loop = true });
        AudioPlayer.Ins.SceneObject.DestroyNow();

        // The channel outlives the destroyed player. Were the old bell still in its list, this
        // call would be ignored and the sound found below would belong to the old object.
        Play(_bell, new() { IgnoreIfPlaying = true });

        Assert.Same(AudioPlayer.Ins.SceneObject, Assert.Single(_channel.listCurrentAud).source.SceneObject);
    }

    [Fact]
    public void A_list_goes_round_and_volumes_are_set_by_channel()
    {
        var heard = new List<string>();
        var list = new PlayListAudioChannelSO([_bell, _drum], new());
        list.Play();
        for (var i = 0; i < 130; i++)
        {
            // Notes a name only when it differs from the last one and sounds alone, so 130 frames
            // shrink to the changes: bell, drum, bell.
            if (Playing is [var now] && heard.LastOrDefault() != now) heard.Add(now);
            _host.RunFrame();
        }
        Assert.Equal(["bell", "drum", "bell"], heard);

        AudioPlayer.Ins.ChangeFXVolume(0.5f);
        // Half the volume is 20 · log10(0.5), about -6.02 decibels.
        Assert.Equal(-6.02f, _channel.audioMixerGroup.Decibels, 0.01f);
        using var log = new LogRecorder();
        AudioPlayer.Ins.ChangeMusicVolume(0);
        Assert.True(log.Has("CANNOT FIND TYPE: Music"));
    }

    void Play(AudioClip clip, AudioPlayer.AudCommonConf conf) => AudioPlayer.Ins.PlayAudioClip(clip, conf, () => _calls.Add(clip.Name));

    /// <summary>One second long.</summary>
    static AudioClip Clip(string name)
    {
        var clip = new AudioClip(name);
        clip.Fill(new AudioSamples(new short[AudioClip.Rate], 1));
        return clip;
    }
}
