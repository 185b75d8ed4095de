namespace Brackenride;

/// <summary>Puffs that rise and melt away: over guns, geysers, chimneys, and as mist over the ground.</summary>
static class Smoke
{
    static readonly SharedAssets<string, Material> _materials = new();

    static Material Puffs => _materials.Get("Puffs", static () => EffectTemplates.Surface("smoke", static (distance, u, v) =>
        Noise.SmoothStep(1, 0.1f, distance + Noise.Fractal(u * 4, v * 4, 4) * 0.5f) * Noise.SmoothStep(1, 0.75f, distance), SurfaceKind.Dust, BlendMode.Alpha));

    /// <summary>They leave along the object's forward axis.</summary>
    /// <param name="isBurst">All at once, whenever the object is switched on.</param>
    public static ParticleSystem Add(SceneObject holder, Vector3 place, bool isBurst)
    {
        var puffs = new SceneObject("Smoke", holder.Transform);
        puffs.Transform.LocalPosition = place;
        return puffs.AddComponent<ParticleSystem>(p =>
        {
            (p.Material, p.CastsShadow, p.Shape, p.ShapeSize, p.Spread) = (Puffs, false, ParticleShape.Cone, new Vector3(0.08f), 14);
            (p.Lifetime, p.StartSpeed, p.StartSize, p.EndSize) = ((0.8f, 1.8f), (0.8f, 4), (0.3f, 0.6f), 3.2f);
            (p.StartColor, p.Drag, p.Gravity, p.Spin, p.FadeIn) = ((Colors.Rgba(0xF4F2EE, 0.8f), Colors.Rgba(0xC8C4BE, 0.7f)), 2.2f, -0.03f, (-40, 40), 0.05f);
            if (isBurst) (p.Burst, p.EmissionRate, p.Loops) = (16, 0, false);
        });
    }
}
