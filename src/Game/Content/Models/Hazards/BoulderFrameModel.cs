namespace Brackenride;

/// <summary>
/// Models the frame on which a boulder waits over the track:
/// posts behind it, arms over it, and two beams that the boulder lies between. The track's surface is the origin.
/// </summary>
static class BoulderFrameModel
{
    const float Behind = -1.6f, Foot = -8, Half = 1.5f;

    /// <param name="height">From the track to the boulder's lowest point.</param>
    public static Mesh Build(float height)
    {
        var mesh = new MeshBuilder { Paint = new Paint(0xB98A5E, 0.9f) };
        var top = height + 0.35f;
        foreach (var side in (ReadOnlySpan<float>)[-Half, Half])
        {
            mesh.Beam(new Vector3(Behind, Foot, side), new Vector3(Behind, top + 1.6f, side), 0.24f, 0.24f, Vector3.UnitX);
            mesh.Beam(new Vector3(Behind - 0.3f, top, side * 0.55f), new Vector3(1.5f, top, side * 0.55f), 0.2f, 0.2f, Vector3.UnitY);
            mesh.Beam(new Vector3(Behind, top - 1.9f, side), new Vector3(0.4f, top - 0.1f, side * 0.6f), 0.14f, 0.14f, Vector3.UnitX);
        }
        mesh.Beam(new Vector3(Behind, top + 1.4f, -Half), new Vector3(Behind, top + 1.4f, Half), 0.18f, 0.18f, Vector3.UnitX);
        mesh.Beam(new Vector3(Behind, top - 0.05f, -Half), new Vector3(Behind, top - 0.05f, Half), 0.2f, 0.2f, Vector3.UnitX);
        mesh.Beam(new Vector3(Behind, Foot / 2, -Half), new Vector3(Behind, top - 0.6f, Half), 0.12f, 0.12f, Vector3.UnitX);
        mesh.Paint = new Paint(0xD8432F, 0.6f);
        mesh.Box(new Vector3(0.1f, 0.5f, 2 * Half), 0.02f, Poses.At(new Vector3(1.5f, top, 0)));
        return mesh.ToMesh("Boulder frame");
    }
}
