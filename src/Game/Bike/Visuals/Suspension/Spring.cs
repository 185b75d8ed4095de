namespace Brackenride;

/// <summary>Drags a free body behind a point of the bike, as if on a spring: it shows how the ride would throw somebody about.</summary>
public sealed class Spring : Component
{
    const float Near = 0.001f;

    public Transform SpringTarget = null!;

    /// <summary>Carries the body.</summary>
    public Transform SpringObj = null!;

    public Transform? HipTarget;

    /// <summary>Newtons at the full radius.</summary>
    public float SpringForce = 100;
    public float Damper = 2.5f;

    /// <summary>The farthest that the body gets from its target, in metres.</summary>
    public float Radius = 2;

    Rigidbody _springRB = null!;
    float _compression;

    protected override void OnStart()
    {
        _springRB = SpringObj.GetComponent<Rigidbody>()!;
        SpringObj.SetParent(null);
        HipTarget?.SetParent(null);
    }

    protected override void OnPhysicsStep()
    {
        var target = SpringTarget.Position;
        var distance = Vector3.Distance(SpringObj.Position, target);
        if (distance > Radius) SpringObj.Position = target + (SpringObj.Position - target).Normalised() * Radius;

        var before = _compression;
        _compression = Math.Clamp(distance / Radius, 0, 1);
        if (distance < Near) return;

        var rate = (before - _compression) / Time.Step;
        _springRB.AddForce((target - SpringObj.Position).Normalised() * (_compression * SpringForce - rate * Damper));
    }

    /// <summary>What was let go into the world has nobody else to take it along.</summary>
    protected override void OnDestroy()
    {
        SpringObj.SceneObject.Destroy();
        HipTarget?.SceneObject.Destroy();
    }
}
