namespace Brackenride.Engine;

/// <summary>Toggles of which one is on: switching on another switches it off.</summary>
public sealed class ToggleGroup : Component
{
    readonly List<Toggle> _toggles = [];

    /// <summary>Whether the one that is on can be switched off by a click.</summary>
    public bool AllowsNone { get; set; }

    public Toggle? On
    {
        get
        {
            foreach (var toggle in _toggles)
                if (toggle is { IsDestroyed: false, IsOn: true }) return toggle;
            return null;
        }
    }

    public void Add(Toggle toggle)
    {
        toggle.Group = this;
        _toggles.Add(toggle);
        if (toggle.IsOn) SwitchOffOthers(toggle);
    }

    internal void SwitchOffOthers(Toggle on)
    {
        _toggles.RemoveAll(static t => t.IsDestroyed);
        for (var i = 0; i < _toggles.Count; i++)
            if (_toggles[i] != on) _toggles[i].IsOn = false;
    }
}
