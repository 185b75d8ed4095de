namespace Brackenride;

/// <summary>Puts rows of chances on pages.</summary>
static class LifeRows
{
    /// <param name="icon">Shines for a chance that is left.</param>
    /// <param name="lost">Stays in its place.</param>
    public static EventLivesUI Lives(this RectTransform parent, int most, string icon, string lost, float size)
    {
        var row = parent.Row(Skin.Near, 0.5f);
        return row.SceneObject.AddComponent<EventLivesUI>(lives => lives.Lives = [.. Enumerable.Range(0, most).Select(_ =>
        {
            var place = row.Icon(lost).Sized(size, size).Rect();
            var light = place.NewChild<CanvasGroup>("Light").Over();
            light.Rect().Icon(icon).Over();
            return place.SceneObject.AddComponent<EventLifeUI>(l => l.Light = light);
        })]);
    }
}
