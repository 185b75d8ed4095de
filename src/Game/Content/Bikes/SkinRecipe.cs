namespace Brackenride;

/// <summary>One paint job of a bike.</summary>
/// <param name="Id">Players' files know it by this number: it never changes, and each number from 0 up is used once.</param>
/// <param name="Name">No other paint has it, on any bike.</param>
/// <param name="AtLevel">The upgrade that brings it, as the garage shows it; 0 for the first paint, and for one that is only ever given.</param>
/// <param name="Flames">What comes out of the exhaust.</param>
public sealed record SkinRecipe(int Id, string Name, BikeLook Look, int AtLevel = 0, ExhaustFlames Flames = ExhaustFlames.Orange)
{
    public BikeLook Look { get; } = Look with { Name = Name };
}
