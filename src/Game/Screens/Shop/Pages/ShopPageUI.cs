/*
 * Keeps a page's scroll position and its dots in step. Opening shows the page and, if it isn't
 * filled yet, starts Init, which collects the dots and listens to the scroll view. From then on a
 * click on a dot scrolls the page, and a snap of the page marks the dot. Derived pages put their
 * content in place before this Init runs, because it takes the dots as it finds them.
 */
namespace Brackenride;

/// <summary>A page of the shop. It lies sideways and comes to rest at certain places, which the dots below it show.</summary>
public abstract class ShopPageUI : Component
{
    internal bool hasScrollingContent = true;
    internal ScrollSnap scrollSnap = null!;
    internal RectTransform tabButtonsParent = null!;

    protected readonly List<ShopPageTabButtonUI> tabButtons = [];
    protected bool isInitialized;

    public bool Initializing { get; protected set; }

    public virtual void OnOpen()
    {
        SceneObject.SetActive(true);
        if (!isInitialized && !Initializing) StartRoutine(Init());
        if (hasScrollingContent) scrollSnap.ResetSnap();
    }

    public virtual void OnClose() => SceneObject.SetActive(false);

    public virtual void RefreshView() { }

    public void OpenTab(int index)
    {
        // An index without a dot is ignored, and so is every index while the list is still empty.
        if (index >= 0 && index < tabButtons.Count) OnTabClicked(index);
    }

    public void OnTabClicked(int index)
    {
        scrollSnap.SnapToIndex(index);
        UpdateTabButtons(index);
    }

    public void OnSnap(int index) => UpdateTabButtons(index);

    public void UpdateTabButtons(int selected)
    {
        for (var i = 0; i < tabButtons.Count; i++) tabButtons[i].SetSelected(i == selected);
    }

    protected virtual IEnumerator<Wait?> Init()
    {
        if (hasScrollingContent)
        {
            // Init may run again after a refresh; taking the listener off first keeps it from
            // being called twice for each snap.
            scrollSnap.SnappingToIndex -= OnSnap;
            scrollSnap.SnappingToIndex += OnSnap;
            tabButtons.Clear();
            for (var i = 0; i < tabButtonsParent.ChildCount; i++)
            {
                // Each child must carry this component, and its place among the children is its
                // snap index.
                var tab = tabButtonsParent.GetChild(i).GetComponent<ShopPageTabButtonUI>()!;
                tab.Init(i);
                tab.OnClicked += OnTabClicked;
                tabButtons.Add(tab);
            }
            yield return null;
            scrollSnap.ResetSnap();
            UpdateTabButtons(0);
        }
        (isInitialized, Initializing) = (true, false);
    }

    /// <summary>Whoever leaves in the middle finds it filled anew.</summary>
    protected override void OnDisable() => Initializing = false;
}
