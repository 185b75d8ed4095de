/*
 * Keeps one tab of a row open and tells listeners when another is chosen. Clicks and page keys
 * both end in Choose, which ignores the tab that is open already. It calls SetOpen before it
 * raises Opened, so listeners already read the new Open.
 */
namespace Brackenride;

/// <summary>Tabs of which one is open. <see cref="Tabs"/> makes them.</summary>
public sealed class TabRow : Component
{
    internal TabButton[] Parts = [];

    /// <summary>Whether the keys that turn pages lead to the neighbours.</summary>
    internal bool HasKeys;

    public Listeners<int> Opened { get; } = new();

    public int Open { get; private set; }

    /// <summary>Tells nobody.</summary>
    public void SetOpen(int open)
    {
        Open = open;
        for (var i = 0; i < Parts.Length; i++) Parts[i].IsOpen = i == open;
    }

    protected override void OnCreate()
    {
        for (var i = 0; i < Parts.Length; i++)
        {
            // A copy for each pass, as the closures would otherwise share i and all pass
            // Parts.Length.
            var part = i;
            Parts[i].AddListener(() => Choose(part));
        }
    }

    protected override void OnEnable()
    {
        if (!HasKeys || InputManager.Instance is not { } input) return;
        input.PageLeft += OpenPrevious;
        input.PageRight += OpenNext;
    }

    protected override void OnDisable()
    {
        if (!HasKeys || InputManager.Instance is not { } input) return;
        input.PageLeft -= OpenPrevious;
        input.PageRight -= OpenNext;
    }

    void Choose(int part)
    {
        if (part == Open) return;
        SetOpen(part);
        Opened.Raise(part);
    }

    void OpenPrevious() => Step(-1);

    void OpenNext() => Step(1);

    void Step(int way)
    {
        // Adding the length keeps the index from going negative: with 4 tabs, 0 - 1 + 4 gives 3,
        // the last.
        if (EventSystem.KeysReach(SceneObject)) Parts[(Open + way + Parts.Length) % Parts.Length].Click();
    }
}
