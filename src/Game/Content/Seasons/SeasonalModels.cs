/*
 * Builds the mesh for each feast on demand. Of only chooses a delegate, and each call of that
 * delegate runs Build, which hands a new MeshBuilder to one of the Add methods and turns the
 * result into a mesh. The Add methods set Paint before the shapes it is meant for, so the order of
 * their statements decides the colours. Heights are along y with the ground at 0, widths run along
 * z, and angles in poses are in degrees.
 */
using Season = Brackenride.GlobalSettings.SeasonalEvent;

namespace Brackenride;

/// <summary>Models what people put up beside the track for a feast. All stand on the origin and look towards x, where the track is.</summary>
static class SeasonalModels
{
    /// <summary>
    /// Only the lights on the fir use these, by index modulo the length, so the list may grow or
    /// shrink but not become empty. With five colours and eight lights no two neighbours match,
    /// even where the ring closes: light 7 takes colour 2 and light 0 takes colour 0.
    /// </summary>
    static readonly int[] _merry = [0xFF5A4A, 0xFFD24A, 0x5AC8FF, 0xFF8ACB, 0x8CFF8E];

    /// <summary>Nothing where a season has no feast.</summary>
    public static Func<Mesh>? Of(Season season) => season switch
    {
        Season.Christmas => static () => Build("Decorated fir", AddFir),
        Season.Easter => static () => Build("Nest of eggs", AddEggs),
        Season.Halloween => static () => Build("Pumpkins", AddPumpkins),
        Season.LNY => static () => Build("Lanterns", AddLanterns),
        Season.ValentinesDay => static () => Build("Balloons", AddBalloons),
        _ => null,
    };

    /// <summary>
    /// The builder lives for this one call, so no shapes carry over from one model to the next.
    /// </summary>
    static Mesh Build(string name, Action<MeshBuilder> add)
    {
        var mesh = new MeshBuilder();
        add(mesh);
        return mesh.ToMesh(name);
    }

    /// <summary>A fir with lights all over, a star on top, and presents below.</summary>
    static void AddFir(MeshBuilder mesh)
    {
        mesh.Paint = new Paint(0x6A4A30, 0.9f);
        mesh.Rod(default, new Vector3(0, 0.4f, 0), 0.07f);
        for (var tier = 0; tier < 4; tier++)
        {
            // Tier 0 starts at 0.28 with radius 0.72, tier 3 at 1.66 with radius 0.255. Each tier
            // is 0.72 tall but the next begins only 0.46 higher, so every tip but the last is
            // hidden inside the tier above.
            var (foot, radius) = (0.28f + tier * 0.46f, 0.72f - tier * 0.155f);
            mesh.Paint = new Paint(tier % 2 == 0 ? 0x2F6B42 : 0x37794B, 0.95f);
            // Points are distance from the axis and height. They run from the axis out to the
            // drooping rim and back up to the axis, which leaves no hole below or on top.
            mesh.Lathe([new(0, foot + 0.06f), new(radius * 0.7f, foot), new(radius, foot - 0.03f), new(radius * 0.42f, foot + 0.34f), new(0, foot + 0.72f)],
                Poses.At(default), 11, 25);
            for (var light = 0; light < 8; light++)
            {
                // Half a step more for each tier puts the lights of one tier above the gaps of the
                // tier below.
                var (sin, cos) = MathF.SinCos((light + tier * 0.5f) * MathF.Tau / 8);
                mesh.Paint = new Paint(_merry[(light + tier * 2) % _merry.Length], 0.3f, glow: 0.9f);
                // At this height the slope is about 0.875 of the radius from the axis, so a centre
                // at 0.86 leaves roughly half of the light outside.
                mesh.Sphere(new Vector3(cos * radius * 0.86f, foot + 0.05f, sin * radius * 0.86f), new Vector3(0.045f), 8, 5);
            }
        }
        mesh.Paint = new Paint(0xFFD24A, 0.3f, glow: 1);
        // The tree ends at 1.66 + 0.72 = 2.38. The two lower points of the star reach down to
        // about 2.34 and so straddle the tip.
        AddStar(mesh, new Vector3(0, 2.5f, 0), 0.2f);
        foreach (var (place, size, turn, paper, ribbon) in (ReadOnlySpan<(Vector3, float, float, int, int)>)
            [(new(0.62f, 0, 0.3f), 0.3f, 20, 0xD8432F, 0xF6F1E6), (new(0.66f, 0, -0.2f), 0.22f, -15, 0x2E8C9A, 0xF2B632),
                (new(0.45f, 0, -0.55f), 0.26f, 35, 0xF6F1E6, 0xD8432F)])
        {
            mesh.Paint = new Paint(paper, 0.5f);
            // A box is placed by its middle, so it is raised by half of its height, 0.4 of its
            // size, to stand on the ground.
            mesh.Box(new Vector3(size, size * 0.8f, size), 0.01f, Poses.At(place + Vector3.UnitY * size * 0.4f, new Vector3(0, turn, 0)));
            mesh.Paint = new Paint(ribbon, 0.5f);
            // Two crossing slabs make the ribbon. Each is a little taller and longer than the box,
            // 0.82 against 0.8 and 1.03 against 1, because faces in the same plane would flicker.
            mesh.Box(new Vector3(size * 0.16f, size * 0.82f, size * 1.03f), 0.004f, Poses.At(place + Vector3.UnitY * size * 0.4f, new Vector3(0, turn, 0)));
            mesh.Box(new Vector3(size * 1.03f, size * 0.82f, size * 0.16f), 0.004f, Poses.At(place + Vector3.UnitY * size * 0.4f, new Vector3(0, turn, 0)));
        }
    }

    /// <summary>
    /// Uses whatever paint the caller has set.
    /// </summary>
    static void AddStar(MeshBuilder mesh, Vector3 middle, float size)
    {
        Span<Vector2> corners = stackalloc Vector2[10];
        for (var i = 0; i < corners.Length; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / corners.Length);
            // Even corners are the five points, odd ones the notches between them. Corner 0 has
            // sine 0 and cosine 1, so one point stands straight up.
            corners[i] = new Vector2(sin, cos) * (i % 2 == 0 ? size : size * 0.45f);
        }
        // The outline is drawn in x and y, and the quarter turn makes its flat side face the
        // track.
        mesh.Extrude(corners, 0.06f, 0.01f, Poses.At(middle, new Vector3(0, 90, 0)));
    }

    static void AddEggs(MeshBuilder mesh)
    {
        mesh.Paint = new Paint(0xD9B45C, 0.95f);
        // The profile goes from the hollow floor over the rim and down the outside to the ground,
        // then back to the axis, so the nest is a closed solid.
        mesh.Lathe([new(0, 0.08f), new(0.5f, 0.1f), new(0.72f, 0.3f), new(0.8f, 0.22f), new(0.66f, 0), new(0, 0)], Poses.At(default), 16);
        // Place is the middle of an egg and Size half its height. Each middle is 0.06 to 0.08
        // above its size, which rests the egg on the nest's floor at about 0.08: 0.42 - 0.36 =
        // 0.06. Change both together.
        ReadOnlySpan<(Vector3 Place, float Size, int Shell, int Band)> eggs =
            [(new(0.1f, 0.42f, 0.26f), 0.36f, 0xE87A9A, 0xF6F1E6), (new(0.06f, 0.44f, -0.28f), 0.38f, 0x5AB8C8, 0xF2D04A),
                (new(-0.3f, 0.5f, 0), 0.42f, 0xF2C84B, 0x7A5CB0), (new(0.42f, 0.36f, -0.02f), 0.28f, 0x8CC06A, 0xE87A9A)];
        foreach (var (place, size, shell, band) in eggs)
        {
            mesh.Paint = new Paint(shell, 0.35f);
            mesh.Sphere(place, new Vector3(size * 0.72f, size, size * 0.72f), 16, 12);
            mesh.Paint = new Paint(band, 0.35f);
            // The band bulges to 0.745 of the size where the shell is at most 0.72, and its edges
            // come back to 0.715, almost flush with the shell there, so nobody sees behind it.
            mesh.Lathe([new(size * 0.715f, -0.13f * size), new(size * 0.745f, -0.1f * size), new(size * 0.745f, 0.1f * size), new(size * 0.715f, 0.13f * size)],
                Poses.At(place), 16);
        }
    }

    static void AddPumpkins(MeshBuilder mesh)
    {
        // The third one sits on the first, which is 2 * 0.78 * 0.46 = 0.72 tall. Starting at 0.62
        // lets it sink in a little instead of balancing on the ribs.
        foreach (var (place, size) in (ReadOnlySpan<(Vector3, float)>)[(new(0, 0, 0.35f), 0.46f),
            (new(0.1f, 0, -0.45f), 0.34f), (new(-0.1f, 0.62f, 0.2f), 0.28f)])
        {
            mesh.Paint = new Paint(0xE8792A, 0.5f);
            for (var rib = 0; rib < 8; rib++)
            {
                var (sin, cos) = MathF.SinCos(rib * MathF.Tau / 8);
                // A rib's middle is 0.42 out and its radius 0.58, so the pumpkin is exactly size
                // wide from axis to edge. Its middle is as high as its half height, so it touches
                // the ground.
                mesh.Sphere(place + new Vector3(cos * size * 0.42f, size * 0.78f, sin * size * 0.42f),
                    new Vector3(size * 0.58f, size * 0.78f, size * 0.58f), 10, 8);
            }
            mesh.Paint = new Paint(0x5C7A34, 0.8f);
            mesh.Rod(place + Vector3.UnitY * size * 1.45f, place + new Vector3(0.04f, size * 1.85f, 0.03f), 0.05f, 6, 0.03f);
            // Candles shine through eyes and mouth.
            mesh.Paint = new Paint(0xFFD060, 0.4f, glow: 1);
            // Rib 0 points at the track and ends at size, so boxes centred at 0.97 are half sunk
            // in the skin and still show.
            var face = place + new Vector3(size * 0.97f, size * 0.8f, 0);
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
                mesh.Box(new Vector3(0.06f, size * 0.22f, size * 0.2f), 0,
                    Poses.At(face + new Vector3(0, size * 0.2f, side * size * 0.27f), new Vector3(45 * side, 0, 0)));
            // The square of the tooth's number bends the row into a grin: the middle one is 0.24
            // of the size below the face's centre, the outer ones 0.12. The outer ones also step
            // back by 0.06 to follow the curve.
            for (var tooth = -2; tooth <= 2; tooth++)
                mesh.Box(new Vector3(0.06f, size * 0.13f, size * 0.15f), 0,
                    Poses.At(face + new Vector3(-0.03f * MathF.Abs(tooth), size * (-0.24f + 0.03f * tooth * tooth), tooth * size * 0.17f),
                        new Vector3(12 * tooth, 0, 0)));
        }
    }

    /// <summary>Two posts with a beam, from which three of them hang.</summary>
    static void AddLanterns(MeshBuilder mesh)
    {
        mesh.Paint = new Paint(0x8E2A1E, 0.5f);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            mesh.Beam(new Vector3(0, 0, side * 0.85f), new Vector3(0, 2.3f, side * 0.85f), 0.1f, 0.1f, Vector3.UnitX);
        mesh.Beam(new Vector3(0, 2.3f, -1.15f), new Vector3(0, 2.3f, 1.15f), 0.12f, 0.1f, Vector3.UnitX);
        mesh.Beam(new Vector3(0, 2.02f, -0.85f), new Vector3(0, 2.02f, 0.85f), 0.07f, 0.07f, Vector3.UnitX);
        for (var i = -1; i <= 1; i++)
        {
            var middle = new Vector3(0.02f, i == 0 ? 1.45f : 1.6f, i * 0.52f);
            mesh.Paint = new Paint(0xF2B632, 0.4f, 0.3f);
            // The cord starts inside the upper cap and ends at 2, inside the lower beam, so
            // neither end shows a gap.
            mesh.Rod(middle + Vector3.UnitY * 0.2f, new Vector3(0, 2, middle.Z), 0.008f, 4);
            foreach (var end in (ReadOnlySpan<float>)[-1, 1])
                mesh.Lathe([new(0, -0.02f), new(0.09f, -0.02f), new(0.09f, 0.02f), new(0, 0.02f)], Poses.At(middle + Vector3.UnitY * end * 0.185f), 10);
            for (var thread = -1; thread <= 1; thread++)
                mesh.Rod(middle + new Vector3(0, -0.2f, thread * 0.02f), middle + new Vector3(0, -0.42f, thread * 0.03f), 0.008f, 4);
            mesh.Paint = new Paint(0xE0241C, 0.5f, glow: 0.3f);
            for (var rib = 0; rib < 10; rib++)
            {
                // Ribs are about 0.087 apart but 0.16 wide, so they merge into a closed body. It
                // reaches 0.22 from the middle, which leaves 0.08 between lanterns hung 0.52
                // apart.
                var (sin, cos) = MathF.SinCos(rib * MathF.Tau / 10);
                mesh.Sphere(middle + new Vector3(cos * 0.14f, 0, sin * 0.14f), new Vector3(0.08f, 0.18f, 0.08f), 8, 6);
            }
        }
    }

    /// <summary>Hearts on strings, tied to a weight.</summary>
    static void AddBalloons(MeshBuilder mesh)
    {
        mesh.Paint = new Paint(0xF6F1E6, 0.5f);
        mesh.Box(new Vector3(0.3f), 0.02f, Poses.At(Vector3.UnitY * 0.15f));
        ReadOnlySpan<(float Aside, float Height, int Color)> balloons = [(0, 2.35f, 0xD8324E), (-0.42f, 2, 0xF08AA8),
            (0.45f, 2.05f, 0xF6F1E6), (-0.2f, 1.6f, 0xE85A7A), (0.24f, 1.62f, 0xC8283E)];
        foreach (var (aside, height, color) in balloons)
        {
            var foot = new Vector3(0.03f, height - 0.26f, aside);
            mesh.Paint = new Paint(0xE8E2D8, 0.8f);
            mesh.Rod(Vector3.UnitY * 0.3f, foot, 0.006f, 4);
            mesh.Paint = new Paint(color, 0.18f);
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            {
                // Marks where this half begins, so that Move turns only what was added since. With
                // one mark for both halves, the first would be moved twice.
                var mark = mesh.Count;
                // Made upright at the origin, as a sphere takes no pose. The opposite tilts then
                // cross the lower ends into the heart's point and spread the upper ends.
                mesh.Sphere(default, new Vector3(0.13f, 0.25f, 0.145f), 12, 9);
                mesh.Move(mark, Poses.At(new Vector3(0.03f, height, aside + side * 0.085f), new Vector3(side * 38, 0, 0)));
            }
        }
    }
}
