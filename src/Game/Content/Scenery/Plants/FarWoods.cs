/*
 * Covers distant country with tree cards, one mesh per patch of land or stretch of ridge. AddTo
 * hands over delegates that build the patches: strips beside a straight track, squares all round a
 * curved one, and the ridges in either case. Valley and Square scatter points and let Grow decide
 * what stands there, while RidgeTrees takes its points from the ridge builder. Both ways end in
 * AddFarTree, which picks kind and tint. Dice are seeded from a patch's place, so its trees do not
 * depend on the order of building.
 */
namespace Brackenride;

/// <summary>What grows in the valley and on the mountains: hedges, groves and forests of painted cards.</summary>
sealed class FarWoods(Landscape land, Country country, int seed, bool isLow)
{
    const float CellLength = 64, Beyond = 230;

    /// <summary>Beside the track.</summary>
    const float Nearest = -42;
    const int WoodedRidges = 2, RidgeParts = 4;

    /// <summary>
    /// Crossed cards are for the valley, where the view of them shifts; the ridges make do with
    /// single ones that are turned to face the middle.
    /// </summary>
    readonly Mesh[] _crossed = PlantModels.Make(FarTreePainter.Kinds, static i => CardModels.FarTree(i, isCrossed: true));
    readonly Mesh[] _single = PlantModels.Make(FarTreePainter.Kinds, static i => CardModels.FarTree(i, isCrossed: false));

    public void AddTo(SceneryParts parts, SceneryMaterials materials, RidgeBuilder ridges)
    {
        if (land.Route.IsCurved) AddAllRound(parts, materials);
        else
        {
            for (var z = land.Start - Beyond; z < land.End + Beyond; z += CellLength)
            {
                // A copy for the delegate: the loop variable is shared by all passes, so a
                // delegate run after the loop would see its last value.
                var from = z;
                parts.Add(materials.FarTrees, () => Valley(from), castsShadow: false);
            }
        }
        for (var i = 0; i < WoodedRidges * RidgeParts; i++)
        {
            // Index 5, for example, is range 1, part 1, which starts at 0.25 of the ridge's
            // length.
            var (range, part) = (i / RidgeParts, i % RidgeParts);
            parts.Add(materials.FarTrees, () => RidgeTrees(ridges, range, part / (float)RidgeParts), castsShadow: false);
        }
    }

    Mesh Valley(float from)
    {
        var dice = new Dice(seed + 5 + (int)from);
        var bed = new Bed();
        var count = (int)((isLow ? 900 : 2200) * country.FarWoods);
        // Lies between 42 and 278 metres behind the track. The root draws points outwards and the
        // second factor pulls some back in.
        for (var i = 0; i < count; i++) Grow(bed, Nearest - 236 * MathF.Sqrt(dice.Next()) * dice.Next(0.4f, 1), from + dice.Next(0, CellLength), dice);
        return bed.ToMesh("Valley woods");
    }

    /// <summary>A level that turns has its valley on all sides.</summary>
    void AddAllRound(SceneryParts parts, SceneryMaterials materials)
    {
        var map = land.Route.BoundsOf(land.Start, land.End);
        for (var x = map.Min.X - Beyond; x < map.Max.X + Beyond; x += CellLength)
            for (var z = map.Min.Z - Beyond; z < map.Max.Z + Beyond; z += CellLength)
            {
                var (left, front) = (x, z);
                parts.Add(materials.FarTrees, () => Square(left, front), castsShadow: false);
            }
    }

    Mesh Square(float left, float front)
    {
        // The factor on the left edge keeps squares with the same front edge from sharing a seed
        // and so a pattern.
        var dice = new Dice(seed + 5 + (int)front + 997 * (int)left);
        var bed = new Bed();
        var count = (int)((isLow ? 250 : 440) * country.FarWoods);
        for (var i = 0; i < count; i++)
        {
            float x = left + dice.Next(0, CellLength), z = front + dice.Next(0, CellLength);
            // The same 42 metres as in Valley, but measured from the track, since x alone says
            // nothing about distance on a curve.
            if (land.Behind(land.Find(x, z)) > -Nearest && land.IsInSight(x, z)) Grow(bed, x, z, dice);
        }
        return bed.ToMesh("Valley woods");
    }

    /// <summary>Hedges along the fields' edges, groves, and forest where the hills rise.</summary>
    void Grow(Bed bed, float x, float z, Dice dice)
    {
        var (edge, _, _) = land.FieldAt(x, z);
        var grove = Noise.Fractal(x * 0.02f, z * 0.02f, 2, seed: seed + 17);
        var isHill = land.Behind(land.Find(x, z)) > 125;
        var isHedge = !isHill && edge < 0.05f;
        var height = dice.Next(5.5f, 11);
        // Hedges are lower and skip the grove test. Elsewhere the noise must reach 0.24 in the
        // valley but only -0.05 on a hill, which is what makes hills wooded and fields open.
        if (isHedge) height *= dice.Next(0.3f, 0.8f);
        else if (grove < (isHill ? -0.05f : 0.24f)) return;
        if (IsTaken(x, z)) return;
        var place = new Vector3(x, land.HeightAt(x, z) - 0.2f, z);
        if (place.Y < land.SeaLevel || !land.Taken.IsFree(x, z, 2)) return;
        AddFarTree(bed, _crossed, place, height, dice.Next(-0.3f, 0.3f), dice, country.LeafyShare * (isHedge ? 1.6f : 0.8f + grove));
    }

    Mesh RidgeTrees(RidgeBuilder ridges, int range, float from)
    {
        // Multiplying turns the fraction back into the part number: range 1 from 0.5 adds 7 + 10 +
        // 2 to the seed.
        var dice = new Dice(seed + 7 + range * 10 + (int)(from * RidgeParts));
        var bed = new Bed();
        for (var i = 0; i < (isLow ? 130 : 420) * country.FarWoods; i++)
        {
            // The first range is wooded over its full height, the one behind only from 0.5 up.
            var place = ridges.PointAt(range, from + dice.Next() / RidgeParts, range == 0 ? MathF.Sqrt(dice.Next()) : 0.5f + 0.5f * MathF.Sqrt(dice.Next()));
            // Turns the card's +x side to the middle. A positive turn about y swings +x towards
            // -z, hence the swapped order of the z difference.
            var towards = MathF.Atan2(place.Z - ridges.Middle.Z, ridges.Middle.X - place.X);
            if (place.Y < land.WaterAt(place.X, place.Z)) continue;
            AddFarTree(bed, _single, place - Vector3.UnitY, dice.Next(9, 16), towards, dice, country.LeafyShare * 0.4f);
        }
        return bed.ToMesh("Ridge woods");
    }

    void AddFarTree(Bed bed, Mesh[] models, Vector3 place, float height, float turn, Dice dice, float leafyShare)
    {
        // A share of 1 or more, as a hedge may get, makes the tree leafy whatever is drawn.
        var isLeafy = dice.Next() < leafyShare;
        var kind = (isLeafy ? country.LeafyTrees : country.OtherTrees).PickFar(dice);
        // Leaf tints are pulled 55 per cent of the way to the country's first one, so that distant
        // woods keep one overall colour.
        var tint = (isLeafy
            ? Vector3.Lerp(Colors.Rgb(dice.Pick(country.Leaves)), Colors.Rgb(country.Leaves[0]), 0.55f)
            : Colors.Rgb(dice.Pick(country.Firs))) * dice.Next(0.9f, 1.15f);
        // The cards are one metre high, so the height serves as the scale.
        bed.Plant(models[kind], Bed.Pose(place, turn, height), tint);
    }

    /// <summary>By water or by people.</summary>
    bool IsTaken(float x, float z)
    {
        foreach (var lake in land.Lakes)
            if (lake.IsWet(x, z) || Vector2.Distance(lake.Village, new Vector2(x, z)) < Village.Radius) return true;
        return false;
    }
}
