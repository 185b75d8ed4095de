using System.Globalization;

namespace Brackenride;

/// <summary>
/// A mistake in a level's recipe, and where along the level it is. Line numbers say nothing any more once the recipe was changed while the game runs.
/// </summary>
sealed class LevelFault(string what, float along, Exception cause)
    : Exception(string.Create(CultureInfo.InvariantCulture, $"{along:0} m along the level: {what}"), cause)
{
    /// <summary>Runs a step of the building, and adds the place to whatever goes wrong there.</summary>
    /// <param name="place">Metres along the level.</param>
    public static T Locate<T>(Func<T> step, Func<float> place, string name = "")
    {
        try { return step(); }
        // Nobody wants the level any more, or the place is known better already.
        catch (Exception error) when (error is not (OperationCanceledException or LevelFault))
        {
            throw new LevelFault((name == "" ? "" : name + ". ") + error.Message, place(), error);
        }
    }
}
