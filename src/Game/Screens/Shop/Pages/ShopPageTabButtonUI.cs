/*
 * Stands for one snap place of a page: it reports its index when clicked and is brighter while
 * selected. ShopPageUI gives it the index, listens for clicks and decides which dot is selected.
 */
namespace Brackenride;

/// <summary>The dot of one place of a page.</summary>
public sealed class ShopPageTabButtonUI : Component, IPointerClickHandler
{
    internal CanvasGroup cg = null!;
    internal float defaultAlpha = 0.35f, selectedAlpha = 1;
    internal SceneObject? contentNotification;

    readonly Listeners<int> _onClicked = new();
    int index;

    public event Action<int> OnClicked { add => _onClicked.Add(value); remove => _onClicked.Remove(value); }

    public void Init(int index) => this.index = index;

    public void SetSelected(bool selected) => cg.Alpha = selected ? selectedAlpha : defaultAlpha;

    /// <summary>
    /// Does nothing for a dot that has no such mark.
    /// </summary>
    public void SetContentNotification(bool visible) => contentNotification?.SetActive(visible);

    void IPointerClickHandler.OnPointerClick(PointerEvent pointer) => _onClicked.Raise(index);

    protected override void OnCreate() => SetContentNotification(false);
}
