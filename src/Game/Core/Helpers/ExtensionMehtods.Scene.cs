/*
 * Short forms for clearing the children of a transform, resetting its local placement, and setting
 * image alpha and particle emission.
 */
namespace Brackenride;

public static partial class ExtensionMehtods
{
    /// <summary>At the end of the frame. Children marked with <see cref="DontDestroyChildren"/> stay.</summary>
    public static void DestroyAllChildren(this Transform parent)
    {
        for (var i = 0; i < parent.ChildCount; i++)
        {
            var child = parent.GetChild(i).SceneObject;
            if (child.GetComponent<DontDestroyChildren>() is null) child.Destroy();
        }
    }

    public static void DestroyAllChildrenImmediate(this Transform parent)
    {
        // Runs from the last child to the first, because each one leaves at once and those behind
        // it would move down an index and be skipped. Markers to stay are not looked at.
        for (var i = parent.ChildCount - 1; i >= 0; i--) parent.GetChild(i).SceneObject.DestroyNow();
    }

    public static void ResetLocalData(this Transform t)
    {
        t.LocalPosition = Vector3.Zero;
        t.LocalRotation = Quaternion.Identity;
        t.LocalScale = Vector3.One;
    }

    public static void SetAlpha(this Image image, float alpha) => image.Color = image.Color with { W = alpha };

    public static void SetEmission(this ParticleSystem system, float emission) => system.EmissionRate = emission;
}
