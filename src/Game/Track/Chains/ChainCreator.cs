namespace Brackenride;

/// <summary>A chain of steel links that hangs down from its object: as one still mesh, or as nested links that swing in a wave.</summary>
public sealed class ChainCreator : Component, ICreatable
{
    /// <summary>The width that a link is given is this part of the length of its short sides.</summary>
    const float WidthPerSide = 0.7476147f;

    /// <summary>Links overlap by their wire, but for a little play.</summary>
    const float Play = 0.01f;

    public ChainParameters ChainParams = new();

    /// <summary>Makes links that can swing. They must have been created with the level.</summary>
    public bool AddAnimations;

    /// <summary>Radians a second.</summary>
    public float waveSpeed = 5;

    /// <summary>Degrees from link to link.</summary>
    public float amplitude = 30;

    /// <summary>Radians from the first link to the last.</summary>
    public float waveLength = 2;

    readonly List<Transform> _links = [];

    public bool IsCreated { get; set; }

    public float ChainThickness => ChainParams.ChainThickness;

    public float ChainLength => ChainParams.ChainLength;

    public float ChainWidth => ChainParams.ChainWidth;

    public float Length => ChainParams.Length;

    public Material? Material => ChainParams.Material;

    public void Initialize(ChainParameters chainParameters)
    {
        ChainParams = chainParameters;
        Create();
    }

    public void Create()
    {
        try
        {
            AbortChildren();
            if (ChainLength - ChainThickness + Play <= 0) throw new InvalidOperationException("Its links are shorter than their wire is thick.");
            if (AddAnimations) CreateSwingingLinks();
            else CreateStillChain();
        }
        catch (Exception error) { Log.Exception(error, $"Chain '{Name}' could not be built"); }
        // The level opens without the chain rather than not at all.
        IsCreated = true;
    }

    /// <summary>Leaves nothing to be stored: play builds the chain anew.</summary>
    public void OnBake() => AbortChildren();

    public void AbortChildren() => Transform.DestroyAllChildrenImmediate();

    protected override void OnStart()
    {
        if (AddAnimations)
        {
            for (var link = Transform; link.ChildCount > 0; _links.Add(link)) link = link.GetChild(0);
            return;
        }
        if (!IsCreated) Create();
        Enabled = false;
    }

    protected override void OnUpdate()
    {
        for (var i = 0; i < _links.Count; i++)
        {
            if (!_links[i].Exists()) continue;
            var swing = MathF.Sin(Time.Now * waveSpeed - (float)i / _links.Count * waveLength);
            _links[i].LocalEulerAngles = new Vector3(0, 0, amplitude * swing);
        }
    }

    void CreateStillChain()
    {
        var chain = new Polyloom { Material = Material };
        foreach (var (link, _) in Links())
        {
            link.CheckVertices();
            chain.AddPolyloom(link);
        }
        chain.CreateMesh(Transform, "Chain", position: Transform.Position);
    }

    void CreateSwingingLinks()
    {
        var parent = Transform;
        foreach (var (link, pivot) in Links())
        {
            link.CreateMesh(parent, "Chain", position: pivot);
            // What never rests can't be merged with what does: a level would wait for it for ever.
            link.MeshObject!.GetComponent<MeshRenderer>()!.IsStatic = false;
            parent = link.MeshObject.Transform;
        }
    }

    /// <summary>Every link with the place about which it swings. Each second one is turned by a quarter.</summary>
    IEnumerable<(Polyloom Link, Vector3 Pivot)> Links()
    {
        var (top, up) = (Transform.Position, Transform.Up);
        var step = ChainLength - ChainThickness + Play;
        for (var number = 0; number * step <= Length; number++)
        {
            var isTurned = number % 2 == 1;
            var right = Transform.Right.Turned(isTurned ? 90 : 0, up);
            var forward = Transform.Forward.Turned(isTurned ? 90 : 0, up);
            var aside = (right + forward) * (ChainThickness / 2);
            var start = top - up * (number * step);

            var link = new Polyloom { Material = Material };
            CreateLoop(link, isTurned ? start + aside : start, -up, right, forward);
            yield return (link, start + aside + up * ChainThickness);
        }
    }

    /// <summary>Bends a square wire into a hexagon whose two long sides run along the chain.</summary>
    void CreateLoop(Polyloom link, Vector3 at, Vector3 down, Vector3 right, Vector3 forward)
    {
        var shorter = ChainWidth / WidthPerSide;
        var longer = ChainLength - 2 * ChainThickness;
        var across = -forward * ChainThickness;
        ReadOnlySpan<float> sides = [shorter, longer, shorter, shorter, longer, shorter, shorter];
        for (var i = 0; i < sides.Length; i++)
        {
            var inwards = down.Turned(60 * i, -forward) * -ChainThickness;
            link.AddVertices([at, at + inwards, at + inwards + across, at + across], closeLoop: true, dontAddTris: i == sides.Length - 1);
            at += right.Turned(30 + 60 * i, -forward) * sides[i];
        }
    }

    /// <summary>The measures of a chain, in metres.</summary>
    public sealed class ChainParameters
    {
        public float ChainThickness = 0.075f;
        public float ChainLength = 0.5f;
        public float ChainWidth = 0.1f;
        public float Length = 20;
        public Material? Material;
    }
}
