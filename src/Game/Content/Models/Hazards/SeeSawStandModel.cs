namespace Brackenride;

/// <summary>Models the two trestles and the axle that a see-saw turns on. The axle lies at the origin's height.</summary>
static class SeeSawStandModel
{
    const float Aside = 1.12f, Spread = 0.45f;

    public static Mesh Build(float height)
    {
        var mesh = new MeshBuilder { Paint = new Paint(0x8C96A3, 0.4f, 0.6f) };
        mesh.Rod(new Vector3(-Aside, 0, 0), new Vector3(Aside, 0, 0), 0.05f, 10);
        foreach (var side in (ReadOnlySpan<float>)[-Aside, Aside])
        {
            mesh.Paint = new Paint(0xF7B32B, 0.45f);
            foreach (var lean in (ReadOnlySpan<float>)[-Spread, Spread])
                mesh.Beam(new Vector3(side, 0.08f, 0), new Vector3(side, -height, lean), 0.09f, 0.07f, Vector3.UnitX);
            mesh.Paint = new Paint(0x2A2A2E, 0.5f);
            mesh.Beam(new Vector3(side, -height * 0.6f, -Spread * 0.6f), new Vector3(side, -height * 0.6f, Spread * 0.6f), 0.07f, 0.05f, Vector3.UnitX);
        }
        return mesh.ToMesh("See-saw stand");
    }
}
