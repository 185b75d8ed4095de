namespace Brackenride.Engine;

/// <summary>All actions of a game with the keys and buttons that work them, read from a JSON text.</summary>
public sealed class InputActionDocument
{
    public string Name { get; init; } = "";

    public List<InputActionMap> Maps { get; init; } = [];

    public static InputActionDocument Parse(string json)
    {
        var document = Json.Read<InputActionDocument>(json) ?? throw new FormatException("The action document is empty.");
        foreach (var map in document.Maps)
            foreach (var action in map.Actions)
                action.Bind(map.Bindings.FindAll(b => b.Action == action.Name));
        return document;
    }

    public InputActionMap Find(string name) =>
        Maps.Find(m => m.Name == name) ?? throw new KeyNotFoundException($"The action document '{Name}' has no map '{name}'.");
}
