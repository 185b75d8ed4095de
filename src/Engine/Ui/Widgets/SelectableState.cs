namespace Brackenride.Engine;

/// <summary>How an element that can be clicked should look.</summary>
public enum SelectableState { Normal, Highlighted, Pressed, Selected, Disabled }
