/*
 * Checks the stage for riders and prizes: its camera takes over the picture and gives it back, a
 * turned table keeps to its limit, and a prize window gets the right size. The first test needs a
 * whole menu, the others only a HeadlessHost with objects made by hand.
 */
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

    [Fact]
    public void What_is_turned_stops_at_its_limit_and_comes_back_step_by_step()
    {
        using var host = new HeadlessHost();
        var table = new SceneObject("table").Transform;
        var turner = table.SceneObject.AddComponent<OneAxisGarageCameraHandler>(t => (t.CameraParent, t.useLimitAngles) = (table, true));

        // Far more than the limit allows, so the turn must end at -160.
        turner.RotateCamera(-500, 0);
        host.RunFrames(60);
        Assert.Equal(-160, turner.currentYRotation);

        turner.RotateCameraBackToOriginalRotation();
        host.RunFrame();
        // One frame takes back 5. At that pace 0 is reached after 32 frames, so the 60 below also
        // show that it stops there and doesn't swing past.
        Assert.Equal(-155, turner.currentYRotation);
        host.RunFrames(60);
        Assert.Equal(0, turner.currentYRotation);
    }

    [Theory]
    [InlineData(false, 200, 200)]
    [InlineData(true, 50, 64)]
    public void A_prize_window_fills_its_place_or_has_the_shape_of_its_picture(bool hasOwnShape, float width, int pixels)
    {
        using var host = new HeadlessHost();
        var place = PageLayer.Menu.NewCanvas("page").Rect.NewChild("Place").Middle(200, 100);
        var prizes = new SceneObject("Prizes").AddComponent<RenderTextureHandler>();
        // The picture is half as wide as it is high, so with its own shape the window keeps the
        // height of 100 and becomes 50 wide.
        var window = prizes.CreateRenderTextureWindow(place, hasOwnShape, 64, 128);
        host.RunFrame();

        Assert.Equal(new Vector2(width, 100), window.Size);
        Assert.Equal(pixels, window.GetComponent<Image>()!.Sprite!.Texture.Width);
    }
}
