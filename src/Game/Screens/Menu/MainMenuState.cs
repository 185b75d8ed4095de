namespace Brackenride;

/// <summary>Where in the menu the player is. The numbers are kept in files.</summary>
public enum MainMenuState
{
    /// <summary>Not in the menu: he plays a level.</summary>
    Null = 0,
    Garage = 1,
    Levels = 2,
    CustomizeCharacter = 3,
    CustomizeBike = 4,
    Tournament = 5,
    PvpScreen = 6,
    GameModeSelection = 7,

    /// <summary>Never entered.</summary>
    Shop = 8,
    UpgradeBike = 9,
    UpgradeBikeCeremony = 10,
    PreviewShopPack = 11,
    TournamentSelection = 12,
    Ranked = 13,
    Friends = 14,

    /// <summary>Picks a level to challenge a friend on.</summary>
    Level_Challenge = 15,
    Events = 16,
    BoxCeremony = 17,
    WorldSpacePreview = 18,
}
