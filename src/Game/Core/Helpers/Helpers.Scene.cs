namespace Brackenride;

public static partial class Helpers
{
    /// <summary>
    /// The bike to whose body an object belongs: a part of the frame or of the rider, but not a wheel, which rolls beside the body.
    /// A trigger hears of each part by itself, a dozen for every bike.
    /// </summary>
    public static BikeController? GetBike(SceneObject part) => part.GetComponentInParent<BikeController>();

    public static BikeController? GetBike(Component part) => GetBike(part.SceneObject);

    /// <summary>The same for what takes a bike along or pushes it: one that is watched keeps to its recording.</summary>
    public static BikeController? GetRiddenBike(Component part) => GetBike(part) is { IsReplayBike: false } bike ? bike : null;

    public static bool IsBike(Collider collider) => GetBike(collider) is not null;

    /// <summary>All parts of a kind in the level that a part belongs to, switched off or not, in the order in which they hang below it.</summary>
    public static List<T> GetAllInSameLevel<T>(Component part) where T : Component =>
        part.GetComponentInParent<LevelMetaData>(includeInactive: true)?.SceneObject.GetComponentsInChildren<T>(includeInactive: true) ?? [];

    /// <summary>How large the largest of all its parts is along each axis. Nothing where there is nothing to be seen.</summary>
    public static Vector3 LargestPartSize(SceneObject of)
    {
        var size = Vector3.Zero;
        foreach (var part in of.GetComponentsInChildren<Renderer>(includeInactive: true)) size = Vector3.Max(size, part.WorldBounds.Size);
        return size;
    }

    /// <summary>Whatever would fall stands like a rock.</summary>
    public static void HoldBodies(SceneObject of)
    {
        foreach (var body in of.GetComponentsInChildren<Rigidbody>(includeInactive: true)) body.IsKinematic = true;
    }

    public static void SetLayerAllChildren(Transform root, int layer) => root.SceneObject.SetLayerOfBranch(layer);
}
