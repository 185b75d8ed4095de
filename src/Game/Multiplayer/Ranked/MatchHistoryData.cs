namespace Brackenride;

/// <summary>A ranked race that is over. Names and order of the fields belong to the save file.</summary>
public struct MatchHistoryData
{
    /// <summary>The level's.</summary>
    public int ID;

    /// <summary>The opponent's, and his country's code.</summary>
    public string name, flag;

    public bool won;

    /// <summary>What the player really gained or lost: nobody falls below zero.</summary>
    public int deltaTrophies;

    /// <summary>By the player's clock.</summary>
    public DateTime timeStamp;
}
