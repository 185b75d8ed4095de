namespace Brackenride;

/// <summary>Turns what the game wants to show into calls of an ad network.</summary>
public abstract class AdsCore : Component
{
    public AdCoreType type;

    /// <summary>Comes once, before <see cref="InitializeMediation"/>.</summary>
    public abstract void InitStats(string configSt);

    /// <summary>Starts the network, and then loads the formats that are wanted from the start.</summary>
    public abstract void InitializeMediation(bool initFA, bool initRW, bool initAO, bool initAR, bool initBN, bool initMRec);
}
