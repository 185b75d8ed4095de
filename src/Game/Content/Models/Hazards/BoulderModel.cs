/*
 * A sphere is dented by noise, then smoothed and tinted, in that order, because both later steps
 * work on the dented shape.
 */
namespace Brackenride;

/// <summary>Models a round boulder; its middle is the origin.</summary>
static class BoulderModel
{
    public const float Radius = 1.25f;

    static readonly Vector3 _light = Colors.Rgb(0xB9AC9A), _dark = Colors.Rgb(0x7C7268);

    public static Mesh Build()
    {
        var mesh = new MeshBuilder { Paint = new Paint(0xB0A492, 0.95f) };
        mesh.Sphere(Vector3.Zero, new Vector3(Radius), 26, 18);
        // The loop changes corners in place. The noise depends on position alone, so corners that
        // share a place move together and no crack opens.
        foreach (ref var corner in mesh.From(0))
        {
            var p = corner.Position;
            corner.Position *= 1 + 0.16f * Noise.Fractal(p.X * 0.9f + p.Y * 0.3f, p.Z * 0.9f + p.Y * 0.7f, 3, seed: 3);
        }
        mesh.Smooth(0, 28);
        mesh.Tint(0,
            static p => Vector3.Lerp(_dark, _light, Math.Clamp(0.5f + 1.4f * Noise.Fractal(p.X * 1.6f + p.Y, p.Z * 1.6f - p.Y * 0.6f, 3, seed: 9), 0, 1)));
        return mesh.ToMesh("Boulder");
    }
}
