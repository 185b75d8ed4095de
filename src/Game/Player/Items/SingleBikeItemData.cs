namespace Brackenride;

/// <summary>A way in which a bike can be painted.</summary>
public sealed record SingleBikeItemData
{
    /// <summary>Its place in the list of all skins.</summary>
    public required int ItemId { get; init; }

    public required Bike Bike { get; init; }

    public required string DisplayName { get; init; }

    public required BikeLook Look { get; init; }

    /// <summary>The bike in this paint, to be looked at.</summary>
    public Template ItemPrefab => new(DisplayName, spot => StageGuests.Park(spot.Transform, Look, steering: 0));

    /// <summary>The flames from its exhaust; -1 for those that the bike has already.</summary>
    public int usedExhaustIndex { get; init; } = -1;

    /// <summary>Everybody has it.</summary>
    public bool isDefaultSkin { get; init; }

    /// <summary>Not shown until the player has it.</summary>
    public bool IsExclusive { get; init; }

    // For lists that hold clothes too: paint jobs come with the bike's levels, ask for nothing else, and stay in their own order.
    public ItemEquipmentSlotBike EquipmentSlot => ItemEquipmentSlotBike.Skin;

    public bool IsItemLocked() => false;

    public int RequirementAmount() => 0;

    public string GetOrderByString(List<int> ownedIds) => "";
}
