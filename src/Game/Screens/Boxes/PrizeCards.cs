namespace Brackenride;

/// <summary>Puts what was won on pages: the thing itself, without a card that would hide what it came out of.</summary>
static class PrizeCards
{
    const float Size = 292;

    /// <summary>Hidden until there is something to show.</summary>
    /// <param name="height">Above the middle of the page.</param>
    /// <param name="rise">From how far below it comes up.</param>
    public static BoxPrizeUI Prize(this RectTransform page, float height = 0, float rise = 0)
    {
        var place = page.NewChild("Prize", active: false).Middle(Size, Size, 0, height);
        var picture = place.Photo(null, 0).Over();
        picture.KeepsAspect = true;
        return place.SceneObject.AddComponent<BoxPrizeUI>(p => (p.itemImage, p.scaleParent, p.Rise) = (picture, place, rise));
    }
}
