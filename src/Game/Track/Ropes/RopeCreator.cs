namespace Brackenride;

/// <summary>Hangs a rope between two anchors while a level is made: as a line, and if wanted so firm that a bike can ride on it.</summary>
public sealed class RopeCreator : Component
{
    const int ColliderSamples = 999;
    const float LeastColliderLength = 0.5f;

    public Transform StartTransform = null!, EndTransform = null!;

    /// <summary>Holds the colliders.</summary>
    public Transform ColliderTransform = null!;

    /// <summary>The two that the rope hangs down to, though it doesn't reach them.</summary>
    public Transform[] AdditionalControlPoints = [];

    public Material? Material;

    /// <summary>Metres: how thick it is.</summary>
    public float Width = 0.4f;

    /// <summary>By which the inner points hang down, for each metre between the anchors.</summary>
    public float HangAmount = 0.5f;

    /// <summary>Points a metre.</summary>
    public float RopeAccuracy = 1;

    public bool AddCollider;

    /// <summary>Leaves the inner points where the designer has put them.</summary>
    public bool ChangeControlPointsManually;

    public List<Vector3> ControlPoints =>
        [StartTransform.Position, AdditionalControlPoints[0].Position, AdditionalControlPoints[1].Position, EndTransform.Position];

    public void SetControlPoints()
    {
        if (ChangeControlPointsManually) return;

        var (start, end) = (StartTransform.Position, EndTransform.Position);
        var run = (end - start).Flat().Length();
        if (run < 1) Log.Error($"fuu fuu: the anchors of rope '{Name}' are less than a metre apart.");
        // The higher end draws its point towards itself.
        var slope = run > 0 ? (start.Y - end.Y) / run : 0;
        Place(0, 0.05f + 0.3f * (0.5f - slope).Clamp01());
        Place(1, 0.95f - 0.3f * (0.5f + slope).Clamp01());

        void Place(int point, float share) => AdditionalControlPoints[point].Position = Vector3.Lerp(start, end, share) - Vector3.UnitY * (run * HangAmount);
    }

    public void SetLineRenderer()
    {
        var controls = ControlPoints;
        var count = RopeAccuracy * Vector3.Distance(controls[0], controls[^1]) * (MathF.Abs(HangAmount) + 1);
        var points = new Vector3[Math.Max(2, (int)MathF.Ceiling(count))];
        for (var i = 0; i < points.Length; i++) points[i] = Bezier.GetPoint(controls, i / (points.Length - 1f));

        var line = SceneObject.GetOrAddComponent<LineRenderer>();
        (line.StartWidth, line.EndWidth, line.Material) = (Width, Width, Material);
        line.SetPoints(points);
    }

    public void AddColliders()
    {
        DestroyColliders();
        if (!AddCollider) return;

        var controls = ControlPoints;
        var before = controls[0];
        for (var i = 1; i <= ColliderSamples; i++)
        {
            var point = Bezier.GetPoint(controls, i / (float)ColliderSamples);
            var way = point - before;
            if (way.Length() < LeastColliderLength && i < ColliderSamples) continue;

            var box = new SceneObject("kollideri", ColliderTransform);
            box.Transform.SetPose((before + point) / 2, Rotations.Look(way, Vector3.UnitY));
            box.AddComponent<BoxCollider>(c => c.Size = new Vector3(Width, Width, way.Length()));
            before = point;
        }
    }

    public void DestroyColliders() => ColliderTransform.DestroyAllChildrenImmediate();
}
