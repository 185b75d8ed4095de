namespace Brackenride;

/// <summary>The channels on which the services play their sounds.</summary>
public sealed class AudioSetting(params AudioSetting.AudioType[] listAudioTypes)
{
    const string AssetName = "Audio setting";

    public AudioType[] ListAudioTypes { get; } = listAudioTypes;

    /// <summary>Offers the channels under their name.</summary>
    public static void Register(Func<AudioSetting> make) => Resources.Register(AssetName, make);

    public static AudioSetting Load() => LoadSource.LoadObject<AudioSetting>(AssetName) ?? new AudioSetting();

    /// <summary>Nothing plays on any channel: a new player knows nothing of the sources of the one before.</summary>
    public void Init() => Array.ForEach(ListAudioTypes, static t => t.listCurrentAud.Clear());

    public AudioType? GetAudioType(string typeName) => Array.Find(ListAudioTypes, t => t.name == typeName);

    /// <summary>One channel. Its volume is the mixer's "V_" with the name.</summary>
    public sealed class AudioType(string name, AudioMixerGroup audioMixerGroup)
    {
        public readonly string name = name;
        public readonly AudioMixerGroup audioMixerGroup = audioMixerGroup;

        /// <summary>It falls silent before another scene is loaded.</summary>
        public bool isDestroyOnLoad;

        /// <summary>What plays on it now.</summary>
        public List<AudioSlot> listCurrentAud { get; } = [];
    }
}
