namespace Brackenride;

/// <summary>Goes along the level's path for whoever dresses the level.</summary>
sealed class PathWalk
{
    readonly LevelPath _path = LevelPath.Instance ?? throw new InvalidOperationException("There is no level whose path could be followed.");
    int _index;

    public PathWalk()
    {
        if (!_path.IsInitialized) _path.InitializePath();
    }

    /// <summary>Metres from the start to the goal.</summary>
    public float Length => _path.PathLength;

    /// <summary>A place on the path, and the turn that makes an object look along it there.</summary>
    /// <param name="metres">From the start. Before it and beyond the goal the path runs straight on.</param>
    public (Vector3 Place, Quaternion Heading) At(float metres)
    {
        var place = _path.GetPathPosition(metres / Length, ref _index);
        return (place.Position, Rotations.Euler(0, _path.IsCurvedLevel ? place.Angle : _path.GetLevelAngle, 0));
    }
}
