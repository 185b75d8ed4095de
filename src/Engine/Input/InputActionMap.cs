namespace Brackenride.Engine;

/// <summary>The actions of one situation: riding, or moving through menus.</summary>
public sealed class InputActionMap
{
    public string Name { get; init; } = "";

    public List<InputAction> Actions { get; init; } = [];

    /// <summary>In the document's order; the parts of a composite follow it directly.</summary>
    public List<InputBinding> Bindings { get; init; } = [];

    public bool IsEnabled => Actions.Exists(static a => a.IsEnabled);

    public InputAction Find(string name) =>
        Actions.Find(a => a.Name == name) ?? throw new KeyNotFoundException($"The action map '{Name}' has no action '{name}'.");

    public void Enable() => Actions.ForEach(static a => a.Enable());

    public void Disable() => Actions.ForEach(static a => a.Disable());
}
