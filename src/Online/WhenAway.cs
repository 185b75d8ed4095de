namespace Brackenride.Online;

/// <summary>What becomes of a request while the server on the other machine is away.</summary>
public enum WhenAway
{
    /// <summary>It fails at once: the player looks at it.</summary>
    Fails,

    /// <summary>The service inside the game answers as well.</summary>
    AsksAtHome,

    /// <summary>It waits until the server is back, even over the end of the game.</summary>
    Waits,

    /// <summary>It waits too, until a newer one of its kind makes it worthless.</summary>
    WaitsForNewer,
}
