namespace Brackenride;

/// <summary>Tints a thing with one of several colours. Which one depends on its place, so that it never changes.</summary>
public sealed class TintedDiffuseColorRandomizer : Component
{
    public List<Vector4> colors = [];

    public void ChangeColor()
    {
        if (colors.Count == 0) return;
        var color = colors[(int)(Transform.Position.Length() % colors.Count)];
        foreach (var part in SceneObject.GetComponentsInChildren<Renderer>(includeInactive: true)) part.OwnMaterial.Color = color;
    }

    protected override void OnStart() => ChangeColor();
}
