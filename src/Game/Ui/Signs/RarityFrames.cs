namespace Brackenride;

/// <summary>Puts things to wear on pages.</summary>
static class RarityFrames
{
    const float Radius = 18;

    public static RarityFrame Item(this RectTransform parent)
    {
        var root = parent.Touchable("Item", Radius, out var ring);
        var ground = root.Box("Frame", new BoxStyle(Vector4.One) { Radius = Radius, Border = 2.5f }).Over();
        (ground.Shadow, ground.ShadowOffset) = (Skin.Shadow(Radius, 0.35f, 10), new Vector2(0, 4));
        var face = ground.Rect();
        var picture = face.Photo(null, 0);
        picture.KeepsAspect = true;
        var foot = face.Box("Foot", new BoxStyle(Colors.Rgba(0x0A1122, 0.72f)) { Radius = Radius - 5 }).AcrossBottom(5, 25, 5, 5).Rect();
        var row = foot.Row(5, 0.5f);
        var icon = row.Icon("coin").Sized(18, 18);
        var text = row.Say("", 15, FontWeight.Bold);
        var worn = face.Box("Worn", new BoxStyle(Palette.Teal) { Radius = 13, Border = 2, BorderColor = Palette.Cream }).TopRight(6, 6, 26, 26);
        worn.Rect().Icon("tick").Middle(14, 14);
        var news = face.Dot(16);
        // Foot, Worn and News are handed over as scene objects, so each can be switched with all
        // that it contains. Feels is called on the finished component, and its result is what Item
        // returns.
        return root.SceneObject.AddComponent<RarityFrame>(r =>
            (r.Ground, r.Picture, r.Foot, r.FootIcon, r.FootText, r.Worn, r.News) = (ground, picture, foot.SceneObject, icon, text, worn.SceneObject, news.SceneObject)).Feels(ring);
    }
}
