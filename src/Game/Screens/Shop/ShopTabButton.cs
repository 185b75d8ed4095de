/*
 * Turns a press on a TabButton into an event that carries the tab's index. Init sets that index,
 * and ShopTabButtonsController subscribes afterwards.
 */
namespace Brackenride;

/// <summary>Leads to a part of the shop.</summary>
public sealed class ShopTabButton : Component
{
    internal TabButton button = null!;

    readonly Listeners<int> _clicked = new();
    int index;

    public event Action<int> Clicked { add => _clicked.Add(value); remove => _clicked.Remove(value); }

    public void Init(int index)
    {
        this.index = index;
        SetContentNotification(false);
    }

    public void SetSelected(bool selected) => button.IsOpen = selected;

    public void SetContentNotification(bool visible) => button.HasNews = visible;

    public void RemoveAllListeners() => _clicked.Clear();

    public void OnClicked() => _clicked.Raise(index);

    /// <summary>
    /// The button must be set by now, which is why it is assigned in the callback given to
    /// AddComponent.
    /// </summary>
    protected override void OnCreate() => button.AddListener(OnClicked);
}
