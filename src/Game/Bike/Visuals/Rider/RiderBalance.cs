namespace Brackenride;

/// <summary>
/// Keeps the rider's eyes on where he is going, and lets him work against what pulls at him: he hangs back under power, and leans into a climb.
/// </summary>
[RunOrder(RiderOrder.Lean)]
public sealed class RiderBalance : Component
{
    /// <summary>Degrees that the head turns up or down at most.</summary>
    const float LargestGaze = 32;

    /// <summary>Below this speed (metres per second) he looks at the horizon.</summary>
    const float LooksAheadFrom = 3;

    /// <summary>The share of a climb or fall that his eyes follow: he looks at the track far ahead, which levels out again.</summary>
    const float FollowedSlope = 0.6f;

    /// <summary>Metres for each metre per second squared, and at most.</summary>
    const float SwayPerAcceleration = 0.006f;
    const float LargestSway = 0.06f;

    /// <summary>On a wall: metres that the hips move up the bike, and degrees that the back leans after them.</summary>
    const float ClimbingSway = 0.16f, ClimbingLean = 28;

    const float GazeRate = 7, SwayRate = 5;

    RiderRig _rig = null!;
    Rigidbody? _bike;
    Vector3 _lastVelocity;

    protected override void OnStart()
    {
        _rig = GetComponent<RiderRig>()!;
        _bike = Transform.Parent?.GetComponentInParent<Rigidbody>();
        if (_bike is null) Enabled = false;
        else _lastVelocity = _bike.Velocity;
    }

    protected override void OnLateUpdate()
    {
        if (Time.Delta <= 0) return;
        var velocity = _bike!.Velocity;
        Vector3 forward = Transform.Forward, up = Transform.Up;

        var ahead = Vector3.Lerp(Vectors.ProjectOnPlane(forward, Vector3.UnitY), velocity,
            Math.Clamp(velocity.Length() / LooksAheadFrom - 1, 0, 1)).Normalised();
        var sight = (ahead with { Y = ahead.Y * FollowedSlope }).Normalised();
        // Upside down there is nothing to look at: the sine lets go of it softly.
        var gaze = LargestGaze * Math.Clamp(1.6f * Vector3.Dot(sight, up), -1, 1) * Math.Clamp(1 + Vector3.Dot(sight, forward), 0, 1);
        _rig.GazePitch += (gaze - _rig.GazePitch) * Follow(GazeRate);

        var push = Vector3.Dot((velocity - _lastVelocity) / Time.Delta, forward);
        _lastVelocity = velocity;
        // A nose that points higher than the way is a wheelie, where he hangs back; and upside down there is no climb at all.
        var climb = Math.Clamp(forward.Y, Math.Min(0, ahead.Y), Math.Max(0, ahead.Y)) * Math.Clamp(up.Y * 2, 0, 1);
        var sway = Math.Clamp(-push * SwayPerAcceleration, -LargestSway, LargestSway) + climb * ClimbingSway;
        _rig.Sway += (new Vector3(0, 0, sway) - _rig.Sway) * Follow(SwayRate);
        _rig.Lean += (climb * ClimbingLean - _rig.Lean) * Follow(SwayRate);
    }

    static float Follow(float rate) => 1 - MathF.Exp(-rate * Time.Delta);
}
