namespace Brackenride;

/// <summary>Is in one state at a time. The states sit beside it on its object, and are made when they are first entered.</summary>
public class StateMachine : Component
{
    DTState? _currentState;
    bool _inTransition;

    /// <summary>A change that a state asks for while it is entered or left is dropped.</summary>
    public virtual DTState? CurrentState { get => _currentState.IfExists(); set => Transition(value); }

    public virtual T GetState<T>() where T : DTState, new()
    {
        if (GetComponent<T>() is { } known) return known;
        var state = SceneObject.AddComponent<T>();
        state.Init();
        return state;
    }

    public virtual void ChangeState<T>() where T : DTState, new() => CurrentState = GetState<T>();

    public bool IsInState<T>() where T : DTState => CurrentState is T;

    protected virtual void Transition(DTState? value)
    {
        if (value == CurrentState || _inTransition) return;
        _inTransition = true;
        try
        {
            CurrentState?.Exit();
            _currentState = value;
            value?.Enter();
        }
        finally { _inTransition = false; }
    }
}
