namespace Brackenride;

/// <summary>What an object's layer means to bikes, rays and cameras.</summary>
public static class Layers
{
    public const int Default = 0;
    const int LayerCount = 32;
    public const int UI = 5;

    /// <summary>Wheels take no notice of it.</summary>
    public const int IgnoredByWheels = 6;

    public const int Trains = 7;

    /// <summary>The player's bike and its rider.</summary>
    public const int Bike = 8;

    /// <summary>Debris that no vehicle stumbles over.</summary>
    public const int Trash = 9;

    /// <summary>Things that lie about and can be pushed.</summary>
    public const int LooseObjects = 10;
    public const int Ghosts = 11;

    /// <summary>Decks that move by the laws of mechanics and take the bike along.</summary>
    public const int Platforms = 12;
    public const int Terrain = 13;

    /// <summary>Solid to bodies, but no ground to wheels and no harm to riders.</summary>
    public const int HarmlessScenery = 14;

    /// <summary>Ground to wheels that doesn't harm riders.</summary>
    public const int HarmlessToRiders = 15;
    public const int Collectibles = 16;

    /// <summary>Only the wheels of ghosts stand on them.</summary>
    public const int GhostDecks = 17;

    /// <summary>Bikes and riders pass through each other, and ghosts through what is there to be picked up. To be called once at the start of a game.</summary>
    public static void SetCollisions()
    {
        PhysicsWorld.SetLayersMeet(Bike, Bike, false);
        PhysicsWorld.SetLayersMeet(Bike, Ghosts, false);
        PhysicsWorld.SetLayersMeet(Ghosts, Ghosts, false);
        PhysicsWorld.SetLayersMeet(Collectibles, Ghosts, false);
        for (var layer = 0; layer < LayerCount; layer++) PhysicsWorld.SetLayersMeet(GhostDecks, layer, false);
        foreach (var vehicle in (ReadOnlySpan<int>)[Trains, Bike, Ghosts]) PhysicsWorld.SetLayersMeet(Trash, vehicle, false);
    }
}
