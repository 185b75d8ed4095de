/*
 * Walks, jumps and zooms in the showroom by writing keys and wheel straight into InputSystem and
 * letting frames pass. Every test gets its own host and showroom from the constructor, whose
 * thirty frames let the visitor settle, and Dispose ends the host.
 */
namespace Brackenride.Tests;

public sealed class ShowroomTests : IDisposable
{
    readonly HeadlessHost _host = new();
    readonly PlayerMovement _visitor;

    public ShowroomTests()
    {
        Showroom.Build(new SceneObject("Camera").AddComponent<Camera>());
        _visitor = Scenes.FindFirst<PlayerMovement>()!;
        _host.RunFrames(30);
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_visitor_walks_to_the_wall_and_no_farther()
    {
        var wall = new SceneObject("Wall");
        // Raised by 1, the wall of height 2 begins at the visitor's feet. Its centre is 2 ahead
        // and it is 0.2 thick, so its near side is at 1.9, the farthest he may get.
        wall.Transform.SetPose(_visitor.Transform.Position + _visitor.Transform.Forward * 2 + Vector3.UnitY, _visitor.Transform.Rotation);
        wall.AddComponent<BoxCollider>(static c => c.Size = new Vector3(5, 2, 0.2f));
        var start = _visitor.Transform.Position;

        InputSystem.Keyboard!["w"] = 1;
        _host.RunFrames(100);

        Assert.InRange(Vector3.Distance(start, _visitor.Transform.Position), 1.4f, 1.9f);
        Assert.Equal(start.Y, _visitor.Transform.Position.Y, 0.01f);
    }

    [Fact]
    public void A_visitor_jumps_once_and_comes_down_again()
    {
        InputSystem.Keyboard!["space"] = 1;
        _host.RunFrame();
        // The speed that carries a jump 3 high under a gravity of 9.18, about 7.42. The tolerance
        // leaves room for the frame that has passed.
        Assert.Equal(MathF.Sqrt(2 * 9.18f * 3), _visitor.velocity.Y, 0.3f);

        InputSystem.Keyboard["space"] = 0;
        _host.RunFrames(50);
        Assert.False(_visitor.isGrounded);
        _host.RunFrames(100);
        Assert.True(_visitor.isGrounded);
    }

    [Fact]
    public void The_wheel_stops_at_the_nearest_and_farthest_places()
    {
        var camera = Scenes.FindFirst<CameraForcus>()!;
        InputSystem.Mouse!["scroll"] = 10;
        _host.RunFrames(100);
        Assert.Equal(camera.minDistance, camera.distance, 0.01f);

        InputSystem.Mouse["scroll"] = -10;
        _host.RunFrames(100);
        Assert.Equal(camera.maxDistance, camera.distance, 0.01f);
    }
}
