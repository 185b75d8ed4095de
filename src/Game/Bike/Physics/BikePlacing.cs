namespace Brackenride;

/// <summary>Moves a bike with its wheels: what is joined to a body stays behind when only the body is placed.</summary>
static class BikePlacing
{
    public static void Place(Transform body, Wheel[] wheels, Vector3 position, Quaternion rotation)
    {
        var from = body.Position;
        var turn = rotation * Quaternion.Inverse(body.Rotation);
        foreach (var wheel in wheels) wheel.Transform.SetPose(position + Vector3.Transform(wheel.Position - from, turn), turn * wheel.Transform.Rotation);
        body.SetPose(position, rotation);
    }
}
