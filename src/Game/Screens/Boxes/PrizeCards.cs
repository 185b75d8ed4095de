namespace Brackenride;

/// <summary>Puts what was won on pages.</summary>
static class PrizeCards
{
    const float Width = 380, Height = 286;

    /// <summary>Hidden until there is something to show.</summary>
    public static BoxPrizeUI Prize(this RectTransform page, float height = 0)
    {
        var place = page.NewChild("Prize", active: false).Middle(Width, Height, 0, height);
        var card = place.Spot(radius: Skin.SheetRadius).Over();
        card.Ground.Shadow = Skin.Shadow(Skin.SheetRadius, 0.5f, 30);
        var picture = card.Rect().Photo(null, 0).Over(22, 14, 22, 14);
        picture.KeepsAspect = true;
        return place.SceneObject.AddComponent<BoxPrizeUI>(p => (p.itemImage, p.scaleParent) = (picture, place));
    }
}
