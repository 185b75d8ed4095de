/*
 * Checks the recorded drives of each level's houses against the level as it is built now. Their
 * times have to spread from near the three-star time to far behind it, and their recorded places
 * have to lie on today's ground. ShareElsewhere measures the latter by casting rays at the samples
 * of a drive.
 */
namespace Brackenride.Tests;

public sealed class HouseDriveTests
{
    /// <summary>See-saws tip, and trains drive away: up to a fourteenth was seen. Half a level that lies 3 m further on makes it an eighth.</summary>
    const float MostElsewhere = 0.1f;

    /// <summary>Metres around the way of a lift or ferry.</summary>
    const float AroundLift = 8;

    [Theory]
    [MemberData(nameof(LevelRideTests.AllLevels), MemberType = typeof(LevelRideTests))]
    public void The_houses_drives_fit_the_track_and_are_there_for_every_kind_of_race(int number)
    {
        using var game = TestGame.Level(number);
        Assert.True(game.Errors.Count == 0, string.Join('\n', game.Errors));
        var drives = HouseDrives.Of(number).ToList();
        var again = $"`dotnet run --project bench -- drives {number}` makes the drives of {game.Run.MetaData!.Name} anew.";

        Assert.True(drives.Count >= 8, again);
        var over = drives.ConvertAll(d => d.Time - game.Run.TargetTimes.Three);
        Assert.Distinct(drives.Select(static d => d.Profile!.Name));
        // The quickest house may be at most 1.5 s behind three stars. The slowest must be behind
        // by more than 20 s or 70 % of that time, whichever is less: 14 s where three stars take
        // 20 s.
        Assert.True(over.Min() < 1.5f && over.Max() > Math.Min(20, 0.7f * game.Run.TargetTimes.Three),
            $"They take {string.Join(", ", over)} s more than three stars. {again}");
        var elsewhere = drives.Average(d => ShareElsewhere(d, game.Path));
        Assert.True(elsewhere < MostElsewhere, $"They ride in the air or in the ground for {elsewhere:P0} of their way. {again}");
    }

    /// <summary>Of all moments in which something carried the bike, those with no ground where its wheels were.</summary>
    static float ShareElsewhere(TrackData drive, LevelPath path)
    {
        const float heaviest = -5, steepest = 50, above = 0.3f, lowest = 0.05f, highest = 1;
        var (carried, elsewhere, index, samples) = (0, 0, 0, drive.Data!);
        var lifts = Scenes.FindAll<MovingPlatform>().SelectMany(static p => p.Parts).Select(static p => (p.Start + p.End) / 2).ToList();
        for (var i = 2; i < samples.Length - 2; i++)
        {
            var (before, now, after) = (samples[i - 2], samples[i], samples[i + 2]);
            var (back, ahead) = (now.Time - before.Time, after.Time - now.Time);
            // Samples with the same time would divide by zero below.
            if (back <= 0 || ahead <= 0) continue;
            // Vertical acceleration: the change between two slopes, divided by the time between
            // their middles. Climbing at 1 m/s and then at 0 m/s, over 0.1 s each, gives -10,
            // which is below heaviest and is left out as flight.
            var rise = ((after.Y - now.Y) / ahead - (now.Y - before.Y) / back) / ((back + ahead) / 2);
            if (rise < heaviest || MathF.Abs(now.AngleX) > steepest) continue;

            var place = path.GetPathPosition(now.Z, ref index).Position with { Y = now.Y + above };
            if (lifts.Exists(l => l.DistanceIgnoreY(place) < AroundLift)) continue;
            carried++;
            // The ray starts 0.3 m above the recorded height. No hit within 1.3 m means air, and a
            // hit nearer than 0.35 m means that the ground lies less than 5 cm below that height,
            // or above it.
            if (!PhysicsWorld.Raycast(place, -Vector3.UnitY, highest + above, out var ground, Wheel.GroundLayers) || ground.Distance < above + lowest)
                elsewhere++;
        }
        return (float)elsewhere / carried;
    }
}
