/*
 * Opens the pause page twice and then hides all pages, checking that time stands still after the
 * second entry, runs again once nothing is shown, and that the level can still begin.
 */
namespace Brackenride.Tests;

public sealed class InLevelPagesTests
{
    [Fact]
    public void The_page_that_is_open_can_be_entered_anew_and_all_can_be_hidden()
    {
        using var game = TestGame.Level(0);
        var pages = InGameUIController.Instance!;
        pages.Switch<InGameUI_Pause>();
        pages.Switch<InGameUI_Pause>();
        Assert.Equal(0, TimeScale.Current);

        pages.HideAll();
        Assert.Equal(1, TimeScale.Current);
        Assert.DoesNotContain(pages.SceneObject.GetComponentsInChildren<InGameUI_Base>(includeInactive: true), static p => p.SceneObject.IsActive);

        pages.OnStartLevel();
        Assert.True(pages.GetUI<InGameUI_On>()!.SceneObject.IsActive);
    }
}
