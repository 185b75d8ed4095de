namespace Brackenride.Engine;

/// <summary>All actions of a game with the keys and buttons that work them, read from a JSON text.</summary>
public sealed class InputActionDocument
{
    public string Name { get; init; } = "";

    public List<InputActionMap> Maps { get; init; } = [];

    public List<InputControlScheme> ControlSchemes { get; init; } = [];

    /// <summary>While there is one, only bindings that match it work their actions.</summary>
    public InputBinding? BindingMask
    {
        get;
        set
        {
            field = value;
            Bind();
        }
    }

    /// <summary>The only devices that work the actions, such as one player's pad; null for all that are there.</summary>
    public IReadOnlyList<InputDevice>? Devices
    {
        get;
        set
        {
            field = value;
            Bind();
        }
    }

    public static InputActionDocument Parse(string json)
    {
        var document = Json.Read<InputActionDocument>(json) ?? throw new FormatException("The action document is empty.");
        document.Bind();
        return document;
    }

    public InputActionMap Find(string name) =>
        Maps.Find(m => m.Name == name) ?? throw new KeyNotFoundException($"The action document '{Name}' has no map '{name}'.");

    /// <summary>Looks for the first binding that matches a mask.</summary>
    /// <returns>Its place among the bindings of its action; -1 where there is none.</returns>
    public int FindBinding(InputBinding mask, out InputAction? action)
    {
        foreach (var map in Maps)
        {
            if (map.Bindings.Find(b => b.Matches(mask)) is not { } binding) continue;
            action = map.Find(binding.Action);
            return action.Bindings.ToList().IndexOf(binding);
        }
        action = null;
        return -1;
    }

    void Bind()
    {
        foreach (var map in Maps)
            foreach (var action in map.Actions)
                action.Bind(map.Bindings.FindAll(b => b.Action == action.Name), BindingMask, Devices);
    }
}
