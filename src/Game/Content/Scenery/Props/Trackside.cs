namespace Brackenride;

/// <summary>What people have put up along the track, and the stones that lay there before them.</summary>
sealed class Trackside(Country country, SceneryTheme theme, SceneryMaterials materials, int seed)
{
    const float CellLength = 32;

    public void AddTo(SceneryParts parts)
    {
        for (var z = MathF.Floor(country.Start / CellLength) * CellLength; z < country.End; z += CellLength)
        {
            var from = z;
            parts.Add(materials.Stone, () => Boulders(from), castsShadow: true, isStatic: true);
            parts.Add(materials.Stone, () => Pebbles(from), castsShadow: false, isStatic: true);
            parts.Add(materials.Straw, () => Bales(from), castsShadow: true, isStatic: true);
            parts.Add(materials.Plain, () => PlainThings(from), castsShadow: true, isStatic: true);
            parts.Add(materials.Wood, () => Posts(from), castsShadow: true, isStatic: true);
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
            if (country.FromPaths(x, z) < 1.6f) return;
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
            AddStone(bed, models, i % 3 == 0 ? side * dice.Next(1.5f, 3.2f) : country.PathAt(z) + side * dice.Next(1.1f, 1.7f), z, dice.Next(0.10f, 0.42f), dice);
        }
        return bed.ToMesh("Pebbles");
    }

    void AddStone(Bed bed, Mesh[] models, float x, float z, float size, Dice dice) =>
        bed.Plant(dice.Pick(models), Bed.Pose(Ground(x, z) + Vector3.UnitY * (size * 0.12f), dice.Turn(), size), Vector3.One * dice.Next(0.85f, 1));

    /// <summary>Where bales and tyres lie, as a place and what chance says of it.</summary>
    IEnumerable<(Vector3 Place, int Chance)> Heaps(float from)
    {
        var dice = new Dice(seed + 103 + (int)from);
        for (var z = from + dice.Next(2, 9); z < from + CellLength - 3; z += dice.Next(9, 17))
        {
            var place = Ground(-6.3f + dice.Next(-0.5f, 0.5f), z);
            var chance = (int)(dice.Next() * 1000);
            // Nobody piles things up on a slope.
            if (MathF.Abs(Ground(place.X, z + 2).Y - place.Y) < 0.3f) yield return (place, chance);
        }
    }

    Mesh Bales(float from)
    {
        var straw = new MeshBuilder();
        foreach (var (place, chance) in Heaps(from))
        {
            var dice = new Dice(chance);
            Add(place, dice.Next(78, 102));
            Add(Ground(place.X + 0.1f, place.Z + 1.02f), dice.Next(82, 98));
            if (chance % 3 > 0) Add(place + new Vector3(0.03f, 0.46f, 0.45f), dice.Next(70, 110));

            void Add(Vector3 at, float turn) => StrawBale.Add(straw, Poses.At(at, new Vector3(0, turn, 0)), dice);
        }
        return straw.ToMesh("Straw bales");
    }

    Mesh PlainThings(float from)
    {
        var things = new MeshBuilder();
        foreach (var (place, chance) in Heaps(from))
        {
            var dice = new Dice(chance + 1);
            TyreStack.Add(things, Ground(place.X + 0.1f, place.Z + 2.1f), 2 + chance % 3, dice);
            TyreStack.Add(things, Ground(place.X - 0.3f, place.Z + 2.9f), 1 + chance % 2, dice);
        }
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
        var feet = new Vector3[7];
        for (var i = 0; i < feet.Length; i++)
        {
            var z = from + 3 + i * 3.2f;
            feet[i] = Ground(-7.4f + 0.3f * MathF.Sin(z * 0.3f), z);
        }
        Fence.AddRopes(wood, lines, feet, dice);

        // Not everywhere is a feast.
        if (dice.Next() < 0.6f) return;
        var poles = new Vector3[4];
        for (var i = 0; i < poles.Length; i++) poles[i] = Ground(-3.1f, from + 12 + i * 6.5f);
        Fence.AddPennants(wood, lines, poles, theme.Pennants, dice);
    }

    Vector3 Ground(float x, float z) => new(x, country.HeightAt(x, z), z);
}
