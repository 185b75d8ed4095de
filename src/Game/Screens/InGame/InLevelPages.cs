namespace Brackenride;

/// <summary>The pages that are there while a level is played.</summary>
static class InLevelPages
{
    public static void Build()
    {
        var canvas = UiObjects.NewCanvas("In-level pages");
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
        // The rider comes to a stand in the middle, and rides in from the left.
        var box = root.Glass("Note", radius: 28).Pin(Vector2.One, new Vector2(320, 148), new Vector2(-Ui.Margin, -96));
        box.Label("Title", "Finished", FontWeight.Bold, 32, middle).Rect().Fill(0, 88, 0, 16);
        var time = box.Label("Time", "", FontWeight.Bold, 52, middle);
        time.Color = Palette.Gold;
        time.Rect().Fill(0, 20, 0, 56);
        root.SceneObject.AddComponent<FinishNote>(n => (n.Box, n.Time) = (box.SceneObject, time));
    }
}
