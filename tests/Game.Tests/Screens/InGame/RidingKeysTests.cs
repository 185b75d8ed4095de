/*
 * Checks which key hints `RidingKeys` shows as a player learns, forgets and falls. Hints go when a
 * key has had an effect and come back after repeated falls. What has been learnt is kept in a
 * folder, so a second `TestGame` on the same folder goes on where the first left off. Each test
 * has its own temporary folder, deleted once its games are closed.
 */
using InputType = Brackenride.InputManager.InputType;

namespace Brackenride.Tests;

/// <summary>What a player is told of his keys, and for how long.</summary>
public sealed class RidingKeysTests : IDisposable
{
    static readonly InputType[] _riding = [InputType.moveGas, InputType.moveBrake, InputType.rotateLeft, InputType.rotateRight, InputType.jump];

    readonly string _folder = Directory.CreateTempSubdirectory("keys-").FullName;

    static RidingKeys Keys => InGameUIController.Instance!.GetUI<InGameUI_On>()!.Keys;

    /// <summary>
    /// Picks two ranges by the numeric order of `InputType`, so moving a member of that enum
    /// changes what is looked at. The result comes in enum order too, which the expected lists have
    /// to follow.
    /// </summary>
    static IEnumerable<InputType> Shown =>
        Enum.GetValues<InputType>().Where(static i => i is >= InputType.moveGas and <= InputType.jump or >= InputType.pause).Where(static i => Keys.IsShown(i));

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void A_key_is_taught_until_it_has_done_something_in_whatever_level_that_is()
    {
        // The block closes the first game before the second one opens the same folder.
        using (var game = TestGame.Level(0, _folder))
        {
            game.RunFor(0.1f);
            Assert.Equal(_riding, Shown);
            // On its wheels a bike hardly leans.
            game.Hold(InputType.rotateRight);
            game.RunFor(0.5f);
            game.Release(InputType.rotateRight);
            game.Hold(InputType.moveGas);
            game.RunFor(1.5f);
            game.Press(InputType.jump);
            game.RunFor(1.5f);

            // Gas and jump are gone, while `rotateRight` stays although it was held for half a
            // second: pressing a key isn't enough, it has to do something.
            Assert.Equal([InputType.moveBrake, InputType.rotateLeft, InputType.rotateRight], Shown);
        }

        using (var game = TestGame.Level(1, _folder))
        {
            game.RunFor(0.1f);
            Assert.Equal([InputType.moveBrake, InputType.rotateLeft, InputType.rotateRight], Shown);
        }
    }

    [Fact]
    public void Whoever_falls_learns_how_to_get_up()
    {
        using var game = AtCheckpoint();
        Assert.DoesNotContain(InputType.checkpoint, Shown);

        Fall(game);
        // One fall brings up the checkpoint key alone, the second one the restart key as well.
        Assert.True(Keys.IsShown(InputType.checkpoint) && !Keys.IsShown(InputType.restart));
        Fall(game);
        Assert.True(Keys.IsShown(InputType.restart));

        game.Press(InputType.checkpoint);
        game.RunFor(1.5f);
        Assert.False(Keys.IsShown(InputType.checkpoint));
    }

    /// <param name="turned">Degrees nose down.</param>
    [Theory]
    [InlineData(130, InputType.rotateLeft)]
    [InlineData(-130, InputType.rotateRight)]
    public void Who_lands_on_his_head_again_and_again_is_told_once_more_how_to_lean_the_other_way(float turned, InputType help)
    {
        using var game = AtCheckpoint();
        // Starts from a player who knows all the keys, so a riding hint seen later can only come
        // from the falls.
        foreach (var key in _riding) Keys.Learn(key);
        for (var i = 0; i < 2; i++) Fall(game, turned);
        // Whoever leans by himself needn't be told.
        game.Press(InputType.jump);
        game.Hold(help);
        game.RunFor(1);
        game.Release(help);
        // Hints come with the third landing on the head, counted anew after the player leans by
        // himself. Two falls, a lean back to 0, two more make 2; the three upright falls neither
        // add nor reset, and the last one makes 3.
        for (var i = 0; i < 2; i++) Fall(game, turned);
        for (var i = 0; i < 3; i++) Fall(game);
        Assert.Empty(Shown.Intersect(_riding));

        Fall(game, turned);
        Assert.Equal([help], Shown.Intersect(_riding));
    }

    TestGame AtCheckpoint()
    {
        var game = TestGame.Level(0, _folder);
        game.Hold(InputType.moveGas);
        game.RunUntil(() => game.Run.IsCheckpointReached, seconds: 5);
        game.Release(InputType.moveGas);
        return game;
    }

    static void Fall(TestGame game, float turned = 0)
    {
        // At 0 the bike explodes upright; at 130 either way it is past 90 degrees and counts as on
        // its head.
        game.Bike.Transform.Rotation = Rotations.Euler(turned, 0, 0);
        game.Bike.SetBikeExploded();
        // Long enough for a new bike to be there for the next fall.
        game.RunFor(2);
    }
}
