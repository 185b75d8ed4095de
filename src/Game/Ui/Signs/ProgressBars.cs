/*
 * Builds a progress bar from a well and two fills, and gives the ProgressBar component its parts
 * and first values together.
 */
namespace Brackenride;

/// <summary>Puts bars on pages that fill.</summary>
static class ProgressBars
{
    public static ProgressBar Progress(this RectTransform parent, float share, Vector4 color, float height = 12, float next = 0)
    {
        var bar = parent.Box("Progress", Skin.Well with { Radius = height / 2 }).Sized(height: height).Rect();
        // 200 is only a starting width; StatRows.Stat replaces it with anchors and offsets.
        bar.SizeDelta = new Vector2(200, height);
        var nextFill = Fill(Palette.Gold, Palette.Gold);
        // The upper colour is 18% brighter, capped at 1 for each channel: 0.5 becomes 0.59, and
        // 0.9 becomes 1 instead of 1.062.
        var fill = Fill(Vector4.Min(color * 1.18f, Vector4.One), color);
        return bar.SceneObject.AddComponent<ProgressBar>(b =>
        {
            (b.Fill, b.NextFill) = (fill, nextFill);
            (b.Share, b.Next) = (share, next);
        });

        RectTransform Fill(Vector4 top, Vector4 bottom) => bar.Box("Fill", new BoxStyle(top, bottom) { Radius = height / 2 })
            .Over(ProgressBar.Edge, ProgressBar.Edge, ProgressBar.Edge, ProgressBar.Edge).Rect();
    }
}
