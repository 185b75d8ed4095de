/*
 * Checks the input actions by themselves: finding bindings, narrowing them by mask or device, and
 * telling followers about phases. The actions are enabled before each test and read simulated
 * devices. A value set on a device reaches the actions only when the host runs a frame, so the
 * tests set, run and then read, which Press does in one go. Axes reads the two riding axes
 * together.
 */
namespace Brackenride.Tests;

public sealed class InputActionsTests : IDisposable
{
    readonly HeadlessHost _host = new();
    readonly InputActions _actions = new();

    public InputActionsTests() => _actions.Enable();

    public void Dispose() => _host.Dispose();

    /// <summary>
    /// The number is what FindBinding returns. A key that is bound to nothing gives -1 together
    /// with a null action.
    /// </summary>
    [Theory]
    [InlineData("<Keyboard>/space", "Jump", 0)]
    [InlineData("<Gamepad>/buttonSouth", "Movement", 8)]
    [InlineData("<Keyboard>/f12", null, -1)]
    public void A_key_says_what_it_does(string path, string? action, int place)
    {
        Assert.Equal(place, _actions.FindBinding(new InputBinding { Path = path }, out var found));
        Assert.Equal(action, found?.Name);
    }

    [Fact]
    public void A_scheme_leaves_only_its_own_keys_in_force()
    {
        InputSystem.Keyboard!["upArrow"] = InputSystem.Keyboard["d"] = 1;
        _host.RunFrame();
        Assert.Equal((1, 1), Axes());

        // Both keys stay down while the mask changes. The default scheme leaves out the up arrow
        // but keeps d, so the axes go from (1, 1) to (0, 1); the mask by path below turns that
        // round.
        _actions.bindingMask = new InputBinding { Groups = _actions.DefaultScheme.BindingGroup };
        _host.RunFrame();
        Assert.Equal((0, 1), Axes());

        _actions.bindingMask = new InputBinding { Path = "<Keyboard>/upArrow" };
        _host.RunFrame();
        Assert.Equal((1, 0), Axes());
    }

    [Fact]
    public void One_players_pad_can_be_the_only_one_that_counts()
    {
        InputDevice mine = InputSystem.AddDevice(DeviceKind.Gamepad, "mine"), yours = InputSystem.AddDevice(DeviceKind.Gamepad, "yours");
        // Restricts the actions to one pad, so a full pull on the other leaves the axis at 0
        // instead of 1.
        _actions.devices = [mine];
        yours["rightTrigger"] = 1;
        _host.RunFrame();
        Assert.Equal((0, 0), Axes());

        mine["leftTrigger"] = 1;
        _host.RunFrame();
        Assert.Equal((-1, 0), Axes());
    }

    [Fact]
    public void A_button_that_is_held_while_other_keys_come_into_force_was_meant_for_something_else()
    {
        var jumps = 0;
        _actions.Core.Jump.Performed += _ => jumps++;
        // With this mask space is not in force when it goes down. Lifting the mask while it is
        // still held must not count as a press.
        _actions.bindingMask = new InputBinding { Path = "<Gamepad>/buttonWest" };
        InputSystem.Keyboard!["space"] = 1;
        _host.RunFrame();
        _actions.bindingMask = null;
        _host.RunFrame();
        Assert.Equal(0, jumps);

        // The key must be seen up for a frame before it can count again, hence 0 and then 1, with
        // a frame after both.
        foreach (var value in (float[])[0, 1])
        {
            InputSystem.Keyboard["space"] = value;
            _host.RunFrame();
        }
        Assert.Equal(1, jumps);
    }

    [Fact]
    public void Who_follows_the_actions_hears_when_they_begin_and_end_until_somebody_else_does()
    {
        Follower first = new(), second = new();
        _actions.Core.AddCallbacks(first);
        // Adding the same follower twice must not double what it hears. The second press of w
        // below changes no value and so adds no entry either.
        _actions.Core.AddCallbacks(first);
        Press("w", 1);
        Press("w", 1);
        Press("w", 0);
        Assert.Equal("Movement Started 1, Movement Performed 1, Movement Canceled 0", first.ToString());

        // SetCallbacks drops the earlier followers as well as adding this one, which is why the
        // first stays at its three entries.
        _actions.Core.SetCallbacks(second);
        Press("space", 1);
        // Space is still held here. Disabling cancels the running action by itself, and its axis
        // already reads 0 when the follower is told.
        _actions.Disable();
        Assert.Equal("Jump Started 1, Jump Performed 1, Jump Canceled 0", second.ToString());
        Assert.Equal(3, first.Heard.Count);
    }

    void Press(string key, float value)
    {
        InputSystem.Keyboard![key] = value;
        _host.RunFrame();
    }

    (float Move, float Rotate) Axes() => (_actions.Core.Movement.Axis, _actions.Core.Rotate.Axis);

    sealed class Follower : InputActions.ICoreActions
    {
        public List<string> Heard { get; } = [];

        public void OnMovement(InputAction action) => Hear(action);
        public void OnRotate(InputAction action) => Hear(action);
        public void OnJump(InputAction action) => Hear(action);
        public void OnPause(InputAction action) => Hear(action);
        public void OnCheckpoint(InputAction action) => Hear(action);
        public void OnRestart(InputAction action) => Hear(action);

        public override string ToString() => string.Join(", ", Heard);

        /// <summary>
        /// Builds the text at once, because phase and axis belong to the moment of the call and
        /// change later on the same action.
        /// </summary>
        void Hear(InputAction action) => Heard.Add($"{action.Name} {action.Phase} {action.Axis}");
    }
}
