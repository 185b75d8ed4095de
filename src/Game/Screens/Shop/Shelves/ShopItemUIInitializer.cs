namespace Brackenride;

/// <summary>Fills the card of an exchange with what is special about its kind.</summary>
public abstract class ShopItemUIInitializer : Component
{
    public abstract void Init(ShopItemData data);
}
