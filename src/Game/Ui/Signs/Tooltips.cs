/*
 * Builds an invisible bubble above a Selectable and gives both to a Tooltip component. Tip returns
 * the element in its own type, so that calls can be chained.
 */
namespace Brackenride;

/// <summary>Hangs explanations over what can be chosen.</summary>
static class Tooltips
{
    public static T Tip<T>(this T over, string text) where T : Selectable
    {
        const float size = 16, height = 38;
        // Measured with the weight and size that Say uses below, so change them together. The
        // extra 30 leaves about 15 units on each side of the centred text.
        var width = MathF.Ceiling(Fonts.Measure(text, FontWeight.SemiBold, size)) + 30;
        var tip = over.Rect().NewChild<CanvasGroup>("Tip", static g => (g.Alpha, g.BlocksPointer) = (0, false)).Top(-height - 14, width, height);
        var point = tip.Rect().Box("Point", new BoxStyle(Colors.Rgba(0xF4E8D2)) { Radius = 3 }).Bottom(-6, 14, 14);
        // The square turns about its own middle, so that one corner points down at the element.
        point.Rect().Pivot = new Vector2(0.5f);
        point.Transform.LocalRotation = Rotations.Euler(0, 0, 45);
        var box = tip.Rect().Box("Box", new BoxStyle(Colors.Rgba(0xFFFBF2), Colors.Rgba(0xF4E8D2)) { Radius = 12 }).Over();
        (box.Shadow, box.ShadowOffset) = (Skin.Shadow(12, 0.35f, 10), new Vector2(0, 4));
        tip.Rect().Say(text, size, FontWeight.SemiBold, 0.5f, Skin.Ink).Over();
        over.SceneObject.AddComponent<Tooltip>(t => (t.Over, t.Bubble) = (over, tip));
        return over;
    }
}
