namespace Brackenride;

/// <summary>One of several sounds, drawn anew each time.</summary>
public sealed class PlayRandomChannelSO(AudioClip[] clips, params AudioPlayer.AudCommonConf[] confs)
{
    public int currentIndex { get; private set; }

    /// <param name="conf">Which of its ways to play.</param>
    public void Play(int conf = 0)
    {
        if (conf >= confs.Length)
        {
            Log.Error("Out of index Conf: " + clips[currentIndex].Name);
            return;
        }
        currentIndex = Chance.Range(0, clips.Length);
        AudioPlayer.Ins.PlayAudioClip(clips[currentIndex], confs[conf]);
    }

    public void Stop() => Stop(confs[0].ChannelType);

    public void Stop(string channel) => AudioPlayer.Ins.StopAudioClip(clips[currentIndex].Name, channel);
}
