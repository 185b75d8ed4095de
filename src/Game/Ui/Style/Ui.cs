namespace Brackenride;

/// <summary>The pieces that all pages are put together from, so that they look like one hand's work.</summary>
public static class Ui
{
    /// <summary>Between an element and the edge of the screen.</summary>
    public const float Margin = 24;

    /// <summary>Width over height of the narrowest window in which pages keep their size; in narrower ones they shrink.</summary>
    public const float NarrowestAspect = 16 / 9f;

    /// <summary>A sheet of dark glass.</summary>
    public static RectTransform Glass(this RectTransform parent, string name, float radius)
    {
        var element = parent.NewChild(name);
        element.SceneObject.AddComponent<Panel>(p =>
        {
            p.Style = new BoxStyle(Palette.NavyTop, Palette.NavyBottom) { Radius = radius, Border = 1.5f, BorderColor = Palette.Edge, IsGlass = true };
            p.Shadow = new BoxStyle(new Vector4(0, 0, 0, 0.35f)) { Radius = radius, Softness = 16 };
            p.ShadowOffset = new Vector2(0, 6);
            p.CatchesPointer = false;
        });
        return element;
    }

    public static Panel Box(this RectTransform parent, string name, BoxStyle style)
    {
        var panel = parent.NewChild<Panel>(name);
        panel.Style = style;
        panel.CatchesPointer = false;
        return panel;
    }

    public static Text Label(this RectTransform parent, string name, string text, FontWeight weight, float size, Vector2 alignment)
    {
        var label = parent.NewChild<Text>(name);
        (label.Value, label.Weight, label.Size, label.Alignment) = (text, weight, size, alignment);
        label.Color = Palette.Cream;
        label.CatchesPointer = false;
        return label;
    }

    public static Image Icon(this RectTransform parent, string icon)
    {
        var image = parent.NewChild<Image>(icon);
        image.Sprite = Icons.Get(icon);
        image.KeepsAspect = true;
        image.CatchesPointer = false;
        return image;
    }

    /// <summary>A well for one line that the player types.</summary>
    public static TextField Field(this RectTransform parent, string name, string hint, float size = 24)
    {
        var left = new Vector2(0, 0.5f);
        var well = parent.Box(name, new BoxStyle(Palette.Well) { Radius = 12, Border = 1.5f, BorderColor = Palette.Edge });
        well.CatchesPointer = true;
        var view = well.Rect().NewChild<RectMask>("View").Rect().Fill(16, 0, 16, 0);
        var wanted = view.Label("Hint", hint, FontWeight.Medium, size, left);
        wanted.Color = Palette.Quiet;
        wanted.Rect().Fill();
        var line = view.Label("Line", "", FontWeight.Medium, size, left);
        line.Wraps = false;
        line.Rect().Fill();
        var caret = line.Rect().Box("Caret", new BoxStyle(Palette.Coral)).Rect().Pin(left, new Vector2(2, size * Fonts.LineHeight));
        return well.SceneObject.AddComponent<TextField>(f => (f.Label, f.Hint, f.Caret) = (line, wanted.SceneObject, caret));
    }
}
