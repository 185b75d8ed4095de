namespace Brackenride;

/// <summary>
/// Keeps the parts of the suspension joined while the wheels go up and down:
/// both halves of the fork in one line, the swing arm as long as its wheel needs, the shock between its ends.
/// </summary>
[RunOrder(RiderOrder.MovingParts + 1)]
public sealed class SuspensionLinkage : SuspensionPart
{
    public BikeParts Parts = null!;

    float _armLength, _shockLength;
    Vector3 _shockFoot;

    protected override void OnCreate()
    {
        _armLength = Vector3.Distance(Parts.SwingArm.Position, Parts.RearWheel.Position);
        _shockFoot = BikeDrawing.InBody(BikeDrawing.ShockFoot) - BikeDrawing.InBody(BikeDrawing.SwingArmPivot);
        _shockLength = Vector3.Distance(BikeDrawing.InBody(BikeDrawing.ShockFoot), BikeDrawing.InBody(BikeDrawing.ShockTop));
    }

    protected override void OnLateUpdate()
    {
        var up = Transform.Up;
        var fork = Parts.FrontEnd.Position - Parts.ForkLowers.Position;
        Parts.ForkLowers.Rotation = Rotations.Look(fork, up);
        Parts.FrontEnd.Rotation = Rotations.Look(-fork, up);

        Parts.SwingArmBeam.LocalScale = new Vector3(1, 1, Vector3.Distance(Parts.SwingArm.Position, Parts.RearWheel.Position) / _armLength);

        var shock = Parts.SwingArm.TransformPoint(_shockFoot) - Parts.Shock.Position;
        Parts.Shock.Rotation = Rotations.Look(shock, up);
        Parts.Shock.LocalScale = new Vector3(1, 1, shock.Length() / _shockLength);
    }
}
