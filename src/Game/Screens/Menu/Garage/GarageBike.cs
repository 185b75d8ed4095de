namespace Brackenride;

/// <summary>The bike that the player rides, in its paint, on its planks in the garage.</summary>
public sealed class GarageBike : Component
{
    /// <summary>Degrees by which the front wheel greets the onlooker.</summary>
    const float Steering = 14;

    BikeLook? _look;

    public void Refresh()
    {
        if (BikeDataManager.Instance is not { } bikes || ItemDataManager.Instance is not { } items) return;
        var look = items.GetWornSkinForBike(bikes.GetCurrentBike()).Look;
        if (look == _look) return;
        _look = look;
        for (var i = 0; i < Transform.ChildCount; i++) Transform.GetChild(i).SceneObject.Destroy();
        StageGuests.Park(Transform, look, Steering);
    }

    protected override void OnCreate() => BikeDataManager.Instance?.OnNewBikeEquipped += Refresh;

    protected override void OnEnable() => Refresh();
}
