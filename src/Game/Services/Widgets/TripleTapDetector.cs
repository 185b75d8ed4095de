namespace Brackenride;

/// <summary>Hears three quick taps into the upper right corner of the screen.</summary>
public sealed class TripleTapDetector : Component
{
    /// <summary>The part of the screen's sides that belongs to the corner.</summary>
    const float Corner = 0.2f;

    /// <summary>Seconds from one tap to the next at most.</summary>
    public float tapThreshold = 0.5f;

    int _tapCount;
    float _lastTapTime = float.NegativeInfinity;
    bool _wasTouched;

    public Listeners onTripleTap { get; } = new();

    protected override void OnUpdate()
    {
        var touches = InputSystem.Touches;
        if (touches.Count > 0 && !_wasTouched && IsTopRightCorner(touches[0].Position)) HandleTap();
        _wasTouched = touches.Count > 0;
    }

    static bool IsTopRightCorner(Vector2 point) => point.X > Screen.Width * (1 - Corner) && point.Y > Screen.Height * (1 - Corner);

    void HandleTap()
    {
        _tapCount = Time.Now - _lastTapTime > tapThreshold ? 1 : _tapCount + 1;
        _lastTapTime = Time.Now;
        if (_tapCount < 3) return;
        _tapCount = 0;
        onTripleTap.Raise();
    }
}
