/*
 * Plants trees and bushes along the track in cells of 32 metres. Trees walks the track once with a
 * single run of dice and settles place, height, kind and tint; AddTo groups the result by cell and
 * hands over delegates that turn the same places into crowns, trunks and, where sizes call for it,
 * painted cards, so these agree with one another. Bushes are drawn apart, with dice of their own
 * for each cell. Both kinds are kept off paths, taken ground and, unless small, out of the
 * picture.
 */
namespace Brackenride;

/// <summary>The trees and bushes behind the track. Woods and clearings take turns, so that the view opens again and again.</summary>
sealed class NearWoods
{
    const float CellLength = 32;

    /// <summary>Trees have all their leaves up to here, fewer and larger ones behind; and beyond the second line a painted card looks the same.</summary>
    const float FullTrees = -16, LastTrees = -40;

    /// <summary>Metres behind the track's middle that nothing may grow into.</summary>
    const float Clearing = 7.2f;

    /// <summary>Metres of a trunk that stand in the water, be it ever so deep.</summary>
    const float Drowned = 0.4f;

    /// <summary>Bushes of this size hide nothing in front of the track.</summary>
    const float LargestInPicture = 0.75f;

    readonly Landscape _land;
    readonly Country _country;
    readonly int _seed;
    readonly TreeModel[] _firs, _leafy, _plainFirs, _plainLeafy;
    readonly Mesh[] _bushes, _cards;

    public NearWoods(Landscape land, Country country, int seed, bool isLow)
    {
        (_land, _country, _seed) = (land, country, seed);
        // Made first, because low quality uses these same arrays as the full models below. Both
        // versions of a tree share a seed and differ in density.
        _plainFirs = PlantModels.Make(4, i => country.OtherTrees.Build(i + 11, 0.45f));
        _plainLeafy = PlantModels.Make(5, i => country.LeafyTrees.Build(i + 30, 0.45f));
        _firs = isLow ? _plainFirs : PlantModels.Make(4, i => country.OtherTrees.Build(i + 11, 1));
        _leafy = isLow ? _plainLeafy : PlantModels.Make(5, i => country.LeafyTrees.Build(i + 30, 1));
        // Empty on a straight route, so Cards, which indexes it, must not run there.
        _cards = land.Route.IsCurved ? PlantModels.Make(FarTreePainter.Kinds, static i => CardModels.FarTree(i, isCrossed: true)) : [];
        _bushes = PlantModels.Make(6, i => Bush.Build(i + 51, isLow ? 16 : 32));
    }

    /// <summary>Where a tree stands beside the track, and on which ground.</summary>
    readonly record struct Place(float Aside, float Along, Vector3 Ground, float Height, bool IsLeafy, int Model, int Tint, float Turn);

    public void AddTo(SceneryParts parts, SceneryMaterials materials)
    {
        var near = _land.SizesOf(0.5f);
        // Floor, not a plain cast, which would round towards zero and lump -32 to 32 into one
        // cell.
        foreach (var cell in Trees().GroupBy(static t => (int)MathF.Floor(t.Along / CellLength)))
        {
            Place[] trees = [.. cell], leafy = [.. trees.Where(static t => t.IsLeafy)], firs = [.. trees.Where(static t => !t.IsLeafy)];
            parts.Add(() => [(materials[_country.LeafyTrees.Leaves], Crowns(leafy, _country.Leaves)),
                (materials[_country.OtherTrees.Leaves], Crowns(firs, _country.Firs)), (materials.Wood, Trunks(trees))],
                castsShadow: true, isStatic: true, near);
            // The cards' sizes end at the least size of the real trees, so one takes over from the
            // other.
            if (near != default) parts.Add(materials.FarTrees, () => Cards(trees), castsShadow: false, sizes: new SeenSizes(0, near.Least));
        }
        // Starts on a multiple of the cell length, at least one cell early: a start at 10 gives
        // -32.
        for (var z = MathF.Floor(_land.Start / CellLength - 1) * CellLength; z < _land.End + 40; z += CellLength)
        {
            var from = z;
            parts.Add(materials.Leaves, () => Bushes(from), castsShadow: true, isStatic: true, _land.SizesOf(0.5f));
        }
    }

    IEnumerable<Place> Trees()
    {
        // All trees share these dice, so one draw more or less changes the trees that follow.
        var dice = new Dice(_seed + 1);
        for (var z = _land.Start - 110; z < _land.End + 130; z += 1.5f)
        {
            var wood = Noise.Gradient(z * 0.045f, 5.5f, seed: _seed);
            var isBeyond = z < _land.Start - 26 || z > _land.End + 30;
            float x, height;
            // The first case that holds wins. Past the ends of the track trees may stand on either
            // side; otherwise they stand 9.2 to 18.2 metres behind it, or else 17 to 40. High
            // noise makes a wood of both, and low noise leaves a clearing: the nearer chance is
            // 0.53 at 0.5 and gone below -0.31.
            if (isBeyond && dice.Next() < 0.45f) (x, height) = (dice.Next(-12, 44), dice.Next(7, 12));
            else if (dice.Next() < 0.20f + 0.65f * wood) (x, height) = (-Clearing - 2 - 9 * dice.Next(), dice.Next(6.5f, 11));
            else if (dice.Next() < 0.40f + 0.5f * wood) (x, height) = (dice.Next(LastTrees, -17), dice.Next(7, 12));
            else continue;
            if (dice.Next() > _country.Woods || _land.FromPaths(x, z) < 2.4f || IsFelled(z) || _land.IsReserved(x, z)) continue;
            var isLeafy = dice.Next() < _country.LeafyShare * (x < -17 ? 0.6f : 1);
            var along = z + dice.Next(-0.7f, 0.7f);
            // Model and tint stay loose numbers up to 59 until a list is chosen, then wrap to its
            // length. As 60 divides by both 4 and 5, the models come up equally often: 37 is fir 1
            // or leafy tree 2.
            var (model, tint, turn) = ((int)(dice.Next() * 60), (int)(dice.Next() * 60), isLeafy ? dice.BroadSideTurn() : dice.Turn());
            var ground = _land.Beside(x, along);
            // Trees may wade as deep as the country allows, but are then lifted until 0.4 metres
            // are wet. With water at 10, ground at 8 and a wading depth of 3, the tree stands at
            // 9.6.
            if (_land.Owns(x, along) && !_land.IsInPicture(ground) && _land.Taken.IsFree(ground.X, ground.Z, 1)
                && ground.Y > _land.WaterAt(ground.X, ground.Z) - _country.Wading)
                yield return new Place(x, along, ground with { Y = MathF.Max(ground.Y, _land.WaterAt(ground.X, ground.Z) - Drowned) },
                    height * _country.TreeSize, isLeafy, model, tint, turn);
        }
    }

    /// <summary>Along a shore only few are left standing.</summary>
    bool IsFelled(float along) => _land.HasView(along) && Noise.Hash((int)(along * 3), _seed) > 0.12f;

    Mesh Crowns(Place[] trees, int[] tints)
    {
        var bed = new Bed();
        // The turn doubles as a random brightness: half a turn gives 1, a whole one 1.06.
        foreach (var tree in trees)
            bed.Plant(ModelOf(tree).Leaves, PoseOf(tree), Colors.Rgb(tints[tree.Tint % tints.Length]) * (0.94f + 0.12f * tree.Turn / MathF.Tau));
        return bed.ToMesh("Crowns");
    }

    /// <summary>What stands for the same trees across a valley.</summary>
    Mesh Cards(Place[] trees)
    {
        var bed = new Bed();
        foreach (var tree in trees)
        {
            var tints = tree.IsLeafy ? _country.Leaves : _country.Firs;
            var kind = tree.IsLeafy ? _country.LeafyTrees : _country.OtherTrees;
            // Wraps within the kind's own run of painted trees. The height is the scale here, as
            // the cards are one metre high, while PoseOf has to divide by the model's height.
            bed.Plant(_cards[kind.FirstFar + tree.Model % kind.FarCount], Bed.Pose(tree.Ground, tree.Turn, tree.Height),
                Colors.Rgb(tints[tree.Tint % tints.Length]));
        }
        return bed.ToMesh("Far crowns");
    }

    Mesh Trunks(Place[] trees)
    {
        var bed = new Bed();
        foreach (var tree in trees) bed.Plant(ModelOf(tree).Wood, PoseOf(tree), Vector3.One);
        return bed.ToMesh("Trunks");
    }

    TreeModel ModelOf(in Place tree)
    {
        // Full crowns only within 16 metres behind the track and 30 metres of its ends; the rest
        // use the thinner models.
        var isFull = tree.Aside > FullTrees && tree.Along > _land.Start - 30 && tree.Along < _land.End + 30;
        var models = tree.IsLeafy ? isFull ? _leafy : _plainLeafy : isFull ? _firs : _plainFirs;
        return models[tree.Model % models.Length];
    }

    /// <summary>
    /// Adds the track's heading at that point, so that a broad side still looks at the track where
    /// it curves.
    /// </summary>
    Matrix4x4 PoseOf(in Place tree) =>
        Bed.Pose(tree.Ground, tree.Turn + _land.Route.HeadingAt(tree.Along) / Vectors.DegreesPerRadian, tree.Height / TreeModel.Height);

    Mesh Bushes(float from)
    {
        // Seeded by cell, so a cell's bushes do not depend on which cells were built before.
        var dice = new Dice(_seed + 3 + (int)from);
        var bed = new Bed();
        for (var i = 0; i < 23 * _country.Bushes; i++)
        {
            float z = from + dice.Next(0, CellLength), x = dice.Next() < 0.8f ? dice.Next(-13.5f, -8.2f) : dice.Next(-20, -12);
            Plant(x, z, dice.Next(0.7f, 1.7f));
        }
        // In front of the track only low ones, which hide nothing.
        for (var i = 0; i < 5 * _country.Bushes; i++) Plant(dice.Next(2.6f, 7), from + dice.Next(0, CellLength), dice.Next(0.35f, 0.75f));
        return bed.ToMesh("Bushes");

        // Draws from the cell's dice and adds to its bed, or returns without planting.
        void Plant(float x, float z, float size)
        {
            // Larger bushes keep further from paths: 2.05 metres for a size of 1.7, and 1.4 for
            // 0.4. Small ones are spared the felling.
            if (_land.FromPaths(x, z) < 1.2f + size / 2 || !_land.Owns(x, z) || (size > LargestInPicture && IsFelled(z))) return;
            var place = _land.Top(x, z);
            if (place.Y < _land.SeaLevel || !_land.Taken.IsFree(place.X, place.Z)) return;
            // Drawn before the picture test, so a bush dropped there does not change the ones
            // after it.
            var (model, turn, tint) = (dice.Pick(_bushes), dice.BroadSideTurn(), Colors.Rgb(dice.Pick(_country.Leaves)));
            if (size > LargestInPicture && _land.IsInPicture(place)) return;
            place.Y -= 0.05f;
            bed.Plant(model, Bed.Pose(place, turn + _land.Route.HeadingAt(z) / Vectors.DegreesPerRadian, size), tint);
        }
    }
}
