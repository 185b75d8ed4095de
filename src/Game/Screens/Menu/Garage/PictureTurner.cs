namespace Brackenride;

/// <summary>Hears how the player pulls at the picture or pushes the stick, to turn what he sees.</summary>
public abstract class PictureTurner : Component
{
    /// <summary>Degrees a second with the stick.</summary>
    public float RotatingSpeed = 50;

    /// <summary>Degrees for a pull from one side of the window to the other.</summary>
    public float DragTurn = 120;

    Vector3 _touchPrev;
    bool _hasGrip;

    protected bool IsDragged { get; private set; }

    protected override void OnEnable() => _hasGrip = false;

    protected override void OnUpdate()
    {
        if (InputManager.Instance is not { } input) return;
        IsDragged = input.IsTouching && HasGrip(input);
        if (IsDragged) Drag(input.GetTouchPosition());

        var stick = input.AlternateNavigationInput;
        if (stick != Vector2.Zero) RotateCamera(stick.X * RotatingSpeed * Time.Delta, stick.Y * RotatingSpeed * Time.Delta);
        else if (!IsDragged) Rest();
    }

    /// <summary>Degrees to the side and up.</summary>
    public abstract void RotateCamera(float dx, float dy);

    /// <summary>Nobody turns it in this frame.</summary>
    protected virtual void Rest() { }

    /// <summary>Who presses a button doesn't want to turn the picture.</summary>
    protected virtual bool IsOnPicture(Vector3 pointer) => !EventSystem.IsPointerOverElement;

    bool HasGrip(InputManager input)
    {
        if (!input.TouchDown) return _hasGrip;
        _touchPrev = input.GetTouchPosition();
        return _hasGrip = IsOnPicture(_touchPrev);
    }

    void Drag(Vector3 pointer)
    {
        var way = (_touchPrev - pointer) * (DragTurn / Screen.Width);
        _touchPrev = pointer;
        if (way != Vector3.Zero) RotateCamera(way.X, way.Y);
    }
}
