namespace Brackenride;

/// <summary>Takes a ghost where the lift took him when he was recorded.</summary>
[RunOrder(BikeOrder.Decks)]
sealed class GhostLift : Component
{
    public PlatformPart Part = null!;

    float _seconds;

    protected override void OnPhysicsStep()
    {
        _seconds += Time.Step;
        Part.PutAfter(_seconds, Transform);
    }
}
