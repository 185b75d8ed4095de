/*
 * Builds a flat wagon and its container as one mesh: running gear first, then a slightly smaller
 * inner box, and around it the ribs, edges and name fields that hide its faces. Nearly all of the
 * container is placed relative to its middle, so roof alone decides how high it gets. A roof of
 * 1.56 or less would leave the ribs no height.
 */
namespace Brackenride;

/// <summary>
/// Models a flat wagon with a corrugated container on it. Its front end lies on the origin, on the rails' foot; a deck for its roof comes on top.
/// </summary>
static class ContainerWagonModel
{
    public const float Length = 8;

    const float HalfWidth = 1.02f, EndGap = 0.5f, RibSpacing = 0.28f;

    public static Mesh Build(float roof, int color)
    {
        var mesh = new MeshBuilder();
        mesh.AddRunningGear(Length);
        var (bottom, top) = (RunningGear.FloorHeight + 0.08f, roof - 0.18f);
        var (middle, height, length) = (new Vector3(0, (bottom + top) / 2, -Length / 2), top - bottom, Length - 2 * EndGap);
        var paint = new Paint(color, 0.5f, 0.1f);
        mesh.Paint = paint.Shaded(0.82f);
        // Its faces lie 5 cm inside the container's outline. The ribs reach 7 cm in, so they sink
        // 2 cm into it and leave no slit.
        mesh.Box(new Vector3(2 * HalfWidth - 0.1f, height - 0.1f, length - 0.1f), 0, Poses.At(middle));

        mesh.Paint = paint;
        // Rounds down: 6.7 / 0.28 is 23.9 and gives 23 ribs, which centre on the middle and stop
        // short of the corner posts.
        var ribs = (int)((length - 0.3f) / RibSpacing);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            for (var i = 0; i < ribs; i++)
                mesh.Box(new Vector3(0.07f, height - 0.2f, RibSpacing * 0.55f), 0.03f,
                    Poses.At(middle + new Vector3(side * (HalfWidth - 0.035f), 0, (i - (ribs - 1) / 2f) * RibSpacing)));
            for (var i = 0; i < 6; i++)
                mesh.Box(new Vector3(RibSpacing * 0.6f, height - 0.2f, 0.07f), 0.03f,
                    Poses.At(middle + new Vector3((i - 2.5f) * 0.32f, 0, side * (length / 2 - 0.035f))));
            // The two signs are used in three ways: for the four corner posts, the four long edges
            // and the four cross edges, where side means top or bottom.
            foreach (var end in (ReadOnlySpan<float>)[-1, 1])
            {
                mesh.Box(new Vector3(0.14f, height, 0.14f), 0.015f, Poses.At(middle + new Vector3(side * (HalfWidth - 0.05f), 0, end * (length / 2 - 0.05f))));
                mesh.Box(new Vector3(0.12f, 0.12f, length), 0.015f, Poses.At(middle + new Vector3(side * (HalfWidth - 0.05f), end * (height / 2 - 0.06f), 0)));
                mesh.Box(new Vector3(2 * HalfWidth, 0.12f, 0.12f), 0.015f,
                    Poses.At(middle + new Vector3(0, side * (height / 2 - 0.06f), end * (length / 2 - 0.05f))));
            }
            // A white field in which a name would stand.
            mesh.Paint = new Paint(0xF4EBDC, 0.55f);
            mesh.Box(new Vector3(0.02f, 0.5f, 1.9f), 0, Poses.At(middle + new Vector3(side * (HalfWidth + 0.005f), height * 0.18f, 1.4f)));
            // The other side's ribs would be white without this.
            mesh.Paint = paint;
        }
        return mesh.ToMesh("Container wagon");
    }
}
