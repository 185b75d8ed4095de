namespace Brackenride.Engine;

/// <summary>One way to work an action: a single control, or several that form an axis or a direction.</summary>
sealed class BoundValue(string kind)
{
    readonly Dictionary<string, BoundControl> _parts = [];

    public Vector2 Value { get; private set; }

    public bool HasChanged { get; private set; }

    public void AddPart(string name, BoundControl control) => _parts[name.ToLowerInvariant()] = control;

    public void Update()
    {
        var value = kind switch
        {
            "1DAxis" => new Vector2(Axis(Part("negative"), Part("positive")), 0),
            "2DVector" => Direction(),
            _ => new Vector2(Part(""), 0),
        };
        HasChanged = value != Value;
        Value = value;
    }

    /// <summary>Pulling both ways at once is no pull at all.</summary>
    static float Axis(float negative, float positive) => negative > 0 && positive > 0 ? 0 : positive - negative;

    Vector2 Direction()
    {
        var x = Pressed("right") - Pressed("left");
        var y = Pressed("up") - Pressed("down");
        return x == 0 && y == 0 ? Vector2.Zero : Vector2.Normalize(new Vector2(x, y));

        int Pressed(string part) => Part(part) >= InputSystem.PressPoint ? 1 : 0;
    }

    float Part(string name) => _parts.TryGetValue(name, out var control) ? control.Read() : 0;
}
