/*
 * Builds a plain home page with a title, a button to ride and one to quit, on a canvas of its own.
 * The page starts inactive and is handed to MainMenuUI as its Home.
 */
using InputType = Brackenride.InputManager.InputType;

namespace Brackenride;

/// <summary>Where the player is when he plays no level: from here he rides on.</summary>
static class HomePage
{
    public static void Build()
    {
        var canvas = PageLayer.Menu.NewCanvas("Main menu");
        var page = canvas.Rect.NewChild("Home", active: false).Fill();
        Fill(page);
        canvas.SceneObject.AddComponent<MainMenuUI>(m => m.Home = page.SceneObject);
    }

    [PageSample("home")]
    static void Fill(RectTransform page)
    {
        page.Hills();
        page.Shout("BRACKENRIDE", 96, 0.5f).OverScene().Top(170, 1000, 120);
        var ride = page.Push("Ride", Skin.Primary, PushButton.Large, "play", InputType.accept).Bottom(210, 340, PushButton.Large);
        // The level is looked up at the click, so it is the one opened last by then, not when the
        // page was built.
        ride.OnClick += static () => SceneController.Instance.Ride(PlayerPrefsHelper.LastLevelOpened);
        page.Quiet("Quit", "door").Bottom(140, 160, PushButton.Small).OnClick += static () => Host.Current!.Quit();
        page.SceneObject.AddComponent<FocusScope>(f => f.First = ride);
    }
}
