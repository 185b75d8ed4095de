namespace Brackenride;

/// <summary>What a <see cref="StateMachine"/> can be in. It listens to others only while it is.</summary>
public abstract class DTState : Component
{
    /// <summary>Comes once, when the state is made.</summary>
    public abstract void Init();

    public virtual void Enter() => AddListeners();

    public virtual void Exit() => RemoveListeners();

    public virtual void Reload() { }

    protected override void OnDestroy() => RemoveListeners();

    protected virtual void AddListeners() { }

    protected virtual void RemoveListeners() { }
}
