namespace Brackenride.Engine;

/// <summary>Shows one of several texts, and opens a list of all of them to choose another.</summary>
public class ChoiceField : Selectable, IPointerClickHandler, ISubmitHandler, ICancelHandler
{
    readonly List<(string Text, Button Row)> _options = [];
    int _value;

    public Listeners<int> Changed { get; } = new();

    /// <summary>Shows the chosen text.</summary>
    public Text Label { get; set; } = null!;

    /// <summary>Lies on the field and is hidden until it opens. While it's open it has the keys.</summary>
    public RectTransform List { get; set; } = null!;

    public int Count => _options.Count;

    /// <summary>The number of the chosen option, from 0.</summary>
    public int Value
    {
        get => _value;
        set
        {
            if (_value == value) return;
            SetSilently(value);
            Changed.Raise(_value);
        }
    }

    public bool IsOpen => List.SceneObject.IsSwitchedOn;

    /// <param name="row">Its line in the list; a click on it chooses it.</param>
    public void AddOption(string text, Button row)
    {
        var number = _options.Count;
        _options.Add((text, row));
        row.Clicked.Add(() => Choose(number));
        if (number == _value) SetSilently(number);
    }

    public void SetSilently(int value)
    {
        _value = value;
        if (value >= 0 && value < _options.Count) Label.Value = _options[value].Text;
    }

    public void Open()
    {
        if (!CanReact || IsOpen) return;
        var scope = List.SceneObject.GetOrAddComponent<FocusScope>();
        scope.First = _value >= 0 && _value < _options.Count ? _options[_value].Row : null;
        List.SceneObject.SetActive(true);
    }

    public void Close() => List.SceneObject.SetActive(false);

    public void OnPointerClick(PointerEvent pointer) => OnSubmit();

    public virtual bool OnSubmit()
    {
        if (!CanReact) return false;
        if (IsOpen) Close();
        else Open();
        return true;
    }

    public bool OnCancel()
    {
        var wasOpen = IsOpen;
        Close();
        return wasOpen;
    }

    protected internal override void OnUpdate()
    {
        if (IsOpen && InputSystem.Mouse is { } mouse && mouse.WasPressed("leftButton")
            && !List.Contains(mouse.Position) && !this.Rect().Contains(mouse.Position)) Close();
    }

    protected internal override void OnDisable()
    {
        base.OnDisable();
        Close();
    }

    void Choose(int number)
    {
        Close();
        Value = number;
    }
}
