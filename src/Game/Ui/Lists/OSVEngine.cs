namespace Brackenride;

/// <summary>
/// Shows a list of any length with a few elements:
/// whichever is scrolled out of sight at one end shows the next entry at the other. It is ready some frames after it was made.
/// </summary>
public sealed class OSVEngine : IDisposable
{
    const float GlideSeconds = 0.25f;

    readonly OSVLayoutModule _layoutModule;
    readonly int _contentAmount;
    readonly Func<int, object?>? _getData;

    /// <summary>In the order of their entries.</summary>
    readonly List<OSVElement> _contents = [];

    readonly Routine _initRoutine;
    Routine? _revealRoutine, _jumpToIndexWaitRoutine;
    int? _glideTweenId;
    Vector2 _previousScrollRectPos;
    bool _movingToIndex, _isDisposed;

    /// <param name="contentAmount">How many entries there are.</param>
    /// <param name="elementTemplate">Makes an element with a component of a kind of <see cref="OSVElement"/>.</param>
    /// <param name="getData">What there is to show of an entry.</param>
    /// <param name="onComplete">Called when the list can be used.</param>
    public OSVEngine(OSVLayoutModule layoutModule, int contentAmount, Template elementTemplate, Func<int, object?>? getData, Action? onComplete = null)
    {
        (_layoutModule, _contentAmount, _getData) = (layoutModule, contentAmount, getData);
        SetInitializing(true);
        _initRoutine = CoroutineRunner.Run(InitRoutine(elementTemplate, onComplete));
    }

    public bool IsInitializing { get; private set; }

    public bool IsInitialized { get; private set; }

    bool IsHorizontal => _layoutModule.ScrollRect.IsHorizontal;

    RectTransform Content => _layoutModule.ScrollRect.Content;

    /// <summary>Shows news of an entry, if it is one that an element shows.</summary>
    public void UpdateContentData(int index, object? data) => GetOSVElementByIndex(index)?.SetContent(index, data);

    /// <summary>Null for entries that are far out of sight.</summary>
    public OSVElement? GetOSVElementByIndex(int index)
    {
        if (_contents.Count == 0) return null;
        var place = index - _contents[0].Index;
        return place >= 0 && place < _contents.Count ? _contents[place] : null;
    }

    /// <summary>Shows an entry at once, in the middle if the list doesn't end before.</summary>
    public void JumpToIndex(int targetIndex)
    {
        if (_contents.Count == 0) return;
        Tweens.Cancel(_glideTweenId);
        _movingToIndex = true;
        _jumpToIndexWaitRoutine = CoroutineRunner.StopAndRun(_jumpToIndexWaitRoutine, EndJump());
        targetIndex = Math.Clamp(targetIndex, 0, _contentAmount - 1);
        _layoutModule.ScrollRect.Stop();
        _layoutModule.ScrollRect.ScrollToCenter(_layoutModule.GetElementParent(targetIndex)!, Axis);

        var half = (int)MathF.Round(_contents.Count * 0.5f, MidpointRounding.ToEven);
        var start = Math.Clamp(targetIndex - half, 0, _contentAmount - _contents.Count);
        for (var i = 0; i < _contents.Count; i++) MoveContent(_contents[0], start + i, movingTowardsPositive: true);
        _previousScrollRectPos = Content.AnchoredPosition;
    }

    /// <summary>Glides there.</summary>
    public void ScrollToIndex(int targetIndex)
    {
        if (_contents.Count == 0) return;
        var target = _layoutModule.GetElementParent(Math.Clamp(targetIndex, 0, _contentAmount - 1))!;
        var view = _layoutModule.ScrollRect;
        var from = view.GetCurrentScrollPosition(Axis);
        Tweens.Cancel(_glideTweenId);
        view.Stop();
        _glideTweenId = Tweens.Value(0, 1, GlideSeconds, share => view.ScrollToCenterUsingLerp(from, share, target, Axis))
            .Ease(EasingFunction.Ease.EaseOutCubic).For(view).Id;
    }

    /// <summary>Takes the elements away, so that another list can take this one's place.</summary>
    public void Dispose()
    {
        if (_layoutModule.Exists() && _layoutModule.ScrollRect.Exists()) _layoutModule.ScrollRect.Scrolled.Remove(OnScrollRectValueChanged);
        CoroutineRunner.Stop(_initRoutine);
        CoroutineRunner.Stop(_revealRoutine);
        Tweens.Cancel(_glideTweenId);
        foreach (var element in _contents)
            if (element.Exists()) element.SceneObject.Destroy();
        _contents.Clear();
        _isDisposed = true;
    }

    int Axis => IsHorizontal ? 0 : 1;

    void SetInitializing(bool initializing) => (IsInitializing, IsInitialized) = (initializing, !initializing);

    IEnumerator<Wait?> InitRoutine(Template elementTemplate, Action? onComplete)
    {
        // The owner gets to know his list before he hears that it is ready.
        yield return null;
        if (!_layoutModule.Exists()) yield break;
        yield return Wait.For(CoroutineRunner.Run(_layoutModule.Init(_contentAmount)));
        if (!_layoutModule.Exists()) yield break;

        for (var i = 0; i < _layoutModule.PoolSize; i++) AddElement(elementTemplate, i);
        _previousScrollRectPos = Content.AnchoredPosition;
        _layoutModule.ScrollRect.Scrolled.Remove(OnScrollRectValueChanged);
        _layoutModule.ScrollRect.Scrolled.Add(OnScrollRectValueChanged);
        _revealRoutine = CoroutineRunner.Run(RevealRoutine());
        SetInitializing(false);
        onComplete?.Invoke();
    }

    void AddElement(Template template, int index)
    {
        var element = template.Instantiate(_layoutModule.GetElementParent(index)!).GetComponent<OSVElement>()!;
        element.SetEngineReference(this);
        _layoutModule.SetElement(element.Rect(), index);
        element.SetContent(index, _getData?.Invoke(index));
        _contents.Add(element);
    }

    /// <summary>One after the other.</summary>
    IEnumerator<Wait?> RevealRoutine()
    {
        for (var i = 0; i < _contents.Count && _contents[i].Exists(); i++)
        {
            _contents[i].OnReveal();
            yield return null;
        }
    }

    IEnumerator<Wait?> EndJump()
    {
        yield return Wait.EndOfFrame;
        (_jumpToIndexWaitRoutine, _movingToIndex) = (null, false);
    }

    void OnScrollRectValueChanged(Vector2 _)
    {
        if (_isDisposed || _movingToIndex || _contents.Count == 0) return;

        var place = Content.AnchoredPosition;
        var isBackwards = IsHorizontal ? _previousScrollRectPos.X < place.X : place.Y < _previousScrollRectPos.Y;
        while (true)
        {
            var candidate = isBackwards ? _contents[^1] : _contents[0];
            if (Helpers.IsPartiallyVisibleByDirection(candidate.Rect(), _layoutModule.Viewport, IsHorizontal)) break;
            var newIndex = isBackwards ? _contents[0].Index - 1 : _contents[^1].Index + 1;
            if (newIndex < 0 || newIndex >= _contentAmount) break;
            MoveContent(candidate, newIndex, !isBackwards);
        }
        _previousScrollRectPos = place;
    }

    void MoveContent(OSVElement element, int newIndex, bool movingTowardsPositive)
    {
        element.SetContent(newIndex, _getData?.Invoke(newIndex));
        _layoutModule.SetElement(element.Rect(), newIndex);
        _contents.Remove(element);
        _contents.Insert(movingTowardsPositive ? _contents.Count : 0, element);
    }
}
