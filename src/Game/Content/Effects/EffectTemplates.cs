/*
 * Builds the particle effects for explosions, broken planks, secret finds, water, reward boxes and
 * bike parts that light up. All templates but MeshFlash are made of AddLayer calls, which turn a
 * ParticleLayer into a child object with its own particle system; Surface makes the materials and
 * paints their pictures from a function. GiveTo makes one set and hands its templates to the
 * object pool, while RewardBoxScenery and BikeEffectTemplates use single pieces directly.
 * Templates of one instance share its materials and meshes, so changing one of those can show in
 * several effects.
 */
using static Brackenride.Engine.Colors;

namespace Brackenride;

/// <summary>The short effects of the game, each a few layers of particles that start together.</summary>
sealed class EffectTemplates
{
    readonly Material _smoke = Surface("puff", Puff, SurfaceKind.Dust, BlendMode.Alpha);
    /// <summary>
    /// The same picture as the smoke, but it adds light instead of covering what is behind, so
    /// overlapping puffs grow brighter.
    /// </summary>
    readonly Material _fire = Surface("puff", Puff, SurfaceKind.Unlit, BlendMode.Additive);
    readonly Material _glow = Surface("glow", Glow, SurfaceKind.Unlit, BlendMode.Additive);
    readonly Material _drops = Surface("drop", Drop, SurfaceKind.Dust, BlendMode.Alpha);
    readonly Material _jet = Surface("jet", Jet, SurfaceKind.Dust, BlendMode.Alpha);
    readonly Material _solid = new("splinters") { Roughness = 0.9f };
    readonly Material _flash = new("flash") { Kind = SurfaceKind.Unlit, Blend = BlendMode.Additive };
    readonly Material _stars = Surface("star", Star, SurfaceKind.Unlit, BlendMode.Additive);
    /// <summary>
    /// The Size of a layer scales these meshes: at 0.6 to 1.1 a board comes out 0.25 to 0.46 long.
    /// </summary>
    readonly Mesh _board = Box("board", new Vector3(0.13f, 0.035f, 0.42f));
    readonly Mesh _splinter = Box("splinter", new Vector3(0.035f, 0.018f, 0.26f));
    readonly Mesh _shard = Shard();

    /// <summary>About two metres across: what explodes is shown at twice its size or more.</summary>
    public Template Explosion => new("Explosion", root =>
    {
        // The flash lasts 0.16 seconds and the fire 0.65 at most, while smoke stays for up to 2.6,
        // so the effect ends dark.
        AddLayer(root, _glow, new() { Count = 1, Size = (3.2f, 3.2f), Seconds = (0.16f, 0.16f), Color = Rgba(0xFFE9B8) });
        AddLayer(root, _smoke, new() { Count = 16, Size = (0.7f, 1.3f), Seconds = (1.3f, 2.6f), Speed = (0.5f, 2),
            Color = Rgba(0x3A3230, 0.85f), Until = Rgba(0x7A706A, 0.7f), Growth = 2.4f, Drag = 1.6f, Gravity = -0.06f, Spin = 40, Radius = 0.3f });
        AddLayer(root, _fire, new() { Count = 26, Size = (0.5f, 1.1f), Seconds = (0.25f, 0.65f), Speed = (1, 4.2f),
            Color = Rgba(0xFF9A35, 0.55f), Until = Rgba(0xD8401A, 0.7f), Growth = 1.7f, Drag = 3, Spin = 90, Radius = 0.25f });
        AddLayer(root, _glow,
            new() { Count = 34, Size = (0.05f, 0.11f), Seconds = (0.5f, 1.3f), Speed = (3, 9),
                Color = Rgba(0xFFD37A), Until = Rgba(0xFF8A2B), Drag = 0.7f, Gravity = 0.7f });
        AddLayer(root, _solid,
            new() { Count = 16, Size = (0.4f, 1.1f), Seconds = (0.8f, 1.4f), Speed = (2, 5),
                Color = Rgba(0x9A6A40), Until = Rgba(0x4A3426), Shape = _shard, Gravity = 1, Spin = 500 });
    });

    public Template PlankBreak => new("PlankBreak", root =>
    {
        AddLayer(root, _solid, new() { Count = 7, Size = (0.6f, 1.1f), Seconds = (0.9f, 1.6f), Speed = (1.4f, 3.6f),
            Color = Rgba(0xE3CBA4), Until = Rgba(0xB59670), Shape = _board, Gravity = 1, Spin = 420, Radius = 0.3f });
        AddLayer(root, _solid, new() { Count = 22, Size = (0.4f, 1.2f), Seconds = (0.7f, 1.4f), Speed = (1.5f, 5),
            Color = Rgba(0xF0DDBC), Until = Rgba(0xC9A87C), Shape = _splinter, Gravity = 1, Spin = 700, Radius = 0.3f });
        AddLayer(root, _smoke,
            new() { Count = 8, Size = (0.4f, 0.9f), Seconds = (0.6f, 1.2f), Speed = (0.3f, 1),
                Color = Rgba(0xE6D9C2, 0.45f), Growth = 2, Drag = 2, Spin = 30, Radius = 0.3f });
    });

    public Template SecretCollectibleCollected => new("SecretCollectibleCollected", root =>
    {
        AddLayer(root, _glow, new() { Count = 1, Size = (2.2f, 2.2f), Seconds = (0.35f, 0.35f), Color = Rgba(0xFFF0A8), Growth = 1.6f });
        AddLayer(root, _stars, new() { Count = 16, Size = (0.22f, 0.5f), Seconds = (0.5f, 1), Speed = (1.4f, 3.6f), Color = Rgba(0xFFD23F),
            Until = Rgba(0xFFF3B8), Growth = 0.4f, Drag = 2.4f, Gravity = -0.1f, Spin = 120, Radius = 0.2f });
        AddLayer(root, _glow, new() { Count = 26, Size = (0.08f, 0.2f), Seconds = (0.6f, 1.2f), Speed = (1, 3),
            Color = Rgba(0xFFC23A), Until = Rgba(0xFFF7D6), Drag = 2.2f, Gravity = -0.12f, Radius = 0.2f });
    });

    public Template WaterSplash => new("WaterSplash", root =>
    {
        AddLayer(root, _jet, new() { Count = 7, Size = (0.35f, 0.7f), Seconds = (0.25f, 0.45f), Speed = (1.6f, 3.2f),
            Color = Rgba(0xF2FBFE, 0.6f), Until = Rgba(0x9FD3E6, 0.6f), Growth = 1.5f, Gravity = 0.8f, UpwardSpread = 24, Radius = 0.14f });
        // A wide, low ring of drops; the next layer is narrower and faster, so it rises above this
        // one and lasts longer.
        AddLayer(root, _drops, new() { Count = 34, Size = (0.03f, 0.09f), Seconds = (0.4f, 0.8f), Speed = (1.6f, 3.8f),
            Color = Rgba(0xF4FCFF), Until = Rgba(0x9CCFE2), Gravity = 1, UpwardSpread = 58, Radius = 0.25f });
        AddLayer(root, _drops, new() { Count = 26, Size = (0.03f, 0.13f), Seconds = (0.6f, 1.1f), Speed = (3, 6),
            Color = Rgba(0xF4FCFF), Until = Rgba(0xB4DDEB), Gravity = 1, UpwardSpread = 20, Radius = 0.12f });
        AddLayer(root, _smoke,
            new() { Count = 4, Size = (0.3f, 0.6f), Seconds = (0.4f, 0.8f), Speed = (0.6f, 1.6f),
                Color = Rgba(0xEAF7FB, 0.22f), Growth = 2.2f, Drag = 2, UpwardSpread = 60, Radius = 0.2f });
    });

    public Template BoxSparks => new("BoxSparks", root =>
        AddLayer(root, _glow,
            new() { Count = 40, Size = (0.04f, 0.1f), Seconds = (0.4f, 0.9f), Speed = (1.5f, 4.5f),
                Color = Vector4.One, Gravity = 0.6f, Drag = 1.5f, UpwardSpread = 70, Radius = 0.5f }));

    /// <summary>Lights up a part of a bike: its mesh is given later.</summary>
    public Template MeshFlash => new("MeshFlash", root =>
    {
        // One particle in the shape of the part: it starts at the mesh's own size, swells to 1.08
        // of it in 0.45 seconds and, not being in world space, moves with its object.
        var particles = root.AddComponent<ParticleSystem>(p =>
        {
            p.Material = _flash;
            p.CastsShadow = false;
            // Nothing starts on its own, because the mesh isn't there yet when the object is made.
            p.PlaysOnEnable = p.Loops = p.IsInWorldSpace = false;
            p.EmissionRate = 0;
            p.Burst = 1;
            p.StartSpeed = (0, 0);
            p.StartSize = (1, 1);
            p.EndSize = 1.08f;
            p.Lifetime = (0.45f, 0.45f);
        });
        root.AddComponent<MeshFlashParticle>(f => f.OwnPs = particles);
    });

    public static void GiveTo(ObjectPool pool)
    {
        var templates = new EffectTemplates();
        pool.Explosion = templates.Explosion;
        pool.PlankBreak = templates.PlankBreak;
        pool.SecretCollectibleCollected = templates.SecretCollectibleCollected;
        pool.WaterSplashEffect = templates.WaterSplash;
        pool.MeshFlasParticle = templates.MeshFlash;
        pool.CurrencyRewardCoinPrefab = CurrencyRewardCard.Template;
    }

    /// <summary>
    /// Sets up a layer as a single burst. Callers that want a steady stream or another direction
    /// change the returned system afterwards, as BikeEffectTemplates does.
    /// </summary>
    internal static ParticleSystem AddLayer(SceneObject root, Material material, ParticleLayer layer)
    {
        var target = new SceneObject(material.Name, root.Transform);
        // Particles fly along their object's forward direction.
        if (layer.UpwardSpread > 0) target.Transform.LocalRotation = Rotations.Euler(-90, 0, 0);
        return target.AddComponent<ParticleSystem>(p =>
        {
            p.Material = material;
            p.CastsShadow = layer.Shape is not null;
            p.Mesh = layer.Shape;
            p.Loops = false;
            p.EmissionRate = 0;
            // All particles come at once, and the limit is the same number, so a caller that sets
            // a steady rate must keep within Count.
            p.Burst = p.MaxParticles = layer.Count;
            // A spread of 0 means no cone at all: particles fly out to all sides.
            p.Shape = layer.UpwardSpread > 0 ? ParticleShape.Cone : ParticleShape.Sphere;
            p.Spread = layer.UpwardSpread;
            p.ShapeSize = new Vector3(layer.Radius);
            p.Lifetime = layer.Seconds;
            p.StartSize = layer.Size;
            p.EndSize = layer.Growth;
            p.StartSpeed = layer.Speed;
            p.StartColor = (layer.Color, layer.Until ?? layer.Color);
            p.Spin = (-layer.Spin, layer.Spin);
            p.Gravity = layer.Gravity;
            p.Drag = layer.Drag;
            // What is solid stays solid until it is gone.
            p.EndAlpha = layer.Shape is null ? 0 : 1;
        });
    }

    /// <summary>
    /// The distance given to alphaAt is 0 in the middle, 1 at the middle of an edge and 1.41 in a
    /// corner. A picture has to fade out before the edges, or its square would show. The blend is
    /// part of the material's name, which tells the two puffs apart.
    /// </summary>
    internal static Material Surface(string name, Func<float, float, float, float> alphaAt, SurfaceKind kind, BlendMode blend) => new($"{name} {blend}")
    {
        Kind = kind,
        Blend = blend,
        MainTexture = Texture.Paint($"effect {name}", 128, 128,
            (u, v) => new Texel(Vector3.One, Alpha: alphaAt(new Vector2(u - 0.5f, v - 0.5f).Length() * 2, u, v)), relief: 0, wraps: false),
    };

    /// <summary>
    /// The floor of 0 matters in the corners, where 1 - distance is negative and the power would be
    /// NaN. Halfway out, 0.5 to the power of 2.4 leaves 0.19.
    /// </summary>
    internal static float Glow(float distance, float u, float v) => MathF.Pow(MathF.Max(0, 1 - distance), 2.4f);

    static float Drop(float distance, float u, float v) => Noise.SmoothStep(1, 0.5f, distance);

    /// <summary>Water that is still whole, torn at its upper end.</summary>
    static float Jet(float distance, float u, float v)
    {
        // The jet widens downwards with the root of v: without noise this is 0.17 at v = 0.25 and
        // 0.34 at v = 1.
        var width = 0.34f * MathF.Sqrt(Math.Clamp(v, 0, 1)) * (1 + 0.5f * Noise.Fractal(u * 7, v * 5, 3));
        // The three factors fade the sides, tear the top by noise and close the foot between v =
        // 0.7 and 1.
        return Noise.SmoothStep(width, width * 0.4f, MathF.Abs(u - 0.5f)) * Noise.SmoothStep(0,
            0.25f, v + 0.2f * Noise.Fractal(u * 9, v * 9, 3)) * Noise.SmoothStep(1, 0.7f, v);
    }

    /// <summary>Four points and a bright heart.</summary>
    static float Star(float distance, float u, float v)
    {
        float x = MathF.Abs(u - 0.5f) * 2, y = MathF.Abs(v - 0.5f) * 2;
        // The divisor leaves light only near the axes: at x = 0.5, y = 0 it is 1 and the value
        // 0.29 higher than nothing at the diagonal's distance would be; at x = y = 0.5 it is 23
        // and the value just 0.013.
        var points = MathF.Max(0, 1 - distance) / (1 + 60 * x * y + 14 * MathF.Min(x, y));
        return Math.Clamp(points * 1.4f + 0.5f * Glow(distance, u, v), 0, 1);
    }

    static float Puff(float distance, float u, float v)
    {
        var ragged = distance + Noise.Fractal(u * 5, v * 5, 4) * 0.55f;
        // Noise shifts the distance and frays the rim; the second factor still ends the puff at
        // distance 1, however far the noise reaches.
        return Noise.SmoothStep(0.95f, 0.15f, ragged) * Noise.SmoothStep(1, 0.8f, distance);
    }

    /// <summary>A piece of a plank that has been torn off at both ends, as long as a hand.</summary>
    static Mesh Shard()
    {
        var mesh = new MeshBuilder();
        mesh.Extrude([new(-0.010f, -0.05f), new(0.004f, -0.07f), new(0.012f, -0.04f), new(0.013f, 0.035f), new(0.002f, 0.075f), new(-0.011f, 0.03f)],
            0.006f, 0, Matrix4x4.Identity);
        return mesh.ToMesh("shard");
    }

    static Mesh Box(string name, Vector3 size)
    {
        var mesh = new MeshBuilder();
        // Unturned and centred on the origin, so a piece spins about its own middle.
        mesh.Box(size, 0, Matrix4x4.Identity);
        return mesh.ToMesh(name);
    }
}
