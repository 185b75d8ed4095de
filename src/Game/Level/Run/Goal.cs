namespace Brackenride;

/// <summary>The end of a level: a trigger tagged "goal" and the camera that looks back at the rider.</summary>
public sealed class Goal : Component
{
    /// <summary>The player's bike has crossed the line.</summary>
    public void SetGoalReached() { }
}
