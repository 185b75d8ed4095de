namespace Brackenride;

/// <summary>Puts stars on pages.</summary>
static class StarRows
{
    /// <param name="size">Of one star.</param>
    /// <param name="isRaised">The middle one stands out, as at the end of a ride.</param>
    public static StarRow Stars(this RectTransform parent, int count, float size, bool isRaised = false)
    {
        var row = parent.NewChild("Stars");
        var step = size * (isRaised ? 0.98f : 1.04f);
        row.SizeDelta = new Vector2(step * 2 + size, size);
        row.Sized(row.SizeDelta.X, size);
        var stars = new Image[3];
        for (var i = 0; i < stars.Length; i++)
        {
            var isMiddle = isRaised && i == 1;
            var side = isMiddle ? size * 1.26f : size;
            stars[i] = row.Icon("star").Middle(side, side, (i - 1) * step * (isRaised ? 1.08f : 1), isMiddle ? size * 0.16f : 0);
            if (isRaised && i != 1) stars[i].Transform.LocalRotation = Rotations.Euler(0, 0, i == 0 ? 12 : -12);
        }
        return row.SceneObject.AddComponent<StarRow>(s => (s.Stars, s.Count) = (stars, count));
    }
}
