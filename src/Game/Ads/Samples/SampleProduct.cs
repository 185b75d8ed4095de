namespace Brackenride;

/// <summary>Something to advertise: one of the game's own bikes.</summary>
sealed record SampleProduct(string Title, string Line, Sprite Picture)
{
    static readonly string[] _lines = ["Two wheels, one hill, no excuses.", "For those who don't turn round.", "Climbs what others drive around."];

    static int _shown;

    /// <summary>Each in its turn.</summary>
    public static SampleProduct Next()
    {
        var (bike, line) = (Bikes.All[_shown % Bikes.All.Length], _lines[_shown % _lines.Length]);
        _shown++;
        return new SampleProduct(bike.Name, line, Pictures.Of(bike.Skins[0].Look));
    }
}
