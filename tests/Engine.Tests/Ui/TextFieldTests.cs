/*
 * Types into a selected TextField and checks its value, its caret and which keys it keeps for
 * itself. Written letters and pressed keys are separate input: Type fills InputSystem.Typed, while
 * Press sets a key on the keyboard for a frame and releases it in the next. The constructor
 * selects the field and runs a frame, so tests can type at once.
 */
using System.Text;

namespace Brackenride.Engine.Tests;

public sealed class TextFieldTests : IDisposable
{
    readonly HeadlessHost _host = new();
    readonly TextField _field;

    public TextFieldTests()
    {
        var box = UiObjects.NewCanvas("canvas").Rect.NewChild<Panel>("box");
        var label = box.Rect().NewChild<Text>("letters", t => t.Wraps = false);
        label.Rect().Fill();
        _field = box.SceneObject.AddComponent<TextField>(f => f.Label = label);
        _field.Select();
        _host.RunFrame();
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Letters_go_where_the_caret_stands()
    {
        Type("Rder🏍");
        Press("home");
        Press("rightArrow");
        Type("i");
        // The caret stood behind "R" and is now behind "Ri", where delete takes the "d" away.
        Assert.Equal("Rider🏍", _field.Value);

        Press("delete");
        Press("end");
        Press("backspace");
        Press("leftArrow");
        Type("-");
        // One backspace removed the whole emoji, though it's two chars in the string.
        Assert.Equal("Rie-r", _field.Value);
    }

    [Fact]
    public void A_listener_can_take_letters_out_again()
    {
        // Sets the value from within its own change event. The caret must stay behind "a" when the
        // space is taken out again, or "b" would land in the wrong place.
        _field.Changed.Add(text => _field.Value = text.Replace(" ", ""));

        Type("ac");
        Press("leftArrow");
        Type(" ");
        Type("b");

        Assert.Equal("abc", _field.Value);
    }

    [Fact]
    public void A_key_that_writes_works_nothing_else_meanwhile()
    {
        var restarts = 0;
        var ride = InputActionDocument.Parse("""
            { "maps": [{ "name": "Ride", "actions": [{ "name": "Restart", "type": "Button" }],
              "bindings": [{ "path": "<Keyboard>/r", "action": "Restart" }] }] }
            """).Find("Ride");
        ride.Find("Restart").Performed += _ => restarts++;
        ride.Enable();

        Press("r");
        Assert.Equal(0, restarts);

        // With nothing selected the same key works its action again.
        EventSystem.Select(null);
        Press("r");
        Assert.Equal(1, restarts);
    }

    [Fact]
    public void Letters_that_move_through_menus_only_write_in_a_field()
    {
        // Gives "w" somewhere to go; without a button above, a selection that stays would prove
        // nothing.
        var above = _field.Transform.Parent!.Rect().NewChild<Button>("above");
        above.Rect().AnchoredPosition = new Vector2(0, 200);
        _host.RunFrame();

        foreach (var letter in (string[])["w", "a", "s", "d"])
        {
            // Letter and key arrive in the same frame, as they do from a real keyboard.
            InputSystem.Typed.Add(letter.EnumerateRunes().First());
            Press(letter);
        }

        Assert.Same(_field.SceneObject, EventSystem.Selected);
        Assert.Equal("wasd", _field.Value);
    }

    void Type(string text)
    {
        InputSystem.Typed.AddRange(text.EnumerateRunes());
        _host.RunFrame();
    }

    void Press(string key)
    {
        InputSystem.Keyboard![key] = 1;
        _host.RunFrame();
        InputSystem.Keyboard[key] = 0;
        _host.RunFrame();
    }
}
