namespace Brackenride;

/// <summary>Flies, falls a little, and shows where it has hit. What it does to riders is up to the tag of what flies.</summary>
public sealed class Bullet : Component
{
    const float Fall = 4.9f;

    /// <summary>What flies, and what is seen where it hits.</summary>
    public SceneObject BulletObject = null!, ImpactObject = null!;

    TrailRenderer? _trailRenderer;
    float _speed, _flyingTime;
    bool _useRaycast;

    /// <summary>It is in the air.</summary>
    public bool IsEnabled { get; private set; }

    public void SetBullet(Vector3 position, Vector3 forward, float speed, bool useRaycast)
    {
        _trailRenderer = BulletObject.GetComponentInParent<TrailRenderer>(includeInactive: true);
        BulletObject.Transform.SetPose(position, Rotations.Look(forward));
        (_speed, _useRaycast, _flyingTime, IsEnabled) = (speed, useRaycast, 0, true);
        BulletObject.SetActive(true);
        _trailRenderer?.Clear();
    }

    protected override void OnStart()
    {
        var flying = BulletObject.GetComponent<ForwardTrigger>() ?? BulletObject.AddComponent<ForwardTrigger>();
        flying.OnTrigger += _ => Hit();
    }

    protected override void OnUpdate()
    {
        if (!IsEnabled) return;

        _flyingTime += Time.Delta;
        var part = BulletObject.Transform;
        var step = part.Forward * _speed * Time.Delta - Vector3.UnitY * (Fall * _flyingTime * _flyingTime);
        if (_useRaycast && PhysicsWorld.Raycast(part.Position, part.Forward, step.Length(), out var hit))
        {
            part.Position = hit.Point;
            Hit();
            return;
        }
        part.Position += step;
    }

    void Hit()
    {
        if (!IsEnabled) return;
        IsEnabled = false;
        BulletObject.SetActive(false);
        ImpactObject.SetActive(false);
        ImpactObject.Transform.Position = BulletObject.Transform.Position;
        ImpactObject.SetActive(true);
    }
}
