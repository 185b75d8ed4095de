namespace Brackenride;

/// <summary>One bike in the row of all bikes. Keys and pad choose it by going there, the pointer by a click; a second click buys it.</summary>
public sealed class BikeSelectButton : Component, IPointerClickHandler, ISelectHandler, ISubmitHandler
{
    static readonly Vector4 _locked = new(0.5f, 0.54f, 0.66f, 1);

    internal Selectable ownButton = null!;
    internal SceneObject HighlightImage = null!, EquippedImage = null!, Price = null!;
    internal Image BikeImage = null!;
    internal Text priceText = null!;

    /// <summary>Small cards have none.</summary>
    internal Text? NameText;

    /// <summary>One of the two shows it: the page of all bikes, or the row of the player's own.</summary>
    BikeSelectionUI? _garage;
    BikeSelectionSlider? _strip;

    public BikeDataSO OwnData { get; private set; } = null!;

    /// <summary>Its place in the catalogue, which begins with 1.</summary>
    public int OwnGarageIndex { get; private set; }

    public Bike OwnBike => OwnData.BikeType;

    public bool isLock { get; private set; }

    public void SetBikeSelectionSlider(BikeSelectionSlider strip) => _strip = strip;

    public void SetBikeButton(BikeDataSO bike, int index, BikeSelectionUI? garage)
    {
        (OwnData, OwnGarageIndex, _garage) = (bike, index, garage);
        (BikeImage.Sprite, priceText.Value) = (bike.BikeSprite, Helpers.FormatAmount(bike.GetCoinPrice()));
        NameText?.Value = bike.Name;
        Refresh();
    }

    /// <summary>After something has changed in what the player has or rides.</summary>
    public void Refresh()
    {
        SetBikeLockedStatus();
        SetAdAndOwnedImageActivity();
    }

    /// <summary>A locked bike is dark, and has a price in place of its name.</summary>
    public void SetBikeLockedStatus()
    {
        isLock = !BikeDataManager.Instance.IsBikeOpen(OwnBike);
        ShowPicture();
        NameText?.SceneObject.SetActive(!isLock);
        Price.SetActive(isLock);
    }

    /// <summary>The bike that is ridden has a mark.</summary>
    public void SetAdAndOwnedImageActivity() => EquippedImage.SetActive(BikeDataManager.Instance.GetCurrentBike() == OwnBike);

    /// <summary>Keys go on from here.</summary>
    public void SetButtonSelected() => ownButton.Select();

    /// <summary>Only if it is the one that the player looks at.</summary>
    public void SetSelectedIfHighlighted()
    {
        if (HighlightImage.IsSwitchedOn) SetButtonSelected();
    }

    public int GetID() => OwnData.id;

    public void HighlightButton(bool on)
    {
        HighlightImage.SetActive(on);
        ShowPicture();
    }

    public void OnBikeSelectButtonPressed() => CallAdsManager.ShowInter(ConstAds.Vehicle_Select, OnBikeSelect);

    public void OnPointerClick(PointerEvent pointer)
    {
        SoundController.Instance?.PlayUiSound(UiSound.Button);
        OnBikeSelectButtonPressed();
    }

    public void OnSelect(PointerEvent? by)
    {
        if (by is null && InputManager.Instance is not { lastInputDevice.Kind: DeviceKind.Mouse } && _garage is not null && _garage.CurrentBike != OwnBike)
            OnBikeSelectButtonPressed();
    }

    public void OnDeselect() { }

    /// <summary>In the row of all bikes the key that accepts buys; here it chooses.</summary>
    public bool OnSubmit()
    {
        if (_strip is null) return false;
        SoundController.Instance?.PlayUiSound(UiSound.Button);
        OnBikeSelectButtonPressed();
        return true;
    }

    void ShowPicture() => BikeImage.Color = isLock && !HighlightImage.IsSwitchedOn ? _locked : Vector4.One;

    void OnBikeSelect()
    {
        _strip?.SelectBikeWithID(GetID());
        _garage?.SelectBikeWithID(GetID(), onDisable: false, isClick: InputManager.Instance is { lastInputDevice.Kind: DeviceKind.Mouse });
        if (!isLock) _garage?.EquipCurrentBike();
        TrackingControl.instance?.SendShopPreviewEvent("bike", "coin", OwnData.Name);
    }
}
