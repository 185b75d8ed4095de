/*
 * Builds a prize window in a place of 200 by 100 and checks that it either fills this place, with
 * a picture 200 pixels wide, or keeps the shape of its 64 by 128 picture.
 */
namespace Brackenride.Tests;

public sealed class PrizeWindowTests
{
    [Theory]
    [InlineData(false, 200, 200)]
    [InlineData(true, 50, 64)]
    public void A_prize_window_fills_its_place_or_has_the_shape_of_its_picture(bool hasOwnShape, float width, int pixels)
    {
        using var host = new HeadlessHost();
        var place = PageLayer.Menu.NewCanvas("page").Rect.NewChild("Place").Middle(200, 100);
        var prizes = new SceneObject("Prizes").AddComponent<RenderTextureHandler>();
        var window = prizes.CreateRenderTextureWindow(place, hasOwnShape, 64, 128);
        host.RunFrame();

        Assert.Equal(new Vector2(width, 100), window.Size);
        Assert.Equal(pixels, window.GetComponent<Image>()!.Sprite!.Texture.Width);
    }
}
