/*
 * Builds a level by hand so that the path can be tested on known points: start, turns and goal
 * become children of one root, and the path is set up last, when they are all there.
 */
namespace Brackenride.Tests;

/// <summary>A level that is nothing but a way: start, turns and goal.</summary>
static class TestLevel
{
    /// <summary>Each turn begins at its first anchor.</summary>
    public static LevelPath Create(Vector3 start, Vector3 goal, params (float Radius, float Angle, Vector3[] Anchors)[] curves)
    {
        var root = new SceneObject("level").AddComponent<LevelMetaData>().Transform;
        new SceneObject("start", root) { Transform = { LocalPosition = start } }.AddComponent<StartSpot>();
        foreach (var (radius, angle, anchors) in curves)
        {
            var curve = new SceneObject("curve", root).AddComponent<Curve>(c => (c.CurveRadius, c.CurveAngle) = (radius, angle));
            // Anchors are placed in world coordinates, so callers don't have to reckon from the
            // curve they hang under.
            foreach (var anchor in anchors) new SceneObject("anchor", curve.Transform).Transform.Position = anchor;
        }
        new SceneObject("goal", root) { Transform = { LocalPosition = goal } }.AddComponent<Goal>();
        var path = new SceneObject("path", root).AddComponent<LevelPath>();
        path.InitializePath();
        return path;
    }
}
