namespace Brackenride;

public static partial class Helpers
{
    /// <summary>The bike to which an object belongs, if any.</summary>
    public static BikeController? GetBike(SceneObject part) => part.GetComponentInParent<BikeController>();

    public static BikeController? GetBike(Component part) => GetBike(part.SceneObject);

    public static bool IsBike(Collider collider) => GetBike(collider) is not null;

    public static void SetLayerAllChildren(Transform root, int layer) => root.SceneObject.SetLayerOfBranch(layer);
}
