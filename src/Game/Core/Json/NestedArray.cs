namespace Brackenride;

/// <summary>An array as one entry of the game's data.</summary>
public sealed class NestedArray<T>
{
    public T[] Array = [];
}
