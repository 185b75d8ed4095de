/*
 * Walks the canvases' trees depth first, so children paint over their parents. Opacity is handed
 * down as an argument, while transform and clip are Canvas2D's state: each element that draws sets
 * its own transform first, and a mask's clip lasts until its children are done.
 */
namespace Brackenride.Engine;

/// <summary>Draws the canvases over the world, each element before what lies on it.</summary>
static class UiDrawing
{
    public static void Draw()
    {
        // With no covering canvas this is -1, and the loop starts at 0.
        var lowest = Canvas.All.FindLastIndex(static c => c.CoversAll);
        for (var i = Math.Max(0, lowest); i < Canvas.All.Count; i++)
            if (!FrameLoop.IsLeaving(Canvas.All[i])) Draw(Canvas.All[i].Rect, 1);
        Canvas2D.Transform = Matrix3x2.Identity;
        Canvas2D.Opacity = 1;
    }

    static void Draw(RectTransform rect, float opacity)
    {
        if (!rect.TakesPart || rect.IsOutOfSight) return;
        var parts = rect.Parts;
        // Nested groups multiply: 0.5 within 0.5 gives 0.25.
        if (parts.Group is { } group) opacity *= group.Alpha;
        if (opacity <= 0) return;

        var isMasked = parts.Mask is { Enabled: true };
        if (isMasked || parts.Drawn.Length > 0)
        {
            var area = new Rectangle(rect.Min.X, -rect.Max.Y, rect.Size.X, rect.Size.Y);
            Place(rect, opacity);
            foreach (var component in parts.Drawn)
                if (component is { IsActiveAndEnabled: true, IsLeaving: false }) Draw(component, area);
            // Comes after the element's own parts, so it clips only the children.
            if (isMasked) Canvas2D.PushClip(area);
        }
        for (var i = 0; i < rect.ChildCount; i++)
            if (rect.GetChild(i) is RectTransform child) Draw(child, opacity);
        if (isMasked) Canvas2D.PopClip();
    }

    static void Draw(Component component, Rectangle area)
    {
        // A failing component must not end the walk, or a pushed clip would stay.
        try
        {
            if (component is Graphic graphic) graphic.Draw(area);
            else PageParticles.Draw((ParticleSystem)component);
        }
        catch (Exception error) { Log.Exception(error, $"The {component.GetType().Name} of '{component.Name}' could not be drawn"); }
    }

    /// <summary>Elements have y upwards, the picture has it downwards.</summary>
    static void Place(RectTransform rect, float opacity)
    {
        var world = rect.LocalToWorld;
        // M22 keeps its sign because y is turned over twice, in the element's area and on the
        // screen.
        Canvas2D.Transform = new Matrix3x2(world.M11, -world.M12, -world.M21, world.M22, world.M41, Screen.Height - world.M42);
        Canvas2D.Opacity = opacity;
    }
}
