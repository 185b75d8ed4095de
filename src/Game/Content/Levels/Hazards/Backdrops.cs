/*
 * Surrounds the level with a ring of upright panes that carry a painted band of cloud. LowClouds
 * puts the ring below the course's start, tints it to suit the air and leaves its movement to
 * SkyboxManager. Picture and mesh are shared under fixed names, while each sky owns its material,
 * since the tint differs.
 */
namespace Brackenride;

/// <summary>Low clouds that hang between the hills all round and drift by, always as far away as before.</summary>
public static class Backdrops
{
    /// <summary>Metres.</summary>
    const float Away = 190, Height = 30, BelowTrack = 9;

    /// <summary>Of its picture's widths, each second.</summary>
    const float Drift = 0.0022f;

    /// <summary>
    /// Repeats must stay whole, or the picture would break where the last pane meets the first.
    /// </summary>
    const int Panes = 40, Repeats = 3;

    static readonly SharedAssets<string, Texture> _textures = new();

    static Texture Clouds => _textures.Get("Clouds", static () => Texture.Paint("low clouds", 1024, 128, static (u, v) =>
    {
        // The noise repeats after 12, just as far as u * 12 runs, so the picture's left and right
        // edges match.
        var cloud = Noise.SmoothStep(-0.15f, 0.3f, Noise.Fractal(u * 12, v * 3, 5, periodX: 12, seed: 61));
        // Fades out towards top and bottom, so that the ring shows no hard rim.
        return new Texel(Vector3.One, Alpha: cloud * Noise.SmoothStep(0, 0.45f, v) * Noise.SmoothStep(1, 0.6f, v));
    }, relief: 0));

    internal static Course LowClouds(this Course course, Atmosphere air) => course.Put("Low clouds", course.Start - Vector3.UnitY * BelowTrack, sky =>
    {
        // Without a window the object stays empty, and no picture is painted.
        if (Host.Current is not { HasWindow: true }) return;

        sky.Tag = "skybox";
        var material = sky.Own(new Material("Low clouds") { Kind = SurfaceKind.Unlit, Blend = BlendMode.Alpha, MainTexture = Clouds,
            IsDoubleSided = true, Color = new Vector4(Vector3.Lerp(air.FogColor, air.CloudLit, 0.6f * (1 - air.Darkness)), 0.85f) });
        material.SetFloat("_Offset", 0);
        sky.AddComponent<MeshRenderer>(r => (r.Mesh, r.Material, r.CastsShadow) = (KeptAssets.Get("Low clouds", BuildRing), material, false));
        sky.AddComponent<SkyboxManager>().SetSkyboxOverrided(true, Drift);
    });

    static Mesh BuildRing()
    {
        var mesh = new MeshBuilder();
        for (var i = 0; i < Panes; i++)
        {
            var (from, to) = (At(i), At(i + 1));
            var (left, right) = ((float)Repeats * i / Panes, (float)Repeats * (i + 1) / Panes);
            // v runs downwards: 0 at the top edge, 1 at the bottom.
            mesh.Quad(from, from + Vector3.UnitY * Height, to + Vector3.UnitY * Height, to, new(left, 1), new(left, 0), new(right, 0), new(right, 1));
        }
        mesh.Smooth(0);
        return mesh.ToMesh("Low clouds");

        static Vector3 At(int pane)
        {
            var (sin, cos) = MathF.SinCos(pane * MathF.Tau / Panes);
            return new Vector3(cos, 0, sin) * Away;
        }
    }
}
