/*
 * Makes random changes to small trees of solids and compares where physics has each collider with
 * where its transform shows it. For each seed eight solids are built, then Disturb changes one of
 * them thirty times, and Check looks at all eight after each change. The random choices come from
 * _dice, so a seed replays the same run, and _last names the latest change for the failure
 * message. Adding, removing or reordering draws changes what each seed does.
 */
namespace Brackenride.Engine.Tests;

/// <summary>Solids that are switched, moved, hung elsewhere and remade without end.</summary>
public sealed class RestlessBodiesTests : PhysicsTest
{
    /// <summary>
    /// The edges are 1, 2 and 3 long, so a wrong turn shows in the bounds. Box and mesh colliders
    /// are both made from this shape, which lets Check use it for either.
    /// </summary>
    static readonly Bounds _shape = new(new Vector3(-0.5f, -1, -1.5f), new Vector3(0.5f, 1, 1.5f));

    Random _dice = new();
    string _last = "";

    [Fact]
    public void Whatever_is_done_to_solids_they_stay_where_they_are_seen()
    {
        // The solids overlap at random, and contacts between them would push them about.
        PhysicsWorld.SetLayersMeet(0, 0, false);
        var block = new MeshBuilder();
        block.Box(_shape.Size, 0, Matrix4x4.Identity);
        var mesh = block.ToMesh("block");

        for (var seed = 0; seed < 400; seed++)
        {
            _dice = new Random(seed);
            var solids = new List<SceneObject>();
            for (var i = 0; i < 8; i++) solids.Add(NewSolid(solids, mesh));
            for (var i = 0; i < 30; i++)
            {
                Disturb(Any(solids), solids);
                // After odd turns the solids are checked before any step has seen the change,
                // after even ones two steps later.
                if (i % 2 == 0) Host.RunFrames(2);
                foreach (var solid in solids) Check(solid, seed, hasSettled: i % 2 == 0);
            }
            foreach (var solid in solids) solid.DestroyNow();
        }
    }

    SceneObject NewSolid(List<SceneObject> others, Mesh mesh)
    {
        // Only an earlier solid can become the parent, so the first one is a root and no ring can
        // arise.
        var made = new SceneObject("solid", others.Count > 0 && Maybe() ? Any(others).Transform : null);
        made.Transform.SetLocalPose(Somewhere(10), Rotations.Euler(Somewhere(360)));
        if (Maybe()) made.AddComponent<BoxCollider>(c => c.Size = _shape.Size);
        else made.AddComponent<MeshCollider>(c => (c.Mesh, c.IsConvex) = (mesh, Maybe()));
        if (Maybe()) made.AddComponent<Rigidbody>(b => (b.UseGravity, b.IsKinematic) = (false, Maybe()));
        return made;
    }

    void Disturb(SceneObject solid, List<SceneObject> all)
    {
        // The body is null when the solid has none, and the ways that need one then do nothing.
        // Scales are equal on all axes, so a turned child is not sheared by its parent. A solid is
        // not hung below its own descendant, as that would close a ring.
        var (collider, body, transform) = (solid.GetComponent<Collider>()!, solid.GetComponent<Rigidbody>(), solid.Transform);
        (string Name, Action Do)[] ways =
        [
            ("switch object", () => solid.SetActive(!solid.IsSwitchedOn)),
            ("switch collider", () => collider.Enabled ^= true),
            ("move", () => transform.LocalPosition += Somewhere(4)),
            ("turn", () => transform.LocalRotation = Rotations.Euler(Somewhere(360))),
            ("scale", () => transform.LocalScale = new Vector3(0.5f + _dice.NextSingle())),
            ("set free", () => transform.SetParent(null)),
            ("hang elsewhere", () => { if (Any(all).Transform is var other && !other.IsChildOf(transform)) transform.SetParent(other); }),
            ("add body", () => solid.GetOrAddComponent<Rigidbody>().UseGravity = false),
            ("remove body", () => body?.DestroyNow()),
            ("switch body", () => { if (body is not null) body.Enabled ^= true; }),
            ("drive body", () => { if (body is not null) body.IsKinematic ^= true; }),
            ("shift weight", () => { if (body is not null) body.CenterOfMass = Somewhere(1); }),
            ("push body", () => { if (body is not null) (body.Velocity, body.AngularVelocity) = (Somewhere(6), Somewhere(6)); }),
            ("teleport body", () => body?.Teleport(Somewhere(10), Rotations.Euler(Somewhere(360)))),
        ];
        var way = ways[_dice.Next(ways.Length)];
        _last = way.Name;
        way.Do();
    }

    void Check(SceneObject solid, int seed, bool hasSettled)
    {
        var collider = solid.GetComponent<Collider>()!;
        if (!collider.IsActiveAndEnabled) return;

        // The nearest active body at or above the solid must own the collider. One that is
        // switched off is passed over, and if none is found the collider must have no body either.
        Rigidbody? body = null;
        for (var at = solid.Transform; at is not null && body is null; at = at.Parent)
            body = at.GetComponent<Rigidbody>() is { IsActiveAndEnabled: true } found ? found : null;
        // What is driven gets to its place with the next step, and after one that moves it another step late.
        if (body is { IsKinematic: true } && (!hasSettled || body.Transform.Parent?.GetComponentInParent<Rigidbody>() is not null)) return;

        // Both are boxes along the world axes, so they can be compared corner by corner however
        // the solid is turned.
        var (seen, real) = (_shape.Transformed(solid.Transform.LocalToWorld), collider.Bounds);
        Assert.True(collider.Body == body && seen.Min.IsNearly(real.Min, 0.02f) && seen.Max.IsNearly(real.Max, 0.02f),
            $"With seed {seed}, after '{_last}': seen at {seen}, solid at {real}");
    }

    bool Maybe() => _dice.Next(2) == 0;

    /// <summary>
    /// Each part lies between minus and plus half of the argument: Somewhere(10) gives -5 to 5, and
    /// Somewhere(360) gives angles from -180 to 180.
    /// </summary>
    Vector3 Somewhere(float within) => (new Vector3(_dice.NextSingle(), _dice.NextSingle(), _dice.NextSingle()) - new Vector3(0.5f)) * within;

    /// <summary>
    /// The list must not be empty; NewSolid checks that before it asks for a parent.
    /// </summary>
    SceneObject Any(List<SceneObject> all) => all[_dice.Next(all.Count)];
}
