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
        SetContentSize();
    }

    /// <summary>As long as the cards need.</summary>
    public void SetContentSize() => Content.SizeDelta = Content.SizeDelta with { X = HomePage.WidthOf(BikeSelectButtons.Count) };

    public void SelectBikeWithID(int id)
    {
        CurrentBike = (Bike)id;
        if (GetIndexFromID(id) is not (>= 0 and var index)) return;
        HighLightBikeSelectButtonWithIndex(index);
        ScrollToSelectedBike(index);
        EquipCurrentBike();
    }

    /// <returns>Its place in the row; -1 when the player doesn't have it.</returns>
    public int GetIndexFromID(int id) => BikeSelectButtons.FindIndex(b => b.GetID() == id);

    public void HighLightBikeSelectButtonWithIndex(int index)
    {
        foreach (var button in BikeSelectButtons) button.HighlightButton(button.OwnGarageIndex == index);
    }

    /// <param name="index">As <see cref="GetIndexFromID"/>.</param>
    public void ScrollToSelectedBike(int index)
    {
        if (index >= 0) BikeSelectionScroll.MoveToTargetRectTransform(BikeSelectButtons[index].Rect());
    }

    public bool CanEquipCurrentBike() => Bikes.IsBikeOpen(CurrentBike);

    /// <summary>Lets the player ride the bike that was selected. If it isn't his, his own is selected again.</summary>
    public void EquipCurrentBike()
    {
        if (CurrentBike == Bikes.GetCurrentBike()) return;
        if (CanEquipCurrentBike()) Bikes.SetCurrentBike(CurrentBike);
        else SelectBikeWithID((int)Bikes.GetCurrentBike());
    }

    /// <summary>For a button that puts the row away and takes it out again; on the home page it is always there.</summary>
    public void OnChangeBikePressed() => BikeButtonScroll.SetActive(!BikeButtonScroll.IsSwitchedOn);

    /// <summary>For a bike that was selected by its number and isn't in the row yet.</summary>
    public void TryToBuyBike()
    {
        var bike = Bikes.GetBikeDataForBike(CurrentBike);
        BikeConfirmable.Ask(bike, LocalDataManager.CanAfford(bike.CurrencyUsedToUnlock, bike.Price, flashNoResource: true));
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
