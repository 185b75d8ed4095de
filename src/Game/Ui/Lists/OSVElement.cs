namespace Brackenride;

/// <summary>One element of an <see cref="OSVEngine"/>: it shows whichever entry is scrolled to where it is. Each list has its own kind.</summary>
public class OSVElement : Component, ISelectHandler
{
    const float RevealSeconds = 0.3f;

    int? _revealTweenId;
    OSVEngine? _osvEngine;

    /// <summary>That can be before it comes to life, on a page that was left at once.</summary>
    bool _isRevealed;

    /// <summary>Pictures that come later, which the list's owner brings up to date.</summary>
    public sealed class UIUpdateables
    {
        public List<Image> UpdateImages { get; } = [];
    }

    public UIUpdateables UiUpdateables { get; protected set; } = new();

    /// <summary>The entry that it shows.</summary>
    public int Index { get; private set; }

    protected Button ElementButton { get; private set; } = null!;

    protected CanvasGroup Group { get; private set; } = null!;

    public void SetEngineReference(OSVEngine engine) => _osvEngine = engine;

    /// <summary>Shows another entry. Those who derive from it call this first.</summary>
    public virtual void SetContent(int index, object? data) => Index = index;

    public virtual void OnReveal()
    {
        _isRevealed = true;
        if (!Group.Exists()) return;
        Tweens.Cancel(_revealTweenId);
        Group.Alpha = 0;
        _revealTweenId = Tweens.Value(0, 1, RevealSeconds, alpha => Group.Alpha = alpha).For(this).Id;
    }

    /// <param name="by">The pointer that chose it, if it was one.</param>
    public virtual void OnSelected(PointerEvent? by) { }

    public virtual void OnClick() => Select();

    public void Select() => ElementButton.IfExists()?.Select();

    /// <summary>Brings it into the middle of the list.</summary>
    public void Center() => _osvEngine?.ScrollToIndex(Index);

    void ISelectHandler.OnSelect(PointerEvent? by) => OnSelected(by);

    void ISelectHandler.OnDeselect() { }

    protected override void OnCreate()
    {
        ElementButton = SceneObject.GetOrAddComponent<Button>();
        Group = SceneObject.GetOrAddComponent<CanvasGroup>();
        Group.Alpha = _isRevealed ? 1 : 0;
        Helpers.AddListenerToButton(ElementButton, OnClick);
    }

    /// <summary>Its list may be hidden while it appears, and must not come back half clear.</summary>
    protected override void OnDisable()
    {
        if (!Tweens.IsRunning(_revealTweenId)) return;
        Tweens.Cancel(_revealTweenId);
        Group.Alpha = 1;
    }
}
