namespace Brackenride;

/// <summary>
/// What every level gets without a word in its recipe, by the country that it lies in:
/// birds in the air, a flag at the start, a wall behind it, and the sounds of the place.
/// </summary>
static class LevelAmbience
{
    /// <summary>Metres from one group of birds to the next, and from one balloon or the like.</summary>
    const float BirdSpacing = 95, FlyerSpacing = 190;

    public static void AddTo(Course course, Theme theme, Country country)
    {
        var birds = BirdsIn(theme);
        for (var along = course.Start.Z + 20; birds > 0 && along < course.End; along += BirdSpacing) course.CirclingBirds(birds, along);
        for (var (along, number) = (course.Start.Z + 45, 0); along < course.End; along += FlyerSpacing) course.Flyer(theme, number++, along);
        course.Feast(course.Start - Vector3.UnitZ * 4);
        course.SleeperWall(course.Decks[0].Start + Vector3.UnitZ * SleeperWallModel.Thickness);
        if (theme is Theme.Mountain or Theme.Winter or Theme.Forest or Theme.Swamp) course.LowClouds(country.Air);
        if (country.HasSnowfall) course.Put("Snow", default, static sky => sky.AddComponent<SetCameraEffect>(static e => e.CameraEffect = CameraEffect.Snow));
        course.Put("Sounds of the place", default, place =>
        {
            foreach (var (name, volume) in SoundsOf(theme))
                place.AddComponent<AmbientSound>(s => (s.Clip, s.Volume) = (SoundLibrary.Get(name), volume));
        });
    }

    /// <summary>How many circle together.</summary>
    static int BirdsIn(Theme theme) => theme switch
    {
        Theme.Ocean or Theme.Island or Theme.CityBeach => 4,
        Theme.Mediterranean or Theme.City or Theme.OldTown => 3,
        _ => 2,
    };

    static (string Name, float Volume)[] SoundsOf(Theme theme) => theme switch
    {
        Theme.Ocean or Theme.Island or Theme.CityBeach or Theme.Mediterranean => [("gulls", 1), ("wind", 0.8f)],
        Theme.Winter or Theme.Mountain => [("wind", 1)],
        Theme.Junkyard or Theme.City => [("wind", 0.6f)],
        _ => [("birds", 1), ("wind", 0.5f)],
    };
}
