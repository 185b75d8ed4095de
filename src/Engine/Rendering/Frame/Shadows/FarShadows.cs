namespace Brackenride.Engine;

/// <summary>
/// The coarse shadows of all that stands still. When the picture has moved on, the map of the next stretch is drawn beside the one in use,
/// a part of it each frame, so that no frame has to draw the whole country twice.
/// </summary>
sealed class FarShadows(ShadowDrawing drawing, int size)
{
    /// <summary>Metres by which the picture moves on before there is a new map.</summary>
    const float Step = 16;
    const float Width = 130, Depth = 320;
    const int TrianglesPerFrame = 40_000;

    PictureTarget _map = PictureTarget.ForShadows(size), _nextMap = PictureTarget.ForShadows(size);
    SunView _nextView;
    (Vector3 Center, Vector3 Sun, int Version) _aim, _shown;
    int _drawn;
    bool _isDrawing;

    public DrawList Casters { get; } = new();

    public SunView View { get; private set; }

    public PictureTarget Map => _map;

    /// <summary>What the next map will hold.</summary>
    public SunView NextView => _nextView;

    /// <summary>Makes the next picture wait for a whole new map.</summary>
    public void Forget() => _aim = _shown = default;

    /// <summary>Follows the picture; answers whether the casters have to be listed anew.</summary>
    public bool Aim(in View view, Vector3 sun)
    {
        var ahead = (view.Forward with { Y = 0 }).Normalised();
        var center = view.Eye + ahead * 42;
        center = new Vector3(MathF.Round(center.X / Step), 0, MathF.Round(center.Z / Step)) * Step;
        var aim = (center, sun, StaticBatch.Version);
        if (aim == _aim) return false;
        _aim = aim;
        _nextView = new SunView(sun, center, Width, Depth, size);
        Casters.Clear();
        _drawn = 0;
        _isDrawing = true;
        return true;
    }

    public void Free()
    {
        _map.Free();
        _nextMap.Free();
    }

    public void Draw()
    {
        if (!_isDrawing) return;
        // Another place or another time of day can't wait.
        var isUrgent = _aim.Sun != _shown.Sun || Vector3.Distance(_aim.Center, _shown.Center) > Step * 2;
        _drawn = drawing.Draw(_nextMap, _nextView, Casters, _drawn, isUrgent ? int.MaxValue : TrianglesPerFrame);
        if (_drawn < Casters.Count) return;
        (_map, _nextMap) = (_nextMap, _map);
        (View, _shown, _isDrawing) = (_nextView, _aim, false);
    }
}
