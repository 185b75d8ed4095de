/*
 * Draws a product either upright, with the picture above its title and line, or as a flat strip
 * with the picture on the left. Fill derives its measures from the text size, so it suits a small
 * rectangle as well as the whole window, while FillStrip has fixed ones.
 */
namespace Brackenride;

/// <summary>Draws a sample ad in whatever room it gets. Each says that it is one.</summary>
static class SampleAdCard
{
    /// <summary>What an ad beside the game lies on.</summary>
    public static readonly BoxStyle Ground = Skin.Window with { Radius = 14 };

    /// <summary>A picture, and below it what it says.</summary>
    public static void Fill(RectTransform place, SampleProduct ad, float textSize = 24)
    {
        // At size 24 the foot is 69.6 high. The line takes 7.2 to 30 from below and the title 30
        // to 66, so both stay clear of the picture.
        var foot = textSize * 2.9f;
        var light = place.Spot(radius: Skin.Radius).Over(bottom: foot);
        Show(light.Rect(), ad).Over(textSize, textSize * 0.6f, textSize, textSize * 0.4f);
        place.Shout(ad.Title, textSize, 0.5f).AcrossBottom(textSize * 1.25f, textSize * 1.5f);
        place.Say(ad.Line, textSize * 0.62f, align: 0.5f, color: Palette.Quiet).AcrossBottom(textSize * 0.3f, textSize * 0.95f);
        place.Mark(18);
    }

    /// <summary>All in one line.</summary>
    public static void FillStrip(RectTransform place, SampleProduct ad)
    {
        // The picture ends at 5 + 96 = 101, and the texts begin at 116.
        var light = place.Spot(radius: 10).AlongLeft(5, 96, 5, 5);
        Show(light.Rect(), ad).Over(4, 2, 4, 2);
        place.Shout(ad.Title, 22).Over(left: 116, bottom: 18);
        place.Say(ad.Line, 14, color: Palette.Quiet).Over(left: 116, top: 26);
        place.Mark(18);
    }

    [PageSample("ad-cards", SamplePlace.Garage)]
    static void Show(RectTransform page)
    {
        Fill(page.Box("Rectangle", Ground).Middle(300, 250).Rect(), SampleProduct.Next());
        FillStrip(page.Box("Strip", Ground).Bottom(0, 480, 60).Rect(), SampleProduct.Next());
    }

    static Image Show(RectTransform place, SampleProduct ad)
    {
        var picture = place.Photo(ad.Picture, 0);
        // Keeps the picture from being stretched to the shape of its room.
        picture.KeepsAspect = true;
        return picture;
    }

    static void Mark(this RectTransform place, float height) =>
        place.Pill("Sample ad", Skin.Ink with { W = 0.8f }, Palette.Cream, height).TopRight(8, 8, 78, height);
}
