/*
 * Drives the garage page of a running menu through SelectionHandler, checking which page an
 * accepted pick opens and how near the camera may come to the bike. The tests share one TestMenu
 * as class fixture, so pages, picks and state left behind by one are still there for the next.
 * That is why each begins by setting the Garage state, and runs two frames before it relies on the
 * picks or the camera.
 */
namespace Brackenride.Tests;

public sealed class GaragePickTests(TestMenu game) : IClassFixture<TestMenu>
{
    static Button Pick(string name) => SelectionHandler.Instance!.PossibleSelected.Single(p => p.Name == name).button;

    [Fact]
    public void What_is_picked_can_be_accepted_from_outside_but_only_in_the_garage()
    {
        game.Menu.SetMainMenuState(MainMenuState.Garage);
        game.RunFrames(2);
        var bike = SelectionHandler.Instance!.PossibleSelected.Single(static p => p.Name == "Bikes");

        // Nothing has been picked in this test yet, so accepting must not leave the garage; the
        // same call after OnSelectFromUI may.
        SelectionHandler.Instance.OnAcceptPressed();
        Assert.Equal(MainMenuState.Garage, game.Menu.GetCurrentState());
        bike.OnSelectFromUI();
        SelectionHandler.Instance.OnAcceptPressed();
        Assert.Equal(MainMenuState.CustomizeBike, game.Menu.GetCurrentState());

        game.Menu.SetMainMenuState(MainMenuState.Levels);
        bike.OnSelectFromUI();
        SelectionHandler.Instance.OnAcceptPressed();
        Assert.Equal(MainMenuState.Levels, game.Menu.GetCurrentState());
    }

    [Fact]
    public void What_can_be_picked_no_longer_isnt_accepted_either()
    {
        game.Menu.SetMainMenuState(MainMenuState.Garage);
        game.RunFrames(2);
        var (picks, all) = (SelectionHandler.Instance!, SelectionHandler.Instance!.PossibleSelected);
        all[0].OnSelectFromUI();

        picks.RemoveSelectables();
        picks.OnAcceptPressed();
        // The list goes back before the assertion, so that a failure here doesn't leave the shared
        // menu without picks.
        picks.SetSelectables(all);

        Assert.Equal((MainMenuState.Garage, false), (game.Menu.GetCurrentState(), all[0].isSelected));
    }

    [Theory]
    [InlineData("Bikes", MainMenuState.CustomizeBike)]
    [InlineData("Rider", MainMenuState.CustomizeCharacter)]
    public void Bike_and_rider_lead_to_their_pages_as_soon_as_there_are_some(string name, MainMenuState page)
    {
        game.Menu.SetMainMenuState(MainMenuState.Garage);
        // An earlier test or case may have given the shared menu this page already; only without
        // it can the click be expected to lead nowhere.
        if (!game.Menu.HasScreen(page))
        {
            Pick(name).Click();
            Assert.Equal(MainMenuState.Garage, game.Menu.GetCurrentState());
            if (page == MainMenuState.CustomizeBike) game.Menu.CustomizeBikeUI = new SceneObject("page");
            else game.Menu.CustomizePlayerUI = new SceneObject("page");
        }
        game.Menu.SetMainMenuState(MainMenuState.Levels);
        game.Menu.SetMainMenuState(MainMenuState.Garage);
        game.RunFrames(2);
        Assert.Null(SelectionHandler.Instance!.CurrentSelected);

        Pick(name).Select();
        Assert.Equal(name, SelectionHandler.Instance.CurrentSelected?.Name);
        game.Press("enter");

        Assert.Equal(page, game.Menu.GetCurrentState());
        Assert.Null(SelectionHandler.Instance.CurrentSelected);
    }

    [Fact]
    public void The_camera_comes_near_but_never_into_the_bike()
    {
        game.Menu.SetMainMenuState(MainMenuState.Garage);
        game.RunFrames(2);
        var camera = Scenes.FindFirst<GarageCameraHandler>()!;
        var usual = Distance();

        // Both steps overshoot on purpose: the first must end 1.6 from the bike, the second at the
        // distance measured before, which is thus also the farthest.
        camera.Zoom(100);
        Assert.Equal(1.6f, Distance(), 0.01f);
        camera.Zoom(-100);
        Assert.Equal(usual, Distance(), 0.01f);

        float Distance() => Vector3.Distance(camera.Transform.Position, camera.BikePosition.Position);
    }
}
