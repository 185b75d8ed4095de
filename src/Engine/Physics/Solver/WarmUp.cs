/*
 * Builds a small throwaway scene, steps it ten times with a ray cast after each step, and destroys
 * it. Drop and New hang every piece below one root, so destroying that root clears them together.
 */
namespace Brackenride.Engine;

/// <summary>
/// Lets one of each kind collide before the game begins: the first contact of a process takes the compiler longer than a frame may last.
/// </summary>
static class WarmUp
{
    public static void Run(Action step)
    {
        var all = new SceneObject("Warm-up");
        // Its top lies at y = 0, level with the sheet ten metres further on.
        New<BoxCollider>(all, new Vector3(0, -0.5f, 0)).Size = new Vector3(4, 1, 4);
        var sheet = all.Own(new Mesh
        {
            Vertices = [new(-2, 0, -2), new(-2, 0, 2), new(2, 0, 2), new(2, 0, -2)],
            Triangles = [0, 1, 2, 0, 2, 3],
        });
        New<MeshCollider>(all, new Vector3(10, 0, 0)).Mesh = sheet;
        New<BoxCollider>(all, Vector3.Zero).IsTrigger = true;
        // Twice the same jointed group: at 0 over the box and the trigger, at 10 over the mesh.
        for (var x = 0; x <= 10; x += 10)
        {
            var bike = Drop<BoxCollider>(all, new Vector3(x - 1, 0.55f, 0));
            Drop<SphereCollider>(all, new Vector3(x, 0.55f, 0)).SceneObject.AddComponent<SuspensionJoint>().ConnectedBody = bike;
            var limb = Drop<CapsuleCollider>(all, new Vector3(x + 1, 1.05f, 0));
            limb.SceneObject.AddComponent<BallJoint>().ConnectedBody = bike;
            var wreck = Drop<MeshCollider>(all, new Vector3(x + 1, 0.55f, 1));
            wreck.GetComponent<MeshCollider>()!.Mesh = sheet;
            wreck.SceneObject.AddComponent<HingeJoint>().ConnectedBody = limb;
        }
        for (var i = 0; i < 10; i++)
        {
            step();
            // The rays walk along x from 0 to 9, over the box, the gap and the sheet.
            PhysicsWorld.Raycast(new Vector3(i, 5, 0), -Vector3.UnitY, 10, out _);
        }
        all.DestroyNow();
    }

    static Rigidbody Drop<T>(SceneObject parent, Vector3 position) where T : Collider, new()
    {
        var collider = New<T>(parent, position);
        collider.ModifyContacts = static (ref ContactPair pair) => pair.IgnoreSeparated = true;
        // Fast and low: a default sphere starts 0.05 above the ground, which takes 0.0025 seconds
        // at this speed.
        return collider.SceneObject.AddComponent<Rigidbody>(b => (b.IsContinuous, b.Velocity) = (true, new Vector3(0, -20, 0)));
    }

    static T New<T>(SceneObject parent, Vector3 position) where T : Collider, new()
    {
        var made = new SceneObject("Warm-up", parent.Transform);
        // Placed before the collider is added, so that it starts where it belongs.
        made.Transform.LocalPosition = position;
        return made.AddComponent<T>();
    }
}
