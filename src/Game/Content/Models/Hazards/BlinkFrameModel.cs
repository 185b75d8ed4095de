namespace Brackenride;

/// <summary>Models what stays of a deck that blinks: posts with lamps, and glowing lines where its edges will be.</summary>
static class BlinkFrameModel
{
    const float Foot = 14, Post = 0.16f;

    /// <param name="isBehind">Nothing stands in front or below, where riders pass.</param>
    public static Mesh Build(float length, float width, bool isBehind)
    {
        var mesh = new MeshBuilder();
        ReadOnlySpan<float> sides = isBehind ? [-1] : [-1, 1];
        foreach (var end in (ReadOnlySpan<float>)[-1, 1])
        {
            var z = end * (length / 2 - 0.25f);
            foreach (var side in sides)
            {
                var x = side * (width / 2 + 0.12f);
                mesh.Paint = new Paint(0x3A2F6B, 0.4f, 0.3f);
                mesh.Beam(new Vector3(x, -Foot, z), new Vector3(x, -0.12f, z), Post, Post, Vector3.UnitZ);
                mesh.Paint = new Paint(0xFF4FA3, 0.25f);
                mesh.Box(new Vector3(Post + 0.08f, 0.16f, Post + 0.08f), 0.03f, Poses.At(new Vector3(x, -0.1f, z)));
            }
            if (isBehind) continue;
            mesh.Paint = new Paint(0x3A2F6B, 0.4f, 0.3f);
            mesh.Beam(new Vector3(-width / 2, -0.6f, z), new Vector3(width / 2, -0.6f, z), 0.1f, 0.1f, Vector3.UnitY);
        }
        mesh.Paint = new Paint(0x35E0E6, 0.25f);
        foreach (var side in sides)
        {
            var x = side * (width / 2 + 0.06f);
            mesh.Rod(new Vector3(x, -0.1f, -length / 2), new Vector3(x, -0.1f, length / 2), 0.035f, 8);
        }
        return mesh.ToMesh("Blink frame");
    }
}
