namespace Brackenride;

/// <summary>
/// Leads a fast bike round loops and other hollows. There it has to turn more quickly than it can by itself, and is pressed down with several times its weight:
/// left to its springs alone it would knock along on its frame, and stiffer ones would throw it off every ramp.
/// </summary>
sealed class BikeHollows(BikeController bike)
{
    /// <summary>The rest of the load presses the springs in, so that a hollow can be felt.</summary>
    const float CarriedShare = 0.85f;

    /// <summary>Ground that bends more than a circle of four metres, in 1/m, is a step or the foot of a wall: nothing that leads a bike.</summary>
    const float SharpestCurvature = 0.25f;

    float _curvature;

    public void Step()
    {
        // Hollows are made of flat boards: half of what was felt before smooths their edges.
        _curvature = (_curvature + CurvatureBelow()) / 2;
        var turn = Vector3.Dot(bike.Velocity, bike.Forward) * _curvature;
        if (turn <= 0 || !bike.AreBothWheelsOnGround) return;

        var (body, side) = (bike.Rigidbody, bike.Transform.Right);
        body.AddForce(Vector3.Cross(body.Velocity, side) * (turn * CarriedShare), ForceMode.Acceleration);
        if (Vector3.Dot(body.AngularVelocity, side) > -turn) body.AngularVelocity = side * -turn;
    }

    /// <summary>How much the ground under one wheel leans towards that under the other, for each metre between them.</summary>
    float CurvatureBelow()
    {
        if (!bike.AreBothWheelsOnGround) return 0;

        var (front, rear) = (bike.FrontWheel, bike.RearWheel);
        var way = front.GroundPoint - rear.GroundPoint;
        var curvature = Vector3.Dot(rear.GroundNormal - front.GroundNormal, way) / way.LengthSquared();
        return curvature is > 0 and < SharpestCurvature ? curvature : 0;
    }
}
