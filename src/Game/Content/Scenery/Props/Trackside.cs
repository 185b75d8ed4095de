/*
 * Puts stones, straw bales, tyres, fences and pennants along the track, in cells of 32 metres with
 * one mesh for each material. The methods share no running state: each seeds a Dice from the seed,
 * a number of its own and the start of the cell. Things that belong together but differ in
 * material rely on this. Bales and PlainThings both walk Heaps, and Posts and PlainThings both run
 * AddFences, and they agree because the same draws come again.
 */
namespace Brackenride;

/// <summary>What people have put up along the track, and the stones that lay there before them.</summary>
sealed class Trackside(Landscape land, Country country, SceneryMaterials materials, int seed)
{
    const float CellLength = 32;

    public void AddTo(SceneryParts parts)
    {
        var things = land.SizesOf(0.4f);
        // Cells start at multiples of 32, so the first may begin before the land does: a start of
        // 40 gives 32. Stones, heaps and fence feet outside are turned away by land.Owns.
        for (var z = MathF.Floor(land.Start / CellLength) * CellLength; z < land.End; z += CellLength)
        {
            var from = z;
            parts.Add(materials.Stone, () => Boulders(from), castsShadow: true, isStatic: true, things);
            parts.Add(materials.Stone, () => Pebbles(from), castsShadow: false, isStatic: true, land.SizesOf(0.5f));
            parts.Add(materials.Straw, () => Bales(from), castsShadow: true, isStatic: true, things);
            parts.Add(materials.Plain, () => PlainThings(from), castsShadow: true, isStatic: true, things);
            parts.Add(materials.Wood, () => Posts(from), castsShadow: true, isStatic: true, things);
        }
    }

    Mesh Boulders(float from)
    {
        var dice = new Dice(seed + 101 + (int)from);
        Mesh[] models = [StoneModel.Build(1, 12), StoneModel.Build(2, 12), StoneModel.Build(3, 12)];
        var bed = new Bed();
        // Behind the fence, or they would lie in the bales.
        for (var i = 0; i < 5; i++) AddGroup(dice.Next(-12.5f, -9.4f), largest: 2);
        // In front of the track only small ones, which hide nothing.
        for (var i = 0; i < 2; i++) AddGroup(dice.Next(3.4f, 7.5f), largest: 1.1f);
        return bed.ToMesh("Boulders");

        void AddGroup(float x, float largest)
        {
            var z = from + dice.Next(0, CellLength);
            // Only the middle of the group is tested; its stones may still lie up to 1.2 aside and
            // 1.4 along from there.
            if (land.FromPaths(x, z) < 1.6f) return;
            // Each further stone is smaller: with a largest of 2 the first reaches 2, the second
            // 1, the third 0.67.
            for (var k = 0; k < 3; k++) AddStone(bed, models, x + dice.Next(-1.2f, 1.2f), z + dice.Next(-1.4f, 1.4f), dice.Next(largest / 4, largest) / (k + 1), dice);
        }
    }

    Mesh Pebbles(float from)
    {
        var dice = new Dice(seed + 102 + (int)from);
        Mesh[] models = [StoneModel.Build(4, 6), StoneModel.Build(5, 6)];
        var bed = new Bed();
        for (var i = 0; i < 50; i++)
        {
            var z = from + dice.Next(0, CellLength);
            var side = dice.Next() < 0.5f ? -1 : 1;
            // Every third pebble is scattered beside the track, the others line both edges of the
            // path.
            AddStone(bed, models, i % 3 == 0 ? side * dice.Next(1.5f, 3.2f) : land.PathAt(z) + side * dice.Next(1.1f, 1.7f), z, dice.Next(0.10f, 0.42f), dice);
        }
        return bed.ToMesh("Pebbles");
    }

    void AddStone(Bed bed, Mesh[] models, float aside, float along, float size, Dice dice)
    {
        // Drawn before the test, so a stone that is turned away uses up the same numbers and the
        // stones after it stay where they are.
        var (model, turn, tint) = (dice.Pick(models), dice.Turn(), dice.Next(0.85f, 1));
        if (land.Owns(aside, along)) bed.Plant(model, Bed.Pose(land.Beside(aside, along) + Vector3.UnitY * (size * 0.12f), turn, size), Vector3.One * tint);
    }

    /// <summary>Where bales and tyres lie beside the track, and what chance says of it.</summary>
    IEnumerable<(float Aside, float Along, int Chance)> Heaps(float from)
    {
        var dice = new Dice(seed + 103 + (int)from);
        // Heaps end 3 metres before the cell does, which leaves room for the tyres that
        // PlainThings puts up to 2.9 metres further along.
        for (var along = from + dice.Next(2, 9); along < from + CellLength - 3; along += dice.Next(9, 17))
        {
            var aside = -6.3f + dice.Next(-0.5f, 0.5f);
            // Drawn even if the place is then refused. It is handed out so that both callers can
            // vary a heap without touching this Dice.
            var chance = (int)(dice.Next() * 1000);
            // Nobody piles things up on a slope.
            if (MathF.Abs(land.Beside(aside, along + 2).Y - land.Beside(aside, along).Y) < 0.3f && IsFree(aside, along)) yield return (aside, along, chance);
        }
    }

    Mesh Bales(float from)
    {
        var straw = new MeshBuilder();
        foreach (var (aside, along, chance) in Heaps(from))
        {
            var dice = new Dice(chance);
            Add(0, 0, 0, dice.Next(78, 102));
            Add(0.1f, 0, 1.02f, dice.Next(82, 98));
            // Two of three chances put a third bale on top of the two on the ground.
            if (chance % 3 > 0) Add(0.03f, 0.46f, 0.45f, dice.Next(70, 110));

            void Add(float right, float up, float ahead, float turn)
            {
                // One on top lies where the first one does.
                var place = up > 0 ? land.Beside(aside, along) + new Vector3(right, up, ahead) : land.Beside(aside + right, along + ahead);
                StrawBale.Add(straw, Poses.At(place, new Vector3(0, turn + land.Route.HeadingAt(along), 0)), dice);
            }
        }
        return straw.ToMesh("Straw bales");
    }

    Mesh PlainThings(float from)
    {
        var things = new MeshBuilder();
        foreach (var (aside, along, chance) in Heaps(from))
        {
            // One more than in Bales, so that the tyres don't repeat the draws of the straw.
            var dice = new Dice(chance + 1);
            TyreStack.Add(things, land.Beside(aside + 0.1f, along + 2.1f), 2 + chance % 3, dice);
            TyreStack.Add(things, land.Beside(aside - 0.3f, along + 2.9f), 1 + chance % 2, dice);
        }
        // The wood goes into a builder that is thrown away, since only the lines belong to this
        // material. Posts does the reverse, so a change in AddFences has to keep its draws equal
        // for both.
        AddFences(new MeshBuilder(), things, from);
        return things.ToMesh("Trackside");
    }

    Mesh Posts(float from)
    {
        var wood = new MeshBuilder();
        AddFences(wood, new MeshBuilder(), from);
        return wood.ToMesh("Posts");
    }

    /// <summary>A rope fence along the edge of the meadow, and pennants over a part of the way.</summary>
    void AddFences(MeshBuilder wood, MeshBuilder lines, float from)
    {
        var dice = new Dice(seed + 107 + (int)from);
        // The seven feet reach 22.2 metres into the cell and the four poles below 31.5, so neither
        // row runs into the next cell.
        if (Feet(7, from + 3, 3.2f, static along => -7.4f + 0.3f * MathF.Sin(along * 0.3f)) is { } feet) Fence.AddRopes(wood, lines, feet, dice);
        // Not everywhere is a feast.
        if (dice.Next() < 0.6f) return;
        if (Feet(4, from + 12, 6.5f, static _ => -3.1f) is { } poles) Fence.AddPennants(wood, lines, poles, country.Pennants, dice);
    }

    /// <summary>Nothing where one of them has no room.</summary>
    Vector3[]? Feet(int count, float from, float apart, Func<float, float> asideAt)
    {
        // One foot without room gives up the whole row, so a fence never has a gap and the caller
        // gets null.
        var feet = new Vector3[count];
        for (var i = 0; i < count; i++)
        {
            var along = from + i * apart;
            if (!IsFree(asideAt(along), along)) return null;
            feet[i] = land.Beside(asideAt(along), along);
        }
        return feet;
    }

    bool IsFree(float aside, float along) => land.Owns(aside, along) && !land.IsInPicture(land.Beside(aside, along));
}
