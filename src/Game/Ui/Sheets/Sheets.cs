namespace Brackenride;

/// <summary>The grounds on which all else lies.</summary>
static class Sheets
{
    /// <summary>A sheet of dark glass. The scene behind it can't be touched through it.</summary>
    public static RectTransform Glass(this RectTransform parent, string name, float radius)
    {
        var panel = parent.Box(name, Skin.Glass with { Radius = radius });
        panel.Shadow = Skin.Shadow(radius, 0.35f, 16);
        panel.ShadowOffset = new Vector2(0, 6);
        panel.CatchesPointer = true;
        return panel.Rect();
    }

    /// <summary>The pointer goes through it.</summary>
    public static Panel Box(this RectTransform parent, string name, BoxStyle style)
    {
        var panel = parent.NewChild<Panel>(name);
        (panel.Style, panel.CatchesPointer) = (style, false);
        return panel;
    }

    /// <summary>Lies over all of a menu page that isn't open yet, and says when it will be.</summary>
    public static SceneObject Veil(this RectTransform page, out Text opensWhen)
    {
        var veil = page.Glass("Locked", Skin.SheetRadius).Over(MenuFrame.Left, MenuFrame.Top, Skin.Margin, Skin.Margin);
        veil.Icon("lock").Middle(96, 96, 0, 40);
        opensWhen = veil.Shout("", 30, 0.5f).Middle(700, 40, 0, -50);
        veil.SceneObject.SetActive(false);
        return veil.SceneObject;
    }
}
