namespace Brackenride;

/// <summary>Breaks when a vehicle, a train, spikes or a saw come near, and may do so when a train pushes against it.</summary>
public sealed class FreeObject : BreakableObject
{
    protected override void OnCollisionEnter(Collision collision)
    {
        if (useCollisionBreak && collision.Other.SceneObject.Tag == "Train") DoTheCollisionStuff();
    }
}
