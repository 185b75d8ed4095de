namespace Brackenride;

/// <summary>
/// Opens and closes all popup windows, one after the other: a new one hides those below, which come back when it has gone.
/// Nothing happens while a window is on its way in or out; what was asked for meanwhile waits.
/// </summary>
public sealed class PopupController : Singleton<PopupController>
{
    /// <summary>The pages that can open in a window; of several for one kind the first counts.</summary>
    public List<CustomContentSettings> customContents = [];

    readonly Stack<GenericPopupUI> _stack = [];
    readonly Stack<GenericPopupUI> _pool = [];
    readonly Queue<IPopupControllerRequest> _requests = [];

    /// <summary>Whether the last thing that was done was to open a window.</summary>
    public bool IsPopupOpen { get; private set; }

    /// <summary>Whether a window lies over the page, so that the page's own keys must wait.</summary>
    public static bool HasWindow => Instance?._stack.Count > 0;

    /// <summary>Makes the layer on which windows open.</summary>
    /// <param name="contents">The pages that can open in a window.</param>
    internal static void Build(params IEnumerable<CustomContentSettings> contents) =>
        PageLayer.Popups.NewCanvas("Popups").Rect.NewChild<PopupController>("Room for windows", p => p.customContents.AddRange(contents)).Middle(1280, 720);

    public void EnqueueRequest(IPopupControllerRequest request)
    {
        // Pressed twice while its window was still opening, a page's button would close the window below, too.
        if (request is CloseTopRequest { FromCustomContent: true } && _requests.Contains(request)) return;
        _requests.Enqueue(request);
        ProcessNextRequest();
    }

    void ProcessNextRequest()
    {
        var top = _stack.TryPeek(out var window) ? window : null;
        if (top is { Transitioning: true }) return;
        if (!_requests.TryDequeue(out var request))
        {
            top?.Show();
            return;
        }

        IsPopupOpen = request.ActionType is PopupControllerActionType.OpenWithConfirmable or PopupControllerActionType.OpenWithCustomContent;
        switch (request.ActionType)
        {
            case PopupControllerActionType.OpenWithConfirmable:
                Open(request.Confirmable!);
                break;
            case PopupControllerActionType.OpenWithCustomContent:
                Open(request.CustomContentType, request.OverrideTitle, request.OnContentCreated);
                break;
            case PopupControllerActionType.CloseTop:
                CloseTop(request.InstantClose, request.FromCustomContent);
                break;
            default:
                CloseAll(request.FromCustomContent);
                break;
        }
    }

    void Open(Confirmable confirmable)
    {
        if (_stack.TryPeek(out var top) && top.Confirmable == confirmable) ProcessNextRequest();
        else GetPopup().OpenConfirmable(confirmable, ProcessNextRequest);
    }

    void Open(CustomContentType type, string? overrideTitle, Action<BaseCustomContent>? onContentCreated)
    {
        var settings = customContents.Find(c => c.Type == type);
        if (settings is null) Log.Error($"[PopupController] No settings of type {type} defined");
        if (settings is null || _stack.TryPeek(out var top) && top.Settings == settings)
        {
            ProcessNextRequest();
            return;
        }
        var content = GetPopup().OpenCustomContent(settings, overrideTitle, ProcessNextRequest);
        onContentCreated?.Invoke(content);
    }

    void CloseTop(bool instant, bool fromCustomContent)
    {
        if (_stack.TryPeek(out var top)) top.Close(instant, fromCustomContent, OnClosed);
        else ProcessNextRequest();
    }

    void OnClosed(GenericPopupUI popup)
    {
        _pool.Push(_stack.Pop());
        ProcessNextRequest();
    }

    void CloseAll(bool fromCustomContent)
    {
        while (_stack.TryPop(out var popup))
        {
            popup.Close(instant: true, fromCustomContent, onClosed: null);
            _pool.Push(popup);
        }
        ProcessNextRequest();
    }

    /// <summary>Puts a window on top of those that are there.</summary>
    GenericPopupUI GetPopup()
    {
        if (_stack.TryPeek(out var top)) top.Hide();
        if (!_pool.TryPop(out var popup)) popup = PopupWindow.Template.Instantiate(Transform).GetComponent<GenericPopupUI>()!;
        popup.Rect().Fill();
        popup.Transform.SiblingIndex = Transform.ChildCount - 1;
        popup.SceneObject.Name = $"Generic Popup {_stack.Count + 1}";
        _stack.Push(popup);
        return popup;
    }
}
