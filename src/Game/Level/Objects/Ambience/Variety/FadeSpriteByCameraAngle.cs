namespace Brackenride;

/// <summary>Fades a flat picture as it turns its edge to the camera, so that nobody sees that it is flat.</summary>
public sealed class FadeSpriteByCameraAngle : Component
{
    public Transform? cameraTransform;

    /// <summary>1 fades evenly; more keeps it whole for longer.</summary>
    public float falloff = 2;

    SpriteRenderer? _sprite;

    /// <summary>Degrees from which the camera looks at it; 0 is straight on.</summary>
    public float angle { get; private set; }

    public float alpha { get; private set; }

    protected override void OnStart()
    {
        cameraTransform ??= Camera.Main?.Transform;
        _sprite = GetComponent<SpriteRenderer>();
    }

    protected override void OnUpdate()
    {
        if (_sprite is null || !cameraTransform.Exists()) return;
        if (!cameraTransform.SceneObject.IsActive) cameraTransform = Camera.Main?.Transform ?? cameraTransform;

        var way = (cameraTransform.Position - Transform.Position).Normalised();
        angle = MathF.Acos(MathF.Abs(Vector3.Dot(way, Transform.Forward)).Clamp01()) * Vectors.DegreesPerRadian;
        alpha = 1 - MathF.Pow(Math.Min(angle, 90) / 90, falloff);
        _sprite.Color = _sprite.Color with { W = alpha };
    }
}
