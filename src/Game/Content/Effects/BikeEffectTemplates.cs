/*
 * Makes the dust of the wheels and the flames and smoke of the exhaust, and fits them to a bike.
 * AddTo is the way in: it builds one exhaust for each style at the pipe's tip, makes a landing
 * cloud for each wheel and gives them to a BikeEffects component. The layers come from
 * EffectTemplates.AddLayer, which sets them up as single upward bursts; AddDust, Blow and Steady
 * then change what differs. Bikes share the materials and the clod's mesh through Current.
 */
namespace Brackenride;

/// <summary>What bikes throw up and blow out.</summary>
sealed class BikeEffectTemplates
{
    /// <summary>Seconds in the air after which a wheel comes down in a cloud: a jump, not a bump.</summary>
    const float Flight = 0.5f;

    /// <summary>Above the ground, as puffs would show a hard edge where they dip into the track; and beyond the wheel, which stays in sight.</summary>
    static readonly Vector3 _placeOfDust = new(-0.3f, 0.15f, 0);

    /// <summary>By <see cref="ExhaustFlames"/>.</summary>
    static readonly ExhaustStyle[] _exhausts =
    [
        new("Plain", Core: 0xFFE9B0, Flame: 0xFF8A2B, Smoke: 0xB9B4AE),
        new("Blue", Core: 0xE4F6FF, Flame: 0x3F8CFF, Smoke: 0xB4B9C2),
        new("Green", Core: 0xF2FFD8, Flame: 0x58D64A, Smoke: 0xB2B8AC),
        new("Violet", Core: 0xF6E4FF, Flame: 0x9A4DFF, Smoke: 0xB8B0C0),
        new("Rose", Core: 0xFFF0F4, Flame: 0xFF4D8A, Smoke: 0xC0B2B6),
    ];

    static BikeEffectTemplates? _current;

    readonly Material _flame;
    readonly Material _glow = EffectTemplates.Surface("glow", EffectTemplates.Glow, SurfaceKind.Unlit, BlendMode.Additive);
    readonly Material _earth = new("clods") { Roughness = 0.95f, TakesCover = false };
    readonly Mesh _clod = MakeClod();

    BikeEffectTemplates()
    {
        Dust = EffectTemplates.Surface("dust", Puff, SurfaceKind.Dust, BlendMode.Alpha);
        // In full daylight, flames that only added light would pale.
        _flame = Dust.Copy("flames");
        // Only the copy changes: it keeps the picture and the blending of the dust, but light and
        // shade no longer touch it.
        _flame.Kind = SurfaceKind.Unlit;
    }

    /// <summary>Every new bike of a game takes the same ones.</summary>
    public static BikeEffectTemplates Current
    {
        get
        {
            // The reset is registered each time a set is about to be made, so once it has cleared
            // the field, the next use registers it again.
            if (_current is null) Statics.ResetWithHost(static () => _current = null);
            return _current ??= new BikeEffectTemplates();
        }
    }

    public Material Dust { get; }

    Template WheelDust => new("WheelDust", root => AddDust(root, new()
    {
        Count = 60, Size = (0.25f, 0.5f), Seconds = (0.6f, 1.3f), Speed = (0.8f, 2.2f),
        Color = Colors.White, Growth = 3.5f, Drag = 1.4f, Gravity = -0.03f, Spin = 45,
        Radius = 0.1f, UpwardSpread = 50,
    }, new()
    {
        Count = 40, Size = (0.015f, 0.05f), Seconds = (0.5f, 0.9f), Speed = (2, 5.5f), Color = Colors.White, Shape = _clod, Gravity = 1, Spin = 700,
        Radius = 0.05f, UpwardSpread = 40,
    }, isTrail: true));

    Template LandingDust => new("LandingDust", root => AddDust(root, new()
    {
        Count = 20, Size = (0.3f, 0.65f), Seconds = (0.6f, 1.3f), Speed = (1.2f, 3.2f),
        Color = Colors.Rgba(0xE8DCC8, 0.75f), Growth = 3.2f, Drag = 1.8f, Gravity = -0.03f, Spin = 45,
        Radius = 0.12f, UpwardSpread = 80,
    }, new()
    {
        Count = 14, Size = (0.015f, 0.045f), Seconds = (0.4f, 0.8f), Speed = (1.5f, 4), Color = Colors.Rgba(0x7A6448), Shape = _clod, Gravity = 1, Spin = 700,
        Radius = 0.08f, UpwardSpread = 60,
    }, isTrail: false));

    public BikeEffects AddTo(SceneObject body, Wheel[] wheels, Transform exhaustTip)
    {
        // The order is that of ExhaustFlames, and the four arrays below keep it: one index has to
        // pick the parent, burst, smoke and gas of the same style.
        var exhausts = Array.ConvertAll(_exhausts, style => AddExhaust(exhaustTip, style));
        return body.AddComponent<BikeEffects>(e =>
        {
            e.DustParticleEffect = WheelDust;
            // One cloud for each wheel, made ahead and inactive. Only the number of wheels counts
            // here, since every copy hangs on the body.
            e.LandingDustObjects = Array.ConvertAll(wheels, w => LandingDust.Instantiate(body.Transform, active: false));
            e.TireOnAirTimeToTriggerLandingDust = Flight;
            e.ExhaustParents = Array.ConvertAll(exhausts, x => x.Parent);
            e.PressExhaustEffects = Array.ConvertAll(exhausts, x => x.Burst);
            e.ConstantExhaustEffects = Array.ConvertAll(exhausts, x => x.Constant);
            e.ConstantGasDownEffects = Array.ConvertAll(exhausts, x => (SceneObject?)x.GasDown);
            e.SetExhaustFlamesIndex((int)ExhaustFlames.Orange);
        });
    }

    void AddDust(SceneObject root, ParticleLayer puffs, ParticleLayer clods, bool isTrail)
    {
        var dust = EffectTemplates.AddLayer(root, Dust, puffs);
        var earth = EffectTemplates.AddLayer(root, _earth, clods);
        dust.FadeIn = 0.12f;
        dust.Transform.LocalPosition = _placeOfDust;
        // AddLayer lets layers with a mesh cast shadows, so this has to be taken back for the
        // clods.
        earth.CastsShadow = false;
        earth.ShownFrom = PictureQuality.Medium;
        // A trail has no burst, and its rate is still the 0 that AddLayer set, so nothing comes
        // out until something else asks for it. Landing dust keeps its single burst of Count
        // particles.
        if (isTrail) (dust.Loops, dust.Burst, earth.Loops, earth.Burst) = (true, 0, true, 0);
        root.AddComponent<WheelDust>(d => (d.Dust, d.Clods) = (dust, earth));
    }

    (SceneObject Parent, SceneObject Burst, SceneObject Constant, SceneObject GasDown) AddExhaust(Transform tip, ExhaustStyle style)
    {
        var parent = new SceneObject(style.Name + " exhaust", tip, active: false);

        var burst = new SceneObject("Burst", parent.Transform, active: false);
        Blow(burst, _flame, new() { Count = 22, Size = (0.12f, 0.24f), Seconds = (0.08f, 0.3f), Speed = (0.6f, 3.6f), Color = Colors.Rgba(style.Core),
            Until = Colors.Rgba(style.Flame), Growth = 0.5f, Spin = 300, UpwardSpread = 6 }, sticks: true);
        Blow(burst, _glow,
            new() { Count = 2, Size = (0.5f, 0.7f), Seconds = (0.12f, 0.2f), Speed = (0.5f, 1), Color = Colors.Rgba(style.Flame, 0.7f), UpwardSpread = 1 },
            sticks: true);

        // Active from the start, so it smokes as soon as the parent is shown; the burst and the
        // gas wait to be switched on.
        var constant = new SceneObject("Smoke", parent.Transform);
        Steady(Blow(constant, Dust, Smoke(style, alpha: 0.16f)), rate: 9);

        var gasDown = new SceneObject("Gas", parent.Transform, active: false);
        // The rate must fit under the layer's limit of 30: 30 a second for at most 0.8 seconds
        // makes 24 alive at once, and the 9 of the smoke about 7.
        Steady(Blow(gasDown, Dust, Smoke(style, alpha: 0.3f), sticks: true), rate: 30);
        return (parent, burst, constant, gasDown);
    }

    static ParticleLayer Smoke(ExhaustStyle style, float alpha) => new()
    {
        Count = 30, Size = (0.05f, 0.09f), Seconds = (0.4f, 0.8f), Speed = (0.8f, 1.6f), Color = Colors.Rgba(style.Smoke, alpha),
        Growth = 5, Drag = 2, Gravity = -0.06f, Spin = 60, UpwardSpread = 8,
    };

    /// <summary>Out of the pipe, not upwards.</summary>
    static ParticleSystem Blow(SceneObject root, Material material, ParticleLayer layer, bool sticks = false)
    {
        var particles = EffectTemplates.AddLayer(root, material, layer);
        // AddLayer has turned the cone to point up; undoing that makes the particles follow the
        // forward direction of the tip.
        particles.Transform.LocalRotation = Quaternion.Identity;
        // What sticks moves along with the bike; the rest stays where it was blown out and is left
        // behind.
        particles.IsInWorldSpace = !sticks;
        particles.CastsShadow = false;
        return particles;
    }

    static void Steady(ParticleSystem particles, float rate) => (particles.Loops, particles.Burst, particles.EmissionRate) = (true, 0, rate);

    static Mesh MakeClod()
    {
        var mesh = new MeshBuilder();
        mesh.Sphere(Vector3.Zero, new Vector3(0.5f, 0.4f, 0.6f), segments: 5, rings: 4, smoothing: 20);
        return mesh.ToMesh("clod");
    }

    /// <summary>A cloud of soft lumps that is thin at its edge.</summary>
    static float Puff(float distance, float u, float v)
    {
        var lumps = Noise.Fractal(u * 4 + 7, v * 4, 5);
        // Lumps may push the cloud outwards, but the last factor is 0 from distance 1 on, so no
        // square edge shows.
        return Noise.SmoothStep(0, 1, (1 - distance) * 1.4f + lumps * 0.7f - 0.12f) * Noise.SmoothStep(1, 0.55f, distance);
    }
}
