namespace Brackenride;

/// <summary>A straight panel of wire mesh that runs forward from its object, with square poles beside it.</summary>
public sealed class ChainLinkFence : Component, ICreatable
{
    const float BetweenPanelAndPoles = 0.01f;

    /// <summary>The stock that the poles' material comes from.</summary>
    public RampData? RampDataTemplate;

    public Material? FenceMaterial;

    /// <summary>Metres.</summary>
    public float Length = 10, Height = 5;

    /// <summary>Repeats of the texture a metre.</summary>
    public float TilingX = 0.5f, TilingY = 0.5f;

    public bool CreatePoles = true, CreateTopPole, CreateBottomPole;

    /// <summary>Diagonal braces instead of upright posts.</summary>
    public bool CreateCrossPoles;

    /// <summary>Upright posts, those at both ends among them.</summary>
    public int NumberOfPoles = 3;

    /// <summary>Bays of two braces each.</summary>
    public int NumberOfCrosses = 3;

    public float PoleWidth = 0.4f;

    /// <summary>By which the posts rise above the panel.</summary>
    public float ExtraPoleHeight;

    public RampData.MaterialType PoleMaterial;
    public Material? OverridedMaterial;

    public bool IsCreated { get; set; }

    public void Create() => CreateFence();

    public void CreateFence()
    {
        Transform.DestroyAllChildrenImmediate();
        AddPanel();
        if (!CreatePoles) return;

        var poles = new Polyloom { Material = PoleMaterial == RampData.MaterialType.OverrideMaterial
            ? OverridedMaterial
            : RampDataTemplate?.GetMaterial(PoleMaterial) };
        foreach (var (from, to) in Poles()) poles.AddStandBox(from, to, -Transform.Right, PoleWidth, PoleWidth, drawEnds: false, uvScale: 1);
        if (poles.Vertices.Count > 0) poles.CreateMesh(Transform, "Poles");
    }

    /// <summary>Leaves nothing to be stored: play builds the fence anew.</summary>
    public void OnBake() => OnDisable();

    protected override void OnEnable()
    {
        try { CreateFence(); }
        // The level opens without the fence rather than not at all.
        finally { IsCreated = true; }
    }

    protected override void OnDisable() => Transform.DestroyAllChildren();

    void AddPanel()
    {
        var (start, along, up) = (Transform.Position, Transform.Forward * Length, Transform.Up * Height);
        var (u, v) = (Length * TilingX, Height * TilingY);
        var panel = new Polyloom { Material = FenceMaterial };
        panel.AddVertex(start, Vector2.Zero);
        panel.AddVertex(start + along, new Vector2(u, 0));
        panel.AddVertex(start + up, new Vector2(0, v));
        panel.AddVertex(start + along + up, new Vector2(u, v));
        panel.AddTriangle(0, 2, 1);
        panel.AddTriangle(2, 3, 1);
        panel.CreateMesh(Transform, "Fence");
    }

    IEnumerable<(Vector3 From, Vector3 To)> Poles()
    {
        var start = Transform.Position - Transform.Right * (PoleWidth + BetweenPanelAndPoles);
        var (along, up) = (Transform.Forward * Length, Transform.Up * Height);
        if (CreateTopPole) yield return (start + up, start + up + along);
        if (CreateBottomPole) yield return (start, start + along);
        if (CreateCrossPoles)
        {
            for (var i = 0; i < NumberOfCrosses; i++)
            {
                var (from, to) = (start + along * i / NumberOfCrosses, start + along * (i + 1) / NumberOfCrosses);
                yield return (from, to + up);
                yield return (from + up, to);
            }
            yield break;
        }
        for (var i = 0; i < NumberOfPoles; i++)
        {
            var foot = start + along * i / Math.Max(1, NumberOfPoles - 1);
            yield return (foot, foot + Transform.Up * (Height + ExtraPoleHeight));
        }
    }
}
