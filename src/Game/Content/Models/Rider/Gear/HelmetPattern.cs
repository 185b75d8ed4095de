namespace Brackenride;

/// <summary>The designs in which helmets are painted.</summary>
public enum HelmetPattern
{
    /// <summary>Swept bands from the brow to the neck.</summary>
    Bands,

    /// <summary>One broad stripe over the crown.</summary>
    Stripe,

    /// <summary>Tongues of fire that lick backwards from the face.</summary>
    Flames,

    /// <summary>A chequered back.</summary>
    Chequers,

    /// <summary>One colour on each side.</summary>
    Halves,
}
