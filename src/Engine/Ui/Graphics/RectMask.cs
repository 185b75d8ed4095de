namespace Brackenride.Engine;

/// <summary>Cuts off whatever of its children lies outside the element.</summary>
public sealed class RectMask : Component;
