/*
 * Mixes coarse and fine noise into the stone's colour and relief, then sinks scattered pits into
 * both.
 */
namespace Brackenride;

/// <summary>Paints the cast stone that legs stand on.</summary>
static class StonePainter
{
    public static Texel Paint(float u, float v)
    {
        var coarse = Noise.Fractal(u * 5, v * 5, 5, 5, 5, 161);
        var fine = Noise.Fractal(u * 48, v * 48, 3, 48, 48, 163);
        var (pit, _, id) = Noise.Cells(u * 26, v * 26, 26, 26, 165);
        // Cells with an id up to 0.7 stay without a pit; in the others it is deepest within 0.1 of
        // the cell's point and gone from 0.26.
        var hole = id > 0.7f ? Noise.SmoothStep(0.26f, 0.1f, pit) : 0;
        var color = Vector3.Lerp(Colors.Rgb(0xA39277), Colors.Rgb(0xD2BE98), 0.5f + coarse * 0.8f) * (1 + 0.16f * fine - 0.3f * hole);
        return new Texel(color, 0.88f, Height: coarse * 0.8f + fine * 0.5f - hole * 1.4f);
    }
}
