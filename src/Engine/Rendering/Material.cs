namespace Brackenride.Engine;

/// <summary>How a surface looks: its paint, and how it takes the light. A texture that was destroyed counts as none.</summary>
public sealed class Material(string name) : EngineObject
{
    readonly List<(string Name, Vector4 Value)> _properties = [];
    Texture? _detail;

    public string Name { get; } = name;

    public SurfaceKind Kind { get; set; }

    public BlendMode Blend { get; set; }

    /// <summary>Multiplies the texture and the mesh's own colours.</summary>
    public Vector4 Color { get; set; } = Vector4.One;

    /// <summary>Colour and alpha; none counts as white.</summary>
    public Texture? MainTexture { get => field.IfExists(); set; }

    public Vector2 Tiling { get; set; } = Vector2.One;

    public Vector2 Offset { get; set; }

    /// <summary>Relief, roughness and metal: those painted together with the main texture, unless others are given.</summary>
    public Texture? DetailTexture { get => _detail.IfExists() ?? MainTexture?.Detail; set => _detail = value; }

    public Texture? DirtTexture { get => field.IfExists(); set; }

    public Texture? RockTexture { get => field.IfExists(); set; }

    /// <summary>All that it shows at any quality.</summary>
    internal IEnumerable<Texture> Textures =>
        new[] { MainTexture, DetailTexture, DirtTexture, DirtTexture?.Detail, RockTexture, RockTexture?.Detail }.OfType<Texture>();

    /// <summary>0 is a mirror, 1 is chalk; multiplies the detail texture and the mesh's own value.</summary>
    public float Roughness { get; set; } = 1;

    /// <summary>Multiplies the detail texture and the mesh's own value. Where none of the three is given, nothing is metal.</summary>
    public float? Metal { get; set; }

    /// <summary>How deep the relief of the detail texture looks.</summary>
    public float Relief { get; set; } = 1;

    /// <summary>Light that the surface gives off by itself, sRGB times strength.</summary>
    public Vector3 Emission { get; set; }

    /// <summary>How much of its own colours the surface shines with when it's dark: luminous paint, which nobody notices by day.</summary>
    public float Glow { get; set; }

    /// <summary>What has less alpha than this is not drawn; 0 draws everything.</summary>
    public float CutOff { get; set; }

    public bool IsDoubleSided { get; set; }

    /// <summary>Whether its leaves all look outwards from something round, which hides the backs of those beyond: at low quality they aren't drawn.</summary>
    public bool IsCrown { get; set; }

    /// <summary>Whether parts of it are cut away: leaves always are, by their texture.</summary>
    internal bool IsCut => MainTexture is not null && (CutOff > 0 || Kind == SurfaceKind.Foliage);

    internal bool IsBlended => Blend != BlendMode.Opaque || Kind == SurfaceKind.Dust;

    /// <summary>Whether snow and the like settle on its upward faces, in a theme that has them.</summary>
    public bool TakesCover { get; set; } = true;

    /// <summary>A copy that can change without the others that look the same.</summary>
    public Material Copy(string? name = null)
    {
        var copy = new Material(name ?? Name)
        {
            Kind = Kind, Blend = Blend, Color = Color, MainTexture = MainTexture, Tiling = Tiling, Offset = Offset, DetailTexture = _detail,
            DirtTexture = DirtTexture, RockTexture = RockTexture, Roughness = Roughness, Metal = Metal, Relief = Relief, Emission = Emission, Glow = Glow,
            CutOff = CutOff, IsDoubleSided = IsDoubleSided, IsCrown = IsCrown, TakesCover = TakesCover,
        };
        copy._properties.AddRange(_properties);
        return copy;
    }

    /// <summary>"_MainTex" and "_Color" are there like any named value that was set before.</summary>
    public bool HasProperty(string name) => name switch
    {
        "_MainTex" => MainTexture is not null,
        "_Color" => true,
        _ => IndexOf(name) >= 0,
    };

    public Vector4 GetColor(string name)
    {
        if (name == "_Color") return Color;
        var index = IndexOf(name);
        return index < 0 ? default : _properties[index].Value;
    }

    public void SetColor(string name, Vector4 value)
    {
        if (name == "_Color")
        {
            Color = value;
            return;
        }
        var index = IndexOf(name);
        if (index < 0) _properties.Add((name, value));
        else _properties[index] = (name, value);
    }

    public float GetFloat(string name) => GetColor(name).X;

    public void SetFloat(string name, float value) => SetColor(name, new Vector4(value, 0, 0, 0));

    public override void DestroyNow() => IsDestroyed = true;

    int IndexOf(string name)
    {
        for (var i = 0; i < _properties.Count; i++)
            if (_properties[i].Name == name) return i;
        return -1;
    }
}
