/*
 * Checks which position a moving body shows between physics steps, with and without a window. Each
 * test creates its host first, then the runner, and then drives the frames. At 144 frames a second
 * against steps of 0.02 s there are nearly three frames to a step, so steps and frames see
 * different places. Watcher notes both: the true place in OnPhysicsStep and the shown one in
 * OnUpdate.
 */
namespace Brackenride.Engine.Tests;

public sealed class InterpolationTests
{
    sealed class Screen : Host
    {
        public override bool HasWindow => true;
    }

    sealed class Watcher : Component
    {
        public List<float> Shown { get; } = [];

        public List<float> True { get; } = [];

        protected internal override void OnPhysicsStep() => True.Add(Transform.Position.Z);

        protected internal override void OnUpdate() => Shown.Add(Transform.Position.Z);
    }

    static Rigidbody Runner(float speed)
    {
        var runner = new SceneObject("runner");
        runner.AddComponent<SphereCollider>();
        return runner.AddComponent<Rigidbody>(b => (b.UseGravity, b.Interpolate, b.Velocity) = (false, true, new Vector3(0, 0, speed)));
    }

    [Fact]
    public void A_body_glides_evenly_over_the_screen_while_steps_and_game_see_its_true_place()
    {
        using var screen = new Screen();
        var runner = Runner(10);
        var watcher = runner.SceneObject.AddComponent<Watcher>();

        for (var i = 0; i < 144; i++) FrameLoop.RunFrame(1 / 144f, draw: false);

        // Each frame has to advance by 10 / 144 = 0.069, although the body itself jumps by 0.2 in
        // each step.
        for (var i = 10; i < watcher.Shown.Count; i++) Assert.Equal(10 / 144f, watcher.Shown[i] - watcher.Shown[i - 1], 1e-3f);
        for (var i = 1; i < watcher.True.Count; i++) Assert.Equal(0.2f, watcher.True[i] - watcher.True[i - 1], 1e-4f);

        // Blending from the old place near 10 would show values far below 500. Six frames at speed
        // 10 add only 0.42.
        runner.Teleport(new Vector3(0, 0, 500), Quaternion.Identity);
        for (var i = 0; i < 6; i++) FrameLoop.RunFrame(1 / 144f, draw: false);
        Assert.All(watcher.Shown.TakeLast(6), z => Assert.InRange(z, 500, 501));
    }

    [Fact]
    public void A_body_that_is_taken_off_its_holder_after_a_step_stays_where_it_is()
    {
        using var screen = new Screen();
        var holder = new SceneObject("holder");
        holder.Transform.Position = new Vector3(0, 0, 100);
        var runner = Runner(10);
        // The runner keeps its local pose, so it starts at z = 100 in the world. Both loops
        // together move it 10 * 40 / 144 = 2.8. A local place mistaken for a world one would show
        // up near 0.
        runner.Transform.SetParent(holder.Transform, keepWorldPose: false);
        for (var i = 0; i < 20; i++) FrameLoop.RunFrame(1 / 144f, draw: false);
        FrameLoop.Add(FramePhase.Solver, Release);

        for (var i = 0; i < 20; i++)
        {
            FrameLoop.RunFrame(1 / 144f, draw: false);
            Assert.InRange(runner.Transform.Position.Z, 100, 104);
        }

        void Release() => runner.Transform.SetParent(null);
    }

    [Fact]
    public void Without_a_window_the_game_sees_each_step_as_it_is()
    {
        using var host = new HeadlessHost();
        var runner = Runner(10);

        host.RunFrames(10);

        // Ten steps of 0.2 make 2, with no lag although Interpolate is on.
        Assert.Equal(2, runner.Transform.Position.Z, 1e-5f);
    }
}
