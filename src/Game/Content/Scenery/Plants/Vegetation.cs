/*
 * Fills the land round the track with plants by handing SceneryParts delegates that each make one
 * mesh for a stretch of land. The constructor makes the models. AddTo then settles the places of
 * all near trees at once and sorts them into cells, while bushes, valley, ridges and meadow choose
 * their places inside their own delegates. Those delegates seed a Dice of their own from _seed and
 * their stretch, so none depends on the order in which they run. In each mesh a Bed gathers copies
 * of the shared models.
 */
namespace Brackenride;

/// <summary>Plants the country: woods that open and close along the track, meadows, hedges round the valley's fields, forests on the hills.</summary>
sealed class Vegetation
{
    const float CellLength = 32, MeadowCellLength = 12;

    /// <summary>Trees have all their leaves up to here, fewer and larger ones behind; and beyond the second line a painted card looks the same.</summary>
    const float FullTrees = -16, NearWoods = -40;

    /// <summary>Metres on either side of the track's middle that nothing may grow into.</summary>
    const float Clearing = 7.2f;

    readonly Country _country;
    readonly SceneryTheme _theme;
    readonly SceneryMaterials _materials;
    readonly int _seed;
    readonly bool _isLow;
    /// <summary>
    /// The full and the plain models use the same seeds at the same index, so a tree keeps its
    /// shape number whichever list it is taken from.
    /// </summary>
    readonly TreeModel[] _firs, _leafy, _plainFirs, _plainLeafy;
    readonly Mesh[] _bushes, _farCrossed, _farSingle;

    public Vegetation(Country country, SceneryTheme theme, SceneryMaterials materials, int seed, PictureQuality quality)
    {
        (_country, _theme, _materials, _seed, _isLow) = (country, theme, materials, seed, quality == PictureQuality.Low);
        _plainFirs = Models(4, static i => FirTree.Build(i + 11, density: 0.45f));
        _plainLeafy = Models(5, static i => LeafyTree.Build(i + 31, density: 0.45f, isSlender: i > 2));
        // Low quality reuses the plain arrays instead of building the dense models.
        _firs = _isLow ? _plainFirs : Models(4, static i => FirTree.Build(i + 11, density: 1));
        _leafy = _isLow ? _plainLeafy : Models(5, static i => LeafyTree.Build(i + 31, density: 1, isSlender: i > 2));
        _bushes = Models(3, i => Bush.Build(i + 51, _isLow ? 16 : 32));
        _farCrossed = Models(FarTreePainter.Kinds, static i => CardModels.FarTree(i, isCrossed: true));
        _farSingle = Models(FarTreePainter.Kinds, static i => CardModels.FarTree(i, isCrossed: false));
    }

    readonly record struct Place(float X, float Z, float Height, bool IsLeafy, int Model, int Tint, float Turn);

    public void AddTo(SceneryParts parts)
    {
        // Floor and not a bare cast: z = -5 belongs to cell -1, but a cast would cut -0.16 to 0
        // and merge the cells on both sides of zero.
        foreach (var cell in NearTrees().GroupBy(static t => (int)MathF.Floor(t.Z / CellLength)))
        {
            Place[] trees = [.. cell], leafy = [.. trees.Where(static t => t.IsLeafy)], firs = [.. trees.Where(static t => !t.IsLeafy)];
            parts.Add(_materials.Leaves, () => Crowns(leafy, _theme.Leaves), castsShadow: true, isStatic: true);
            parts.Add(_materials.Needles, () => Crowns(firs, _theme.Firs), castsShadow: true, isStatic: true);
            parts.Add(_materials.Wood, () => Trunks(trees), castsShadow: true, isStatic: true);
        }
        for (var z = MathF.Floor(_country.Start / CellLength - 1) * CellLength; z < _country.End + 40; z += CellLength)
        {
            // The loop variable is shared by all lambdas made in the loop, so each needs its own
            // copy or would see a later value.
            var from = z;
            parts.Add(_materials.Leaves, () => Bushes(from), castsShadow: true, isStatic: true);
        }
        for (var z = _country.Start - 230; z < _country.End + 230; z += 2 * CellLength)
        {
            var from = z;
            parts.Add(_materials.FarTrees, () => Valley(from), castsShadow: false);
        }
        var ridges = new RidgeBuilder(_country, _theme, _seed);
        for (var range = 0; range < 2; range++)
            for (var part = 0; part < 4; part++)
            {
                var (on, quarter) = (range, part);
                parts.Add(_materials.FarTrees, () => RidgeTrees(ridges, on, quarter / 4f), castsShadow: false);
            }
        // The meadow has to stay last, because this return skips everything below it.
        if (_isLow || _theme.GrassGrowth == 0) return;
        for (var z = _country.Start - 24; z < _country.End + 24; z += MeadowCellLength)
        {
            var from = z;
            parts.Add(_materials.Blades, () => Meadow(from), castsShadow: false);
        }
    }

    /// <summary>
    /// Each call writes only its own slot, so no lock is needed and the order follows the index.
    /// That holds only while make changes nothing shared.
    /// </summary>
    static T[] Models<T>(int count, Func<int, T> make)
    {
        var models = new T[count];
        Parallel.For(0, count, i => models[i] = make(i));
        return models;
    }

    /// <summary>
    /// One Dice runs through the whole length, so an extra draw at one step changes every tree
    /// behind it. The places come out lazily, and the grouping in AddTo reads them to the end.
    /// </summary>
    IEnumerable<Place> NearTrees()
    {
        var dice = new Dice(_seed + 1);
        for (var z = _country.Start - 110; z < _country.End + 130; z += 1.5f)
        {
            // Woods and clearings take turns, so that the view opens again and again.
            var wood = Noise.Gradient(z * 0.045f, 5.5f, seed: _seed);
            // Past the ends of the track trees may also stand across its line, at x from -12 to
            // 44, and so close the view.
            var isBeyond = z < _country.Start - 26 || z > _country.End + 30;
            float x, height;
            // Each failed test draws again, so the chances build on each other. With wood at 0 and
            // not beyond the ends, 20 % of the steps try the front band, 32 % (0.8 * 0.4) the
            // woods behind, and 48 % stay empty.
            if (isBeyond && dice.Next() < 0.45f) (x, height) = (dice.Next(-12, 44), dice.Next(7, 12));
            else if (dice.Next() < 0.20f + 0.65f * wood) (x, height) = (-Clearing - 2 - 9 * dice.Next(), dice.Next(6.5f, 11));
            else if (dice.Next() < 0.40f + 0.5f * wood) (x, height) = (dice.Next(NearWoods, -17), dice.Next(7, 12));
            else continue;
            if (MathF.Abs(x - _country.PathAt(z)) < 2.4f) continue;
            var isLeafy = dice.Next() < _theme.LeafyShare * (x < -17 ? 0.6f : 1);
            // Model and tint are numbers from 0 to 59 that are cut to the list's length later. 60
            // divides by both 4 and 5, so each model gets an equal share.
            yield return new Place(x, z + dice.Next(-0.7f, 0.7f), height, isLeafy, (int)(dice.Next() * 60), (int)(dice.Next() * 60), dice.Turn());
        }
    }

    /// <summary>
    /// A cell may hold trees of one sort only; the other sort then gives null instead of an empty
    /// mesh.
    /// </summary>
    Mesh? Crowns(Place[] trees, int[] tints)
    {
        if (trees.Length == 0) return null;
        var bed = new Bed();
        foreach (var tree in trees)
            bed.Plant(ModelOf(tree).Leaves, PoseOf(tree), Colors.Rgb(tints[tree.Tint % tints.Length]) * (0.94f + 0.12f * tree.Turn / MathF.Tau));
        return bed.ToMesh("Crowns");
    }

    Mesh Trunks(Place[] trees)
    {
        var bed = new Bed();
        foreach (var tree in trees) bed.Plant(ModelOf(tree).Wood, PoseOf(tree), Vector3.One);
        return bed.ToMesh("Trunks");
    }

    /// <summary>
    /// Crowns and Trunks both come here and to PoseOf with the same Place, which is what keeps each
    /// crown on its own trunk.
    /// </summary>
    TreeModel ModelOf(in Place tree)
    {
        var isFull = tree.X > FullTrees && tree.Z > _country.Start - 30 && tree.Z < _country.End + 30;
        var models = tree.IsLeafy ? isFull ? _leafy : _plainLeafy : isFull ? _firs : _plainFirs;
        return models[tree.Model % models.Length];
    }

    /// <summary>
    /// Models are ten metres high, so a tree of 7 metres gets a scale of 0.7.
    /// </summary>
    Matrix4x4 PoseOf(in Place tree) => Bed.Pose(new Vector3(tree.X, _country.HeightAt(tree.X, tree.Z), tree.Z), tree.Turn, tree.Height / TreeModel.Height);

    Mesh Bushes(float from)
    {
        var dice = new Dice(_seed + 3 + (int)from);
        var bed = new Bed();
        for (var i = 0; i < 23; i++)
        {
            // Four in five stand in the band nearer the track, the others behind it.
            float z = from + dice.Next(0, CellLength), x = dice.Next() < 0.8f ? dice.Next(-13, -6.8f) : dice.Next(-20, -12);
            var size = dice.Next(0.7f, 1.7f);
            var tint = Colors.Rgb(dice.Pick(_theme.Leaves));
            if (MathF.Abs(x - _country.PathAt(z)) < 1.6f) continue;
            bed.Plant(dice.Pick(_bushes), Bed.Pose(new Vector3(x, _country.HeightAt(x, z) - 0.05f, z), dice.Turn(), size), tint);
        }
        return bed.ToMesh("Bushes");
    }

    /// <summary>Hedges along the fields' edges, groves, and forest where the hills rise.</summary>
    Mesh Valley(float from)
    {
        var dice = new Dice(_seed + 5 + (int)from);
        var bed = new Bed();
        var count = _isLow ? 900 : 2200;
        for (var i = 0; i < count; i++)
        {
            // Trees spread from x = -42 to -278.
            float x = -42 - 236 * MathF.Sqrt(dice.Next()) * dice.Next(0.4f, 1), z = from + dice.Next(0, 2 * CellLength);
            var (edge, _, _) = _country.FieldAt(x, z);
            var grove = Noise.Fractal(x * 0.02f, z * 0.02f, 2, seed: _seed + 17);
            // Hills take trees wherever the noise reaches -0.05, the valley only from 0.24, so
            // forest covers the slopes and groves stay scattered below.
            var isHill = x < -125;
            var isHedge = !isHill && edge < 0.05f;
            var height = dice.Next(5.5f, 11);
            // Hedges skip the noise test and are 1.65 to 8.8 metres high.
            if (isHedge) height *= dice.Next(0.3f, 0.8f);
            else if (grove < (isHill ? -0.05f : 0.24f)) continue;
            var ground = _country.HeightAt(x, z);
            if (IsTaken(x, z)) continue;
            AddFarTree(bed, _farCrossed, new Vector3(x, ground - 0.2f, z), height, dice.Next(-0.3f, 0.3f), dice, isHedge ? _theme.LeafyShare * 1.6f : _theme.LeafyShare * (0.8f + grove));
        }
        return bed.ToMesh("Valley woods");
    }

    Mesh RidgeTrees(RidgeBuilder ridges, int range, float from)
    {
        // The range counts in tens and the quarter in ones, so the eight meshes get eight
        // different seeds.
        var dice = new Dice(_seed + 7 + range * 10 + (int)(from * 4));
        var bed = new Bed();
        for (var i = 0; i < (_isLow ? 130 : 420); i++)
        {
            // The root crowds trees towards the upper end of the last argument, and the second
            // range uses only its upper half.
            var place = ridges.PointAt(range, from + dice.Next() / 4, range == 0 ? MathF.Sqrt(dice.Next()) : 0.5f + 0.5f * MathF.Sqrt(dice.Next()));
            // These cards are single, not crossed, and would vanish edge on, so each is turned
            // towards the middle of the track. Straight across from it the angle is 0.
            var towards = MathF.Atan2(place.Z - (_country.Start + _country.End) / 2, -place.X);
            AddFarTree(bed, _farSingle, place - Vector3.UnitY, dice.Next(9, 16), towards, dice, _theme.LeafyShare * 0.4f);
        }
        return bed.ToMesh("Ridge woods");
    }

    void AddFarTree(Bed bed, Mesh[] models, Vector3 place, float height, float turn, Dice dice, float leafyShare)
    {
        var isLeafy = dice.Next() < leafyShare;
        // Painted kinds below Firs are the firs, those from Firs up to Kinds the leafy ones. A
        // share above 1 makes every tree leafy.
        var kind = isLeafy ? FarTreePainter.Firs + (int)(dice.Next() * (FarTreePainter.Kinds - FarTreePainter.Firs)) : (int)(dice.Next() * FarTreePainter.Firs);
        var tint = (isLeafy ? Vector3.Lerp(Colors.Rgb(dice.Pick(_theme.Leaves)), Colors.Rgb(_theme.Leaves[0]), 0.4f) : Colors.Rgb(dice.Pick(_theme.Firs))) * dice.Next(0.9f, 1.15f);
        // Here the height itself is the scale, unlike in PoseOf.
        bed.Plant(models[kind], Bed.Pose(place, turn, height), tint);
    }

    Mesh Meadow(float from)
    {
        var dice = new Dice(_seed + 9 + (int)from);
        var bed = new Bed();
        Mesh shortGrass = CardModels.Tuft(BladePainter.ShortGrass, 0.9f), longGrass = CardModels.Tuft(BladePainter.LongGrass, 0.35f), flowers = CardModels.Tuft(BladePainter.Flowers, 0.4f);
        for (var i = 0; i < (int)(1500 * _theme.GrassGrowth); i++)
        {
            // Every fifth tuft goes in front, crowded towards 1.2 by the product of two draws. The
            // rest lie behind, and the root pushes them outwards, as far as -12.7.
            float z = from + dice.Next(0, MeadowCellLength), x = i % 5 == 0 ? 1.2f + 12 * dice.Next() * dice.Next() : -1.2f - 11.5f * MathF.Sqrt(dice.Next());
            var patch = _country.PatchAt(x, z);
            // Patches let grass creep closer to the track: at patch 0 it starts 1.7 from the
            // middle, at 0.5 already at 1.35. The path is narrowed in the same way.
            if (MathF.Abs(x - _country.PathAt(z)) + patch * 0.5f < 1.25f || MathF.Abs(x) + patch * 0.7f < 1.7f) continue;
            var place = new Vector3(x, _country.HeightAt(x, z) - 0.02f, z);
            var tint = _country.GrassTint(_theme, x, z);
            // Long grass stays behind the track, and its chance rises from 10 % at patch 0 to 40 %
            // at patch 1.
            var isLong = x < -5 && dice.Next() < 0.10f + 0.3f * patch;
            if (isLong) bed.Plant(longGrass, Bed.Pose(place, dice.Turn(), dice.Next(0.45f, 0.8f)), tint);
            else bed.Plant(shortGrass, Bed.Pose(place, dice.Turn(), dice.Next(0.16f, 0.34f)), tint * dice.Next(0.95f, 1.08f));
            if (patch > 0.05f && dice.Next() < 0.10f * _theme.FlowerGrowth)
                bed.Plant(flowers, Bed.Pose(place, dice.Turn(), dice.Next(0.3f, 0.5f)), Colors.Rgb(FlowerAt(x, z)));
        }
        return bed.ToMesh("Meadow");
    }

    /// <summary>Flowers of one kind grow together.</summary>
    int FlowerAt(float x, float z) => _theme.Flowers[(int)(Noise.Hash((int)(x / 2 + 90), (int)(z / 3 + 900), _seed) * _theme.Flowers.Length)];

    /// <summary>By water or by people.</summary>
    bool IsTaken(float x, float z)
    {
        foreach (var lake in _country.Lakes)
            if (lake.IsWet(x, z) || Vector2.Distance(lake.Village, new Vector2(x, z)) < Village.Radius) return true;
        return false;
    }
}
