namespace Brackenride.Engine;

/// <summary>For components that hear what the pointer and the navigation keys do to their element. Unheard events go to its parents.</summary>
public interface IUiHandler;

public interface IPointerEnterHandler : IUiHandler { void OnPointerEnter(PointerEvent pointer); }

public interface IPointerExitHandler : IUiHandler { void OnPointerExit(PointerEvent pointer); }

public interface IPointerDownHandler : IUiHandler { void OnPointerDown(PointerEvent pointer); }

public interface IPointerUpHandler : IUiHandler { void OnPointerUp(PointerEvent pointer); }

public interface IPointerClickHandler : IUiHandler { void OnPointerClick(PointerEvent pointer); }

public interface IDragHandler : IUiHandler
{
    /// <summary>Whether the way that the pointer has gone since its press is for this one; else an ancestor may take it.</summary>
    bool TakesDrag(PointerEvent pointer) => true;

    void OnBeginDrag(PointerEvent pointer) { }

    void OnDrag(PointerEvent pointer);

    void OnEndDrag(PointerEvent pointer) { }
}

public interface IScrollHandler : IUiHandler { void OnScroll(PointerEvent pointer); }

/// <summary>
/// Is worked by the key or pad button that accepts; answers whether it did something, else the press may work a button that has this key as its own.
/// </summary>
public interface ISubmitHandler : IUiHandler { bool OnSubmit(); }

/// <summary>The same for the key that declines.</summary>
public interface ICancelHandler : IUiHandler { bool OnCancel(); }

public interface ISelectHandler : IUiHandler
{
    /// <param name="by">The pointer that chose it, if it was one.</param>
    void OnSelect(PointerEvent? by);

    void OnDeselect();
}

public interface IUpdateSelectedHandler : IUiHandler { void OnUpdateSelected(); }

/// <summary>Takes a step of the navigation keys for itself, as a slider does; answers whether it did.</summary>
public interface IMoveHandler : IUiHandler { bool OnMove(Vector2 direction); }
