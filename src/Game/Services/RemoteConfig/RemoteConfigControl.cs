namespace Brackenride;

/// <summary>Settings of the game that can be changed from afar. Until they arrive, the defaults hold.</summary>
public static class RemoteConfigControl
{
    public static ConfigCustom customConfig { get; set; } = new();

    /// <summary>The game's own settings, named as they are sent.</summary>
    public sealed class ConfigCustom
    {
        public bool showBannerInGameplay;
        public float posYBtnParentWhenNoBanner;

        /// <summary>What a new player owns.</summary>
        public int startCoin;

        /// <summary>Completed levels before ads show up in and after levels.</summary>
        public int ads_level = 3;

        /// <summary>Completed levels before ads show up after a crash.</summary>
        public int adsLevelLose = 2;

        public string levelJSonName = "Levels_Zelph";
    }
}
