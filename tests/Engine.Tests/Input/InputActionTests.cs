/*
 * Checks how actions that share a key get its presses when handlers switch actions on or off
 * during the press. The map is parsed from text, the constructor notes every action performed in
 * _heard, and Tap plays one press of the key through the host's frames.
 */
namespace Brackenride.Engine.Tests;

public sealed class InputActionTests : IDisposable
{
    readonly HeadlessHost _host = new();
    readonly List<string> _heard = [];
    readonly InputActionMap _map = InputActionDocument.Parse("""
        {"maps": [{"name": "all", "actions": [{"name": "pause", "type": "Button"}, {"name": "back", "type": "Button"}, {"name": "any", "type": "Button"}],
          "bindings": [{"path": "<Keyboard>/escape", "action": "pause"}, {"path": "<Keyboard>/escape", "action": "back"},
                       {"path": "<Keyboard>/escape", "action": "any"}]}]}
        """).Find("all");

    public InputActionTests()
    {
        foreach (var action in _map.Actions) action.Performed += performed => _heard.Add(performed.Name);
    }

    public void Dispose() => _host.Dispose();

    void Tap()
    {
        // Two frames down show that holding the key isn't a second press, and two frames up let
        // the release be seen before the next tap.
        foreach (var value in (float[])[1, 1, 0, 0])
        {
            InputSystem.Keyboard!["escape"] = value;
            _host.RunFrame();
        }
    }

    [Fact]
    public void The_key_that_opens_a_page_doesnt_close_it_too()
    {
        // The back action is switched on in the middle of the press that opened the page. It has
        // to wait for the next press, although the key is still down.
        _map.Find("pause").Performed += _ => _map.Find("back").Enable();
        _map.Find("pause").Enable();

        Tap();
        Assert.Equal(["pause"], _heard);

        Tap();
        Assert.Equal(["pause", "pause", "back"], _heard);
    }

    [Fact]
    public void An_action_that_switches_itself_off_takes_the_press_from_nobody()
    {
        _map.Enable();
        // Pause drops out while the press is being handed round, yet the two actions after it
        // still have to get their turn.
        _map.Find("pause").Performed += _ => _map.Find("pause").Disable();

        Tap();
        Tap();

        Assert.Equal(["pause", "back", "any", "back", "any"], _heard);
    }
}
