namespace Brackenride;

/// <summary>The interface's drawings of what riders wear where.</summary>
static class SlotDrawings
{
    /// <summary>Stands for the whole slot, and for what has no picture of its own.</summary>
    public static string Drawing(this ItemEquipmentSlot slot) => slot switch
    {
        ItemEquipmentSlot.Head => "helmet",
        ItemEquipmentSlot.Torso => "jersey",
        ItemEquipmentSlot.Back => "pack",
        ItemEquipmentSlot.Legs => "trousers",
        ItemEquipmentSlot.Hands => "gloves",
        _ => "boots",
    };
}
