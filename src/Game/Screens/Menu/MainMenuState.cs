namespace Brackenride;

/// <summary>Where in the menu the player is. The numbers are kept in files.</summary>
public enum MainMenuState
{
    /// <summary>Not in the menu: he plays a level.</summary>
    Null, Garage, Levels, CustomizeCharacter, CustomizeBike, Tournament, PvpScreen, GameModeSelection, Shop, UpgradeBike, UpgradeBikeCeremony, PreviewShopPack,
    TournamentSelection, Ranked, Friends, Level_Challenge, Events, BoxCeremony, WorldSpacePreview,
}
