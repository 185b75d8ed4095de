namespace Brackenride;

/// <summary>
/// One level turn of a curved level. Its first child marks where the turn begins and, if there are more, the last one where it ends;
/// its heading comes from the way that leads there.
/// </summary>
public sealed class Curve : Component
{
    const int MostPoints = 1000;

    public float CurveRadius = 30;

    /// <summary>Degrees; positive turns left.</summary>
    public float CurveAngle = 45;

    public float Radius => CurveRadius;

    public float Angle => CurveAngle;

    public float Length { get; private set; }

    public Vector3 StartPosition { get; private set; }

    public Vector3 EndPosition { get; private set; }

    public Vector3 StartDirection { get; private set; }

    public Vector3 EndDirection { get; private set; }

    public Vector3[] PathPoints { get; private set; } = [];

    public bool IsCreated { get; private set; }

    /// <summary>Lays the turn's points, those of all turns before it included. During play it does so only when forced.</summary>
    public void CreatePathPoints(bool forceCreate)
    {
        if (!forceCreate && Host.Current is not null) return;
        if (Transform.ChildCount == 0) throw new InvalidOperationException($"Curve '{Name}' needs a child that marks its start.");

        IsCreated = true;
        StartPosition = Transform.GetChild(0).Position;
        EndPosition = Transform.GetChild(Transform.ChildCount - 1).Position;

        var count = Math.Min((int)(CurveRadius * 0.4f * MathF.Abs(CurveAngle)), MostPoints);
        if (count < 2) throw new InvalidOperationException($"Curve '{Name}' is too short: radius {CurveRadius}, angle {CurveAngle}.");

        var before = GetPreviousPathPoint();
        StartDirection = (StartPosition - before.Position).Flat().Normalised();
        // A turn that begins right where the last one ends goes on as that one did.
        if (StartDirection == Vector3.Zero) StartDirection = before.Direction.Flat().Normalised();

        var toCenter = StartDirection.Turned(CurveAngle >= 0 ? -90 : 90, Vector3.UnitY) * CurveRadius;
        var center = StartPosition + toCenter;
        PathPoints = new Vector3[count];
        Length = 0;
        for (var i = 0; i < count; i++)
        {
            PathPoints[i] = center - toCenter.Turned(-CurveAngle * i / count, Vector3.UnitY);
            if (i > 0) Length += Vector3.Distance(PathPoints[i - 1], PathPoints[i]);
        }

        if (Transform.ChildCount == 1) EndPosition = PathPoints[^1];
        else StartDirection = GetTangent(0);
        EndDirection = GetTangent(count - 1);
    }

    /// <summary>Where the way to this turn comes from: the end of the turn before it, or the start spot.</summary>
    public PositionData GetPreviousPathPoint()
    {
        var start = Scenes.FindFirst<StartSpot>() ?? throw new InvalidOperationException("A curve needs a start spot to come from.");
        var curves = Helpers.GetAllInSameLevel<Curve>(start);
        var index = curves.IndexOf(this);
        if (index <= 0) return new PositionData(start.Transform.Position, start.Transform.Forward);

        var previous = curves[index - 1];
        previous.CreatePathPoints(forceCreate: true);
        return new PositionData(previous.EndPosition, previous.EndDirection);
    }

    /// <summary>The direction from a point to the next; the last point has that of the one before.</summary>
    public Vector3 GetTangent(int index)
    {
        var from = Math.Min(index, PathPoints.Length - 2);
        return (PathPoints[from + 1] - PathPoints[from]).Normalised();
    }

    public readonly record struct PositionData(Vector3 Position, Vector3 Direction);
}
