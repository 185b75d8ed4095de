/*
 * Checks that KeptScenery hands out the same mesh when a level is asked for again, and destroys it
 * once another level is asked for.
 */
namespace Brackenride.Tests;

public sealed class KeptSceneryTests
{
    [Fact]
    public void A_restart_finds_the_scenery_of_its_level_and_another_level_clears_it_away()
    {
        using var host = new HeadlessHost();
        var level = Levels.Find(0)!;

        var first = Stone(level);
        var restarted = Stone(Levels.Find(0)!);
        Assert.Same(first, restarted);
        Assert.False(first.IsDestroyed);

        // Only the number differs in this copy, so the number alone must make it another level.
        var other = Stone(level with { Number = 1 });
        Assert.True(first.IsDestroyed);
        Assert.False(other.IsDestroyed);
    }

    /// <summary>
    /// The function given to Get adds a single stone, so there is one mesh to compare. A second run
    /// of it would build a new mesh and fail Assert.Same.
    /// </summary>
    static Mesh Stone(LevelRecipe level) => Assert.Single(KeptScenery.Get(level, PictureQuality.Low, static () =>
    {
        var parts = new SceneryParts();
        parts.Add(new Material("Stone"), static () => StoneModel.Build(1, 12), castsShadow: true);
        return parts;
    })).Mesh;
}
