namespace Brackenride;

/// <summary>Where a rider wears an item. Worn items are kept in this order.</summary>
public enum ItemEquipmentSlot { Head, Torso, Back, Legs, Hands, Feet }
