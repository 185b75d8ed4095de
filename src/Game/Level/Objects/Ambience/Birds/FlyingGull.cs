namespace Brackenride;

/// <summary>Flies round and round through a ring of places: birds, balloons, whatever drifts over a level.</summary>
public sealed class FlyingGull : Component
{
    const float LeastDistance = 0.001f, ShortestSegment = 0.01f, LookAhead = 0.01f;

    /// <summary>m/s.</summary>
    public float Speed = 5;

    /// <summary>Its children are the places, in the order in which it comes by.</summary>
    public Transform PathParent = null!;

    Vector3[] controlPoints = [];
    float t;
    int currentSegment;
    Vector3 _middle;
    float _reach;

    protected override void OnStart()
    {
        controlPoints = new Vector3[PathParent.ChildCount];
        for (var i = 0; i < controlPoints.Length; i++) controlPoints[i] = PathParent.GetChild(i).Position;
        foreach (var marker in PathParent.SceneObject.GetComponentsInChildren<MeshRenderer>()) marker.Enabled = false;
        Enabled = controlPoints.Length > 0;
        foreach (var point in controlPoints) _middle += point / controlPoints.Length;
        // The curve swings out a little, and what flies has a size.
        foreach (var point in controlPoints) _reach = MathF.Max(_reach, Vector3.Distance(point, _middle) * 1.2f + 12);
    }

    protected override void OnUpdate()
    {
        // Nobody can tell how far it would have come.
        if (!Camera.IsInPicture(_middle, _reach)) return;

        var distance = Vector3.Distance(At(currentSegment), At(currentSegment + 1));
        t += Speed * Time.Delta / (distance < LeastDistance ? ShortestSegment : distance);
        if (t >= 1) (t, currentSegment) = (0, (currentSegment + 1) % controlPoints.Length);

        var position = Curve(t);
        var heading = (Curve(t + LookAhead) - position).Normalised();
        // It is modelled with its beak to the back.
        Transform.SetPose(position, heading == Vector3.Zero ? Transform.Rotation : Rotations.Look(-heading, Vector3.UnitY));
    }

    Vector3 At(int index) => controlPoints[(index + controlPoints.Length) % controlPoints.Length];

    /// <summary>A Catmull-Rom curve: it goes through every place.</summary>
    Vector3 Curve(float share)
    {
        var (before, from, to, after) = (At(currentSegment - 1), At(currentSegment), At(currentSegment + 1), At(currentSegment + 2));
        return 0.5f * (2 * from + (to - before) * share + (2 * before - 5 * from + 4 * to - after) * (share * share)
            + (3 * from - before - 3 * to + after) * (share * share * share));
    }
}
