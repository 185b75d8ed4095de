/*
 * Models the solid extra of a jersey: a collar, two pairs of wings or a shell. Build picks one by
 * the look, and leaves the mesh empty if there is none. Wings and shell are modelled on one side
 * only and then mirrored from the mark taken before their first vertex.
 */
namespace Brackenride;

/// <summary>Builds what jerseys have besides cloth. It hangs on the upper back.</summary>
static class JerseyExtras
{
    public static MeshBuilder Build(JerseyLook look, float breadth, float detail)
    {
        var mesh = new MeshBuilder { Detail = detail };
        if (look.Extra == JerseyExtra.Collar) Collar(mesh, look);
        else if (look.Extra == JerseyExtra.Wings) Wings(mesh, look);
        else if (look.Extra == JerseyExtra.Shell) Shell(mesh, look, breadth);
        // Scales everything at the end, so the measures in the methods below are those before
        // scaling.
        mesh.Move(0, Matrix4x4.CreateScale(RiderBuild.Scale));
        return mesh;
    }

    /// <summary>Turned down, and open in front.</summary>
    static void Collar(MeshBuilder mesh, JerseyLook look)
    {
        mesh.Paint = new Paint(look.Light, 0.8f);
        mesh.Sheet((u, v) =>
        {
            // The sheet runs 5.5 of the 6.28 radians round the neck, with its middle at the back,
            // which leaves about 45 degrees open in front. Only the front half has a positive
            // cosine and dips.
            var (sin, cos) = MathF.SinCos((u - 0.5f) * 5.5f + MathF.PI);
            var front = MathF.Max(0, cos);
            return new(sin * (0.080f + 0.034f * v), 0.158f - 0.052f * v - 0.016f * front * (1 + v), cos * (0.076f + 0.036f * v) + 0.004f);
        }, 28, 4, 0.006f, 60);
    }

    static void Wings(MeshBuilder mesh, JerseyLook look)
    {
        var mark = mesh.Count;
        for (var pair = 0; pair < 2; pair++)
        {
            // The first pair is longer and rises steeply; the second is shorter, flatter and
            // rooted 0.05 lower.
            var (length, up) = pair == 0 ? (0.34f, 0.75f) : (0.24f, 0.10f);
            Vector3 foot = new(0.030f, 0.060f - 0.050f * pair, -0.125f), way = Vector3.Normalize(new(0.85f, up, -0.60f));
            var across = Vector3.Normalize(Vector3.Cross(way, new(0.3f, 0, 1)));
            var wing = mesh.Count;
            mesh.Paint = new Paint(0xEAF4FA, 0.12f, 0.3f);
            // The wing is about 0.05 wide at its foot, 0.165 near the middle and 0.06 at the tip.
            // The sine's angle stays between 0 and pi, since a negative base would make Pow return
            // NaN.
            mesh.Sheet((u, v) => foot + way * (length * v)
                + across * ((u - 0.5f) * 0.165f * MathF.Pow(MathF.Sin(MathF.Min(1, v * 0.94f + 0.06f) * MathF.PI * 0.93f), 0.7f))
                + new Vector3(0, 0, -0.020f * v * v), 8, 12, 0.004f, 60);
            Vector3 pale = Colors.Rgb(0xEAF4FA), vein = Colors.Rgb(look.Dark);
            // Veins lie about 0.033 apart and run slightly aslant. Tinting starts at this pair's
            // first vertex and comes before mirroring, while distances still count from this foot.
            mesh.Tint(wing, p => MathF.Abs(MathF.Sin(Vector3.Dot(p - foot, across) * 95 + Vector3.Dot(p - foot, way) * 9)) < 0.13f
                ? Vector3.Lerp(pale, vein, 0.55f)
                : pale);
        }
        mesh.MirrorAcrossX(mark);
    }

    /// <summary>Two wing cases that meet in the middle, and a cap on each shoulder.</summary>
    static void Shell(MeshBuilder mesh, JerseyLook look, float breadth)
    {
        var mark = mesh.Count;
        mesh.Paint = new Paint(look.Dark, 0.10f, 0.75f);
        mesh.Sheet((u, v) =>
        {
            // Each case starts 0.003 from the middle, so the mirrored halves leave a narrow gap
            // between them.
            var width = breadth * (0.172f - 0.06f * v * v) * OffRoadParts.RoundTip(v, 0.55f);
            return new(0.003f + u * width, 0.105f - 0.365f * v, -0.150f * breadth - 0.045f * MathF.Sin(v * 2.6f + 0.3f) + 0.085f * u * u);
        }, 12, 18, 0.008f, 60);
        mesh.Paint = new Paint(look.Main, 0.14f, 0.8f);
        mesh.Sheet((u, v) =>
        {
            var (sin, cos) = MathF.SinCos((u - 0.5f) * 2.6f);
            // Breadth moves the cap outwards with the shoulder but does not make it larger.
            return new Vector3(0.150f * breadth, 0.080f, 0.012f) + new Vector3(0.030f + 0.062f * MathF.Sin(v * 1.7f), 0.052f - 0.085f * v, 0)
                + new Vector3(0.018f * cos, 0, 0.092f * sin * MathF.Sin(v * 1.5f + 0.5f));
        }, 10, 8, 0.007f, 60);
        mesh.MirrorAcrossX(mark);
    }
}
