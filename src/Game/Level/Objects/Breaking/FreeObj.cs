namespace Brackenride;

/// <summary>Breaks like a <see cref="FreeObject"/>, but may also do so under the bike's own weight: planks are made of it.</summary>
public sealed class FreeObj : BreakableObject
{
    protected override void OnCollisionEnter(Collision collision)
    {
        if (useCollisionBreak && !hascollided && collision.Other.SceneObject.Layer == Layers.Bike) DoTheCollisionStuff();
    }
}
