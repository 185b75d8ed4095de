/*
 * Makes the meshes of a riding boot from lists of cross-sections, with plates, straps and sole
 * laid on. Shaft lofts its rings and then asks On for points just off the same surface; Foot lofts
 * from heel to toe and lets Ankle and Sole add to its mesh. The mesh carries the current paint, so
 * a paint is set before the shapes that wear it. Both parts are built in unscaled metres round the
 * ankle and scaled at the very end, so every number before that is in drawing size.
 */
namespace Brackenride;

/// <summary>
/// Builds a boot in two parts that a ribbed ankle joins: the shaft hangs on the shin, the foot on the ankle. Both suit either leg but for the buckles.
/// </summary>
static class BootModel
{
    /// <summary>
    /// Shared by the shaft's rings and by On; if they differed, the plates would sink into the
    /// leather or float off it.
    /// </summary>
    const float Squareness = 2.4f;

    /// <summary>Height above the ankle, half width, half depth, way forward.</summary>
    static readonly Vector4[] _shaft =
    [
        new(0.020f, 0.047f, 0.058f, -0.002f), new(0.05f, 0.049f, 0.061f, -0.003f), new(0.09f, 0.052f, 0.065f, -0.004f), new(0.16f, 0.062f, 0.075f, -0.006f),
        new(0.225f, 0.071f, 0.083f, -0.004f), new(0.252f, 0.076f, 0.088f, -0.002f), new(0.256f, 0.070f, 0.082f, 0),
    ];

    /// <summary>The right leg's shaft. The origin is the knee.</summary>
    public static MeshBuilder Shaft(RiderLook look, float detail)
    {
        var mesh = new MeshBuilder { Detail = detail };
        mesh.Paint = new Paint(look.Boots, 0.45f);
        var points = mesh.Segments(26, 12);
        var rings = new Vector3[_shaft.Length][];
        for (var i = 0; i < rings.Length; i++)
            rings[i] = Outlines.Ring(new(0, _shaft[i].X, _shaft[i].W), Vector3.UnitX, Vector3.UnitZ, _shaft[i].Y, _shaft[i].Z, points, Squareness);
        mesh.Loft(rings, 60);

        mesh.Paint = new Paint(look.BootPlates, 0.35f);
        // The shin plate, centred on the front at a quarter turn. It spans 0.95 radians to either
        // side at mid height and 0.70 at its ends, and bulges 3 mm in the middle.
        mesh.Sheet((u, v) =>
        {
            var flank = MathF.Abs(v * 2 - 1);
            return On(0.040f + 0.200f * v, MathF.PI / 2 + (1 - u * 2) * (0.95f - 0.25f * flank * flank * flank), 0.0105f + 0.003f * MathF.Sin(v * MathF.PI));
        }, 12, 12, 0.006f, 50);
        mesh.Paint = new Paint(look.BootTrim, 0.35f);
        // A chevron on the plate: its middle stands 15 mm higher than its ends. At 15.5 mm off the
        // shaft it clears the plate, which reaches 13.5 mm.
        mesh.Sheet((u, v) => On(0.165f + 0.055f * v - 0.03f * MathF.Abs(u - 0.5f), MathF.PI / 2 + (0.5f - u) * 1.1f, 0.0155f), 8, 4, 0.004f, 50);

        // Three straps at heights 0.050, 0.116 and 0.182, on the right side only, which is why the
        // shaft belongs to one leg. Each ends at 0.90 radians, beneath the edge of the shin plate,
        // and its clasp lies further out than the strap.
        for (var i = 0; i < 3; i++)
        {
            var height = 0.050f + i * 0.066f;
            mesh.Paint = new Paint(0x3B404A, 0.5f);
            mesh.Sheet((u, v) => On(height + (v - 0.5f) * 0.020f + 0.010f * u, -0.55f + 1.45f * u, 0.0055f), 12, 1, 0.004f, 50);
            mesh.Paint = new Paint(look.BootTrim, 0.35f);
            mesh.Sheet((u, v) => On(height + 0.006f + (v - 0.5f) * 0.027f, 0.05f + 0.46f * u, 0.0120f - 0.003f * MathF.Abs(u - 0.5f)), 5, 2, 0.008f);
        }
        // Scaling comes first because RiderBuild.Shin is applied unscaled. The shift then moves
        // the origin from the ankle up to the knee.
        mesh.Move(0, Matrix4x4.CreateScale(RiderBuild.Scale) * Matrix4x4.CreateTranslation(0, -RiderBuild.Shin, 0));
        return mesh;
    }

    /// <summary>A point on the shaft's own section, the angle running from its right to its front.</summary>
    static Vector3 On(float height, float angle, float off)
    {
        // Finds the stretch of shaft that holds the height. The search stops before the last ring,
        // so plates never follow the rim as it turns inwards.
        var row = 1;
        while (row < _shaft.Length - 2 && _shaft[row].X < height) row++;
        // At height 0.125 the row is 3, halfway between 0.09 and 0.16, which gives a half width of
        // 0.057. The clamp holds the end shapes for heights beyond the list.
        var at = Vector4.Lerp(_shaft[row - 1], _shaft[row], Math.Clamp((height - _shaft[row - 1].X) / (_shaft[row].X - _shaft[row - 1].X), 0, 1));
        var (sin, cos) = MathF.SinCos(angle);
        return new Vector3(Outlines.Squared(cos, Squareness) * (at.Y + off), height, Outlines.Squared(sin, Squareness) * (at.Z + off) + at.W);
    }

    /// <summary>The origin is the ankle.</summary>
    public static MeshBuilder Foot(RiderLook look, float detail)
    {
        var mesh = new MeshBuilder { Detail = detail };
        var points = mesh.Segments(24, 12);
        // Place along the foot, height of the middle, half width, half height, from the heel to
        // the toe.
        Vector4[] sections =
        [
            new(-0.080f, -0.055f, 0.022f, 0.026f), new(-0.072f, -0.050f, 0.036f, 0.042f), new(-0.050f, -0.044f, 0.043f, 0.056f),
            new(-0.01f, -0.040f, 0.046f, 0.060f), new(0.035f, -0.040f, 0.046f, 0.060f),
            new(0.085f, -0.052f, 0.049f, 0.048f), new(0.14f, -0.062f, 0.051f, 0.037f), new(0.185f, -0.066f, 0.045f, 0.031f),
            new(0.208f, -0.068f, 0.030f, 0.023f), new(0.215f, -0.069f, 0.014f, 0.012f),
        ];
        mesh.Paint = new Paint(look.Boots, 0.45f);
        mesh.Loft([.. sections.Select(s => Outlines.Ring(new(0, s.Y, s.X), Vector3.UnitX, Vector3.UnitY, s.Z, s.W, points, 2.7f))], 60);
        Vector3 boot = Colors.Rgb(look.Boots), plate = Colors.Rgb(look.BootPlates), trim = Colors.Rgb(look.BootTrim);
        // Tints from vertex 0, so it must run before the ankle and sole are added and before
        // scaling moves the limits.
        mesh.Tint(0, p => p.Z > 0.125f ? plate : p.Z > 0.105f ? trim : boot);

        Ankle(mesh, look);
        Sole(mesh);
        mesh.Move(0, Matrix4x4.CreateScale(RiderBuild.Scale));
        return mesh;
    }

    /// <summary>Ribs round a ball, which look the same however the foot is turned.</summary>
    static void Ankle(MeshBuilder mesh, RiderLook look)
    {
        var steps = mesh.Segments(24, 6);
        var profile = new Vector2[steps + 1];
        for (var i = 0; i <= steps; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.PI * i / steps - MathF.PI / 2);
            // The cosine runs 1, 0, -1, 0, so a rib takes four steps. A coarse mesh has too few
            // steps to show ribs and gets a plain ball.
            var rib = mesh.IsFine ? 0.0022f * MathF.Cos(i * MathF.PI / 2) : 0;
            // The radius is exactly 0 at both ends, or the added rib would leave a small hole at
            // each pole.
            profile[i] = new Vector2(i == 0 || i == steps ? 0 : cos * (0.0475f + rib), sin * 0.055f);
        }
        mesh.Paint = new Paint(look.Boots, 0.7f).Shaded(0.8f);
        mesh.Lathe(profile, Matrix4x4.CreateScale(1, 1, 1.22f), 24, 30);
    }

    static void Sole(MeshBuilder mesh)
    {
        var points = mesh.Segments(28, 12);
        var outline = new Vector2[points];
        for (var i = 0; i < points; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / points);
            // An egg rather than an ellipse: the sine widens it towards the toe. It runs from
            // -0.082 to 0.218, just past the foot at both ends.
            outline[i] = new Vector2(cos * (0.046f + 0.006f * sin), sin * 0.150f + 0.068f);
        }
        mesh.Paint = new Paint(0x4A3F36, 0.85f);
        mesh.Extrude(outline, 0.022f, 0.004f, Poses.FromAxes(new(0, -0.101f, 0), Vector3.UnitX, Vector3.UnitZ, Vector3.UnitY));
        mesh.Box(new(0.084f, 0.022f, 0.075f), 0.006f, Poses.At(new(0, -0.116f, -0.035f)));
    }
}
