namespace Brackenride.Tests;

public sealed class PrizeStageTests
{
    [Fact]
    public void A_rider_on_the_stage_fills_the_picture_until_the_player_is_led_back()
    {
        using var menu = new TestMenu();
        var (stage, usual) = (WorldSpacePreview.Instance!, Camera.Main);

        stage.SetAccordingToPlayerProfile(new PlayerProfileExtended { IsMale = false }, isThreeD: true);
        menu.RunFrames(2);
        Assert.Equal((MainMenuState.WorldSpacePreview, stage.Camera), (menu.Menu.GetCurrentState(), Camera.Main));

        menu.Menu.SetMainMenuState(MainMenuState.Garage);
        menu.RunFrames(2);
        Assert.Same(usual, Camera.Main);
        Assert.Empty(menu.Errors);
    }
}
