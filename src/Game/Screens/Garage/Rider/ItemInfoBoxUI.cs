namespace Brackenride;

/// <summary>Names the item or rider that the player looks at, and has the one button for what he can do with it.</summary>
public sealed class ItemInfoBoxUI : Component
{
    /// <summary>Seconds: it goes away to change its words, and how fast it comes and goes.</summary>
    const float HiddenTime = 0.2f, FadeTime = 0.12f;

    public Text NameText = null!;

    /// <summary>In the rarity's colour.</summary>
    public Sign RarityText = null!;

    /// <summary>They take each other's place.</summary>
    public GenericButton BuyButton = null!, EquipItemButton = null!, btUnlock = null!, LockedButton = null!;
    public SceneObject EquippedText = null!;

    /// <summary>What that says: riders aren't worn.</summary>
    internal Text InUse = null!;

    internal Panel RarityGround = null!;
    internal CanvasGroup Words = null!;

    Routine? _reappearance, _update;
    Tween? _fading;
    bool waiting;

    /// <summary>The rider that was looked at last.</summary>
    public CharacterButton? selectChar { get; private set; }

    /// <param name="wasActive">It shows something else already, and hides while its words change.</param>
    public void SetItemInfo(bool isOwned, bool isEquipped, bool wasActive, SingleItemData item)
    {
        StopRoutine(_reappearance);
        waiting = wasActive;
        if (wasActive)
        {
            Fade(0);
            _reappearance = StartRoutine(Reappear());
        }
        else Fade(1);
        StopRoutine(_update);
        if (IsActiveAndEnabled) _update = StartRoutine(UpdateWhileHidden(item, isOwned, isEquipped));
    }

    public void UpdateWindow(SingleItemData item, bool isOwned, bool isEquipped)
    {
        StopRoutine(_update);
        selectChar = null;
        Tell(item.ItemName, item.ItemRarity.ToString(), ItemDataManager.RarityColorsFrame[(int)item.ItemRarity]);
        InUse.Value = "Equipped";
        var isGift = !isOwned && DailyGift.Is(item);
        var isForSale = isGift || (!isOwned && item.IsForSale());
        if (isGift) BuyButton.SetText(GenericButtonType.HighlightAnimated, DailyGift.Caption);
        else if (isForSale) BuyButton.SetPrice(Currency.Coins, item.GetPrice());
        else if (!isOwned) LockedButton.SetText(GenericButtonType.Default, item.GetRequirementText());
        Offer(isEquipped ? EquippedText : (isOwned ? EquipItemButton : isForSale ? BuyButton : LockedButton).SceneObject);
    }

    /// <summary>Shows a rider instead of an item.</summary>
    public void InitCharacter(CharacterButton rider)
    {
        StopRoutine(_reappearance);
        StopRoutine(_update);
        waiting = false;
        Fade(1);
        selectChar = rider;
        Tell(rider.charName, "Normal", ItemDataManager.RarityColorsFrame[(int)ItemRarity.Default]);
        InUse.Value = "Your rider";
        if (!CallAdsManager.HasRewards) LockedButton.SetText(GenericButtonType.Default, $"XP level {rider.NeededLevel}");
        Offer(!rider.isLock ? EquippedText : (CallAdsManager.HasRewards ? btUnlock : LockedButton).SceneObject);
    }

    /// <summary>The rider is earned by watching an ad.</summary>
    public void OnAdsUnlock()
    {
        if (selectChar is not { isLock: true } rider) return;
        TrackingControl.instance?.SendShopClickEvent("character", "ads", rider.charName);
        if (!CallAdsManager.ShowRewardVideo("unlock_char", () => OnAdsDone(rider)) && rider.isLock)
            TrackingControl.instance?.SendShopUnlockFailEvent("character", "ads", rider.charName);
    }

    protected override void OnCreate() => btUnlock.AddListener(OnAdsUnlock);

    /// <summary>The player may look at another one by the time the ad has ended.</summary>
    void OnAdsDone(CharacterButton rider)
    {
        rider.OnUnlockCharacter();
        if (selectChar == rider) InitCharacter(rider);
    }

    void Tell(string name, string kind, Vector4 color)
    {
        (NameText.Value, RarityText.Value) = (name, kind);
        RarityGround.Color = color;
    }

    void Offer(SceneObject wanted)
    {
        foreach (var offer in (ReadOnlySpan<SceneObject>)[EquippedText, BuyButton.SceneObject, EquipItemButton.SceneObject,
            btUnlock.SceneObject, LockedButton.SceneObject]) offer.SetActive(offer == wanted);
    }

    void Fade(float to)
    {
        _fading?.Cancel();
        _fading = Tweens.Value(Words.Alpha, to, FadeTime, alpha => Words.Alpha = alpha).InRealTime().For(this);
    }

    IEnumerator<Wait?> Reappear()
    {
        yield return Wait.Seconds(HiddenTime);
        Fade(1);
        waiting = false;
    }

    IEnumerator<Wait?> UpdateWhileHidden(SingleItemData item, bool isOwned, bool isEquipped)
    {
        do yield return Wait.EndOfFrame; while (waiting);
        UpdateWindow(item, isOwned, isEquipped);
    }
}
