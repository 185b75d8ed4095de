namespace Brackenride;

/// <summary>
/// Feels all around the rim for what the suspension ray misses: steps, walls and the far sides of dips. It decides whether the wheel's collider is solid.
/// </summary>
sealed class GroundProbe(Wheel wheel)
{
    /// <summary>Metres that the feelers look beyond the rim.</summary>
    const float Reach = 0.01f;

    /// <summary>Places on the rim, in degrees from straight down.</summary>
    const float FaceAheadAngle = 15, SteepAngle = 45, VerySteepAngle = 65;

    /// <summary>Metres per second.</summary>
    const float SlowSpeed = 5, FastSpeed = 15;

    /// <summary>The cosine up to which a face stands square in the way.</summary>
    const float WallSquareness = 0.9f;

    /// <summary>The share of the collider's radius at which the surface is as good as inside the wheel.</summary>
    const float DeepShare = 0.8f;

    static readonly Feeler[] _playersFeelers = Feeler.Fan(25);
    static readonly Feeler[] _ghostsFeelers = Feeler.Fan(10);

    public void Step()
    {
        wheel.Collider.IsTrigger = wheel.IsOnGround && !wheel.IsTouchingByCollision;
        if (wheel.Collider.IsTrigger) StopAtWall();

        var found = FeelAround();
        if (found.Nearest.Collider is null) return;

        StandOnRim(found);
        if (found.AngleAhead > FaceAheadAngle && !wheel.IsGhost)
        {
            wheel.Nylkyttaako = true;
            wheel.NylkytysGroundForward = wheel.AlongLevel(found.SteepestAhead.Normal);
        }
    }

    Surroundings FeelAround()
    {
        var center = wheel.Position;
        Vector3 up = wheel.Up, forward = wheel.Transform.Forward;
        var found = new Surroundings();
        var feelers = wheel.IsGhost ? _ghostsFeelers : _playersFeelers;
        for (var i = 0; i < feelers.Length; i++)
        {
            ref readonly var feeler = ref feelers[i];
            var direction = -up * feeler.Cos - forward * feeler.Sin;
            if (!PhysicsWorld.Raycast(center, direction, wheel.Radius + Reach, out var hit, Wheel.GroundLayers))
            {
                i += feeler.SkippedAfterMiss;
                continue;
            }

            found.Steepest = MathF.Max(found.Steepest, feeler.FromDown);
            if (feeler.FromDown > found.AngleAhead && Vectors.Angle(forward, hit.Point - center) < 90)
                (found.AngleAhead, found.SteepestAhead) = (feeler.FromDown, hit);
            if (found.Nearest.Collider is null || hit.Distance < found.Nearest.Distance) found.Nearest = hit;
            found.Normals += hit.Normal;
        }
        return found;
    }

    /// <summary>
    /// Where the suspension's ray knows too little, the wheel stands on what its rim touches: gliding on when it is fast, solid when it isn't.
    /// </summary>
    void StandOnRim(in Surroundings found)
    {
        var nearest = found.Nearest;
        var speed = wheel.BikeBody.Velocity.Length();
        var radius = wheel.Collider.Radius;
        if (speed > FastSpeed && !wheel.Other.IsOnGround && found.Steepest > SteepAngle && nearest.Distance > DeepShare * radius)
        {
            Deflect(nearest, radius);
            StandOn(nearest);
            wheel.Collider.IsTrigger = true;
        }
        else if (!wheel.IsOnGround || (found.Steepest > VerySteepAngle && nearest.Distance < radius))
        {
            if (!wheel.IsTouchingByCollision) StandOn(nearest);
            if (speed < SlowSpeed && !found.Normals.ApproximatelyEquals(Vector3.Zero)) wheel.GroundNormal = nearest.Normal;
            wheel.Collider.IsTrigger = false;
        }
    }

    /// <summary>
    /// A fast wheel would be inside of a wall, or behind it, before the feelers notice. So the tyre's top looks ahead as far as the next step goes:
    /// what is lower the wheel may still climb.
    /// </summary>
    void StopAtWall()
    {
        var body = wheel.BikeBody;
        var velocity = Vectors.ProjectOnPlane(body.Velocity, wheel.Up);
        var speed = velocity.Length();
        if (speed * Time.Step < Reach) return;

        var direction = velocity / speed;
        var top = wheel.Position + wheel.Up * wheel.Radius;
        if (!PhysicsWorld.Raycast(top, direction, wheel.Radius + speed * Time.Step, out var wall, Wheel.GroundLayers) || wall.Body is not null) return;

        var squareness = -Vector3.Dot(wall.Normal, direction);
        if (squareness < WallSquareness) return;

        var room = MathF.Max(0, wall.Distance * squareness - wheel.Radius);
        var change = wall.Normal * MathF.Max(0, speed * squareness - room / Time.Step);
        body.AddForceAtPosition(change * body.Mass, wheel.Position, ForceMode.Impulse);
        wheel.Body.Velocity += change;
    }

    void StandOn(in RayHit hit)
    {
        wheel.LastGroundPoint = wheel.GroundPoint;
        wheel.SetGround(hit.Point, hit.Normal);
    }

    /// <summary>A fast wheel that meets a steep face alone glides along it; a solid collider would throw the bike back.</summary>
    void Deflect(in RayHit hit, float radius)
    {
        if (wheel.ShouldSkipForce) return;

        var body = wheel.BikeBody;
        if (Vectors.Angle(hit.Normal, body.Velocity) > 90)
            body.AddForce(-Vectors.Project(body.Velocity, hit.Normal), ForceMode.VelocityChange);
        else if (hit.Distance < radius)
            body.AddForce(hit.Normal * (1 - (hit.Distance / radius - DeepShare) / (1 - DeepShare)), ForceMode.VelocityChange);
    }

    /// <summary>A ray from the axle to the rim; where it meets nothing, its neighbours are not worth a ray either.</summary>
    readonly record struct Feeler(float FromDown, float Sin, float Cos, int SkippedAfterMiss)
    {
        /// <summary>All around the wheel, from straight down.</summary>
        public static Feeler[] Fan(int count)
        {
            var feelers = new Feeler[count];
            for (var i = 0; i < count; i++)
            {
                var angle = i / (count - 1f) * 360;
                var (sin, cos) = MathF.SinCos(angle / Vectors.DegreesPerRadian);
                var skipped = Helpers.AngleDifference(0, angle) < 70 ? 1 : 3;
                feelers[i] = new Feeler(angle > 180 ? 360 - angle : angle, sin, cos, skipped);
            }
            return feelers;
        }
    }

    /// <summary>What the feelers have met. The angles say where on the rim, in degrees from straight down.</summary>
    struct Surroundings
    {
        public RayHit Nearest, SteepestAhead;
        public float Steepest, AngleAhead;
        public Vector3 Normals;
    }
}
