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
    const int TrianglesPerFrame = 40_000, TrianglesInHaste = 90_000;

    PictureTarget _map = PictureTarget.ForShadows(size), _nextMap = PictureTarget.ForShadows(size);
    SunView _nextView;
    (Vector3 Center, Vector3 Sun, int Version) _aim, _shown;
    int _drawn;
    bool _isDrawing, _fillsShown, _isShownHalf;

    public DrawList Casters { get; } = new();

    public SunView View { get; private set; }

    public PictureTarget Map => _map;

    /// <summary>What the next map will hold.</summary>
    public SunView NextView => _nextView;

    /// <summary>Whether the next picture waits for a whole map, as one does that is taken only once.</summary>
    public bool IsAwaited { get; set; }

    /// <summary>Makes the next picture begin a new map.</summary>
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
        (_isDrawing, _fillsShown) = (true, false);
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
        // After a leap to another place or time of day the old map is of no use. The new one is seen while it fills, what is near first.
        if (_drawn == 0 && (_aim.Sun != _shown.Sun || Vector3.Distance(_aim.Center, _shown.Center) > Step * 2))
        {
            ShowNext();
            _fillsShown = _isShownHalf = true;
        }
        var pace = IsAwaited ? int.MaxValue : _isShownHalf ? TrianglesInHaste : TrianglesPerFrame;
        _drawn = drawing.Draw(_fillsShown ? _map : _nextMap, _nextView, Casters, _drawn, pace);
        if (_drawn < Casters.Count) return;
        if (!_fillsShown) ShowNext();
        _isDrawing = _isShownHalf = false;
    }

    void ShowNext()
    {
        (_map, _nextMap) = (_nextMap, _map);
        (View, _shown) = (_nextView, _aim);
    }
}
