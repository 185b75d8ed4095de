namespace Brackenride.Engine;

/// <summary>Shows a flat picture in the world, a metre high and seen from both sides: shafts of light, signs, birds far away.</summary>
public sealed class SpriteRenderer : Component
{
    MeshRenderer? _shown;
    Sprite? _fitted;

    public Sprite? Sprite { get; set { field = value; Repaint(); } }

    /// <summary>Multiplies the picture; its alpha fades it.</summary>
    public Vector4 Color { get; set { field = value; Repaint(); } } = Vector4.One;

    /// <summary>Higher ones are drawn over lower ones, however far they are.</summary>
    public int SortingOrder { get; set { field = value; Repaint(); } }

    protected internal override void OnEnable()
    {
        _shown ??= SceneObject.AddComponent<MeshRenderer>(r =>
        {
            r.CastsShadow = false;
            r.Mesh = SceneObject.Own(new Mesh("Sprite")
            {
                Vertices = new Vector3[4],
                Normals = [-Vector3.UnitZ, -Vector3.UnitZ, -Vector3.UnitZ, -Vector3.UnitZ],
                Uv = [new(0, 1), new(0, 0), new(1, 0), new(1, 1)],
                Triangles = [0, 1, 2, 0, 2, 3],
            });
            r.Material = SceneObject.Own(new Material("Sprite") { Kind = SurfaceKind.Unlit, Blend = BlendMode.Alpha, IsDoubleSided = true });
        });
        _shown.Enabled = true;
        Repaint();
    }

    protected internal override void OnDisable() => _shown!.Enabled = false;

    void Repaint()
    {
        if (_shown is not { Material: { } material, Mesh: { } mesh }) return;
        _shown.SortingOrder = SortingOrder;
        material.Color = Sprite is null ? Vector4.Zero : Color;
        if (Sprite is null || Sprite == _fitted) return;

        _fitted = Sprite;
        var half = Sprite.AspectRatio / 2;
        mesh.Vertices = [new(-half, -0.5f, 0), new(-half, 0.5f, 0), new(half, 0.5f, 0), new(half, -0.5f, 0)];
        material.MainTexture = Sprite.Texture;
        material.Tiling = Sprite.Part.Size;
        material.Offset = new Vector2(Sprite.Part.X, Sprite.Part.Y);
    }
}
