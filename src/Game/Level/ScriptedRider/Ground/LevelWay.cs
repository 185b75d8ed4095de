namespace Brackenride;

/// <summary>The level unrolled: a scripted rider thinks in metres from the start, along all bends.</summary>
sealed class LevelWay(LevelPath path)
{
    readonly float _length = path.PathLength;
    int _nearPosition = path.CheckpointIndex;
    int _nearPlace = path.CheckpointIndex;

    /// <summary>A way for something that stands elsewhere than the bike: each keeps to its own part of a winding level.</summary>
    public LevelWay Beside(Vector3 position)
    {
        var near = path.IsCurvedLevel ? path.GetIndex(position) : 0;
        return new LevelWay(path) { _nearPosition = near, _nearPlace = near };
    }

    /// <summary>Less than nothing behind the start.</summary>
    public float PlaceOf(Vector3 position)
    {
        var beside = path.GetPathPosition(position, ref _nearPosition);
        return beside.Percentage01 * _length + Vector3.Dot((position - beside.Position).Flat(), Forward(beside.Angle));
    }

    /// <summary>The middle of the track at a place, at no particular height, and the way that the level goes there.</summary>
    public (Vector3 Point, Vector3 Forward) At(float place)
    {
        var found = path.GetPathPosition(place / _length, ref _nearPlace);
        return (found.Position, Forward(path.IsCurvedLevel ? found.Angle : path.GetLevelAngle));
    }

    static Vector3 Forward(float angle)
    {
        var (sin, cos) = MathF.SinCos(angle / Vectors.DegreesPerRadian);
        return new Vector3(sin, 0, cos);
    }
}
