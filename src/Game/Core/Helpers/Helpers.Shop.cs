/*
 * Translates between the slots that equipment is worn in and the categories of the shop, and
 * builds the gaps on its shelves.
 */
namespace Brackenride;

public static partial class Helpers
{
    /// <summary>Whether a shelf of the shop holds things to wear.</summary>
    public static bool IsEquipmentSlot(ShopCategoryType type) => type is ShopCategoryType.Head or ShopCategoryType.Torso or ShopCategoryType.Legs;

    public static ShopCategoryType ItemEquipmentSlotToShopCategoryType(ItemEquipmentSlot slot) => slot switch
    {
        ItemEquipmentSlot.Head => ShopCategoryType.Head,
        ItemEquipmentSlot.Torso => ShopCategoryType.Torso,
        ItemEquipmentSlot.Legs => ShopCategoryType.Legs,
        _ => ShopCategoryType.Default,
    };

    /// <summary>
    /// Not a full inverse of the other translation: whatever is neither torso nor legs becomes
    /// Head, even Default, which would come back as Head. Ask IsEquipmentSlot first where that
    /// matters.
    /// </summary>
    public static ItemEquipmentSlot ShopCategoryTypeToItemEquipmentSlot(ShopCategoryType type) => type switch
    {
        ShopCategoryType.Torso => ItemEquipmentSlot.Torso,
        ShopCategoryType.Legs => ItemEquipmentSlot.Legs,
        _ => ItemEquipmentSlot.Head,
    };

    /// <summary>A gap on a shelf, as wide as its kind says.</summary>
    public static RectTransform CreateShopSpacer(ShopLayoutElement.Type type, Transform parent)
    {
        var spacer = CreateUIElement("~Spacer", parent);
        spacer.SceneObject.AddComponent<ShopLayoutElement>().SetType(type);
        return spacer;
    }
}
