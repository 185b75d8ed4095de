namespace Brackenride;

/// <summary>Everything to wear in one place of the body that the player doesn't have yet.</summary>
public sealed class ShopPageItemsUI : ShopPageUI
{
    internal ItemEquipmentSlot itemSlot;
    internal RectTransform contentParent = null!;
    internal GridLayout gridLayout = null!;
    internal ScrollView scrollRect = null!;

    public override void OnClose()
    {
        GetComponentInParent<ShopCounter>()?.Forget();
        base.OnClose();
    }

    public override void RefreshView()
    {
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
        foreach (var item in items)
        {
            contentParent.AddCard(item.GetItemData());
            yield return null;
        }

        var columns = (int)((scrollSnap.Rect().Size.X - gridLayout.Padding.Left) / (gridLayout.CellSize.X + gridLayout.Spacing.X));
        // Two rows; the middle of a page lies behind the half of its columns.
        var (pageSize, middle) = (columns / 2 * 4, columns / 2 * 2 - 1);
        var last = -1;
        for (var i = 0; i < items.Count; i++)
        {
            if ((pageSize == 0 ? i : i % pageSize) != middle) continue;
            AddStop((RectTransform)contentParent.GetChild(i));
            last = i;
            yield return null;
        }
        var remaining = items.Count - 1 - last;
        if (pageSize / 2 < remaining)
        {
            for (var i = 0; i < pageSize - remaining; i++)
            {
                AddFiller();
                yield return null;
            }
            AddStop((RectTransform)contentParent.GetChild(contentParent.ChildCount - 1));
        }
        yield return Wait.For(StartRoutine(base.Init()));
        contentParent.GetComponentInChildren<ShopItemUI>()?.button.Select();
    }

    /// <summary>Lets the last page come to rest where the others do.</summary>
    void AddFiller() => contentParent.NewChild("~Empty Filler");

    void AddStop(RectTransform item)
    {
        UiLayout.Now(contentParent);
        var stop = contentParent.NewChild<LayoutElement>("~Snap Target", static e => e.IgnoreLayout = true).Rect();
        (stop.AnchorMin, stop.AnchorMax, stop.SizeDelta) = (new Vector2(0, 1), new Vector2(0, 1), Vector2.Zero);
        stop.LocalPosition = item.LocalPosition + new Vector3((0.5f - item.Pivot.X) * item.Size.X + item.Size.X / 2 + gridLayout.Spacing.X / 2, 0, 0);
        scrollSnap.AddSnapTarget(stop);
        tabButtonsParent.AddPageDot();
    }
}
