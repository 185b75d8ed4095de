namespace Brackenride;

// For those who build bikes, or follow one. The lean needs none of this.
public sealed partial class TiltBike
{
    /// <summary>Turns something about a line through the world, at once.</summary>
    public static void RotateAndMoveTransform(Transform transform, Vector3 pivot, Vector3 axis, float angle)
    {
        var turn = Rotations.AngleAxis(angle, axis);
        transform.SetPose(pivot + Vector3.Transform(transform.Position - pivot, turn), turn * transform.Rotation);
    }

    /// <summary>Lets one object show what another one has shown.</summary>
    public static void MoveMesh(SceneObject source, SceneObject destination)
    {
        if (source.GetComponent<MeshRenderer>() is not { Mesh: not null } shown)
        {
            Log.Warning($"'{source}' has no mesh that could be moved to '{destination}'.");
            return;
        }
        var renderer = destination.GetOrAddComponent<MeshRenderer>();
        (renderer.Mesh, renderer.Materials) = (shown.Mesh, shown.Materials);
        shown.Destroy();
    }

    /// <summary>The lowest of the places where the bike's colliders sit and of those that its wheels can reach.</summary>
    public Vector3 GetLowestPoint() =>
        SceneObject.GetComponentsInChildren<Collider>().Select(static c => c.Transform.Position)
            .Concat(Wheels.Select(static w => w.RayEndPosition))
            .MinBy(static place => place.Y);

    /// <summary>The way the level goes here, in degrees about the vertical axis.</summary>
    public float GetYRot() => GetComponentInParent<IGhostRider>()?.YRotation ?? GetComponent<BikeController>()!.YRotation;

    /// <summary>The way it goes some metres further on.</summary>
    public float GetFutureYRot(float distance) =>
        GetComponentInParent<IGhostRider>()?.GetFutureYRotation(distance) ?? GetComponent<BikeController>()!.GetFutureYRotation(distance);
}
