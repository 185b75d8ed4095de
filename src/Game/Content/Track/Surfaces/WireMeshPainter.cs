namespace Brackenride;

/// <summary>Paints wires that cross aslant, with nothing between them.</summary>
static class WireMeshPainter
{
    /// <summary>Of a repeat's width.</summary>
    const int Meshes = 10;

    const float HalfWire = 0.09f;

    public static Texel Paint(float u, float v)
    {
        var (rising, falling) = (FromWire((u + v) * Meshes), FromWire((u - v) * Meshes));
        var wire = MathF.Min(rising, falling);
        // Round wires, of which one passes over the other from mesh to mesh.
        var light = 0.72f + 0.35f * (1 - wire / HalfWire);
        return new Texel(new Vector3(light) * new Vector3(0.78f, 0.82f, 0.86f), 0.4f, 0.4f, Alpha: wire < HalfWire ? 1 : 0);
    }

    static float FromWire(float at) => MathF.Abs(at - MathF.Round(at));
}
