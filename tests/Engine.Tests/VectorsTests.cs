/*
 * Follows a goal with Vectors.SmoothDamp at a short and a long frame, and expects nearly the same
 * path from both.
 */
namespace Brackenride.Engine.Tests;

public sealed class VectorsTests
{
    [Theory]
    [InlineData(1 / 144f)]
    [InlineData(1 / 15f)]
    public void Smooth_following_arrives_without_swinging_past_and_at_any_frame_rate(float frame)
    {
        Vector2 at = default, velocity = default, goal = new(10, -4);
        var halfWay = 0f;
        for (var time = 0f; time < 4; time += frame)
        {
            // Keeps the last time before the middle, so the result may be early by up to one
            // frame, which the tolerance of 0.08 covers.
            if (at.X < 5) halfWay = time;
            at = Vectors.SmoothDamp(at, goal, ref velocity, time: 0.5f, frame);
            Assert.InRange(at.X, 0, 10.0001f);
        }

        Assert.Equal(0.42f, halfWay, 0.08f);
        Assert.True(Vector2.Distance(at, goal) < 0.01f);
    }
}
