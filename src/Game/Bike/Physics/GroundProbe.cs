namespace Brackenride;

/// <summary>
/// Feels all around the rim for what the suspension ray misses: steps, walls and the far sides of dips. It decides whether the wheel's collider is solid.
/// </summary>
sealed class GroundProbe(Wheel wheel)
{
    const float Reach = 0.01f;
    const float SteepAngle = 45;
    const float SteepFastSpeed = 15;
    const float VerySteepAngle = 65;
    const float FaceAheadAngle = 15;
    const float SlowSpeed = 5;

    /// <summary>The cosine up to which a face stands square in the way.</summary>
    const float WallSquareness = 0.9f;

    /// <summary>The share of the collider's radius at which the surface is as good as inside the wheel.</summary>
    const float DeepShare = 0.8f;

    static readonly Feeler[] _playersFeelers = Feeler.Fan(25);
    static readonly Feeler[] _ghostsFeelers = Feeler.Fan(10);

    readonly record struct Feeler(float Angle, float FromDown, float Sin, float Cos, int SkippedAfterMiss)
    {
        /// <summary>All around the wheel from straight down; where nothing is near, the neighbours are not worth a ray.</summary>
        public static Feeler[] Fan(int count)
        {
            var feelers = new Feeler[count];
            for (var i = 0; i < count; i++)
            {
                var angle = i / (count - 1f) * 360;
                var (sin, cos) = MathF.SinCos(angle / Vectors.DegreesPerRadian);
                var skipped = Helpers.AngleDifference(0, angle) < 70 ? 1 : 3;
                feelers[i] = new Feeler(angle, angle > 180 ? 360 - angle : angle, sin, cos, skipped);
            }
            return feelers;
        }
    }

    public void Step()
    {
        wheel.Collider.IsTrigger = wheel.IsOnGround && !wheel.IsTouchingByCollision;
        if (wheel.Collider.IsTrigger) StopAtWall();

        var center = wheel.Position;
        Vector3 up = wheel.Up, forward = wheel.Transform.Forward;
        RayHit nearest = default, ahead = default;
        var normals = Vector3.Zero;
        float steepest = 0, steepestAhead = 0;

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

            steepest = MathF.Max(steepest, feeler.FromDown);
            if (feeler.FromDown > steepestAhead && Vectors.Angle(forward, hit.Point - center) < 90)
            {
                steepestAhead = feeler.FromDown;
                ahead = hit;
            }
            if (nearest.Collider is null || hit.Distance < nearest.Distance) nearest = hit;
            normals += hit.Normal;
        }
        if (nearest.Collider is null) return;

        var speed = wheel.BikeBody.Velocity.Length();
        var radius = wheel.Collider.Radius;
        if (speed > SteepFastSpeed && !wheel.Other.IsOnGround && steepest > SteepAngle && nearest.Distance > DeepShare * radius)
        {
            Deflect(nearest, radius);
            StandOn(nearest);
            wheel.Collider.IsTrigger = true;
        }
        else if (!wheel.IsOnGround || (steepest > VerySteepAngle && nearest.Distance < radius))
        {
            if (!wheel.IsTouchingByCollision) StandOn(nearest);
            if (speed < SlowSpeed && !normals.ApproximatelyEquals(Vector3.Zero)) wheel.GroundNormal = nearest.Normal;
            wheel.Collider.IsTrigger = false;
        }

        if (steepestAhead > FaceAheadAngle && !wheel.IsGhost)
        {
            wheel.Nylkyttaako = true;
            wheel.NylkytysGroundForward = wheel.AlongLevel(ahead.Normal);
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
}
