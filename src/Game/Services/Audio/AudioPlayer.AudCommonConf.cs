namespace Brackenride;

public sealed partial class AudioPlayer
{
    /// <summary>How a sound is played.</summary>
    public sealed class AudCommonConf
    {
        public string ChannelType = "FX";
        public bool Loop;

        /// <summary>Everything on the channel ends first.</summary>
        public bool StopAll;

        /// <summary>It isn't played when it is heard already.</summary>
        public bool IgnoreIfPlaying;

        /// <summary>It can be heard several times at once; else the earlier ones end.</summary>
        public bool CanStackPlay;

        public float Volume = 1;
        public float Pitch = 1;

        /// <summary>The sound has come to its end by itself.</summary>
        public Action? OnComplete;
    }
}
