/*
 * Checks which orders reach the network when banners and rectangles are shown, hidden, moved and
 * destroyed. TakeWishes returns the orders since it was last called and so splits a test into
 * steps. A loaded view is to be kept and reused where possible, because a new one costs another
 * load.
 */
namespace Brackenride.Tests;

public sealed class AdViewTests
{
    [Fact]
    public void A_hidden_rectangle_comes_back_without_a_new_ad_and_follows_to_its_new_place()
    {
        using var ads = new TestAds();
        ads.TakeWishes();
        var (first, second) = (Place(640, 360), Place(400, 200));

        CallAdsManager.ShowMREC(first, "win_level");
        // A rectangle is 300 by 250 and placed by its upper left corner, with y counted downwards:
        // 640 - 150 = 490 and 720 - 360 - 125 = 235.
        Assert.Equal("create MREC (490, 235), load", ads.TakeWishes());
        CallAdsManager.HideMREC();
        CallAdsManager.ShowMREC(second, "lose_level");
        Assert.Equal("hide, show, move (250, 395)", ads.TakeWishes());
        // Going from a point to a named place is not done by moving: the view is destroyed, and a
        // new one is made and loaded.
        CallAdsManager.ShowMREC(AdPosition.Top, "lose_level");
        Assert.Equal("destroy, create MREC Top, load, move Top", ads.TakeWishes());

        static SceneObject Place(float x, float y)
        {
            var place = new SceneObject("place");
            place.Transform.Position = new Vector3(x, y, 0);
            return place;
        }
    }

    [Theory]
    [InlineData(540, 1200, 30, 115)]
    [InlineData(0, 1900, -150, -118)]
    public void A_rectangle_is_centred_over_a_point_in_the_units_of_the_device(float x, float y, int left, int top)
    {
        using var ads = new TestAds();
        (Screen.Size, ads.Network.Density) = (new Vector2(1080, 1920), 3);

        // Pixels are divided by the density before half the size is taken off: 540 / 3 - 150 = 30
        // and (1920 - 1200) / 3 - 125 = 115. The second case shows that a place partly off the
        // screen is not pushed back, and that -118.3 becomes -118.
        Assert.Equal(new AdPlace(null, left, top), AdmobMediation.ConvertScreenPosToMrecPos(new Vector2(x, y)));
    }

    [Fact]
    public void A_rectangle_that_comes_too_late_for_its_page_is_hidden_at_once()
    {
        using var ads = new TestAds();
        ads.TakeWishes();

        CallAdsManager.ShowMREC(AdPosition.Center, "win_level");
        // The page is left before the ad has arrived, so the wish to hide must outlast the
        // loading.
        CallAdsManager.HideMREC();

        Assert.Equal("create MREC Center, load, hide", ads.TakeWishes());
    }

    [Theory]
    [InlineData(false, "load")]
    [InlineData(true, "load collapsible=bottom")]
    public void A_banner_waits_at_the_bottom_until_it_is_wanted(bool isCollapsible, string load)
    {
        using var ads = new TestAds(a => a.banner.collapsibleBanner = isCollapsible);
        Assert.Equal("create BANNER Bottom", ads.TakeWishes());

        // Hiding a banner that was not yet shown sends nothing; the first show then loads it, and
        // later ones only bring it back.
        CallAdsManager.HideBanner();
        CallAdsManager.ShowBanner();
        Assert.Equal(load, ads.TakeWishes());
        CallAdsManager.HideBanner();
        CallAdsManager.ShowBanner();
        Assert.Equal("hide, show", ads.TakeWishes());
        AdsManager.DestroyBanner();
        CallAdsManager.ShowBanner();
        Assert.Equal("destroy, create BANNER Bottom, " + load, ads.TakeWishes());
    }
}
