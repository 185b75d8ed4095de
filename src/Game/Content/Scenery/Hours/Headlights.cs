/*
 * Hangs an upright additive quad under a scene object and lets a painted texture give the beam its
 * shape; the caller gets the transform, to pose it at the lamp.
 */
namespace Brackenride;

/// <summary>What one sees of a headlight in the dust of the air: a beam that widens and fades.</summary>
static class Headlights
{
    const float Length = 7.5f;

    static readonly SharedAssets<string, Texture> _textures = new();

    static Texture Beam => _textures.Get("Beam", static () => Texture.Paint("headlight beam", 128, 64, static (u, v) =>
    {
        // The lamp is at the left edge; the beam opens like a fan.
        var (x, y) = (u - 0.107f, (v - 0.5f) * 2);
        var wide = 0.06f + 0.85f * MathF.Max(0, x);
        var beam = MathF.Exp(-y * y / (wide * wide) * 2.6f) * MathF.Pow(1 - u, 2.2f) * Noise.SmoothStep(-0.02f, 0.03f, x);
        // Over 8.4 m of length and 1.9 m of half height, both factors come to about 20 per square
        // metre, so the flare looks nearly round on the stretched picture.
        var flare = MathF.Exp(-(x * x * 1400 + y * y * 72));
        return new Texel(Vector3.One, Alpha: Math.Clamp(0.3f * beam + flare, 0, 1));
    }, relief: 0, wraps: false));

    public static Transform AddBeam(SceneObject root)
    {
        var beam = new SceneObject("Headlight", root.Transform);
        beam.AddComponent<MeshRenderer>(r =>
        {
            r.Mesh = KeptAssets.Get("Headlight", Build);
            r.Material = beam.Own(new Material("Headlight")
                { Kind = SurfaceKind.Unlit, Blend = BlendMode.Additive, IsDoubleSided = true, MainTexture = Beam, Color = Colors.Rgba(0xFFE9B8) });
            r.CastsShadow = false;
        });
        return beam.Transform;
    }

    static Mesh Build()
    {
        // The lamp is at z = 0, with 0.9 m of the 8.4 m sheet behind it: that is the 0.107 which
        // Beam subtracts from u, so these must change together.
        const float half = 1.9f, behind = -0.9f;
        var mesh = new MeshBuilder();
        // The far edge lies 0.9 m lower, which tilts the beam towards the ground.
        mesh.Quad(new Vector3(0, -half, behind), new Vector3(0, half, behind), new Vector3(0, half - 0.9f, Length),
            new Vector3(0, -half - 0.9f, Length), new(0, 0), new(0, 1), new(1, 1), new(1, 0));
        mesh.Smooth(0);
        return mesh.ToMesh("Headlight");
    }
}
