namespace Brackenride;

/// <summary>Paints the red and white blocks along the track's edges, bolted onto the outermost timber.</summary>
static class KerbPainter
{
    /// <summary>The measures of the kerbs that this paint is made for, in metres.</summary>
    public const float BlockLength = 0.62f, Width = 0.1f, Above = 0.1f, Below = 0.2f;

    /// <summary>So many blocks are painted, each worn in its own way, before they repeat.</summary>
    public const int Blocks = 6;

    // What is painted of a kerb's side; below it the timber shows.
    const float PaintedHeight = 0.145f;

    static readonly Vector3 _red = Colors.Rgb(0xD8432F), _white = Colors.Rgb(0xF4EBDC), _bare = Colors.Rgb(0x8A5A36), _bolt = Colors.Rgb(0xA9A69F);

    /// <summary>A quarter of u for each face: top, a side downwards, the underside, the other side upwards. The blocks follow each other in v.</summary>
    public static Texel Paint(float u, float v)
    {
        var face = (int)(u * 4);
        var on = u * 4 - face;
        var down = face switch { 1 => on, 3 => 1 - on, _ => 0 } * (Above + Below);
        if (face == 2 || down > PaintedHeight) return Timber(v, face == 2 ? PaintedHeight + on * (Above + Below - PaintedHeight) : down);

        var block = (int)(v * Blocks);
        var isRed = block % 2 == 0;
        var along = (v * Blocks - block) * BlockLength;
        var toEnd = Math.Min(along, BlockLength - along);
        var toEdge = face == 0 ? Math.Min(on, 1 - on) * Width : Math.Min(down, PaintedHeight - down);

        var wear = Noise.Fractal(u * 14, v * 27, 5, 14, 27, 61) + 0.22f * Noise.Fractal(u * 60, v * 150, 3, 60, 150, 63) - 0.06f + 0.1f * Noise.Hash(block, 5);
        var border = Math.Min(toEnd, toEdge);
        var chipped = Noise.SmoothStep(0.4f, 0.47f, wear + 0.22f * Noise.SmoothStep(0.012f, 0.002f, border));
        var grime = Noise.SmoothStep(0.05f, 0.2f, Noise.Fractal(u * 8, v * 18, 3, 8, 18, 71));
        var color = (isRed ? _red : _white) * (0.92f + 0.1f * Noise.Hash(block, 6) + 0.1f * wear);
        color = Vector3.Lerp(color, Colors.Rgb(0xB79A78) * (isRed ? 0.8f : 1), 0.22f * grime);
        color *= 1 + 0.12f * Noise.SmoothStep(0.014f, 0.004f, border);
        color = Vector3.Lerp(color, _bare, chipped);

        var gap = Noise.SmoothStep(0.007f, 0.005f, toEnd);
        color = Vector3.Lerp(color, Vector3.One * 0.08f, gap);
        var round = Noise.SmoothStep(0.013f, 0, border);
        var texel = new Texel(color, 0.62f + 0.25f * chipped + 0.15f * grime, Height: -2.2f * round * round - 0.6f * chipped - 5 * gap + 0.1f * wear);
        return face == 0 ? texel : Bolted(texel, toEnd - 0.075f, down - PaintedHeight / 2);
    }

    static Texel Bolted(Texel block, float along, float aside)
    {
        var distance = MathF.Sqrt(along * along + aside * aside);
        if (distance > 0.03f) return block;
        var washer = Noise.SmoothStep(0.0155f, 0.0145f, distance);
        var head = Noise.SmoothStep(0.0095f, 0.0085f, distance);
        var shade = 1 - 0.35f * Noise.SmoothStep(0.024f, 0.014f, distance);
        return new Texel(
            Vector3.Lerp(block.Color * shade, _bolt * (0.8f + 0.2f * head), washer), block.Roughness + (0.4f - block.Roughness) * washer, 0.9f * washer,
            block.Height + 0.8f * washer + 1.6f * head);
    }

    static Texel Timber(float v, float down)
    {
        // Boards under the kerb, in its shadow, each as long as three blocks.
        var across = (down - PaintedHeight) / (Above + Below - PaintedHeight);
        var board = (int)(v * 2);
        var along = v * 2 - board;
        var wood = WoodPainter.Beams((2 + board + Math.Clamp(across, 0.01f, 0.99f)) / WoodPainter.BeamBoards, along);
        var shadow = 0.45f + 0.55f * Noise.SmoothStep(0, 0.06f, down - PaintedHeight);
        var gap = Noise.SmoothStep(0.003f, 0.002f, Math.Min(along, 1 - along));
        return wood with { Color = wood.Color * (0.82f * shadow * (1 - 0.85f * gap)), Height = wood.Height - 3 - 4 * gap };
    }
}
