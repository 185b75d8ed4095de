using System.Runtime.CompilerServices;

namespace Brackenride;

/// <summary>
/// One level as its designer describes it. Name, country, star times and place on the map stand in the catalogue, Content/Json/Levels_Zelph.json.
/// </summary>
/// <param name="File">Fills itself in; tells designers which of their files is meant.</param>
public sealed record LevelRecipe(int Number, [CallerMemberName] string File = "")
{
    /// <summary>Who rides alone waits for a countdown here too.</summary>
    public bool HasCountdown { get; init; }

    /// <summary>When it is ridden: another hour is another picture of the same country.</summary>
    public Hour Hour { get; init; }

    /// <summary>What the rider meets, from the start to the goal.</summary>
    public required Func<Course> Ride { get; init; }
}
