namespace Brackenride;

/// <summary>What a player shows to friends: name, rider, bike and success.</summary>
public sealed class PlayerProfileExtended
{
    public string? Name;

    /// <summary>A country code; may be empty.</summary>
    public string? Flag;

    public bool IsMale;

    /// <summary>The worn item of each slot.</summary>
    public int[]? Items;

    public int Bike;
    public int BikeSkin;
    public int Trophies;
    public int Level;
    public string? RankedWins;
    public string? RankedLosses;

    /// <summary>For somebody of whom nothing is known yet.</summary>
    public static PlayerProfileExtended GetDefault => new()
    {
        Name = PlayerPrefsHelper.GetDefaultPlayerName(),
        IsMale = Chance.Range(0, 2) == 0,
        Items = ItemDataManager.GetDefaultCharacter(),
    };
}
