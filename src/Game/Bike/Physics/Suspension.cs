namespace Brackenride;

/// <summary>
/// Carries the bike on a spring: a ray from the body down to the ground tells how far it is pressed in, and whatever the ray meets hears of it.
/// </summary>
sealed class Suspension(Wheel wheel)
{
    const float ExtensionPerSecond = 5;
    const float HardestLandingPerSecond = 20;

    bool _wasColliderOn;

    /// <summary>How much the compression changed in the last step.</summary>
    public float Activity { get; private set; }

    public void Step()
    {
        var before = wheel.Compression;
        wheel.IsOnMovingPhysicsPlatform = false;
        wheel.Nylkyttaako = false;
        wheel.ForgetCustomGround();
        if (!wheel.IsGhost) PickUp();

        wheel.Ground = null;
        if (wheel.FindsGround(out var hit))
        {
            wheel.Ground = hit.SceneObject;
            var force = Press(hit);
            Touch(hit, force);
            if (!wheel.Enabled) return;
            if (!wheel.IsTouchingByCollision) MoveWheel(wheel.PlaceOn(hit));
        }
        else
        {
            if (!wheel.IsTouchingByCollision) wheel.IsOnGround = false;
            wheel.Compression = MathF.Max(0, before - ExtensionPerSecond * Time.Step);
        }
        Remember(before);
    }

    /// <summary>The wheel has sunk into something, so the spring is at its end.</summary>
    public void PressIn()
    {
        var before = wheel.Compression;
        wheel.Compression = 1;
        Remember(before);
    }

    void Remember(float before)
    {
        _wasColliderOn = wheel.IsColliderOn;
        Activity = MathF.Abs(wheel.Compression - before);
    }

    Vector3 Press(in RayHit hit)
    {
        var compression = 1 - hit.Distance / wheel.RayLength;

        // The collider holds the bike at another height than the ray does: the jump between the two is no movement to dampen.
        var change = wheel.IsColliderOn == _wasColliderOn ? wheel.Compression - compression : 0;
        change = change.Clamp(-wheel.MaxCompressionDeltaPerFrame, wheel.MaxCompressionDeltaPerFrame);
        wheel.Compression = compression;

        if (!wheel.IsOnGround && !wheel.IsGhost)
            wheel.Bike!.ReceiveWheelCollision((MathF.Abs(change / Time.Step) / HardestLandingPerSecond).Clamp01());

        var stiffness = Stiffness(compression);
        var force = hit.Normal * ((compression * wheel.Spring - change / Time.Step * wheel.Damper) * stiffness);
        if (wheel.MayPush && !wheel.ShouldSkipForce && Vector3.Dot(force, wheel.Up) > 0)
            wheel.BikeBody.AddForceAtPosition(force, ForcePoint());

        if (!wheel.IsTouchingByCollision) wheel.SetGround(hit.Point, hit.Normal);
        return force;
    }

    /// <summary>Hard landings at speed would bottom out a spring that is soft enough for slow riding.</summary>
    float Stiffness(float compression)
    {
        float slow = wheel.MinExtraSpringForceSpeed, fast = wheel.MaxExtraSpringForceSpeed;
        var speedShare = slow == fast ? 0 : ((wheel.Body.Velocity.Length() - slow) / (fast - slow)).Clamp01();
        return 1 + (wheel.MaxExtraSpringForceOnHighSpeed - 1) * MathF.Min(speedShare, compression * compression);
    }

    Vector3 ForcePoint()
    {
        var hax = wheel.PhysicsHaxParams;
        if (wheel.IsGhost || !hax.UseCustomForcePosition) return wheel.Position;
        if (hax.UseCustomForceOnlyIfOtherWheelIsNotGrounded && !wheel.Other.IsOnGround) return wheel.Position;
        return wheel.Position.Lerp(wheel.Bike!.Position, hax.ForcePosition01);
    }

    /// <summary>What hangs in the air carries nobody, so the ray looks for it apart from the ground.</summary>
    void PickUp()
    {
        var marker = wheel.Marker;
        if (PhysicsWorld.Raycast(marker.Position, -marker.Up, wheel.RayLength, out var found, 1 << Layers.Collectibles, includeTriggers: true))
            found.SceneObject.GetComponentInParent<ICollectible>()?.CollectCollectible();
    }

    void Touch(in RayHit hit, Vector3 force)
    {
        var ground = hit.SceneObject;
        if (ground.Tag == "deadly") wheel.HitDeadlyGround();
        else if (ground.Tag == "water" && wheel.StirsWorld) wheel.SetCustomGround(ground);

        switch (ground.Layer)
        {
            case Layers.Platforms when hit.Body is { } platform:
                wheel.IsOnMovingPhysicsPlatform = true;
                wheel.MovingPhysicsPlatformSpeed = platform.Velocity;
                break;

            case Layers.LooseObjects when wheel.StirsWorld && hit.Body is { } loose:
                loose.AddForceAtPosition(-force, wheel.Position);
                if (ground.Tag == "waitForBikeTouch") Wake(ground);
                break;
        }
    }

    static void Wake(SceneObject touched)
    {
        for (var at = touched.Transform; at is not null; at = at.Parent) at.GetComponent<ILooseObject>()?.OnBikeTouch();
    }

    /// <summary>The wheel keeps up with the bike there, or it would fall down its slide.</summary>
    void MoveWheel(Vector3 place)
    {
        wheel.Transform.Position = place;
        wheel.Body.Velocity = wheel.BikeBody.GetPointVelocity(place);
    }
}
