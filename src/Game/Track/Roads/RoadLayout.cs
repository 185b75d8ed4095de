/*
 * Samples a path into a flat list in which each even index is a left edge and the next index its
 * right edge, the order that RoadBuild reads. Along lays the pairs first, and FollowGround then
 * replaces only their heights, with HeightAt probing below each point.
 */
namespace Brackenride;

/// <summary>Finds the edges of a road along a path, and puts them on the ground.</summary>
static class RoadLayout
{
    const float RayHeight = 500;

    public static List<Vector3> Along(PiecePath path, Vector3 right, Road.RoadParameters road, float spacing)
    {
        var points = new List<Vector3>();
        AddPair(path.StartPosition, right);
        var count = path.TotalLength / spacing;
        // A length of 10 at spacing 2 gives count 5 and the shares 0.25, 0.5, 0.75 and 1 after the
        // start. A path no longer than the spacing yields the first pair alone, which Road.Create
        // rejects.
        for (var i = 1; i < count; i++)
        {
            var place = path.GetPathPosition(i / (count - 1));
            AddPair(place.Position, Vector3.UnitZ.Turned(place.Angle + 90, Vector3.UnitY));
        }
        if (road.RaycastToGround) FollowGround(points, road);
        return points;

        void AddPair(Vector3 middle, Vector3 across)
        {
            points.Add(middle - across * (road.Width / 2));
            points.Add(middle + across * (road.Width / 2));
        }
    }

    static void FollowGround(List<Vector3> points, Road.RoadParameters road)
    {
        var (land, heights) = (new LevelGround(), new float[points.Count / 2]);
        // The higher edge counts for both, which keeps the road level across. All heights are
        // gathered before any point changes, so smoothing works on raw values.
        for (var i = 0; i < heights.Length; i++) heights[i] = Math.Max(HeightAt(points[2 * i], road, land), HeightAt(points[2 * i + 1], road, land));
        for (var i = 0; i < heights.Length; i++)
        {
            // The window is cut off at the road's ends and must not be negative. Heights 1, 4, 1
            // with a window of 1 become 4, 4, 4 by maximum and 2.5, 2, 2.5 by mean.
            var near = heights.AsSpan(Math.Max(0, i - road.SmoothingWindow)..Math.Min(heights.Length, i + road.SmoothingWindow + 1));
            var (sum, most) = (0f, float.NegativeInfinity);
            foreach (var height in near) (sum, most) = (sum + height, Math.Max(most, height));
            var level = road.RaycastSmoothingType switch
            {
                Road.RaycastSmoothing.UseMaxValue => most,
                Road.RaycastSmoothing.Smooth => sum / near.Length,
                _ => heights[i],
            };
            points[2 * i] = points[2 * i] with { Y = level };
            points[2 * i + 1] = points[2 * i + 1] with { Y = level };
        }
    }

    /// <summary>Where there is no ground the road keeps its height.</summary>
    static float HeightAt(Vector3 point, Road.RoadParameters road, LevelGround land)
    {
        var (from, length) = (point + Vector3.UnitY * RayHeight, 2 * RayHeight);
        while (length > 0 && PhysicsWorld.Raycast(from, -Vector3.UnitY, length, out var hit))
        {
            if (!road.RaycastOnlyTerrain || hit.SceneObject.Tag == "terrain") return hit.Point.Y + road.AboveGroundAmount;
            const float step = 0.01f;
            // Starts again just below what was hit, or the ray could meet the same surface again.
            from = hit.Point - Vector3.UnitY * step;
            length -= hit.Distance + step;
        }
        return land.FindCountry(point, out var country) ? country.Point.Y + road.AboveGroundAmount : point.Y;
    }
}
