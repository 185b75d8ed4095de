namespace Brackenride;

/// <summary>A sound that knows how it is played.</summary>
public sealed class PlayAudioChannelSO(AudioClip clip, params AudioPlayer.AudCommonConf[] confs)
{
    public AudioClip Clip => clip;

    public AudioPlayer.AudCommonConf[] Confs => confs;

    /// <param name="conf">Which of its ways to play.</param>
    public void Play(int conf = 0)
    {
        if (conf < confs.Length) AudioPlayer.Ins.PlayAudioClip(clip, confs[conf]);
        else Log.Error("Out of index Conf: " + clip.Name);
    }

    public void Stop() => Stop(confs[0].ChannelType);

    public void Stop(string channel) => AudioPlayer.Ins.StopAudioClip(clip.Name, channel);
}
