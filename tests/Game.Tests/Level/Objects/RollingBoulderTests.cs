/*
 * Checks in a level with boulders that one starts rolling when the bike comes, kills a rider who
 * stops, and is back in its place after a respawn. Boulder has to be called before the ride,
 * because it takes the current position as the place of waiting.
 */
using InputType = Brackenride.InputManager.InputType;

namespace Brackenride.Tests;

public sealed class RollingBoulderTests
{
    const int TheChase = 233;

    [Fact]
    public void A_boulder_catches_whoever_stops_behind_it()
    {
        using var game = TestGame.Level(TheChase);
        var (boulder, place) = Boulder(0);
        game.Hold(InputType.moveGas);
        game.RunUntil(() => boulder.Transform.Position != place, seconds: 5);

        game.Release(InputType.moveGas);

        game.RunUntil(() => game.Run.GameResult == GameResult.Defeat, seconds: 15);
    }

    [Fact]
    public void After_a_respawn_it_waits_above_the_track_again()
    {
        using var game = TestGame.RiddenLevel(TheChase);
        var (boulder, place) = Boulder(1);
        // Both are needed: a checkpoint to return to, and a boulder that has left its place, or
        // else the respawn would have nothing to undo.
        game.RunUntil(() => game.Run.checkPointReachedCount == 1 && boulder.Transform.Position != place, seconds: 20);

        game.Press(InputType.checkpoint);

        Assert.Equal(place, boulder.Transform.Position);
    }

    /// <summary>And where it waits.</summary>
    static (RollingBoulder Boulder, Vector3 Place) Boulder(int number)
    {
        // Sorted along the track, so 0 is the one with the lowest Z.
        var boulder = Scenes.FindAll<RollingBoulder>().OrderBy(static b => b.Transform.Position.Z).ElementAt(number);
        return (boulder, boulder.Transform.Position);
    }
}
