namespace Brackenride;

/// <summary>Models an opponent's bike and clothes while his level is still on its way: on the track there is no time for that.</summary>
static class GhostAssets
{
    public static Task Prepare(TrackData drive, ModelQuality quality)
    {
        // Nobody sees the rides of a host without a window.
        if (Host.Current is not { HasWindow: true }) return Task.CompletedTask;
        var (bike, rider, finest) = (BikeLookOf(drive), drive.Profile.Look(), quality.WithinReach());
        return Task.Run(() =>
        {
            BikeMeshes.Of(bike, finest);
            BikeMaterials.Of(bike);
            foreach (var slot in Enum.GetValues<RiderSlot>()) RiderMeshes.Of(slot, rider, finest);
        });
    }

    public static BikeLook BikeLookOf(TrackData drive) =>
        ItemDataManager.Instance?.GetWornSkinForBike(drive.Bike, drive.BikeSkin).Look ?? Bikes.Of(drive.Bike).Skins[0].Look;
}
