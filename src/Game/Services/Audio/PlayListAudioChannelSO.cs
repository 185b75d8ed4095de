/*
 * Plays its clips one at a time through AudioPlayer, in an order that Play fixes. PlaySingle hands
 * over a callback that steps to the next clip and calls PlaySingle again, so conf must not loop,
 * or the callback never comes.
 */
namespace Brackenride;

/// <summary>Sounds that follow each other without end.</summary>
public sealed class PlayListAudioChannelSO(AudioClip[] clips, AudioPlayer.AudCommonConf conf)
{
    int[] _listOrder = [.. Enumerable.Range(0, clips.Length)];
    int _current;

    /// <summary>The order is drawn when the list starts, and then stays.</summary>
    public bool Shuffle { get; set; }

    AudioClip Current => clips[_listOrder[_current]];

    public void Play()
    {
        _current = 0;
        var order = Enumerable.Range(0, clips.Length);
        var drawn = new RandomNoRepeat<int>(order);
        _listOrder = [.. Shuffle ? order.Select(_ => drawn.Random()) : order];
        PlaySingle();
    }

    /// <summary>
    /// Stopping also drops the pending end call, so no next clip follows.
    /// </summary>
    public void Stop() => AudioPlayer.Ins.StopAudioClip(Current.Name, conf.ChannelType);

    public void StopEase(EasingFunction.Ease ease, Action? onFadeComplete = null) =>
        AudioPlayer.Ins.StopEaseAudioClip(Current.Name, conf, ease, onFadeComplete);

    void PlaySingle() => AudioPlayer.Ins.PlayAudioClip(Current, conf, () =>
    {
        // Wraps around: with three clips the positions run 0, 1, 2, 0.
        _current = (_current + 1) % clips.Length;
        PlaySingle();
    });
}
