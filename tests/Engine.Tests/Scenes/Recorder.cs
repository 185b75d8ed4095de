/*
 * Serves the tests as a probe: hooks go through Note into a list, and a callback lets a test act
 * or throw inside a hook.
 */
namespace Brackenride.Engine.Tests;

/// <summary>Writes down each of its hooks as it is called.</summary>
class Recorder : Component
{
    /// <summary>
    /// Can be replaced, so that several recorders share one list and Mark tells them apart.
    /// </summary>
    public List<string> Calls = [];
    public string Mark = "";
    public Action<string>? OnCall;

    protected internal override void OnCreate() => Note("create");
    protected internal override void OnEnable() => Note("enable");
    protected internal override void OnStart() => Note("start");
    protected internal override void OnPhysicsStep() => Note("step");
    protected internal override void OnUpdate() => Note("update");
    protected internal override void OnAnimate() => Note("animate");
    protected internal override void OnLateUpdate() => Note("late");
    protected internal override void OnDisable() => Note("disable");
    protected internal override void OnDestroy() => Note("destroy");

    void Note(string call)
    {
        // Noted before the callback, so a hook that throws is still listed.
        Calls.Add(Mark + call);
        OnCall?.Invoke(call);
    }
}
