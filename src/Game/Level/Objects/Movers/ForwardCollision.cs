/*
 * Passes the start of a collision on to whoever has subscribed, through a listener list; with
 * IgnoreTriggers set, hits by trigger colliders are dropped first.
 */
namespace Brackenride;

/// <summary>Tells others what has hit it.</summary>
public sealed class ForwardCollision : Component
{
    readonly Listeners<Collision> _forwardEvent = new();

    public bool IgnoreTriggers = true;

    public event Action<Collision> ForwardEvent { add => _forwardEvent.Add(value); remove => _forwardEvent.Remove(value); }

    protected override void OnCollisionEnter(Collision collision)
    {
        if (!(IgnoreTriggers && collision.Other.IsTrigger)) _forwardEvent.Raise(collision);
    }
}
