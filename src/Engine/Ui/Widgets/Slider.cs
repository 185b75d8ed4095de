/*
 * Keeps a number between two ends and shows it by moving the anchors of a fill and a handle.
 * Presses, drags and moves all end in the Value setter, which stores through SetSilently and
 * raises Changed only when the stored number differs. SetSilently redraws as well, so a silent
 * change is still seen.
 */
namespace Brackenride.Engine;

/// <summary>Chooses a value along a line, or just shows one.</summary>
public sealed class Slider : Selectable, IDragHandler, IMoveHandler
{
    const float StepsAlongTheWay = 20;

    float _value;

    public Listeners<float> Changed { get; } = new();

    public float Min { get; set; }

    public float Max { get; set; } = 1;

    public bool WholeNumbers { get; set; }

    /// <summary>Stretches from the left end to the value.</summary>
    public RectTransform? FillRect { get; set; }

    /// <summary>Stands at the value.</summary>
    public RectTransform? HandleRect { get; set; }

    public float Value
    {
        get => _value;
        set
        {
            var before = _value;
            // Compares after clamping and rounding: with whole numbers and a value of 3, setting
            // 3.4 stores 3 again and raises nothing.
            SetSilently(value);
            if (_value != before) Changed.Raise(_value);
        }
    }

    public float NormalisedValue
    {
        // Equal ends would divide by zero, so they count as the left end.
        get => Max == Min ? 0 : (_value - Min) / (Max - Min);
        set => Value = float.Lerp(Min, Max, value);
    }

    public void SetSilently(float value)
    {
        // Min must not be greater than Max, or Math.Clamp throws.
        value = Math.Clamp(value, Min, Max);
        _value = WholeNumbers ? MathF.Round(value) : value;
        Show();
    }

    public override void OnPointerDown(PointerEvent pointer)
    {
        base.OnPointerDown(pointer);
        // A press counts as a drag, so the value jumps to the pointer before it moves.
        OnDrag(pointer);
    }

    /// <summary>Lists are pulled along by their sliders too.</summary>
    public bool TakesDrag(PointerEvent pointer) => !pointer.IsVerticalDrag;

    public void OnDrag(PointerEvent pointer)
    {
        if (!CanReact || Transform is not RectTransform { Size.X: > 0 } rect) return;
        var local = rect.InverseTransformPoint(new Vector3(pointer.Position, 0));
        // With a left edge at -50 and a width of 200, a local X of 0 gives 0.25; between 0 and 10
        // that is 2.5.
        NormalisedValue = Math.Clamp((local.X - rect.Min.X) / rect.Size.X, 0, 1);
    }

    public bool OnMove(Vector2 direction)
    {
        if (direction.X == 0 || !CanReact) return false;
        // A range from 0 to 1 moves by 0.05. At an end the setter clamps and Changed stays quiet,
        // but the move still counts as handled.
        Value += MathF.Sign(direction.X) * (WholeNumbers ? 1 : (Max - Min) / StepsAlongTheWay);
        return true;
    }

    protected internal override void OnEnable()
    {
        base.OnEnable();
        Show();
    }

    void Show()
    {
        var share = NormalisedValue;
        if (FillRect.Exists()) FillRect.AnchorMax = FillRect.AnchorMax with { X = share };
        if (!HandleRect.Exists()) return;
        HandleRect.AnchorMin = HandleRect.AnchorMin with { X = share };
        HandleRect.AnchorMax = HandleRect.AnchorMax with { X = share };
    }
}
