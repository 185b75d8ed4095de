namespace Brackenride;

/// <summary>The bike on its planks in the garage: the one that the player rides, unless he looks at another.</summary>
public sealed class GarageBike : Component
{
    /// <summary>Degrees by which the front wheel greets the onlooker.</summary>
    const float Steering = 14;

    /// <summary>Metres and seconds of a jump for joy.</summary>
    const float KickHeight = 0.22f, KickTime = 0.55f;

    BikeLook? _look;

    /// <summary>Absent where there is no garage.</summary>
    public static GarageBike? Instance { get => field.IfExists(); private set; }

    /// <summary>A bike that was taken away is still there until the frame ends.</summary>
    internal BikeVisualController? Bike => Transform.ChildCount > 0 ? Transform.GetChild(Transform.ChildCount - 1).GetComponent<BikeVisualController>() : null;

    /// <summary>Back to the bike that is ridden, in the paint that it wears.</summary>
    public void Refresh()
    {
        if (BikeDataManager.Instance is { } bikes && ItemDataManager.Instance is { } items) Show(items.GetWornSkinForBike(bikes.GetCurrentBike()).Look);
    }

    public void Show(BikeLook look)
    {
        if (look == _look) return;
        var isSameBike = look.Build == _look?.Build;
        _look = look;
        if (isSameBike && Bike is { } bike)
        {
            bike.Surface.Wear(look);
            return;
        }
        for (var i = 0; i < Transform.ChildCount; i++) Transform.GetChild(i).SceneObject.Destroy();
        StageGuests.Park(Transform, look, Steering);
    }

    /// <summary>Its parts light up one after the other.</summary>
    public void Flash()
    {
        if (Bike is { } bike) ObjectPool.Instance?.ShowFlashMeshEffectForBike(bike.ColoredBodyMeshes, bike.ColoredTireMeshes);
    }

    public void Kick() =>
        Tweens.Value(0, 1, KickTime, way => Transform.LocalPosition = new Vector3(0, KickHeight * MathF.Abs(MathF.Sin(way * 2 * MathF.PI)) * (1 - way), 0))
            .For(this);

    protected override void OnCreate()
    {
        Instance = this;
        Statics.ResetWithHost(static () => Instance = null);
        BikeDataManager.Instance?.OnNewBikeEquipped += Refresh;
    }

    protected override void OnEnable() => Refresh();
}
