namespace Brackenride;

/// <summary>Breaks like a <see cref="FreeObject"/>, but may also do so under the bike's own weight: planks are made of it.</summary>
public sealed class FreeObj : BreakableObject
{
    /// <summary>Lets the object itself be one of the parts that fly off.</summary>
    public void GetObjToFree()
    {
        if (!objectsToFree.Contains(SceneObject)) AddPart(SceneObject);
    }

    protected override void OnCollisionEnter(Collision collision)
    {
        if (!useCollisionBreak || hascollided || collision.Other.SceneObject.Layer != Layers.Bike) return;
        DoTheCollisionStuff();
        Log.Error($"Collision Break '{SceneObject}'");
    }
}
