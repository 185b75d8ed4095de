namespace Brackenride;

/// <summary>Shows a bike in one of its paints, with the flames that go with it.</summary>
public sealed class BikeVisualController : Component
{
    const int Slots = 1;

    /// <summary>Absent for bikes that nobody rides.</summary>
    public BikeEffects? bikeEffects;
    public Rigidbody? BikeRigidBody;

    internal BikeSurface Surface = null!;

    /// <summary>What lights up when the bike gets better.</summary>
    public MeshRenderer[] ColoredBodyMeshes => Surface.Body;

    public MeshRenderer[] ColoredTireMeshes => Surface.Tyres;

    public Rigidbody? GetBikeRigidbody() => BikeRigidBody;

    /// <summary>The paint of the bike that the player rides.</summary>
    public void SetAllWornItems()
    {
        if (ItemDataManager.Instance is { } items && BikeDataManager.Instance is { } bikes) Show(items.GetWornSkinForBike(bikes.GetCurrentBike()));
    }

    /// <summary>Somebody else's bike. Below zero it has the paint that it came with.</summary>
    public void SetGhostBike(Bike bike, int skinId)
    {
        if (ItemDataManager.Instance is { } items) Show(items.GetWornSkinForBike(bike, skinId));
    }

    public void EquipItem(int id, ItemEquipmentSlotBike slot, bool saveAsEquipped, bool animateEquip, Bike currentBike)
    {
        if ((int)slot >= Slots)
        {
            Log.Error($"WTF slot is too big! {slot}({(int)slot}) while size of list is {Slots}");
            return;
        }
        if (ItemDataManager.Instance is not { } items) return;
        Show(items.GetBikeItemDataWithIdForSlot(id, slot));
        if (saveAsEquipped) items.SetWornBikeItemToSlot(id, currentBike);
    }

    /// <summary>Paints without flames of their own leave the bike those that it has.</summary>
    public void Show(SingleBikeItemData skin)
    {
        Surface.Wear(skin.Look);
        if (skin.usedExhaustIndex >= 0) bikeEffects?.SetExhaustFlamesIndex(skin.usedExhaustIndex);
    }
}
