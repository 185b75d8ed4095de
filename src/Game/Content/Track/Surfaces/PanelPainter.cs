/*
 * Finds which of twelve upright boards a point lies on, borrows the grain from WoodPainter, covers
 * it with paint, and lets wear, bevels and joints break that up.
 */
namespace Brackenride;

/// <summary>Paints the boards that close a ramp's sides down to the ground.</summary>
static class PanelPainter
{
    const int Boards = 12;
    /// <summary>
    /// Boards 3, 7 and 11 are white; as 12 divides by 4, the pattern goes on unbroken where the
    /// texture repeats.
    /// </summary>
    const int WhiteEvery = 4;

    static readonly Vector3 _white = Colors.Rgb(0xF4EBDC), _joint = Colors.Rgb(0x1C1712);

    /// <summary>Upright boards side by side along u.</summary>
    public static Texel Paint(float u, float v, Vector3 paint)
    {
        var board = (int)(u * Boards);
        var across = u * Boards - board;
        // The timber has only 8 boards, so the count wraps: the middle of board 9 reads u = 1.5 /
        // 8, the middle of timber board 1.
        var wood = WoodPainter.Beams((board % WoodPainter.BeamBoards + across) / WoodPainter.BeamBoards, v);

        var wear = Noise.Fractal(u * 9, v * 5, 5, 9, 5, 151) + 0.3f * Noise.Fractal(u * 80, v * 12, 3, 80, 12, 153) - wood.Height * 0.06f;
        var bare = Noise.SmoothStep(0.42f, 0.5f, wear);
        var color = (board % WhiteEvery == WhiteEvery - 1 ? _white : paint) * (0.88f + 0.2f * Noise.Hash(board, 155) + 0.12f * wear);
        color = Vector3.Lerp(color, wood.Color * 0.85f, bare);

        var edge = Math.Min(across, 1 - across);
        var bevel = Noise.SmoothStep(0.07f, 0.025f, edge);
        var joint = Noise.SmoothStep(0.03f, 0.02f, edge);
        return new Texel(
            Vector3.Lerp(color * (1 + 0.12f * bevel), _joint, joint), 0.5f + 0.3f * bare,
            Height: wood.Height * 0.35f - 1.2f * bevel - 3 * joint - 0.4f * bare);
    }
}
