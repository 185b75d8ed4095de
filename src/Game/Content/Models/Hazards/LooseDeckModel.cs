/*
 * Builds a moving deck as two meshes in one shared frame: planks laid across the way, and the
 * striped side rails with the crossbars beneath. Each method centres its mesh on the origin, so
 * the two fit together only when both get the same length and width.
 */
namespace Brackenride;

/// <summary>
/// Models decks that move. Their yellow and black edges warn of it, everywhere in the game.
/// The top lies at the origin's height, the middle of the length on it.
/// </summary>
static class LooseDeckModel
{
    const float BoardWidth = 0.24f, BoardGap = 0.02f, BoardThickness = 0.06f;
    const float RailWidth = 0.09f, RailHeight = 0.16f, BlockLength = 0.45f;

    static readonly Paint _yellow = new(0xF7B32B, 0.45f), _black = new(0x2A2A2E, 0.5f), _steel = new(0x8C96A3, 0.4f, 0.6f);

    public static Mesh BuildBoards(float length, float width)
    {
        var boards = new MeshBuilder();
        // The seed comes from the length, so decks of equal length get the same shades and grain.
        var dice = new Dice((int)(length * 100));
        // Takes as many boards as fit at 0.26 each, then widens them to fill the length: 2 gives 7
        // boards, 0.286 apart. The minimum of one keeps the next division off zero.
        var count = Math.Max(1, (int)(length / (BoardWidth + BoardGap)));
        var step = length / count;
        for (var i = 0; i < count; i++)
        {
            boards.Paint = new Paint(new Vector3(dice.Next(0.82f, 1)), 0.85f);
            var place = new Vector3(0, -BoardThickness / 2, (i + 0.5f) * step - length / 2);
            boards.Box(new Vector3(width - 2 * RailWidth, BoardThickness, step - BoardGap), 0.008f,
                Poses.At(place), uvOffset: new Vector2(dice.Next(), dice.Next()), uvScale: 0.5f);
        }
        return boards.ToMesh("Loose boards");
    }

    public static Mesh BuildFrame(float length, float width)
    {
        var frame = new MeshBuilder();
        // At least two blocks, so that even a short rail shows both colours.
        var blocks = Math.Max(2, (int)MathF.Round(length / BlockLength));
        var step = length / blocks;
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            for (var i = 0; i < blocks; i++)
            {
                frame.Paint = i % 2 == 0 ? _yellow : _black;
                frame.Box(new Vector3(RailWidth, RailHeight, step), 0.01f,
                    Poses.At(new Vector3(side * (width - RailWidth) / 2, 0.02f - RailHeight / 2, (i + 0.5f) * step - length / 2)));
            }
        frame.Paint = _steel;
        // The bars' tops are at -0.07, just clear of the boards' undersides at -0.06.
        foreach (var end in (ReadOnlySpan<float>)[-1, 0, 1])
            frame.Box(new Vector3(width - 2 * RailWidth, 0.1f, 0.08f), 0.01f, Poses.At(new Vector3(0, -0.12f, end * (length / 2 - 0.05f))));
        return frame.ToMesh("Frame");
    }
}
