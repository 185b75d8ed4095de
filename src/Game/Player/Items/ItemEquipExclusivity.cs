namespace Brackenride;

/// <summary>Items that are cut for one body only.</summary>
public enum ItemEquipExclusivity { NoExclusivity, MaleOnly, FemaleOnly }
