/*
 * Checks that AdjustPrefabPosition moves each object along its own axes and then turns it,
 * whatever its parent's position, rotation or scale. One object stands free, the other hangs under
 * a moved, turned and doubled group.
 */
namespace Brackenride.Tests;

public sealed class MovedTogetherTests
{
    [Fact]
    public void Things_that_are_moved_together_go_each_its_own_way()
    {
        using var host = new HeadlessHost();
        var group = new SceneObject("group").Transform;
        (group.LocalPosition, group.LocalScale, group.LocalRotation) = (new Vector3(5, 0, 0), new Vector3(2), Rotations.Euler(0, 90, 0));
        var (straight, tilted) = (new SceneObject("straight"), new SceneObject("tilted", group));
        tilted.Transform.LocalRotation = Rotations.Euler(-90, 0, 0);
        var tool = new SceneObject("tool").AddComponent<AdjustPrefabPosition>();
        (tool.gameObjects, tool.PositionOffset, tool.RotationOffset) = ([straight, tilted], new Vector3(0, 0, 3), new Vector3(0, 90, 0));

        tool.SetNewPosition();
        // The second step shows the order: straight goes to (0, 0, 3), turns to face +X and so
        // ends at (3, 0, 3). Turning first would have led to (3, 0, -3).
        tool.SetNewPosition();

        AssertNear(new Vector3(3, 0, 3), straight.Transform.Position);
        AssertNear(-Vector3.UnitZ, straight.Transform.Forward);
        // Its forward is up, and from there it turns to its own right, which is away from the world's forward.
        AssertNear(new Vector3(5, 3, -3), tilted.Transform.Position);
        AssertNear(-Vector3.UnitY, tilted.Transform.Forward);

        static void AssertNear(Vector3 expected, Vector3 actual) => Assert.True(Vector3.Distance(expected, actual) < 0.001f, $"{expected} expected, but was {actual}");
    }
}
