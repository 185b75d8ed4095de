namespace Brackenride;

/// <summary>Draws a thing that one can see through over others, however far it is.</summary>
public sealed class ZBufferAdjuster : Component
{
    public int sortingOrder = 1;

    protected override void OnCreate() => GetComponent<Renderer>()?.SortingOrder = sortingOrder;
}
