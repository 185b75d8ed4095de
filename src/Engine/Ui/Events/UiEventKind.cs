namespace Brackenride.Engine;

/// <summary>What can happen to an element of the interface.</summary>
public enum UiEventKind { PointerEnter, PointerExit, PointerDown, PointerUp, PointerClick, BeginDrag, Drag, EndDrag, Scroll, Select, Deselect, Submit, Cancel }
