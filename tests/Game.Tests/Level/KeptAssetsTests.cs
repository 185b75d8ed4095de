/*
 * Checks that KeptAssets hands out the same mesh as long as KeepFor names the same level, and
 * destroys it when another level is named.
 */
namespace Brackenride.Tests;

public sealed class KeptAssetsTests
{
    [Fact]
    public void A_restart_finds_what_was_made_for_its_level_and_another_level_clears_it_away()
    {
        using var host = new HeadlessHost();
        var level = Levels.Find(0)!;

        var first = Stone(level);
        Assert.Same(first, Stone(Levels.Find(0)!));
        Assert.False(first.IsDestroyed);

        // Nothing but the number differs, so the number decides.
        var other = Stone(level with { Number = 1 });
        Assert.True(first.IsDestroyed);
        Assert.False(other.IsDestroyed);
    }

    static Mesh Stone(LevelRecipe level)
    {
        KeptAssets.KeepFor(level);
        return KeptAssets.Get("Stone", static () => StoneModel.Build(1, 12));
    }
}
