namespace Brackenride.Engine;

/// <summary>The shaders for each kind of surface, and how a material speaks to them.</summary>
sealed class SurfacePrograms
{
    public const int PictureSlot = 8, DepthSlot = 9, CloudSlot = 10, NearShadowSlot = 14, FarShadowSlot = 15;

    readonly Dictionary<(SurfaceKind Kind, bool IsBlended, bool IsCut, bool HasLamps), ShaderProgram> _programs = [];
    readonly QualitySettings _settings;
    readonly Texture _plain, _smooth;
    ShaderProgram? _inUse;
    Material? _material;
    bool _hasSurface, _hasLamps;

    public SurfacePrograms(QualitySettings settings)
    {
        _settings = settings;
        _plain = new Texture("plain", 1, 1, [255, 255, 255, 255]);
        _smooth = new Texture("smooth", 1, 1, [128, 128, 255, 255]);
    }

    /// <summary>How many there are by now: they are made as they are needed.</summary>
    public int Count => _programs.Count;

    public void Free()
    {
        foreach (var program in _programs.Values) program.Free();
        _plain.DestroyNow();
        _smooth.DestroyNow();
    }

    /// <summary>Says in what light surfaces are made ready and drawn from now on. Only at low quality lamps take programs of their own.</summary>
    public void LightBy(Atmosphere air) => _hasLamps = air.Lamps.Length > 0 && _settings.ShadowSize == 0;

    public void Begin() => (_inUse, _material) = (null, null);

    /// <summary>Makes the graphics card ready to draw in this material; answers the program that does.</summary>
    public ShaderProgram Use(Material material, bool hasSurface, bool softEdges)
    {
        var program = ProgramFor(material);
        var isNew = program != _inUse;
        if (isNew) program.Use();
        if (!isNew && material == _material && hasSurface == _hasSurface) return program;
        (_inUse, _material, _hasSurface) = (program, material, hasSurface);

        var detail = material.DetailTexture;
        Bind(material.MainTexture ?? _plain, 0);
        if (_settings.ShadowSize > 0) Bind(detail ?? _smooth, 1);
        if (material.Kind == SurfaceKind.Terrain)
        {
            var (dirt, rock) = (material.DirtTexture ?? _plain, material.RockTexture ?? _plain);
            Bind(dirt, 2);
            Bind(rock, 4);
            if (_settings.ShadowSize > 0)
            {
                Bind(dirt.Detail ?? _smooth, 3);
                Bind(rock.Detail ?? _smooth, 5);
            }
        }

        var isLow = _settings.ShadowSize == 0;
        var color = new Vector3(material.Color.X, material.Color.Y, material.Color.Z);
        var metal = material.Metal ?? (detail is not null || hasSurface ? 1 : 0);
        program.Set("tint", new Vector4(isLow ? color : Colors.Linear(color), material.Color.W));
        // "_Offset" is how far a backdrop has drifted.
        program.Set("tiling", new Vector4(material.Tiling, material.Offset.X + material.GetFloat("_Offset"), material.Offset.Y));
        program.Set("traits", new Vector4(material.Roughness, metal, material.Relief, material.CutOff));
        program.Set("emission", new Vector4(isLow ? material.Emission : Colors.Linear(material.Emission), material.TakesCover ? 1 : 0));
        if (material.Kind is SurfaceKind.Standard or SurfaceKind.Front) program.Set("glow", material.Glow);
        if (material.Kind == SurfaceKind.Dyed) program.Set("dyes", Dyes(material, isLow));
        if (material.Kind == SurfaceKind.Foliage) program.Set("softEdges", softEdges ? 1 : 0);
        return program;
    }

    /// <summary>A colour a column; the program multiplies them by the texture's shares.</summary>
    static Matrix4x4 Dyes(Material material, bool isLow)
    {
        var (r, g, b, a) = (Dye("_PartsColorR"), Dye("_PartsColorG"), Dye("_PartsColorB"), Dye("_PartsColorA"));
        return new Matrix4x4(r.X, r.Y, r.Z, 0, g.X, g.Y, g.Z, 0, b.X, b.Y, b.Z, 0, a.X, a.Y, a.Z, 0);

        // At low quality colours stay as they are written.
        Vector3 Dye(string name) => material.GetColor(name).AsVector3() is var color && isLow ? color : Colors.Linear(color);
    }

    /// <summary>Brings what the material needs to the graphics card, one texture at a time; answers whether all of it is there.</summary>
    public bool Prepare(Material material)
    {
        ProgramFor(material);
        var isTerrain = material.Kind == SurfaceKind.Terrain;
        return Prepare(material.MainTexture) && (!isTerrain || (Prepare(material.DirtTexture) && Prepare(material.RockTexture)))
            && (_settings.ShadowSize == 0
                || (Prepare(material.DetailTexture) && (!isTerrain || (Prepare(material.DirtTexture?.Detail) && Prepare(material.RockTexture?.Detail)))));
    }

    bool Prepare(Texture? texture)
    {
        if (texture is null or { IsOnCard: true }) return true;
        if (texture.IsReady) texture.OnCard(_settings.Anisotropy);
        return false;
    }

    void Bind(Texture texture, int slot) => texture.OnCard(_settings.Anisotropy).Bind(slot);

    ShaderProgram ProgramFor(Material material)
    {
        var key = (material.Kind, material.IsBlended, material.IsCut, _hasLamps);
        if (_programs.TryGetValue(key, out var program)) return program;
        var file = material.Kind switch
        {
            SurfaceKind.Foliage => "foliage.frag",
            SurfaceKind.Terrain => "terrain.frag",
            SurfaceKind.Water => "water.frag",
            SurfaceKind.Dust => "dust.frag",
            SurfaceKind.Unlit => "unlit.frag",
            _ => "standard.frag",
        };
        program = new ShaderProgram("surface.vert", file, _settings.Switch, material.Kind.ToString().ToUpperInvariant(),
            material.IsBlended ? "BLENDED" : "SOLID", material.IsCut ? "CUT" : "WHOLE", _hasLamps ? "LAMPS" : "NO_LAMPS");
        program.WithTexture("mainTexture", 0).WithTexture("detailTexture", 1)
            .WithTexture("dirtTexture", 2).WithTexture("dirtDetail", 3).WithTexture("rockTexture", 4).WithTexture("rockDetail", 5)
            .WithTexture("picture", PictureSlot).WithTexture("pictureDepth", DepthSlot).WithTexture("clouds", CloudSlot)
            .WithTexture("nearShadow", NearShadowSlot).WithTexture("farShadow", FarShadowSlot);
        return _programs[key] = program;
    }
}
