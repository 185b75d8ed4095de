namespace Brackenride;

/// <summary>A card in the shop.</summary>
public abstract class ShopItemUI : Component
{
    internal GenericButton button = null!;

    public abstract void Init(ShopItemData data);

    public abstract void OnClick();

    protected override void OnCreate() => button.AddListener(OnClick);

    /// <summary>Tells who builds the shop that a card got what it can't show.</summary>
    protected static T? Expect<T>(ShopItemData data, string error) where T : ShopItemData
    {
        if (data is not T) Log.Error(error);
        return data as T;
    }
}
