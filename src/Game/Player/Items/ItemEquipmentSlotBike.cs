namespace Brackenride;

/// <summary>What can be changed about a bike's looks.</summary>
public enum ItemEquipmentSlotBike { Skin }
