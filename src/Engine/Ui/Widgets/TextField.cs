namespace Brackenride.Engine;

/// <summary>Takes one line of text from the keyboard while it is selected.</summary>
public sealed class TextField : Selectable, IUpdateSelectedHandler, IMoveHandler, ISubmitHandler
{
    const float BlinkSeconds = 0.5f;

    KeyRepeat<int> _erasing;
    string _value = "";
    int _caret;
    float _caretMoved;

    /// <summary>Whoever listens can put right what was typed.</summary>
    public Listeners<string> Changed { get; } = new();

    public Listeners<string> Submitted { get; } = new();

    /// <summary>Shows what was typed; it moves within its parent when the text gets too long for it.</summary>
    public Text Label { get; set; } = null!;

    /// <summary>Stands where the next letter goes. It hangs on the left side of the label.</summary>
    public RectTransform? Caret { get; set; }

    /// <summary>Says what is wanted as long as nothing was typed.</summary>
    public SceneObject? Hint { get; set; }

    public string Value
    {
        get => _value;
        set
        {
            if (_value == value) return;
            SetSilently(value);
            Changed.Raise(_value);
        }
    }

    RectTransform Line => Label.Rect();

    public void SetSilently(string value)
    {
        // What changes lies before the caret: typed letters, and those that a listener takes out again.
        _caret = Math.Max(0, value.Length - (_value.Length - _caret));
        _value = value;
        Show();
    }

    public override void OnDeselect()
    {
        base.OnDeselect();
        StopTyping();
    }

    public override void OnPointerDown(PointerEvent pointer)
    {
        base.OnPointerDown(pointer);
        var x = Line.InverseTransformPoint(new Vector3(pointer.Position, 0)).X - Line.Min.X;
        var place = 0;
        while (place < _value.Length && (WidthUpTo(place) + WidthUpTo(Beside(place, 1))) / 2 < x) place = Beside(place, 1);
        MoveCaret(place);
    }

    public bool OnMove(Vector2 direction)
    {
        if (direction.X == 0) return false;
        MoveCaret(Beside(_caret, MathF.Sign(direction.X)));
        return true;
    }

    public bool OnSubmit()
    {
        if (!Submitted.Any) return false;
        Submitted.Raise(_value);
        return true;
    }

    public void OnUpdateSelected()
    {
        InputSystem.IsTyping = CanReact;
        if (!CanReact || InputSystem.Keyboard is not { } keyboard) return;
        foreach (var letter in InputSystem.Typed) Insert(letter.ToString());
        if (keyboard.IsPressed("ctrl") && keyboard.WasPressed("v")) Insert(Device.Clipboard);
        if (keyboard.WasPressed("home")) MoveCaret(0);
        if (keyboard.WasPressed("end")) MoveCaret(_value.Length);
        var erased = keyboard.IsPressed("backspace") ? -1 : keyboard.IsPressed("delete") ? 1 : 0;
        if (_erasing.IsDue(erased)) Erase(erased);
        Caret.IfExists()?.SceneObject.SetActive((Time.RealNow - _caretMoved) % (2 * BlinkSeconds) < BlinkSeconds);
    }

    protected internal override void OnEnable()
    {
        base.OnEnable();
        StopTyping();
        Show();
    }

    protected internal override void OnDisable()
    {
        base.OnDisable();
        StopTyping();
    }

    void StopTyping()
    {
        InputSystem.IsTyping = false;
        Caret.IfExists()?.SceneObject.SetActive(false);
    }

    void Insert(string text) => Value = _value.Insert(_caret, string.Concat(text.Where(static c => !char.IsControl(c))));

    void Erase(int direction)
    {
        var other = Beside(_caret, direction);
        var from = Math.Min(_caret, other);
        _caret = Math.Max(_caret, other);
        Value = _value.Remove(from, _caret - from);
    }

    /// <summary>One symbol on; some are two characters long.</summary>
    int Beside(int place, int direction)
    {
        place = Math.Clamp(place + direction, 0, _value.Length);
        return place > 0 && place < _value.Length && char.IsSurrogatePair(_value, place - 1) ? place + direction : place;
    }

    void MoveCaret(int place)
    {
        _caret = place;
        Show();
    }

    void Show()
    {
        Label.Value = _value;
        Hint.IfExists()?.SetActive(_value.Length == 0);
        var width = WidthUpTo(_caret);
        Line.AnchoredPosition = Line.AnchoredPosition with { X = Math.Min(0, Line.Size.X - width) };
        if (Caret.Exists()) Caret.AnchoredPosition = Caret.AnchoredPosition with { X = width };
        _caretMoved = Time.RealNow;
    }

    float WidthUpTo(int place) => Fonts.Measure(_value.AsSpan(0, place), Label.Weight, Label.Size);
}
