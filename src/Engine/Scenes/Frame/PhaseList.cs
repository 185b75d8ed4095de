/*
 * Calls one hook on its components, kept sorted by run order and then instance id. While Run walks
 * the entries none may shift, so additions wait in _joining and removals only blank their entry;
 * both are settled after the walk.
 */
namespace Brackenride.Engine;

/// <summary>The components that take part in one phase of a frame, in run order, then in order of creation. It may change while it runs.</summary>
sealed class PhaseList(string hook, Action<Component> call)
{
    readonly List<Entry> _entries = [];
    readonly List<Component> _joining = [];
    bool _isRunning;
    bool _hasHoles;

    /// <summary>
    /// Order and Id are held here so that a blanked entry can still be compared in the binary
    /// search.
    /// </summary>
    struct Entry
    {
        public int Order;
        public int Id;
        public Component? Component;
    }

    public void Add(Component component)
    {
        if (_isRunning) _joining.Add(component);
        else Insert(component);
    }

    public void Remove(Component component)
    {
        // Whatever joined during this run has no live entry yet, so dropping it here is enough.
        if (_joining.Remove(component)) return;
        var index = Find(component);
        // Find gives a place even for a component that is absent, hence the check of bounds and
        // id.
        if (index >= _entries.Count || _entries[index].Id != component.InstanceId) return;
        if (_isRunning)
        {
            _entries[index] = _entries[index] with { Component = null };
            _hasHoles = true;
        }
        else _entries.RemoveAt(index);
    }

    public void Run()
    {
        _isRunning = true;
        for (var i = 0; i < _entries.Count; i++)
        {
            // Blanked entries fail this pattern too, so a component removed by an earlier one is
            // not called.
            if (_entries[i].Component is not { HasStarted: true, HasFailed: false } component) continue;
            try { call(component); }
            catch (Exception error) { Log.Exception(error, $"{component.GetType().Name}.{hook} of '{component.Name}' failed"); }
        }
        _isRunning = false;

        if (_hasHoles) _entries.RemoveAll(static e => e.Component is null);
        _hasHoles = false;
        foreach (var component in _joining) Insert(component);
        _joining.Clear();
    }

    public void Clear()
    {
        _entries.Clear();
        _joining.Clear();
        _isRunning = _hasHoles = false;
    }

    void Insert(Component component)
    {
        var index = Find(component);
        _entries.Insert(index, new Entry { Order = component.Callbacks.Order, Id = component.InstanceId, Component = component });
    }

    int Find(Component component)
    {
        // Finds the first entry not before the component. With (order, id) entries (0,3), (0,7),
        // (5,2), a component (0,5) narrows 0..3 to 0..1, then returns 1.
        int low = 0, high = _entries.Count;
        while (low < high)
        {
            var middle = (low + high) / 2;
            var entry = _entries[middle];
            var isBefore = entry.Order != component.Callbacks.Order ? entry.Order < component.Callbacks.Order : entry.Id < component.InstanceId;
            if (isBefore) low = middle + 1;
            else high = middle;
        }
        return low;
    }
}
