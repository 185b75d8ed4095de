/*
 * Sculpts one glove mesh in small unscaled units with the wrist at the origin, places every part
 * relative to the grip, and enlarges the whole at the end. Build lays the hand, cuff and trim as
 * tubes and a box, then calls Curl for four fingers and a thumb.
 */
namespace Brackenride;

/// <summary>Builds the right hand's glove, closed round a grip. Its origin is the wrist.</summary>
static class GloveModel
{
    public static MeshBuilder Build(RiderLook look, float detail)
    {
        var mesh = new MeshBuilder { Detail = detail };
        var cloth = new Paint(look.Gloves, 0.7f);
        var trim = new Paint(look.GloveTrim, 0.5f);
        // Divided by the scale because the last Move multiplies it back, so the grip ends up
        // exactly at minus WristFromGrip.
        var grip = -RiderBuild.WristFromGrip / RiderBuild.Scale;
        var knuckles = grip + new Vector3(0, 0.034f, -0.012f);

        // From the cuff over the back of the hand to the knuckles.
        mesh.Paint = cloth;
        mesh.Tube([new(0.006f, 0.012f, -0.026f), new(0, 0.003f, -0.004f), Vector3.Lerp(Vector3.Zero, knuckles, 0.45f) + new Vector3(0, 0.006f, 0),
            knuckles, knuckles + new Vector3(0, -0.002f, 0.014f)],
            t => new Vector2(0.037f + 0.010f * Noise.SmoothStep(0.05f, 0.6f, t), 0.036f - 0.0175f * Noise.SmoothStep(0.1f, 0.75f, t)), 16, 2.6f, rounded: true);
        mesh.Paint = new Paint(look.GloveCuff, 0.5f);
        mesh.Tube([new(0.0055f, 0.011f, -0.030f), new(0.001f, 0.004f, -0.006f)], _ => new Vector2(0.0435f, 0.0425f), 18, 2.4f);
        mesh.Paint = trim;
        mesh.Box(new(0.062f, 0.010f, 0.036f), 0.004f, Poses.At(Vector3.Lerp(Vector3.Zero, knuckles, 0.58f) + new Vector3(0, 0.0275f, 0), new(14, 0, 0)));

        for (var finger = 0; finger < 4; finger++)
        {
            // Centres the four fingers on the grip: x is -0.032, -0.011, 0.011 and 0.032.
            var x = (finger - 1.5f) * 0.0215f;
            mesh.Paint = cloth.Shaded(finger % 2 == 0 ? 1 : 1.15f);
            Curl(mesh, grip + new Vector3(x, 0, 0), 120, -125, 0.0295f, 0.0118f, 0);
            mesh.Paint = trim;
            if (mesh.IsFine) mesh.Sphere(grip + new Vector3(x, 0.038f, 0.014f), new Vector3(0.0090f, 0.0075f, 0.011f), 8, 6);
        }
        mesh.Paint = cloth;
        // The thumb starts beside the fingers, goes round the opposite way and drifts 0.012
        // sideways so that it lies aslant.
        Curl(mesh, grip - new Vector3(0.030f, 0, 0), 195, 325, 0.030f, 0.0130f, -0.012f);

        mesh.Move(0, Matrix4x4.CreateScale(RiderBuild.Scale));
        return mesh;
    }

    /// <summary>A finger bent round the grip, from one angle above its front to another.</summary>
    static void Curl(MeshBuilder mesh, Vector3 center, float from, float to, float radius, float thickness, float drift)
    {
        var steps = mesh.Segments(10, 4);
        var path = new Vector3[steps + 1];
        for (var i = 0; i <= steps; i++)
        {
            var share = i / (float)steps;
            // Angle 0 points to +Z and 90 to +Y, so a finger's 120 to -125 runs from above, over
            // the front, to below and behind.
            var (sin, cos) = MathF.SinCos((from + (to - from) * share) / Vectors.DegreesPerRadian);
            path[i] = center + new Vector3(drift * share, sin * radius, cos * radius);
        }
        mesh.Tube(path, t => new Vector2(thickness - 0.0018f * t), 9, rounded: true);
    }
}
