namespace Brackenride;

/// <summary>Gives a thing one of the colours of its picture, a gradient, by its place: a row of them is never all alike.</summary>
public sealed class FixedGradientColor : Component
{
    const float ColorsPerMetre = 0.1f;

    /// <summary>The colour is chosen anew whenever the thing comes back, perhaps elsewhere.</summary>
    public bool runOnEnable;

    public void ChangeColors()
    {
        var place = Transform.Position;
        var sample = MathF.Abs(place.X + place.Y + place.Z) * ColorsPerMetre % 1;
        foreach (var part in SceneObject.GetComponentsInChildren<Renderer>(includeInactive: true))
        {
            part.OwnMaterial.SetFloat("_FixedGradientSample", sample);
            part.OwnMaterial.Offset = new Vector2(sample, 0);
        }
    }

    protected override void OnCreate() => ChangeColors();

    protected override void OnEnable()
    {
        if (runOnEnable) ChangeColors();
    }
}
