namespace Brackenride;

/// <summary>Copies of one effect that are shown in turn. There are only as many as were needed within a second.</summary>
sealed class EffectStock
{
    const float Rush = 1;

    readonly Template _template;
    readonly Transform _holder;
    readonly List<SceneObject> _copies = [];
    readonly int _most;
    float _lastTimeUsed;
    int _current;

    public EffectStock(Transform parent, string name, Template template, int most = 10)
    {
        _template = template;
        _most = most;
        _holder = new SceneObject(name, parent).Transform;
        AddCopy();
    }

    /// <summary>A scale of 1 leaves the copy at the size that it had last.</summary>
    public void Show(Vector3 position, float scale)
    {
        var copy = Next();
        copy.SetActive(false);
        copy.Transform.Position = position;
        if (!scale.ApproximatelyEquals(1)) copy.Transform.LocalScale = new Vector3(scale);
        copy.SetActive(true);
    }

    SceneObject Next()
    {
        if (_copies.Count < _most)
        {
            if (Time.Now - _lastTimeUsed < Rush) AddCopy();
            _lastTimeUsed = Time.Now;
        }
        _current = (_current + 1) % _copies.Count;
        return _copies[_current];
    }

    void AddCopy() => _copies.Add(_template.Instantiate(_holder, active: false));
}
