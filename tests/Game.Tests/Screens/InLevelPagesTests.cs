/*
 * Presses keys at random on a ridden level and checks after each one that pages, pause sheet, time
 * scale and bikes still agree. A second test drives the page controller directly, through opening
 * a page twice, hiding all and starting again. The page controller and the sheet are static
 * instances that belong to the running game.
 */
namespace Brackenride.Tests;

/// <summary>The pages of a level, whatever the player presses.</summary>
public sealed class InLevelPagesTests
{
    /// <summary>
    /// Escape stands here twice, so it is drawn two times out of ten and the pause page opens and
    /// closes often.
    /// </summary>
    static readonly string[] _keys = ["escape", "escape", "enter", "r", "c", "downArrow", "upArrow", "leftArrow", "rightArrow", "space"];

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void Keys_pressed_at_random_always_leave_one_page_one_bike_and_the_right_time(int seed)
    {
        using var game = TestGame.RiddenLevel(0, RiderStyle.Safe);
        game.Run.DEBUG_TESTAUSTILA = false;
        // A fixed seed draws the same numbers in each run, so a failure can be repeated.
        var dice = new Random(seed);
        var pages = InGameUIController.Instance!.SceneObject.GetComponentsInChildren<InGameUI_Base>(includeInactive: true);
        var pause = InGameUIController.Instance.GetUI<InGameUI_Pause>()!;
        for (var time = 0f; time < 100;)
        {
            // The product of two draws favours short waits: 1.5 s on average, always below 6, so
            // many keys fall into a page that is still opening.
            var pauseBetween = dice.NextSingle() * dice.NextSingle() * 6;
            time += pauseBetween;
            game.RunFor(pauseBetween);
            // Somebody who quits doesn't play on.
            if (EventSystem.Selected == PauseButtonsUI.Instance!.quitButton.SceneObject) PauseButtonsUI.Instance.defaultFirstSelected.Select();
            // About one round in twelve begins with a crash; between two bikes there is none to
            // explode.
            if (dice.Next(12) == 0) game.Bike?.SetBikeExploded();
            var key = _keys[dice.Next(_keys.Length)];
            InputSystem.Keyboard![key] = 1;
            game.RunFor(0.04f);
            InputSystem.Keyboard[key] = 0;

            Assert.Single(pages, static p => p.SceneObject.IsActive);
            Assert.Equal(pause.SceneObject.IsActive, PauseButtonsUI.Instance.Sheet.IsActive);
            // Time may stand only while the pause page is open, so a page left by any other key
            // must set it going again.
            Assert.Equal(pause.SceneObject.IsActive ? 0 : 1, TimeScale.Current);
            Assert.True(Scenes.FindAll<BikeController>().Count() <= 1);
            Assert.True(game.Errors.Count == 0, game.Story);
        }
    }

    [Fact]
    public void The_page_that_is_open_can_be_entered_anew_and_all_can_be_hidden()
    {
        using var game = TestGame.Level(0);
        var pages = InGameUIController.Instance!;
        pages.Switch<InGameUI_Pause>();
        // Entering the open page again must not stop time a second time: a single `HideAll` has to
        // bring it back to 1.
        pages.Switch<InGameUI_Pause>();
        Assert.Equal(0, TimeScale.Current);

        pages.HideAll();
        Assert.Equal(1, TimeScale.Current);
        Assert.DoesNotContain(pages.SceneObject.GetComponentsInChildren<InGameUI_Base>(includeInactive: true), static p => p.SceneObject.IsActive);

        pages.OnStartLevel();
        Assert.True(pages.GetUI<InGameUI_On>()!.SceneObject.IsActive);
    }
}
