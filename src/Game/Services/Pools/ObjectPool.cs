using Brackenride;

namespace TF_Library.Common;

/// <summary>Copies of one template that are handed out and taken back. What shows them is up to their owner.</summary>
public sealed class ObjectPool(Template template, Transform spawnerTrans)
{
    readonly List<SceneObject> _listCurrent = [], _listAvailable = [];

    /// <summary>Hears of each object that was taken back.</summary>
    public Action<SceneObject>? OnObjRemoved { get; set; }

    public IReadOnlyList<SceneObject> ListCurrent => _listCurrent;

    public IReadOnlyList<SceneObject> ListAvailable => _listAvailable;

    public SceneObject GetObjInPool()
    {
        if (_listAvailable.Count == 0) InitantiateObj();
        var found = _listAvailable[0];
        _listAvailable.RemoveAt(0);
        _listCurrent.Add(found);
        return found;
    }

    public void InitantiateObj() => _listAvailable.Add(template.Instantiate(spawnerTrans));

    public void RemoveObj(SceneObject obj)
    {
        if (!_listCurrent.Remove(obj)) return;
        _listAvailable.Add(obj);
        obj.Transform.SetParent(spawnerTrans);
        OnObjRemoved?.Invoke(obj);
    }

    public void RemoveAllCurrentObj()
    {
        while (_listCurrent.Count > 0) RemoveObj(_listCurrent[0]);
    }

    public void DestroyListAvailable()
    {
        _listAvailable.ForEach(static o => o.Destroy());
        _listAvailable.Clear();
    }
}
