/*
 * Tests three components for building levels: one that spawns a crowd, one that looks for money
 * boxes of a different size, and one that moves and turns a list of objects. Each test sets up a
 * few objects by hand, runs the component and checks the transforms or the log.
 */
namespace Brackenride.Tests;

/// <summary>What helps those who make levels.</summary>
public sealed class LevelHelperTests : IDisposable
{
    /// <summary>
    /// The test framework creates the class anew for each test, so no objects pass from one to the
    /// next.
    /// </summary>
    readonly HeadlessHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Spectators_keep_their_distance_and_others_take_their_places()
    {
        var crowd = new SceneObject("Crowd") { Transform = { Rotation = Rotations.Euler(0, 90, 0) } }
            .AddComponent<CrowdCharacterSpawner>(static c => (c.NumberOfCharacters, c.MinDistanceBetweenCharacters) = (30, 1.5f));
        crowd.Spawn();
        // The second call has to replace the first crowd: 30 children are expected below, not 60.
        crowd.Spawn();

        var people = Enumerable.Range(0, crowd.Transform.ChildCount).Select(crowd.Transform.GetChild).ToList();
        var places = people.ConvertAll(static p => p.LocalPosition);
        Assert.Equal(30, places.Count);
        // Each place finds itself at distance 0, so exactly one match means that no neighbour is
        // nearer than 1.5 m.
        Assert.All(places, p => Assert.Single(places, other => Vector3.Distance(p, other) < 1.5f));
        Assert.All(people, static p => Assert.InRange(p.Forward.X, 0.9f, 1));
    }

    [Fact]
    public void A_money_box_of_another_size_is_found_wherever_it_hides()
    {
        using var log = new LogRecorder();
        var cave = new SceneObject("Cave") { Transform = { LocalScale = new Vector3(2) } };
        // Size counts in the world: 0.5 on its own and 0.25 in the cave of scale 2 both come to
        // 0.5, while 0.5 in the cave comes to 1 and is reported. The boxes are inactive and must
        // be found all the same.
        foreach (var (name, size, parent) in new[] { ("Right", 0.5f, null), ("Right too", 0.25f, cave.Transform), ("Wrong", 0.5f, cave.Transform) })
            new SceneObject(name, parent, active: false) { Transform = { LocalScale = new Vector3(size) } }.AddComponent<SecretCollectible>();
        var search = new SceneObject("Search").AddComponent<FindSecretCollectibleScales>(static s => s.run = true);
        _host.RunFrames(3);

        Assert.False(search.run);
        Assert.Equal(2, log.Errors.Count);
        Assert.StartsWith("FOUND DIFFEREN! Wrong", log.Errors[0]);
        Assert.Equal($"/Cave/Wrong where scale is: {Vector3.One}", log.Errors[1].TrimEnd());
    }

    [Fact]
    public void Things_that_are_moved_together_go_each_its_own_way()
    {
        var group = new SceneObject("group").Transform;
        (group.LocalPosition, group.LocalScale, group.LocalRotation) = (new Vector3(5, 0, 0), new Vector3(2), Rotations.Euler(0, 90, 0));
        var (straight, tilted) = (new SceneObject("straight"), new SceneObject("tilted", group));
        tilted.Transform.LocalRotation = Rotations.Euler(-90, 0, 0);
        var tool = new SceneObject("tool").AddComponent<AdjustPrefabPosition>();
        (tool.gameObjects, tool.PositionOffset, tool.RotationOffset) = ([straight, tilted], new Vector3(0, 0, 3), new Vector3(0, 90, 0));

        // Each call moves an object 3 m along its own forward and then turns it by 90°. The
        // straight one goes to (0, 0, 3), turns to face +X, goes on to (3, 0, 3) and ends facing
        // -Z. The group's scale of 2 must not stretch the steps of the tilted one.
        tool.SetNewPosition();
        tool.SetNewPosition();

        AssertNear(new Vector3(3, 0, 3), straight.Transform.Position);
        AssertNear(-Vector3.UnitZ, straight.Transform.Forward);
        // Its forward is up, and from there it turns to its own right, which is away from the world's forward.
        AssertNear(new Vector3(5, 3, -3), tilted.Transform.Position);
        AssertNear(-Vector3.UnitY, tilted.Transform.Forward);

        static void AssertNear(Vector3 expected, Vector3 actual) => Assert.True(Vector3.Distance(expected, actual) < 0.001f, $"{expected} expected, but was {actual}");
    }
}
