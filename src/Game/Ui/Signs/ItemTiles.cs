/*
 * Builds the tile on which VisualItemUI shows an item. Item makes a new element and passes it to
 * ItemTile, which can also turn an existing element into a tile. The parts are made first and
 * given to the component at the end; its Show later colours and fills them. Foot returns its parts
 * so that the tile can hide the strip or change its icon and text.
 */
namespace Brackenride;

/// <summary>Puts things to wear on pages.</summary>
static class ItemTiles
{
    const float Radius = 18;

    public static VisualItemUI Item(this RectTransform parent) => parent.NewChild("Item").ItemTile();

    /// <summary>Turns an element into a tile that can be chosen.</summary>
    public static VisualItemUI ItemTile(this RectTransform root)
    {
        var ring = root.Touched(Radius);
        root.SceneObject.AddComponent<GenericButton>().Feels(ring);
        // White is only a start: SetImageAccordingToRarity replaces the top, bottom and border
        // colours, but keeps this radius and border width.
        var ground = root.Box("Frame", new BoxStyle(Vector4.One) { Radius = Radius, Border = 2.5f }).Over();
        (ground.Shadow, ground.ShadowOffset) = (Skin.Shadow(Radius, 0.35f, 10), new Vector2(0, 4));
        var face = ground.Rect();
        var drawing = face.Icon("helmet").Middle(40, 40, 0, 10);
        drawing.Color = Skin.Faint;
        var picture = face.Photo(null, 0);
        picture.KeepsAspect = true;
        var (foot, icon, text) = face.Foot("coin", Radius);
        var mark = face.Mark(Radius, Palette.Cream);
        // SetIsSelected shows it again; Show doesn't touch it.
        mark.SetActive(false);
        var worn = face.Box("Worn", new BoxStyle(Palette.Teal) { Radius = 13, Border = 2, BorderColor = Palette.Cream }).TopRight(6, 6, 26, 26);
        worn.Rect().Icon("tick").Middle(14, 14);
        return root.SceneObject.AddComponent<VisualItemUI>(v =>
            (v.Ground, v.ItemImage, v.Drawing, v.Foot, v.FootIcon, v.FootText, v.SelectedImage, v.EquippedParent) =
                (ground, picture, drawing, foot, icon, text, mark, worn.SceneObject));
    }

    /// <summary>Says below a picture what it costs or asks for.</summary>
    /// <param name="radius">Of the tile's corners.</param>
    public static (SceneObject Foot, Image Icon, Text Text) Foot(this RectTransform face, string icon, float radius)
    {
        // The strip lies 5 units inside the tile, so its corners are 5 less: a radius of 18 gives
        // 13.
        var foot = face.Box("Foot", new BoxStyle(Colors.Rgba(0x0A1122, 0.72f)) { Radius = radius - 5 }).AcrossBottom(5, 25, 5, 5).Rect();
        var row = foot.Row(5, 0.5f);
        return (foot.SceneObject, row.Icon(icon).Sized(18, 18), row.Say("", 15, FontWeight.Bold));
    }
}
