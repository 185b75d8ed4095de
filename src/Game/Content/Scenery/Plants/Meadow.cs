/*
 * Scatters grass tufts and flowers along both sides of the track, in one mesh per 12 metres. Grow
 * throws random points, drops those on paths, near the track or under the sea, and plants a tuft
 * at the rest, with a flower on some. One patch noise widens or narrows the bare edges and also
 * favours long grass and flowers, so these thicken in the same places.
 */
namespace Brackenride;

/// <summary>Grass and flowers beside the track, for pictures that can afford them.</summary>
sealed class Meadow(Landscape land, Country country, int seed)
{
    const float CellLength = 12, Beyond = 24;

    /// <summary>In each cell of a lush meadow.</summary>
    const int Tufts = 1450;

    readonly Mesh _shortGrass = CardModels.Tuft(BladePainter.ShortGrass, 0.9f);
    readonly Mesh _longGrass = CardModels.Tuft(BladePainter.LongGrass, 0.35f);
    readonly Mesh _flowers = CardModels.Tuft(BladePainter.Flowers, 0.4f);

    public void AddTo(SceneryParts parts, SceneryMaterials materials)
    {
        for (var z = land.Start - Beyond; z < land.End + Beyond; z += CellLength)
        {
            var from = z;
            parts.Add(materials.Blades, () => Grow(from), castsShadow: false, sizes: new SeenSizes(0.62f));
        }
    }

    Mesh Grow(float from)
    {
        var dice = new Dice(seed + 9 + (int)from);
        var bed = new Bed();
        // Counts attempts, not tufts: a point that is turned down is not replaced.
        for (var i = 0; i < (int)(Tufts * country.GrassGrowth); i++)
        {
            // One in three goes in front, 1.2 to 12.2 metres out and crowded towards the track.
            // The rest go behind, up to 12.7 metres, and thin out towards the track.
            float along = from + dice.Next(0, CellLength),
                aside = i % 3 == 0 ? 1.2f + 11 * MathF.Pow(dice.Next(), 1.5f) : -1.2f - 11.5f * MathF.Sqrt(dice.Next());
            if (!land.Owns(aside, along)) continue;
            var place = land.Top(aside, along);
            if (place.Y < land.SeaLevel) continue;
            var patch = land.PatchAt(place.X, place.Z);
            // The noise frays the edges: at 0.5 grass comes within 1.0 of a path instead of 1.25,
            // and within 1.35 of the track's middle instead of 1.7.
            if (land.FromPaths(aside, along) + patch * 0.5f < 1.25f || MathF.Abs(aside) + patch * 0.7f < 1.7f) continue;
            place.Y -= 0.02f;
            var tint = land.GrassTint(country, place.X, place.Z);
            // Nobody mows the hills that were heaped up for the track, and they fill the foreground.
            var isWild = land.IsHeaped(aside, along);
            // Where long grass is allowed, its share is 10 per cent at patch 0 and 40 at patch 1.
            var isLong = (aside < -5 || isWild && aside > 2.5f) && dice.Next() < 0.10f + 0.3f * patch;
            if (isLong) bed.Plant(_longGrass, Bed.Pose(place, dice.Turn(), dice.Next(0.45f, 0.8f)), tint);
            else bed.Plant(_shortGrass, Bed.Pose(place, dice.Turn(), dice.Next(0.16f, 0.34f)), tint * dice.Next(0.95f, 1.08f));
            // Most are seen in front of the track.
            if (patch > (isWild ? -0.12f : 0.02f) && dice.Next() < (aside > 0 ? 0.34f : 0.16f) * country.FlowerGrowth)
                bed.Plant(_flowers, Bed.Pose(place, dice.Turn(), dice.Next(0.35f, 0.6f)), Colors.Rgb(FlowerAt(place.X, place.Z)));
        }
        return bed.ToMesh("Meadow");
    }

    /// <summary>Flowers of one kind grow together.</summary>
    int FlowerAt(float x, float z) => country.Flowers[(int)(Noise.Hash((int)(x / 2 + 90), (int)(z / 3 + 900), seed) * country.Flowers.Length)];
}
