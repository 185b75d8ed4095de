namespace Brackenride;

// For those who make levels: a road whose heights are set by hand.
public sealed partial class Road
{
    const string HeightPoints = "ManualHeightControlPoints";

    readonly List<(Transform Point, float Share)> _heights = [];

    /// <summary>Metres from one height point to the next, at the least.</summary>
    public float ControlPointsGap = 60;

    /// <summary>The road goes up and down as its height points say. A stored one has none, and keeps the heights that it got from them.</summary>
    public bool UseManualHeightControlPoints;

    /// <summary>Lays height points along the road, or takes them away again. Lift or lower them, then <see cref="Refresh"/> the road.</summary>
    public void SetHeightManually()
    {
        UseManualHeightControlPoints = !UseManualHeightControlPoints;
        Transform.Find(HeightPoints)?.SceneObject.DestroyNow();
        _heights.Clear();
        if (!UseManualHeightControlPoints) return;

        var parent = new SceneObject(HeightPoints, Transform) { Transform = { Position = Shift, Rotation = Quaternion.Identity } }.Transform;
        for (var i = 0; i + 1 < RoadPoints.Count; i += 2)
        {
            var middle = (RoadPoints[i] + RoadPoints[i + 1]) / 2;
            if (_heights.Count > 0 && Vector3.Distance(middle, _heights[^1].Point.LocalPosition) <= ControlPointsGap) continue;
            _heights.Add((new SceneObject("Height", parent) { Transform = { LocalPosition = middle } }.Transform, ShareAt(i)));
        }
    }

    /// <summary>The height that the points give to the road at a share of its length.</summary>
    public float GetEasedY(float t)
    {
        if (_heights.Count == 0)
        {
            Log.Error("Control points and positions lists are invalid or mismatched!");
            return 0;
        }
        var next = _heights.FindIndex(h => h.Share >= t);
        if (next <= 0) return _heights[next < 0 ? ^1 : 0].Point.LocalPosition.Y;
        var (from, to) = (_heights[next - 1], _heights[next]);
        return EasingFunction.EaseInOutQuad(from.Point.LocalPosition.Y, to.Point.LocalPosition.Y, Helpers.InverseLerpUnclamped(from.Share, to.Share, t));
    }

    void TakeManualHeights()
    {
        _heights.RemoveAll(static h => !h.Point.Exists());
        if (!UseManualHeightControlPoints || _heights.Count == 0) return;
        for (var i = 0; i < RoadPoints.Count; i++) RoadPoints[i] = RoadPoints[i] with { Y = GetEasedY(ShareAt(i)) };
    }

    /// <summary>Both points of a pair have the same.</summary>
    float ShareAt(int point) => point / 2 / (RoadPoints.Count / 2 - 1f);
}
