/*
 * Builds the canvas of the ride, pause, result, replay and missions while it is switched off, adds
 * their controller after them, and only then switches it on, so no half-built page shows.
 */
namespace Brackenride;

/// <summary>The pages that are there while a level is played.</summary>
static class InLevelPages
{
    public static void Build()
    {
        var canvas = UiObjects.NewCanvas("In-level pages");
        canvas.SceneObject.SetActive(false);
        RidePage.Build(canvas.Rect);
        PausePage.Build(canvas.Rect);
        WonPage.Build(canvas.Rect);
        LostPage.Build(canvas.Rect);
        RaceResultPage.Build(canvas.Rect);
        ReplayPage.Build(canvas.Rect);
        MissionsPanel.Build(canvas.Rect);
        canvas.SceneObject.AddComponent<InGameUIController>();
        canvas.SceneObject.SetActive(true);
    }
}
