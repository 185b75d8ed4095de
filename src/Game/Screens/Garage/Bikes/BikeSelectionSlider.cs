namespace Brackenride;

/// <summary>The player's own bikes in a row: whoever chooses one there rides it. It is there as soon as there is a choice.</summary>
public sealed class BikeSelectionSlider : Component
{
    public List<BikeSelectButton> BikeSelectButtons = [];
    public RectTransform BikeSelectButtonParent = null!, Content = null!;
    public ScrollRectFocus BikeSelectionScroll = null!;

    /// <summary>All that is seen of it.</summary>
    public SceneObject BikeButtonScroll = null!;

    public Bike CurrentBike { get; private set; }

    static BikeDataManager Bikes => BikeDataManager.Instance;

    /// <summary>Builds the row anew when the player has other bikes than before.</summary>
    public void CreateBikeSelectButtons()
    {
        var owned = Bikes.GetOwnedBikes();
        BikeButtonScroll.SetActive(owned.Count > 1);
        if (owned.Select(static b => b.BikeType).SequenceEqual(BikeSelectButtons.Select(static b => b.OwnBike))) return;

        foreach (var button in BikeSelectButtons) button.SceneObject.DestroyNow();
        BikeSelectButtons.Clear();
        foreach (var bike in owned)
        {
            var button = HomePage.AddBikeCard(BikeSelectButtonParent);
            button.SetBikeSelectionSlider(this);
            button.SetBikeButton(bike, BikeSelectButtons.Count, garage: null);
            BikeSelectButtons.Add(button);
        }
        Content.SizeDelta = Content.SizeDelta with { X = HomePage.WidthOf(owned.Count) };
    }

    public void SelectBikeWithID(int id)
    {
        CurrentBike = (Bike)id;
        if (BikeSelectButtons.Find(b => b.OwnBike == CurrentBike) is not { } chosen) return;
        foreach (var button in BikeSelectButtons) button.HighlightButton(button == chosen);
        BikeSelectionScroll.MoveToTargetRectTransform(chosen.Rect());
        if (CurrentBike != Bikes.GetCurrentBike()) Bikes.SetCurrentBike(CurrentBike);
    }

    protected override void OnCreate() => Bikes.OnNewBikeEquipped += Refresh;

    protected override void OnEnable()
    {
        CreateBikeSelectButtons();
        SelectBikeWithID((int)Bikes.GetCurrentBike());
    }

    void Refresh()
    {
        foreach (var button in BikeSelectButtons) button.Refresh();
    }
}
