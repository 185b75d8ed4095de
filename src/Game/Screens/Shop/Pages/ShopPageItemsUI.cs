namespace Brackenride;

/// <summary>Everything to wear in one place of the body that the player doesn't have yet.</summary>
public sealed class ShopPageItemsUI : ShopPageUI
{
    internal ItemEquipmentSlot itemSlot;
    internal RectTransform contentParent = null!;
    internal GridLayout gridLayout = null!;
    internal ScrollView scrollRect = null!;

    /// <summary>For whoever has bought it empty.</summary>
    internal SceneObject Nothing = null!;

    public override void OnClose()
    {
        GetComponentInParent<ShopCounter>()?.Forget();
        base.OnClose();
    }

    public override void RefreshView()
    {
        Log.Info("Refresh view");
        isInitialized = Initializing = false;
        scrollSnap.ClearSnapTargets();
        if (IsActiveAndEnabled)
        {
            StopAllRoutines();
            StartRoutine(Init());
        }
    }

    /// <summary>One card a frame: the page is there at once, and nothing halts.</summary>
    protected override IEnumerator<Wait?> Init()
    {
        Initializing = true;
        scrollSnap.ClearSnapTargets();
        for (var i = contentParent.ChildCount - 1; i >= 0; i--) contentParent.GetChild(i).SceneObject.DestroyNow();
        for (var i = tabButtonsParent.ChildCount - 1; i >= 0; i--) tabButtonsParent.GetChild(i).SceneObject.DestroyNow();
        yield return null;

        var items = ItemDataManager.Instance.GetSlotItemsSortedByRarityWithoutOwned(itemSlot);
        Nothing.SetActive(items.Count == 0);
        foreach (var item in items)
        {
            contentParent.AddCard(item);
            yield return null;
        }

        AddStops(items.Count);
        yield return Wait.For(StartRoutine(base.Init()));
        contentParent.GetComponentInChildren<ShopItemUI>()?.button.Select();
    }

    /// <summary>
    /// One in the middle of each page, between two columns: where an odd number of them is seen at once, the last one begins the next page too.
    /// </summary>
    void AddStops(int cards)
    {
        var (gap, column) = (gridLayout.Spacing.X, gridLayout.CellSize.X + gridLayout.Spacing.X);
        var seen = (int)((scrollSnap.Rect().Size.X - gridLayout.Padding.Left + gap) / column);
        var columns = Math.Max(1, seen / 2 * 2);
        UiLayout.Now(contentParent);
        for (var first = 0; first < cards; first += columns * gridLayout.Rows)
        {
            var card = (RectTransform)contentParent.GetChild(first);
            var stop = contentParent.NewChild<LayoutElement>("~Snap Target", static e => e.IgnoreLayout = true).Rect();
            (stop.AnchorMin, stop.AnchorMax, stop.SizeDelta) = (new Vector2(0, 1), new Vector2(0, 1), Vector2.Zero);
            stop.LocalPosition = card.LocalPosition + new Vector3((columns * column - gap) / 2 - card.Pivot.X * card.Size.X, 0, 0);
            scrollSnap.AddSnapTarget(stop);
            tabButtonsParent.AddPageDot();
        }
        // There is nowhere else to go.
        tabButtonsParent.SceneObject.SetActive(tabButtonsParent.ChildCount > 1);
    }
}
