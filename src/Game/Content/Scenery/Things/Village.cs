namespace Brackenride;

/// <summary>A few houses at the far side of a lake.</summary>
static class Village
{
    /// <summary>Metres round the middle where no trees stand close.</summary>
    public const float Radius = 26;

    /// <summary>The upward part of the ground's normal: nobody builds on cliffs.</summary>
    const float Steepest = 0.9f;

    public static IEnumerable<(Material Material, Mesh Mesh)> Build(Landscape land, Lake lake,
        Thing house, ThingModels models, SceneryMaterials materials, int seed)
    {
        var dice = new Dice(seed + (int)lake.Center.Z);
        var houses = new ThingBeds();
        for (var i = 0; i < 9; i++)
        {
            var place = lake.Village + new Vector2(dice.Next(-0.6f, 0.5f) * Radius, (i - 4) * Radius / 4.4f + dice.Next(-1.5f, 1.5f));
            var ground = land.HeightAt(place.X, place.Y);
            var turn = dice.Next(-35, 35) + (i % 3 == 0 ? 90 : 0);
            if (ground > lake.Center.Y + 0.4f && land.NormalAt(place.X, place.Y, 3).Y > Steepest)
                houses.Plant(models.Get(house, i % 5, isFar: true),
                    Bed.Pose(new Vector3(place.X, ground, place.Y), turn / Vectors.DegreesPerRadian, dice.Next(0.85f, 1.1f)));
        }
        return houses.Finish(materials);
    }
}
