/*
 * Gives the tests of the interface a host, a canvas and simple ways to use mouse and keyboard.
 * Input is set on the static InputSystem and takes effect in the frame that runs next, so the
 * helpers run their frames themselves. Disposing the host ends the test's run.
 */
namespace Brackenride.Engine.Tests;

/// <summary>A canvas of 1280 by 720 and somebody with mouse, keyboard and pad in front of it.</summary>
public abstract class UiTest : IDisposable
{
    protected HeadlessHost Host { get; } = new();

    protected RectTransform Canvas { get; }

    /// <summary>
    /// The host is made by its initialiser before this runs, so the canvas is created inside a
    /// running host.
    /// </summary>
    protected UiTest() => Canvas = UiObjects.NewCanvas("canvas").Rect;

    public void Dispose() => Host.Dispose();

    protected static (Vector2 Min, Vector2 Max) Corners(RectTransform rect)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        rect.GetWorldCorners(corners);
        // Corner 0 is the lower left and corner 2 the upper right.
        return (new Vector2(corners[0].X, corners[0].Y), new Vector2(corners[2].X, corners[2].Y));
    }

    /// <summary>Stands that far from the middle of its parent, 100 by 100 large.</summary>
    protected static Button NewButton(RectTransform parent, string name, float x = 0, float y = 0)
    {
        var panel = parent.NewChild<Panel>(name);
        panel.Rect().AnchoredPosition = new Vector2(x, y);
        return panel.SceneObject.AddComponent<Button>();
    }

    protected void Click(Vector2 place)
    {
        Hold(place);
        InputSystem.Mouse!["leftButton"] = 0;
        Host.RunFrame();
    }

    /// <summary>
    /// Leaves the button down: another call elsewhere is a drag, and whoever calls this lets go
    /// later.
    /// </summary>
    protected void Hold(Vector2 place)
    {
        InputSystem.Mouse!.Position = place;
        InputSystem.Mouse["leftButton"] = 1;
        Host.RunFrame();
    }

    /// <summary>
    /// The second frame sees the key released, so that the next call counts as a new press.
    /// </summary>
    protected void Press(string key)
    {
        InputSystem.Keyboard![key] = 1;
        Host.RunFrame();
        InputSystem.Keyboard[key] = 0;
        Host.RunFrame();
    }
}
