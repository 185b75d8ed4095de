namespace Brackenride;

/// <summary>Makes the layers on which pages lie.</summary>
static class PageLayers
{
    /// <summary>Width over height of the narrowest window in which pages keep their size; in narrower ones they shrink.</summary>
    const float NarrowestAspect = 16 / 9f;

    public static Canvas NewCanvas(this PageLayer layer, string name)
    {
        var canvas = UiObjects.NewCanvas(name, (int)layer);
        canvas.NarrowestAspect = NarrowestAspect;
        return canvas;
    }
}
