/*
 * Builds the row for one of a bike's strengths: badge, name, gain and bar. The StatRow component
 * gets only the bar and the gain text, which start at zero and empty.
 */
namespace Brackenride;

/// <summary>Puts a bike's strengths on pages.</summary>
static class StatRows
{
    /// <summary>
    /// Stat's index points into this, so the order must stay as callers expect; an index outside 0
    /// to 3 throws.
    /// </summary>
    static readonly (string Icon, string Name)[] _all = [("bolt", "Acceleration"), ("spin", "Rotation"), ("speed", "Top speed"), ("disc", "Brakes")];

    /// <param name="stat">0 to 3: acceleration, rotation, top speed, brakes.</param>
    public static StatRow Stat(this RectTransform rows, int stat, float height = 68)
    {
        var (icon, name) = _all[stat];
        var row = rows.NewChild(name).Sized(height: height);
        row.Box("Badge", Skin.Well with { Radius = 14 }).Left(0, 46, 46).Rect().Icon(icon).Middle(26, 26);
        row.Say(name, 18, FontWeight.SemiBold).Left(60, 200, 24, 13);
        var gain = row.Say("", 19, FontWeight.Bold, 1, Palette.Gold).Right(0, 100, 24, 13);
        var bar = row.Progress(0, Palette.Coral, 16);
        // Replaces the fixed width from Progress: the bar now stretches from 60 units, where the
        // name begins, to the row's right edge. The offsets -23 and -7 keep it 16 units high.
        var place = bar.Rect();
        (place.AnchorMin, place.AnchorMax) = (new Vector2(0, 0.5f), new Vector2(1, 0.5f));
        (place.OffsetMin, place.OffsetMax) = (new Vector2(60, -23), new Vector2(0, -7));
        return row.SceneObject.AddComponent<StatRow>(s => (s.Bar, s.GainText) = (bar, gain));
    }
}
