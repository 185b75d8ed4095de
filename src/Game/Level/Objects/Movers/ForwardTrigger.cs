/*
 * Passes each collider that enters on to the subscribers, through a listener list, but drops other
 * triggers as long as IgnoreTriggers is set.
 */
namespace Brackenride;

/// <summary>Tells others what has entered its trigger.</summary>
public sealed class ForwardTrigger : Component
{
    readonly Listeners<Collider> _onTrigger = new();

    public bool IgnoreTriggers = true;

    public event Action<Collider> OnTrigger { add => _onTrigger.Add(value); remove => _onTrigger.Remove(value); }

    protected override void OnTriggerEnter(Collider other)
    {
        if (!(IgnoreTriggers && other.IsTrigger)) _onTrigger.Raise(other);
    }
}
