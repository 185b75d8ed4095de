/*
 * Measures in each late update how far BounceTarget has strayed from this transform and shifts the
 * listed objects by it along their local y; the rider's share also goes to DriverAnimations as a
 * hip offset.
 */
namespace Brackenride;

/// <summary>Moves the rider, and what else is loose, up and down with a point that the ride throws about.</summary>
[RunOrder(RiderOrder.Bounce)]
public sealed class BikeBouncer : Component
{
    /// <summary>Any component on the rider's root.</summary>
    public Component? bonRenderer;

    public Transform BounceTarget = null!;
    public Transform[] ObjectsToBounce = [];

    DriverAnimations? _driverAnimations;
    Vector3[] _originalLocalPositions = [];
    int _driverIndex = -1;

    protected override void OnCreate()
    {
        _driverAnimations = GetComponent<DriverAnimations>();
        _originalLocalPositions = new Vector3[ObjectsToBounce.Length];
        if (bonRenderer is null) return;
        for (var i = 0; i < ObjectsToBounce.Length; i++) _originalLocalPositions[i] = ObjectsToBounce[i].LocalPosition;
        // Stays -1 if the rider isn't listed, and then no hip offset is sent.
        _driverIndex = Array.IndexOf(ObjectsToBounce, bonRenderer.Transform);
    }

    protected override void OnLateUpdate()
    {
        var way = BounceTarget.Position - Transform.Position;
        for (var i = 0; i < ObjectsToBounce.Length; i++)
        {
            var height = ObjectsToBounce[i].InverseTransformDirection(way).Y;
            if (i == _driverIndex && _driverAnimations is not null) _driverAnimations.SetHipOffset(height);
            // Starts from the stored position, so heights don't pile up: 0.5 at rest and 0.1 of
            // bounce give 0.6, however many frames pass.
            ObjectsToBounce[i].LocalPosition = _originalLocalPositions[i] + new Vector3(0, height, 0);
        }
    }
}
