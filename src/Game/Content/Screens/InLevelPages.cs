/*
 * Sets up one canvas with the ride page, its controller and the note shown at the finish.
 */
namespace Brackenride;

/// <summary>The pages that are there while a level is played.</summary>
static class InLevelPages
{
    public static void Build()
    {
        var canvas = UiObjects.NewCanvas("In-level pages");
        // Stays inactive until all children and components are in place, so nothing becomes active
        // on a half-built page.
        canvas.SceneObject.SetActive(false);
        RidePage.Build(canvas.Rect);
        canvas.SceneObject.AddComponent<InGameUIController>();
        AddFinishNote(canvas.Rect);
        canvas.SceneObject.SetActive(true);
    }

    static void AddFinishNote(RectTransform parent)
    {
        var middle = new Vector2(0.5f);
        var root = parent.NewChild("Finish").Fill();
        var box = root.Glass("Note", radius: 28).Pin(new Vector2(0.5f, 1), new Vector2(320, 148), new Vector2(0, -96));
        // The insets leave the title 44 of the box's 148 and the time 72.
        box.Label("Title", "Finished", FontWeight.Bold, 32, middle).Rect().Fill(0, 88, 0, 16);
        var time = box.Label("Time", "", FontWeight.Bold, 52, middle);
        time.Color = Palette.Gold;
        time.Rect().Fill(0, 20, 0, 56);
        // Passes on the box and the empty time label, so that FinishNote need not search for them
        // by name.
        root.SceneObject.AddComponent<FinishNote>(n => (n.Box, n.Time) = (box.SceneObject, time));
    }
}
