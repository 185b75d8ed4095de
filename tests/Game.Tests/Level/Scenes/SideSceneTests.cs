/*
 * Checks the small scenes that are laid beside a level: the celebration and the meeting place of
 * two riders. Requests are made through SceneController, and a tenth of a second passes before the
 * tests look at what stands there.
 */
namespace Brackenride.Tests;

public sealed class SideSceneTests
{
    [Fact]
    public void A_celebration_lasts_until_it_is_over_and_one_that_is_over_too_soon_never_comes()
    {
        using var game = TestGame.Level(0);
        var scenes = SceneController.Instance;
        scenes.LoadEndCelebrationScene();
        scenes.LoadEndCelebrationScene();
        game.RunFor(0.1f);
        Assert.Single(Scenes.FindAll<Canvas>(), static c => c.Name == "Celebration");

        // No frame lies between these calls, so the last one has to win over a load that was only
        // just asked for.
        scenes.UnLoadEndCelebrationScene();
        scenes.LoadEndCelebrationScene();
        scenes.UnLoadEndCelebrationScene();
        game.RunFor(0.1f);
        Assert.DoesNotContain(Scenes.FindAll<Canvas>(), static c => c.Name == "Celebration");
    }

    [Fact]
    public void Two_riders_have_a_place_to_meet_beside_the_level()
    {
        using var game = TestGame.Level(0);
        SceneController.Instance.LoadPvpScene();
        game.RunFor(0.1f);

        Assert.Same(Camera.Main, Scenes.FindFirst<VersusStage>()!.Transform.Parent!.SceneObject.GetComponentInChildren<Camera>());
        Assert.Empty(game.Errors);
    }
}
