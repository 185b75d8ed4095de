/*
 * Divides the land into cells of 32 along the track and hands over, for each, functions that build
 * its boulders, pebbles, lines and posts. Each function starts its own dice from the seed and the
 * cell, so a cell comes out the same whatever order the functions run in. Fences use two
 * materials, so Lines and Posts both run AddFences and each keeps just its own half. Stones go
 * through AddStone and fence feet through IsFree, which ask the land whether a place may be used.
 */
namespace Brackenride;

/// <summary>What people have put up along the track, and the stones that lay there before them.</summary>
sealed class Trackside(Landscape land, Country country, SceneryMaterials materials, int seed, bool isLow)
{
    const float CellLength = 32;

    public void AddTo(SceneryParts parts)
    {
        var things = land.SizesOf(0.5f);
        // Rounds down to a whole cell, also below zero: a start of -50 begins at -64. Cells
        // therefore keep their places, and with them their seeds, when the start moves within one.
        for (var z = MathF.Floor(land.Start / CellLength) * CellLength; z < land.End; z += CellLength)
        {
            // The functions need a copy of their own: they would all share the loop's variable and
            // see its last value if run later.
            var from = z;
            parts.Add(materials.Stone, () => Boulders(from), castsShadow: true, isStatic: true, things);
            if (!isLow) parts.Add(materials.Stone, () => Pebbles(from), castsShadow: false, isStatic: true, land.SizesOf(0.5f));
            parts.Add(materials.Plain, () => Lines(from), castsShadow: true, isStatic: true, things);
            parts.Add(materials.Wood, () => Posts(from), castsShadow: true, isStatic: true, things);
        }
    }

    Mesh Boulders(float from)
    {
        // The offsets 101, 102 and 107 differ by less than a cell, so no two kinds of dice share a
        // seed in any cell.
        var dice = new Dice(seed + 101 + (int)from);
        var segments = isLow ? 7 : 12;
        Mesh[] models = [StoneModel.Build(1, segments), StoneModel.Build(2, segments), StoneModel.Build(3, segments)];
        var bed = new Bed();
        // Behind the fence, or they would lie in the bales.
        for (var i = 0; i < 5 * country.Boulders; i++) AddGroup(dice.Next(-12.5f, -9.4f), largest: 2);
        // In front of the track only small ones, which hide nothing.
        for (var i = 0; i < 2 * country.Boulders; i++) AddGroup(dice.Next(3.4f, 7.5f), largest: 1.1f);
        return bed.ToMesh("Boulders");

        void AddGroup(float x, float largest)
        {
            var z = from + dice.Next(0, CellLength);
            // Keeps the whole group off the paths, judged by its middle; single stones may still
            // land up to 1.2 aside and 1.4 along from there.
            if (land.FromPaths(x, z) < 1.6f) return;
            // Each further stone is divided by its number: with a largest of 2, the three may
            // reach 2, 1 and 0.67.
            for (var k = 0; k < 3; k++)
                AddStone(bed, models, x + dice.Next(-1.2f, 1.2f), z + dice.Next(-1.4f, 1.4f), dice.Next(largest / 4, largest) / (k + 1), dice);
        }
    }

    Mesh Pebbles(float from)
    {
        var dice = new Dice(seed + 102 + (int)from);
        Mesh[] models = [StoneModel.Build(4, 6), StoneModel.Build(5, 6)];
        var bed = new Bed();
        for (var i = 0; i < 50 * country.Boulders; i++)
        {
            var z = from + dice.Next(0, CellLength);
            var side = dice.Next() < 0.5f ? -1 : 1;
            // Every third pebble lies beside the track, the others along the edges of the path,
            // which AddStone is told by its position at z.
            AddStone(bed, models, i % 3 == 0 ? side * dice.Next(1.5f, 3.2f) : land.PathAt(z) + side * dice.Next(1.1f, 1.7f), z, dice.Next(0.10f, 0.42f), dice);
        }
        return bed.ToMesh("Pebbles");
    }

    void AddStone(Bed bed, Mesh[] models, float aside, float along, float size, Dice dice)
    {
        // Drawn before the place is tested, so a refused stone does not change those that follow.
        var (model, turn, tint) = (dice.Pick(models), dice.Turn(), dice.Next(0.85f, 1));
        var place = land.Top(aside, along);
        // A stone may stand in water up to a quarter of its size: one of size 2 is accepted down
        // to 0.5 below sea level.
        if (land.Owns(aside, along) && !(place.Y < land.SeaLevel - size / 4) && land.Taken.IsFree(place.X, place.Z, size / 2))
            bed.Plant(model, Bed.Pose(place + Vector3.UnitY * (size * 0.12f), turn, size), Vector3.One * tint);
    }

    Mesh Lines(float from)
    {
        var lines = new MeshBuilder();
        // The posts go into a builder that is thrown away; Posts does the reverse.
        AddFences(new MeshBuilder(), lines, from);
        AddKerbs(lines, from);
        return lines.ToMesh("Lines");
    }

    /// <summary>Stones along both edges of each street.</summary>
    void AddKerbs(MeshBuilder stones, float from)
    {
        // Both steps divide 32 evenly, so the last kerb ends where the next cell's first begins.
        var step = isLow ? 8 : 2;
        stones.Paint = new Paint(0xD6CEC0, 0.9f);
        foreach (var (near, far) in country.Land.Streets)
            foreach (var edge in (ReadOnlySpan<float>)[near, far])
                for (var along = from; along < from + CellLength; along += step)
                    if (!land.IsReserved(-edge, along))
                        stones.Beam(land.Beside(-edge, along), land.Beside(-edge, along + step), 0.3f, 0.26f, Vector3.UnitX, 0, splits: 1);
    }

    Mesh Posts(float from)
    {
        var wood = new MeshBuilder();
        AddFences(wood, new MeshBuilder(), from);
        return wood.ToMesh("Posts");
    }

    /// <summary>A fence along the edge of the meadow, and pennants over a part of the way.</summary>
    void AddFences(MeshBuilder wood, MeshBuilder lines, float from)
    {
        // Lines and Posts must draw the same numbers, or ropes and posts would not meet. Nothing
        // here may depend on which of the two builders is kept.
        var dice = new Dice(seed + 107 + (int)from);
        // Seven feet reach from 3 to 22.2 in the cell, and the four pennant poles below from 12 to
        // 31.5, so neither runs into the next cell.
        if (Feet(7, from + 3, 3.2f, static along => -7.4f + 0.3f * MathF.Sin(along * 0.3f)) is { } feet && country.Fence == FenceKind.Rope)
            Fence.AddRopes(wood, lines, feet, dice);
        // Not everywhere is a feast; but in the dark every lamp helps.
        var isDark = country.Air.Darkness > 0;
        // Leaves pennants out of a quarter of the cells in the dark and of 60 percent otherwise.
        if (dice.Next() < (isDark ? 0.25f : 0.6f)) return;
        if (Feet(4, from + 12, 6.5f, static _ => -3.1f) is { } poles) Fence.AddPennants(wood, lines, poles, country.Pennants, dice, isDark);
    }

    /// <summary>Nothing where one of them has no room.</summary>
    Vector3[]? Feet(int count, float from, float apart, Func<float, float> asideAt)
    {
        var feet = new Vector3[count];
        for (var i = 0; i < count; i++)
        {
            var along = from + i * apart;
            // One blocked foot gives up the whole row, so a rope or line never spans a gap; the
            // caller then builds nothing.
            if (!IsFree(asideAt(along), along)) return null;
            feet[i] = land.Beside(asideAt(along), along);
        }
        return feet;
    }

    /// <summary>
    /// The "is var" test always holds and only names the place for the tests after it, so water and
    /// picture are checked just where the land owns the spot and has not reserved it.
    /// </summary>
    bool IsFree(float aside, float along) => land.Owns(aside, along) && !land.IsReserved(aside, along)
        && land.Beside(aside, along) is var place && !(place.Y < land.SeaLevel) && !land.IsInPicture(place);
}
