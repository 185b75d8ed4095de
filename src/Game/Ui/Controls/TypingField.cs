namespace Brackenride;

/// <summary>A well for one line that the player types.</summary>
static class TypingField
{
    const float Radius = 15;

    /// <param name="hint">What is expected, as long as nothing stands there.</param>
    public static TextField Field(this RectTransform parent, string name, string hint, float size = 20)
    {
        var well = parent.Touchable(name, Radius, out var ring, glows: false);
        well.Box("Well", new BoxStyle(Palette.Well) { Radius = Radius, Border = 1.5f, BorderColor = new(1, 1, 1, 0.16f) }).Over();
        var view = well.NewChild<RectMask>("View").Rect().Fill(16, 0, 16, 0);
        var wanted = view.Say(hint, size, color: Skin.Faint).Over(left: 5);
        var line = view.Say("", size, FontWeight.SemiBold).Over();
        var caret = line.Rect().Box("Caret", new BoxStyle(Palette.Coral)).Left(0, 2, size * Fonts.LineHeight).Rect();
        return well.SceneObject.AddComponent<TextField>(f => (f.Label, f.Hint, f.Caret) = (line, wanted.SceneObject, caret)).Feels(ring, growth: 0);
    }
}
