/*
 * Rides through a level with loops to check that a LoopGate opens its way out for a bike that
 * comes round and closes it again on a respawn. The first checkpoint marks the moment at which the
 * first loop is done.
 */
using InputType = Brackenride.InputManager.InputType;

namespace Brackenride.Tests;

public sealed class LoopTests
{
    const int NightShift = 301;

    [Fact]
    public void Whoever_holds_the_gas_gets_round_and_out_of_a_loop()
    {
        using var game = TestGame.Level(NightShift);

        game.Hold(InputType.moveGas);

        game.RunUntil(() => game.Run.checkPointReachedCount == 1, seconds: 15);
        Assert.True(FirstLoop.IsWayOutOpen);
        Assert.Equal(GameResult.Null, game.Run.GameResult);
    }

    [Fact]
    public void After_a_respawn_every_loop_has_its_way_in_again()
    {
        using var game = TestGame.RiddenLevel(NightShift);
        game.RunUntil(() => game.Run.checkPointReachedCount == 1, seconds: 15);
        Assert.True(FirstLoop.IsWayOutOpen);

        game.Press(InputType.checkpoint);

        Assert.False(FirstLoop.IsWayOutOpen);
        // The closed loop must also be passable a second time.
        game.RideToGoal();
    }

    static LoopGate FirstLoop => Scenes.FindAll<LoopGate>().MinBy(static loop => loop.Transform.Position.Z)!;
}
