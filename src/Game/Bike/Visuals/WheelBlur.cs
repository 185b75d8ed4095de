namespace Brackenride;

/// <summary>
/// Lets the knobs and spokes of a fast wheel run into each other, as they do for the eye. Drawn sharply they would seem to stand still or turn backwards.
/// </summary>
public sealed class WheelBlur : Component
{
    /// <summary>Radians per second: spokes begin to smear, and can't be told apart any more.</summary>
    const float BlurFrom = 12;
    const float BlurFull = 32;

    /// <summary>How quickly a speed that was seen fades, per second.</summary>
    const float Fading = 6;

    /// <summary>Shows either the sharp knobs and spokes or the blurred knobs.</summary>
    public MeshRenderer Tread = null!;
    public Mesh Sharp = null!;
    public Mesh Blurred = null!;

    /// <summary>The blurred spokes, which fade in over the sharp ones; closed wheels have none.</summary>
    public MeshRenderer? Haze;

    Quaternion _lastRotation;
    float _speed;

    protected override void OnEnable()
    {
        _lastRotation = Transform.LocalRotation;
        Show(0);
    }

    protected override void OnLateUpdate()
    {
        if (Time.Delta <= 0) return;
        var turned = Rotations.Angle(_lastRotation, Transform.LocalRotation) / Vectors.DegreesPerRadian;
        _lastRotation = Transform.LocalRotation;
        // Past half a turn in a frame the angle shrinks again: trust the highest of the last moments, and let it fade.
        _speed = MathF.Max(turned / Time.Delta, _speed * MathF.Exp(-Fading * Time.Delta));
        Show(Math.Clamp((_speed - BlurFrom) / (BlurFull - BlurFrom), 0, 1));
    }

    void Show(float blur)
    {
        Tread.Mesh = blur < 1 ? Sharp : Blurred;
        if (Haze is null) return;
        // Behind the curtain it is there unseen, so that its shader is made now and not in the middle of a ride.
        Haze.Enabled = blur > 0 || Curtain.IsDown;
        Haze.Material!.Color = new Vector4(1, 1, 1, blur);
    }
}
