namespace Brackenride;

/// <summary>When advertising starts: with the game, with the settings from afar, or when it is also known what brought the player here.</summary>
public enum InitNetType { AtCreation, RemoteConfigs, MMP }
