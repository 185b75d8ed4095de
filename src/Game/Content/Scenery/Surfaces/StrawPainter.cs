using System.Runtime.CompilerServices;

namespace Brackenride;

/// <summary>Paints pressed straw: stalks that cross each other, bright ones on top, dark gaps between.</summary>
static class StrawPainter
{
    const int Layers = 7;

    [MethodImpl(MethodImplOptions.AggressiveOptimization)] // called millions of times while the first start waits
    public static Texel Paint(float u, float v)
    {
        var color = Colors.Rgb(0x7A5A2A);
        var height = -0.6f;
        for (var layer = 0; layer < Layers; layer++)
        {
            // Each layer leans its own way; whole numbers of steps let it tile.
            var lean = layer * 2 - Layers + 1;
            var across = v * 44 + u * lean + 0.5f * Noise.Gradient(u * 6, v * 4, 6, 4, 71 + layer);
            var row = (int)MathF.Floor(across);
            var wrapped = (row % 44 + 44) % 44;
            var start = Noise.Hash(wrapped, layer, 73);
            var piece = (int)MathF.Floor(u * 5 + start);
            var chance = Noise.Hash(wrapped, piece % 5, 75 + layer);
            if (chance < 0.45f) continue;
            var off = MathF.Abs(across - row - 0.5f) * 2;
            var width = 0.45f + 0.4f * chance;
            if (off > width) continue;
            var round = MathF.Sqrt(1 - off * off / (width * width));
            var tone = Noise.Hash(wrapped, piece % 5, 79 + layer);
            color = Vector3.Lerp(Colors.Rgb(0xB98F45), Colors.Rgb(0xF4DE9E), tone) * (0.62f + 0.40f * round) * (0.72f + 0.05f * layer);
            height = layer * 0.12f + round * 0.5f;
        }
        return new Texel(color, 0.85f, Height: height);
    }
}
