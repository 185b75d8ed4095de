namespace Brackenride;

/// <summary>Makes the layers on which pages lie.</summary>
static class PageLayers
{
    /// <summary>Width over height of the narrowest window in which pages keep their size; in narrower ones they shrink.</summary>
    const float NarrowestAspect = 16 / 9f;

    /// <summary>Pixels of the window for one unit of a page.</summary>
    public static float Scale => Math.Min(Screen.Height, Screen.Width / NarrowestAspect) / 720;

    public static Canvas NewCanvas(this PageLayer layer, string name)
    {
        var canvas = UiObjects.NewCanvas(name, (int)layer);
        canvas.NarrowestAspect = NarrowestAspect;
        return canvas;
    }
}
