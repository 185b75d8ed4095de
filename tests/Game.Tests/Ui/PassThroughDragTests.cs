/*
 * Drags an element inside a scroll view with the simulated mouse and checks whether the list comes
 * along, which it should only do when the element passes the drag on.
 */
namespace Brackenride.Tests;

public sealed class PassThroughDragTests
{
    [Theory]
    [InlineData(false, 0)]
    [InlineData(true, 80)]
    public void A_list_can_be_pulled_by_an_element_that_is_dragged_itself(bool passesOn, float scrolled)
    {
        using var host = new HeadlessHost();
        var page = PageLayer.Menu.NewCanvas("page").Rect;
        var view = page.NewChild<Panel>("view").SceneObject.AddComponent<ScrollView>();
        view.Content = view.Rect().NewChild("content").Pin(new Vector2(0, 1), new Vector2(100, 500));
        var element = view.Content.NewChild<Panel>("element");
        element.SceneObject.AddComponent<UIDragHandler>();
        if (passesOn) element.SceneObject.AddComponent<PassThroughDrag>();
        element.Rect().Fill();
        host.RunFrame();

        // The first frame presses the button at 320, and eight steps of 10 make a pull of 80.
        for (var y = 320; y <= 400; y += 10)
        {
            InputSystem.Mouse!.Position = new Vector2(640, y);
            InputSystem.Mouse["leftButton"] = 1;
            host.RunFrame();
        }
        // Measured against the content, so the element's own way is 80 in both cases; the
        // tolerance is one mouse step.
        Assert.Equal(80, element.Rect().AnchoredPosition.Y, 10f);
        Assert.Equal(scrolled, view.Content.AnchoredPosition.Y, 10f);
    }
}
