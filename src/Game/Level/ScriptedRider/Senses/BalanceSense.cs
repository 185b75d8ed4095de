namespace Brackenride;

/// <summary>Tells a scripted rider which flip key to press: 1 brings the bike's nose down, -1 lifts it.</summary>
sealed class BalanceSense(GroundAhead ground)
{
    /// <summary>Degrees by which a key must help before it is worth pressing.</summary>
    const float DeadBand = 3;

    const float AxleDistance = BikeTemplate.AxleDistance;

    /// <summary>
    /// Turns the bike so that both wheels meet the ground where the flight ends: of the keys, the one after which it is easiest to get there.
    /// </summary>
    public int FlipInAir(RiddenBike bike, Leap leap)
    {
        var target = LandingPitch(bike, leap);
        var (pitch, rate) = (bike.Pitch, bike.PitchRate);
        var best = 0;
        var least = Miss(0) - DeadBand;
        for (var flip = -1; flip <= 1; flip += 2)
        {
            var miss = Miss(flip);
            if (miss < least) (best, least) = (flip, miss);
        }
        return best;

        float Miss(int flip)
        {
            var rateThen = rate + flip * bike.FlipAcceleration * ScriptedRider.SecondsPerDecision;
            var pitchThen = pitch + (rate + rateThen) / 2 * ScriptedRider.SecondsPerDecision;
            var atRest = pitchThen + rateThen * MathF.Abs(rateThen) / (2 * bike.FlipAcceleration);
            return MathF.Abs(MathF.IEEERemainder(target - atRest, 360));
        }
    }

    /// <summary>Keeps the bike from going over, and lifts its nose onto steps.</summary>
    public int FlipOnGround(RiddenBike bike, bool isAboutToJump)
    {
        var noseUp = NoseAboveGround(bike);
        var soon = Soon(noseUp, bike);
        if (!bike.Controller.IsFrontWheelOnGround && soon > 32) return 1;
        if (!bike.Controller.IsRearOnGround && soon < -25) return -1;
        if (!bike.Controller.IsRearOnGround && noseUp > 8) return 1;
        return isAboutToJump ? 0 : FlipBeforeStep(bike, noseUp);
    }

    /// <summary>A front wheel that hangs below an edge has to come up before the bike can go back.</summary>
    public int FlipOffEdge(RiddenBike bike) => NoseAboveGround(bike) < -12 ? -1 : 0;

    /// <summary>With more gas the bike would throw its rider off backwards.</summary>
    public bool IsGoingOver(RiddenBike bike) => !bike.Controller.IsFrontWheelOnGround && Soon(NoseAboveGround(bike), bike) > 45;

    int FlipBeforeStep(RiddenBike bike, float noseUp)
    {
        foreach (ref readonly var found in ground.Now.Breaks)
        {
            var distance = found.Place - bike.Place.X - AxleDistance;
            if (distance < 0 || found.StepUp is < 0.22f or > 1.2f) continue;
            return distance < 1 + 0.25f * bike.Velocity.X && noseUp < 16 + 20 * found.StepUp ? -1 : 0;
        }
        return 0;
    }

    float NoseAboveGround(RiddenBike bike)
    {
        ground.Now.TryGet(bike.Place.X, out var below);
        return -bike.Pitch - MathF.Atan(below.Slope) * Vectors.DegreesPerRadian;
    }

    static float Soon(float noseUp, RiddenBike bike) => noseUp - 0.25f * bike.PitchRate;

    float LandingPitch(RiddenBike bike, Leap leap)
    {
        const float step = 0.03f, heightAtTouch = 0.65f;
        var (at, velocity) = (bike.Place, bike.Velocity);
        for (var time = 0f; time < 7; time += step)
        {
            velocity.Y += PhysicsWorld.Gravity.Y * step;
            if (leap.IsIn(time))
            {
                velocity += leap.Up * bike.JumpSpeed;
                leap = Leap.None;
            }
            at += velocity * step;
            var then = ground.At(time);
            if (!then.TryGet(at.X, out var below) || at.Y > below.Height + heightAtTouch) continue;

            var slope = below.Slope;
            slope += then.TryGet(at.X - AxleDistance, out var behind) ? behind.Slope : below.Slope;
            slope += then.TryGet(at.X + AxleDistance, out var ahead) ? ahead.Slope : below.Slope;
            return -MathF.Atan(slope / 3) * Vectors.DegreesPerRadian;
        }
        return 0;
    }
}
