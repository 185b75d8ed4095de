namespace Brackenride.Engine;

/// <summary>Draws the way that its object has come, newest part first, with the <see cref="LineRenderer"/> beside it.</summary>
public sealed class TrailRenderer : Component
{
    readonly List<float> _born = [];
    LineRenderer? _line;

    /// <summary>For how long a place is remembered.</summary>
    public float Seconds { get; set; } = 0.5f;

    /// <summary>Metres from one corner of the line to the next.</summary>
    public float Step { get; set; } = 0.1f;

    LineRenderer Line => _line ??= SceneObject.GetOrAddComponent<LineRenderer>();

    /// <summary>For an object that is put elsewhere, which is no way that it has come.</summary>
    public void Clear()
    {
        _born.Clear();
        Line.PointCount = 0;
    }

    protected internal override void OnEnable() => Clear();

    protected internal override void OnDisable() => Clear();

    protected internal override void OnLateUpdate()
    {
        var line = Line;
        var oldest = Time.Now - Seconds;
        while (_born.Count > 1 && _born[^1] < oldest) _born.RemoveAt(_born.Count - 1);
        line.PointCount = _born.Count;

        // The first point is the object itself; the second one is where the line had its last corner.
        if (_born.Count < 2 || Vector3.Distance(line.Points[1], Transform.Position) >= Step)
        {
            _born.Insert(0, Time.Now);
            line.PointCount = _born.Count;
            for (var i = _born.Count - 1; i > 0; i--) line.SetPoint(i, line.Points[i - 1]);
        }
        _born[0] = Time.Now;
        line.SetPoint(0, Transform.Position);
    }
}
