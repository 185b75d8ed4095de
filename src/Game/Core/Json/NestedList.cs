namespace Brackenride;

/// <summary>A list as one entry of the game's data.</summary>
public sealed class NestedList<T>
{
    public List<T> List = [];
}
