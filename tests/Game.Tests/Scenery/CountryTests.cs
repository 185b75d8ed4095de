/*
 * Checks the land and scenery of the themes on two levels. LandsOf builds course, ground line and
 * landscape for each level, and the tests walk through them in distances along the track and aside
 * of it. Heights are compared with the course or the ground line, so the limits hold on hills and
 * in bends too.
 */
namespace Brackenride.Tests;

public sealed class CountryTests
{
    /// <summary>A straight level and one that turns both ways.</summary>
    static readonly int[] _levels = [0, 3];

    /// <summary>
    /// Taken from the enum, so a new theme is tested without a change here. Theme.Null is no
    /// country and is left out.
    /// </summary>
    public static TheoryData<Theme> AllThemes => [.. Enum.GetValues<Theme>().Where(static theme => theme != Theme.Null)];

    [Theory]
    [MemberData(nameof(AllThemes))]
    public void Nothing_that_stands_in_a_country_is_in_the_way_of_rider_or_camera(Theme theme)
    {
        // In metres: from 1.2 on the far side of the track to 9 towards the camera, which is the
        // positive side, things may rise at most half a metre above the course.
        const float track = 1.2f, camera = 9, seenPast = 0.5f;
        foreach (var (land, course, _) in LandsOf(theme))
        {
            var parts = new SceneryParts();
            new Rows(land, Countries.Of(theme), new ThingModels(isLow: false), seed: 1).AddTo(parts, new SceneryMaterials(Countries.Of(theme)));

            foreach (var part in parts.Make())
                foreach (var place in part.Mesh.Vertices)
                {
                    var beside = land.Find(place.X, place.Z);
                    // World coordinates are turned into track coordinates first, because the track
                    // may bend. With the course at a height of 2, a corner 5 m aside has to stay
                    // below 2.5, while one at -2 is not looked at.
                    if (beside.Along <= land.Start || beside.Along >= land.End || beside.Aside < -track || beside.Aside > camera) continue;
                    Assert.True(place.Y < course.HeightAt(beside.Along) + seenPast,
                        $"Something of {part.Material.Name} stands {beside.Aside:0.0} m aside of the track at {beside.Along:0} m, and is higher than that.");
                }
        }
    }

    [Theory]
    [MemberData(nameof(AllThemes))]
    public void Between_the_camera_and_the_bike_the_ground_stays_below_the_track(Theme theme)
    {
        foreach (var (land, _, line) in LandsOf(theme))
            for (var along = land.Start; along < land.End; along += 1.3f)
                for (var aside = 0f; aside <= 12; aside += 1.5f)
                    Assert.True(land.Beside(aside, along).Y < line.At(along) + 0.5f, $"The ground stands high {aside} m beside the track at {along} m.");
    }

    [Theory]
    [InlineData(Theme.Ocean)]
    [InlineData(Theme.Swamp)]
    public void Where_the_track_stands_in_water_it_is_shallow_and_level_all_along(Theme theme)
    {
        foreach (var (land, course, _) in LandsOf(theme))
            for (var along = land.Start; along < land.End; along += 2)
            {
                // The depth of the water under the middle of the track: sea at 0 and ground at -1
                // give 1, which is in range. A country without a sea level fails here, as Value
                // throws.
                Assert.InRange(land.SeaLevel!.Value - land.Beside(0, along).Y, 0.3f, 1.5f);
                Assert.True(land.SeaLevel < course.HeightAt(along), $"The track is under water at {along} m.");
            }
    }

    static IEnumerable<(Landscape Land, Course Course, GroundLine Line)> LandsOf(Theme theme)
    {
        foreach (var level in _levels)
        {
            var (course, form) = (Levels.Find(level)!.Ride(), Countries.Of(theme).Land);
            // The landscape is built upon this line, so the line has to know from the same land
            // form whether the country is flooded.
            var line = new GroundLine(course, form.IsFlooded);
            yield return (new Landscape(line, course, form, level), course, line);
        }
    }
}
