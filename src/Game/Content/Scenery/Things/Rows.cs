namespace Brackenride;

/// <summary>
/// Puts up the things that a country has along its tracks. The first rows take their places first; what is made later finds out where those are.
/// </summary>
sealed class Rows
{
    const float CellLength = 32, FarCellLength = 160, FarBeyond = 200, NearBeyond = 20;

    /// <summary>Things of this height hide nothing in front of the track.</summary>
    const float LowestInPicture = 1.2f;

    /// <summary>
    /// How far along the track the view past something may go, and how far above the track it ends without hiding that: the camera looks down.
    /// </summary>
    const float SeenAcross = 8, OverTrack = 0.4f;

    /// <summary>Water that is deep enough to look like it.</summary>
    const float LeastDepth = 0.25f;

    readonly Landscape _land;
    readonly ThingModels _models;
    readonly List<(Row Row, Standing[] Things)> _cells = [];

    public Rows(Landscape land, Country country, ThingModels models, int seed)
    {
        (_land, _models) = (land, models);
        Row[] all = [new Row(country.Trackside) { Behind = (5.8f, 6.8f), Every = 12, Turn = 12, NeedsLevelGround = true }, .. country.Rows];
        for (var i = 0; i < all.Length; i++)
        {
            var row = all[i];
            if (row.Things.Length == 0 || row.IsExtra && models.IsLow) continue;
            var (cell, beyond, dice) = (row.IsFar ? FarCellLength : CellLength, row.IsFar ? FarBeyond : NearBeyond, new Dice(seed + 211 * i));
            foreach (var neighbours in Standings(row, land.Start - beyond, land.End + beyond, dice).GroupBy(thing => (int)MathF.Floor(thing.Along / cell)))
                _cells.Add((row, [.. neighbours]));
        }
    }

    readonly record struct Standing(Thing Thing, int Variant, float Aside, float Along, Vector3 Place, float Turn, float Size);

    /// <summary>In the dark.</summary>
    public List<Lamp> Lamps { get; } = [];

    public void AddTo(SceneryParts parts, SceneryMaterials materials)
    {
        foreach (var (row, things) in _cells)
            parts.Add(() => Build(row, things).Finish(materials), castsShadow: row is { IsFar: false, HasShadow: true },
                isStatic: !row.IsFar, row.IsFar ? default : _land.SizesOf(row.IsBelowTrack ? 0.9f : row.IsInFront ? 0.5f : 0.3f));
    }

    ThingBeds Build(Row row, Standing[] things)
    {
        var beds = new ThingBeds();
        foreach (var thing in things)
        {
            var model = _models.Get(thing.Thing, thing.Variant, row.IsFar);
            if (!IsInTheWay(row, thing, model.Max(static part => part.Mesh.Bounds.Max.Y) * thing.Size))
                beds.Plant(model, Bed.Pose(thing.Place, thing.Turn, thing.Size));
        }
        return beds;
    }

    /// <summary>Whether something of this height would hide the rider or his way, or would reach into the picture from below.</summary>
    bool IsInTheWay(Row row, in Standing thing, float height) =>
        height >= LowestInPicture
            && (_land.IsInPicture(thing.Place)
                || row.IsInFront && (thing.Aside > _land.FrontAt(thing.Along)
                    || thing.Place.Y + height > _land.LowestTrack(thing.Along - SeenAcross, thing.Along + SeenAcross) + OverTrack));

    IEnumerable<Standing> Standings(Row row, float from, float to, Dice dice)
    {
        var last = -1;
        for (var step = row.IsClosed
            ? 0
            : row.Every * dice.Next(0.2f, 0.8f); from + step < to; step += row.Every * (row.IsClosed ? 1 : dice.Next(0.85f, 1.15f)))
        {
            var (along, aside, chance) = (from + step, -dice.Next(row.Behind.Nearest, row.Behind.Farthest), dice.Next());
            var (thing, variant, size, turn) = (dice.Pick(row.Things), (int)(dice.Next() * row.Variants),
                dice.Next(row.Size.Least, row.Size.Most), dice.Next(-row.Turn, row.Turn));
            // Nobody builds what already stands next door.
            if (variant == last) variant = (variant + 1) % row.Variants;
            last = variant;
            if (chance > row.Share || PlaceOf(row, aside, along, size) is not { } place) continue;
            _land.Taken.Take(place, row.Room * size);
            var heading = (turn + _land.Route.HeadingAt(along) + (row.IsInFront ? 180 : 0)) / Vectors.DegreesPerRadian;
            if (row.Light is { } lamp) Lamps.Add(lamp with { Place = Vector3.Transform(lamp.Place, Bed.Pose(place, heading, size)) });
            yield return new Standing(thing, variant, aside, along, place, heading, size);
        }
    }

    /// <summary>Nothing where something else is, or no footing.</summary>
    Vector3? PlaceOf(Row row, float aside, float along, float size)
    {
        if (!_land.Owns(aside, along) || _land.IsReserved(aside, along, row.Room * size)) return null;
        if (row.IsBelowTrack && !_land.IsSeenBelowTrack(along)) return null;
        var place = row.IsInFront ? _land.Top(aside, along) : _land.Beside(aside, along);
        // The next house of a street may touch this one.
        if (!row.IsClosed && !_land.Taken.IsFree(place.X, place.Z, row.Room * size)) return null;
        if (row.NeedsLevelGround && MathF.Abs(_land.Beside(aside, along + 2).Y - place.Y) > 0.3f) return null;
        var water = _land.WaterAt(place.X, place.Z);
        if (row.IsOnWater) return water > place.Y + LeastDepth ? place with { Y = water } : null;
        return water > place.Y - 0.1f ? null : place;
    }
}
