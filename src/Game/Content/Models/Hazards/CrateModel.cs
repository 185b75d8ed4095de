/*
 * One side is built facing +z and turned into place four times, then two plain boards close the
 * top and bottom. Shades and texture offsets come from dice with a fixed seed, so adding or
 * reordering draws changes the look of the boards that follow.
 */
namespace Brackenride;

/// <summary>Models a crate of boards with a frame, about its middle.</summary>
static class CrateModel
{
    /// <summary>
    /// The size must be well above 0.18, which the two uprights take from the length of the
    /// crosspieces.
    /// </summary>
    public static Mesh Build(float size)
    {
        const float board = 0.03f;
        var mesh = new MeshBuilder();
        var dice = new Dice(17);
        var inner = size - 2 * board;
        for (var face = 0; face < 4; face++)
        {
            var mark = mesh.Count;
            for (var i = 0; i < 4; i++)
            {
                mesh.Paint = new Paint(new Vector3(dice.Next(0.75f, 0.95f)), 0.9f);
                // The boards' outer faces lie at size / 2 - 0.015, half a board behind the frame.
                // For size 1 each is 0.227 high, with gaps of 0.008.
                mesh.Box(new Vector3(inner, inner / 4 - 0.008f, board), 0.004f, Poses.At(new Vector3(0, (i - 1.5f) * inner / 4, inner / 2)),
                    uvOffset: new Vector2(dice.Next(), dice.Next()), uvScale: 0.6f);
            }
            mesh.Paint = new Paint(new Vector3(1, 0.94f, 0.86f), 0.85f);
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            {
                mesh.Box(new Vector3(0.09f, size, board), 0.006f, Poses.At(new Vector3(side * (size / 2 - 0.045f), 0, size / 2 - board / 2)), uvScale: 0.6f);
                mesh.Box(new Vector3(size - 0.18f, 0.09f, board), 0.006f,
                    Poses.At(new Vector3(0, side * (size / 2 - 0.045f), size / 2 - board / 2)), uvScale: 0.6f);
            }
            // The brace is centred on the plane of the frame's outer face, so part of it stands
            // out beyond size.
            mesh.Beam(new Vector3(-0.36f, -0.36f, 0.5f) * size, new Vector3(0.36f, 0.36f, 0.5f) * size, 0.09f, board, Vector3.UnitZ);
            mesh.Move(mark, Poses.At(default, new Vector3(0, 90 * face, 0)));
        }
        mesh.Paint = new Paint(new Vector3(0.9f), 0.9f);
        foreach (var end in (ReadOnlySpan<float>)[-1, 1])
            mesh.Box(new Vector3(inner, board, inner), 0.004f, Poses.At(new Vector3(0, end * (size - board) / 2, 0)), uvScale: 0.6f);
        return mesh.ToMesh("Crate");
    }
}
