/*
 * Moves an object frame by frame and reads the trail from the line renderer beside it, whose
 * points run from newest to oldest.
 */
namespace Brackenride.Engine.Tests;

public sealed class TrailTests
{
    [Fact]
    public void A_trail_follows_its_object_forgets_what_is_long_ago_and_starts_anew_when_cleared()
    {
        using var host = new HeadlessHost();
        var bullet = new SceneObject("bullet");
        var trail = bullet.AddComponent<TrailRenderer>(t => (t.Seconds, t.Step) = (0.2f, 0.5f));
        var line = bullet.GetComponent<LineRenderer>()!;
        for (var i = 0; i < 40; i++)
        {
            bullet.Transform.Position += new Vector3(0, 0, 0.25f);
            host.RunFrame();
        }

        // 40 moves of 0.25 end at 10. The 0.2 seconds kept are ten frames, or 2.5 metres, so the
        // tail lies near 7.5.
        Assert.Equal(10, line.Points[0].Z, 1e-4f);
        Assert.InRange(line.Points[^1].Z, 7, 8);
        for (var i = 1; i < line.PointCount; i++) Assert.InRange(line.Points[i - 1].Z - line.Points[i].Z, 0, 0.51f);

        bullet.Transform.Position = new Vector3(50, 0, 0);
        // Cleared after the jump, so no line is drawn from the old place to the new.
        trail.Clear();
        host.RunFrame();

        Assert.All(line.Points.ToArray(), point => Assert.Equal(50, point.X));
    }
}
