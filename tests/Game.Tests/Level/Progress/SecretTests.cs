/*
 * Plays the first level to see that hidden money boxes are found, paid once and kept, and checks
 * how finds are written down. Most tests ride through Start, which loads level 0 on a temporary
 * folder and waits for a bike; the last one calls the manager directly, without a scene. A find is
 * held back as coins to be rewarded until it is saved, and Shown counts the boxes that still stand
 * in the scene.
 */
using InputType = Brackenride.InputManager.InputType;

namespace Brackenride.Tests;

/// <summary>The money boxes of the first ride: one over the first gap, one high over the hill.</summary>
public sealed class SecretTests : IDisposable
{
    const int Reward = 300;

    readonly string _folder = Directory.CreateTempSubdirectory("secrets").FullName;

    static SecretCollectibleManager Secrets => SecretCollectibleManager.Instance!;

    static int Shown => Scenes.FindAll<SecretCollectible>().Count;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void What_was_found_is_kept_when_the_game_is_closed_in_the_middle_of_the_level()
    {
        // The block closes the first game before the second one opens the same folder.
        using (var game = Start())
        {
            // Who holds the throttle flies high over the hill.
            game.Hold(InputType.moveGas);
            game.RunUntil(() => Secrets.IsCollectibleCollected(index: 1, levelId: 0), seconds: 15);
            game.RunFor(1);
            // The box is gone at once, but its coins still wait: they belong to the player only
            // when the finds are saved.
            Assert.Equal((1, Reward, 0), (Shown, Secrets.CoinsToBeRewarded, LocalDataManager.Instance.Coins));

            game.Release(InputType.moveGas);
            game.Press(InputType.restart);
            game.RunUntil(() => game.Run.PlayerBike is not null, seconds: 1);
            // A restart builds the level again without the box that was found, even before its
            // coins are paid.
            Assert.Equal(1, Shown);
        }

        using var later = Start();
        Assert.Equal((1, 1, Reward), (Shown, Secrets.SecretCollectiblesCollected, LocalDataManager.Instance.Coins));
        // Nothing is waiting any more, so saving again must not pay a second time.
        Secrets.SaveSecretCollectibleData();
        Assert.Equal(Reward, LocalDataManager.Instance.Coins);
    }

    [Fact]
    public void Who_jumps_over_the_first_gap_finds_what_hangs_there()
    {
        using var game = Start();
        game.Hold(InputType.moveGas);
        game.RunUntil(() => game.Bike.Position.Z > 47, seconds: 10);
        game.Press(InputType.jump);

        game.RunUntil(() => Secrets.IsCollectibleCollected(index: 0, levelId: 0), seconds: 2);
        var told = Scenes.FindAll<SecretCollectibleEffectUI>()[0].CoinRewadText;
        game.RunUntil(() => told.Value.StartsWith($"+{Reward} ", StringComparison.Ordinal), seconds: 5);
    }

    [Theory]
    [InlineData(GameType.Ranked, 0)]
    [InlineData(GameType.SinglePlayer, LevelDataManager.SecondRoundLevelIndexOffset)]
    public void Races_and_second_rounds_leave_the_hidden_things_out(GameType mode, int level)
    {
        using var game = Start();
        SceneController.Instance.LoadLevel(level);
        // The mode is set after loading has been asked for and before the bike is waited for, so
        // the level is made up with it.
        game.Run.GameType = mode;
        game.RunUntil(() => game.Run.PlayerBike is not null, seconds: 2);

        Assert.Equal(0, Shown);
    }

    /// <summary>
    /// With four hidden things, a find at 1 gives "0100", and the shorter "10" is filled up with
    /// zeros to "1001". A text that is longer already keeps its length. Index 4 lies past the end:
    /// nothing is written and nothing is paid.
    /// </summary>
    [Theory]
    [InlineData("", 1, "0100", 100)]
    [InlineData("10", 3, "1001", 100)]
    [InlineData("11111", 0, "11111", 100)]
    [InlineData("", 4, null, 0)]
    public void Finds_are_marked_in_a_text_as_long_as_the_level_has_hidden_things(string before, int index, string? after, int coins)
    {
        using var host = new HeadlessHost();
        PlayerData.Create();
        LevelDataManager.Instance.List([new() { ID = 7, NumberOfSecretCollectibles = 4 }]);
        if (before.Length > 0) LocalDataManager.Instance.LevelSecretCollectibles = new() { [7] = before };
        host.RunFrame();

        Secrets.OnSecretCollectibleCollected(7, index, 100);
        Secrets.SaveSecretCollectibleData();

        Assert.Equal(after, LocalDataManager.Instance.LevelSecretCollectibles?.GetValueOrDefault(7));
        Assert.Equal(coins, LocalDataManager.Instance.Coins);
    }

    /// <summary>The level as players meet it.</summary>
    TestGame Start()
    {
        var game = TestGame.Level(0, _folder);
        // Switched off before the restart, so that the run the tests see has begun without it.
        game.Run.DEBUG_TESTAUSTILA = false;
        game.Press(InputType.restart);
        game.RunUntil(() => game.Run.PlayerBike is not null, seconds: 1);
        return game;
    }
}
