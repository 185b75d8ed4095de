namespace Brackenride;

/// <summary>What lies over what, when several pages are open.</summary>
enum PageLayer { Level, Menu, Pause, Settings, Popups, Rewards, Notices, Loading, Ads, FullScreenAds }
