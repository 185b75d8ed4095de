/*
 * Stacks a tower from the ground up: a dark core with pillars as the lobby, then one to three
 * sections of wall, then a top. Build draws the kind and size, carries the height reached so far
 * in foot, and hands it to AddTop as the roof. Walls go to the builder of the chosen material,
 * solid parts to the plain one. Both methods rely on the Paint last set on a builder.
 */
namespace Brackenride;

/// <summary>Towers of offices and flats: their fronts, their steps and their tops differ.</summary>
static class GlassTower
{
    static readonly int[] _glass = [0xD8E8F4, 0x9CC8D4, 0xA8B8E0, 0xE8CCA0, 0xB8D8C8],
        _stone = [0xF0E2CC, 0xE0C8A8, 0xD0D4D4, 0xE8D4C8], _brick = [0xD09070, 0xC8A888, 0xB88070];

    public static void Build(Workbenches work, Dice dice)
    {
        const float lobby = 4.5f, cellar = 6;
        var height = dice.Next(42, 105);
        var kind = dice.Next();
        // Material, colours, window width and storey height are chosen together so that they fit.
        // A draw of 0.5, for example, gives Office with windows of 2.4 and storeys of 3.4.
        var (stuff, colors, window, storey) = kind < 0.42f
            ? (SceneryStuff.GlassFront, _glass, 2f, 3.6f)
            : kind < 0.76f ? (SceneryStuff.Office, _stone, 2.4f, 3.4f) : (SceneryStuff.BrickHouse, _brick, 2.1f, 3.2f);
        var (plain, front) = (work.Plain, work[stuff]);
        float width = dice.Next(13, 20), depth = dice.Next(12, 16);
        front.Paint = new Paint(dice.Pick(colors));
        plain.Paint = new Paint(0x5E7E90, 0.15f);
        // From 6 below the ground to 4.5 above it, and half a unit inside the tower's edge, so
        // that the pillars stand free before it.
        plain.Box(new Vector3(depth - 1, lobby + cellar, width - 1), 0, Poses.At(new Vector3(0, (lobby - cellar) / 2, 0)));
        // Reads the front's colour, so front.Paint must be set by now.
        plain.Paint = new Paint(stuff == SceneryStuff.GlassFront ? new Vector3(0.83f, 0.84f, 0.85f) : front.Paint.Color * 0.92f, 0.7f);
        // Five pillars along the +X side. With a width of 15 they stand 3.6 apart from z = -7.2 to
        // 7.2, and the outer ones end flush with the tower.
        for (var i = 0; i < 5; i++)
            plain.Box(new Vector3(0.6f, lobby, 0.6f), 0, Poses.At(new Vector3(depth / 2 - 0.3f, lobby / 2, (i - 2) * (width - 0.6f) / 4)));
        plain.Box(new Vector3(depth + 0.5f, 0.5f, width + 0.5f), 0, Poses.At(Vector3.UnitY * lobby));
        var foot = lobby;
        // One draw decides both the sections and the size of the top, so the limits here and in
        // the call of AddTop must stay the same. The height shares add up to 1: a draw of 0.2 and
        // a height of 60 give sections of 30, 18 and 12, which end at 34.5, 52.5 and 64.5.
        var steps = dice.Next();
        // Some stand back step by step, as they get higher.
        foreach (var (share, size) in steps < 0.3f
            ? (ReadOnlySpan<(float, float)>)[(0.5f, 1), (0.3f, 0.78f), (0.2f, 0.54f)]
            : steps < 0.6f ? [(0.66f, 1), (0.34f, 0.74f)] : [(1, 1)])
        {
            var part = new Vector3(depth * size, height * share, width * size);
            front.AddWalls(Vector3.UnitY * foot, part, window, storey);
            // Raised before the slab is placed, so the slab covers the upper edge of this section
            // and the next one starts inside it.
            foot += part.Y;
            plain.Box(new Vector3(part.X + 0.4f, 0.8f, part.Z + 0.4f), 0, Poses.At(new Vector3(0, foot, 0)));
        }
        // With setbacks the size is a little less than the last section's, 0.5 against 0.54 and
        // 0.7 against 0.74, which keeps the top off the edge.
        AddTop(plain, foot, steps < 0.3f ? 0.5f : steps < 0.6f ? 0.7f : 1, depth, width, dice);
    }

    /// <summary>
    /// Expects plain to carry the tower's trim colour, as several tops start without setting a
    /// Paint.
    /// </summary>
    static void AddTop(MeshBuilder plain, float roof, float size, float depth, float width, Dice dice)
    {
        var (x, z) = (depth * size, width * size);
        // The cast cuts off the fraction, so 4.99 gives 4 and a fifth choice, which falls to
        // default.
        switch ((int)dice.Next(0, 4.99f))
        {
            case 0:
                // A mast with a red lamp.
                plain.Box(new Vector3(x * 0.5f, 3, z * 0.5f), 0, Poses.At(new Vector3(0, roof + 1.5f, 0)));
                plain.Rod(Vector3.UnitY * roof, Vector3.UnitY * (roof + 16), 0.32f, 4, 0.1f);
                plain.Paint = new Paint(0xFF4A34, 0.5f, glow: 0.8f);
                plain.Sphere(Vector3.UnitY * (roof + 16), new Vector3(0.5f), 6, 4);
                break;
            case 1:
                // One slope, as if cut with a knife.
                plain.Extrude([new(-x / 2, 0), new(x / 2, 0), new(-x / 2, x * 0.55f)], z, 0, Poses.At(Vector3.UnitY * roof), 20);
                break;
            case 2:
                plain.Paint = new Paint(0x5E9C88, 0.6f);
                // Pairs of radius and height. The shorter side sets the radius, so the spire does
                // not stick out over a narrow roof.
                plain.Lathe([new(MathF.Min(x, z) * 0.5f, roof), new(MathF.Min(x, z) * 0.42f, roof + 3), new(0.6f, roof + 9), new(0, roof + 14)],
                    Matrix4x4.Identity, 8, 20);
                break;
            case 3:
                plain.Box(new Vector3(x * 0.7f, 2.4f, z * 0.4f), 0, Poses.At(new Vector3(0, roof + 1.2f, -z * 0.2f)));
                plain.Paint = new Paint(dice.Pick([0xE8A03A, 0x3E9AA8, 0xE87060]), 0.5f, glow: 0.15f);
                // A flat disc of radius 2, turned by 90 degrees so that its face looks along X
                // from the roof's front edge. Its lowest point is 0.6 above the roof.
                plain.Lathe([new(0, -0.3f), new(2, -0.3f), new(2, 0.3f), new(0, 0.3f)],
                    Poses.At(new Vector3(x / 2, roof + 2.6f, z * 0.24f), new Vector3(0, 0, 90)), 12);
                break;
            default:
                plain.Box(new Vector3(4, 3, 5), 0, Poses.At(new Vector3(0, roof + 1.5f, 0)));
                plain.Box(new Vector3(2, 1.6f, 2), 0, Poses.At(new Vector3(x * 0.2f, roof + 0.8f, z * 0.3f)));
                break;
        }
    }
}
