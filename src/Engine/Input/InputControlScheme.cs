namespace Brackenride.Engine;

/// <summary>A name for the bindings of one group, such as all that one hand can reach.</summary>
public sealed class InputControlScheme
{
    public string Name { get; init; } = "";

    public string BindingGroup { get; init; } = "";
}
