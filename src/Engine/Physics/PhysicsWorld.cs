namespace Brackenride.Engine;

/// <summary>All that is solid: moves the bodies, tells who touches whom, and answers rays.</summary>
public static class PhysicsWorld
{
    public const int AllLayers = -1;

    public static Vector3 Gravity { get; set; } = new(0, -9.81f, 0);

    /// <summary>The nearest solid hit. Solids in which the ray starts don't count.</summary>
    public static bool Raycast(Vector3 origin, Vector3 direction, float length, out RayHit hit, int layers = AllLayers, bool includeTriggers = false) =>
        throw new NotImplementedException();

    /// <summary>Every hit along the ray, in no particular order.</summary>
    public static void RaycastAll(Vector3 origin, Vector3 direction, float length, List<RayHit> hits, int layers = AllLayers, bool includeTriggers = false) =>
        throw new NotImplementedException();

    public static void OverlapSphere(Vector3 center, float radius, List<Collider> found, int layers = AllLayers, bool includeTriggers = true) =>
        throw new NotImplementedException();

    internal static void Start() { }

    internal static void Stop() { }
}
