/*
 * Computes the colour, roughness and relief of three deck surfaces at a point u, v. Plywood and
 * ParticleBoard each build a bare sheet and hand it to Fastened, which adds joints and screws; for
 * this they fold v into a single sheet, from 0 to 0.5. Bamboo has no sheets and returns its texel
 * directly.
 */
namespace Brackenride;

/// <summary>Paints what decks are made of when they are not laid of boards: plywood, pressed board, bamboo.</summary>
static class SheetPainter
{
    const float Size = 2;

    /// <summary>Two sheets to the texture, screwed down along their joints.</summary>
    public static Texel Plywood(float u, float v)
    {
        var sheet = (int)(v * 2);
        // The shift of 5 gives the second sheet a grain of its own.
        var flames = Noise.Fractal(u * 2 + sheet * 5, v * 9, 3, 0, 9, 101);
        var rings = 0.5f + 0.5f * MathF.Sin((v * 14 + flames * 2.6f) * MathF.Tau);
        var fibres = Noise.Fractal(u * 24, v * 180, 2, 24, 180, 103);
        var dirt = Noise.Fractal(u * 4, v * 4, 4, 4, 4, 105);
        var color = Vector3.Lerp(Colors.Rgb(0xD9B07A), Colors.Rgb(0xBE8D56), MathF.Pow(rings, 2) * 0.6f) * (1 + 0.1f * fibres);
        color = Vector3.Lerp(color, Colors.Rgb(0x9C7C5A), 0.4f * Noise.SmoothStep(0.05f, 0.35f, dirt));
        var wood = new Texel(color, 0.68f + 0.15f * dirt, Height: -0.2f * rings + 0.3f * fibres);
        return Fastened(wood, u, v * 2 % 1 / 2);
    }

    /// <summary>Flakes of wood pressed together in all directions.</summary>
    public static Texel ParticleBoard(float u, float v)
    {
        var color = Colors.Rgb(0xB48A52);
        var height = 0f;
        for (var layer = 0; layer < 4; layer++)
        {
            // Whole numbers keep the turned grid tiling.
            var (x, y) = layer switch { 0 => (u * 44, v * 11), 1 => (u * 12, v * 40),
                2 => (u * 22 + v * 16, v * 22 - u * 12), _ => (u * 20 - v * 14, v * 24 + u * 14) };
            var (nearest, second, id) = Noise.Cells(x, y, layer < 2 ? (layer == 0 ? 44 : 12) : 0, layer < 2 ? (layer == 0 ? 11 : 40) : 0, 111 + layer);
            // Only cells with an id above 0.45 hold a flake. Second minus nearest shrinks to 0 at
            // a cell's border, which fades the flake out there.
            var flake = id > 0.45f ? Noise.SmoothStep(0.02f, 0.1f, second - nearest) : 0;
            color = Vector3.Lerp(color, Vector3.Lerp(Colors.Rgb(0x9C7240), Colors.Rgb(0xE2BF86), id * 3 % 1), flake * 0.85f);
            height = Math.Max(height, flake * (0.4f + id));
        }
        return Fastened(new Texel(color * (0.94f + 0.1f * height), 0.72f, Height: height * 0.5f), u, v * 2 % 1 / 2);
    }

    /// <summary>Canes side by side, running along u.</summary>
    public static Texel Bamboo(float u, float v)
    {
        const int canes = 22;
        var cane = (int)(v * canes);
        var across = v * canes - cane;
        // The height of a half circle: 1 in the middle of a cane, 0 at its sides. Max keeps a
        // rounding error from putting a negative number under the root.
        var round = MathF.Sqrt(Math.Max(0, 1 - (2 * across - 1) * (2 * across - 1)));
        var joints = 5 + (int)(2 * Noise.Hash(cane, 1, 121));
        var toJoint = (u * joints + Noise.Hash(cane, 2, 121)) % 1;
        // Dividing by the number of joints keeps the ring equally wide in u on each cane, however
        // many joints it has.
        var ring = MathF.Exp(-MathF.Pow((toJoint - 0.5f) * 60 / joints * 2, 2));
        var streaks = Noise.Fractal(u * 6, across * 9 + cane * 13, 3, 6, 0, 123);
        var color = Vector3.Lerp(Colors.Rgb(0xDDC57C), Colors.Rgb(0xA7A052), Noise.Hash(cane, 3, 121) * 0.6f + streaks * 0.3f);
        color = Vector3.Lerp(color, Colors.Rgb(0x8B6B38), 0.55f * ring) * (0.35f + 0.65f * Noise.SmoothStep(0.1f, 0.6f, round));
        return new Texel(color, 0.45f + 0.1f * streaks, Height: round * 9 + ring * 1.2f + streaks * 0.1f);
    }

    static Texel Fastened(Texel sheet, float u, float along)
    {
        var toJoint = Math.Min(along, 0.5f - along) * Size;
        var joint = Noise.SmoothStep(0.004f, 0.0025f, toJoint);
        // Screws sit 0.03 from the joint and 2 / 8 = 0.25 apart along u. For v = 0.515 the callers
        // pass 0.015, toJoint becomes 0.03, and at u = 0.0625 the distance is 0: the middle of a
        // head.
        var screw = new Vector2(toJoint - 0.03f, (u * 8 % 1 - 0.5f) / 8 * Size).Length();
        var head = Noise.SmoothStep(0.006f, 0.005f, screw);
        return sheet with
        {
            Color = Vector3.Lerp(Vector3.Lerp(sheet.Color, Colors.Rgb(0x2A1C10), joint), Colors.Rgb(0x8A8681), head),
            Metal = 0.8f * head, Height = sheet.Height - 3 * joint - head,
        };
    }
}
