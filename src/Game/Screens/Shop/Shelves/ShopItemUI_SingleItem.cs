namespace Brackenride;

/// <summary>Something to wear. Whoever chooses it sees it on the rider; whoever chooses it again wants to have it.</summary>
public sealed class ShopItemUI_SingleItem : ShopItemUI, ISelectHandler
{
    const float ClickSeconds = 0.5f;

    internal VisualItemUI visuals = null!;

    internal AnimationCurve ClickAnimationCurve = AnimationCurve.Smooth((0, 0), (0.35f, 1.6f), (1, 1));
    internal Vector3 startScale = new(0.94f), endScale = Vector3.One;

    Tween? _click;

    public SingleItemData Data { get; private set; } = null!;

    /// <summary>It costs no coins today.</summary>
    internal bool isAdItem { get; private set; }

    public override void Init(ShopItemData data)
    {
        if (Expect<SingleItemShopItemData>(data, "ShopItemItemUI: Data is not of type SingleItemData!") is not { } card) return;
        Data = card.SingleItem;
        isAdItem = DailyGift.Is(Data);
        visuals.SetImageAccordingToRarity(Data);
        visuals.SetItemImageMaterial(Data);
        visuals.EquippedParent.SetActive(false);
        SetSelected(false);
    }

    public override void OnClick()
    {
        _click?.Cancel();
        _click = Tweens.Value(0, 1, ClickSeconds,
            share => visuals.Ground.Transform.LocalScale = Vector3.Lerp(startScale, endScale, ClickAnimationCurve.Evaluate(share))).InRealTime().For(this);
        GetComponentInParent<ShopCounter>()?.OnItemClicked(this);
    }

    public void SetSelected(bool selected) => visuals.SetIsSelected(selected, -1);

    /// <summary>Keys and pad look at what they come to.</summary>
    void ISelectHandler.OnSelect(PointerEvent? by)
    {
        if (by is null) GetComponentInParent<ShopCounter>()?.LookAt(this);
    }

    void ISelectHandler.OnDeselect() { }
}
