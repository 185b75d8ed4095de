namespace Brackenride;

/// <summary>Models what the planks of a falling bridge lie on: two slack cables between trestles, and a rope to hold on to behind them.</summary>
static class BridgeCablesModel
{
    const float Aside = 0.75f, Below = 0.24f, Sag = 0.25f, Foot = 14, HandRail = 0.95f;

    /// <param name="length">From edge to edge; the bridge begins at the origin.</param>
    public static Mesh Build(float length)
    {
        const int pieces = 16;
        var mesh = new MeshBuilder();
        var back = -LooseParts.DeckWidth / 2 - 0.15f;
        for (var i = 0; i < pieces; i++)
        {
            mesh.Paint = new Paint(0x4A4E57, 0.4f, 0.6f);
            foreach (var side in (ReadOnlySpan<float>)[-1, 1]) mesh.Rod(At(side * Aside, -Below, i), At(side * Aside, -Below, i + 1), 0.035f, 6);
            mesh.Paint = new Paint(0xC9A46A, 0.95f);
            mesh.Rod(At(back, HandRail, i), At(back, HandRail, i + 1), 0.025f, 6);
            if (i > 0) mesh.Rod(At(back, -Below, i), At(back, HandRail, i), 0.015f, 4);
        }
        foreach (var end in (ReadOnlySpan<float>)[0, length])
        {
            mesh.Paint = new Paint(0x8A5F38, 0.85f);
            mesh.Beam(new Vector3(back, -Foot, end), new Vector3(back, HandRail + 0.15f, end), 0.16f, 0.16f, Vector3.UnitZ);
            mesh.Beam(new Vector3(-back, -Foot, end), new Vector3(-back, -Below + 0.05f, end), 0.16f, 0.16f, Vector3.UnitZ);
            mesh.Beam(new Vector3(back, -Below - 0.06f, end), new Vector3(-back, -Below - 0.06f, end), 0.14f, 0.14f, Vector3.UnitZ);
        }
        return mesh.ToMesh("Bridge cables");

        Vector3 At(float x, float y, int piece)
        {
            var share = piece / (float)pieces;
            return new Vector3(x, y - Sag * 4 * share * (1 - share), share * length);
        }
    }
}
