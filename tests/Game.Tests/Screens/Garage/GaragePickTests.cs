namespace Brackenride.Tests;

public sealed class GaragePickTests(TestMenu game) : IClassFixture<TestMenu>
{
    static Button Pick(string name) => SelectionHandler.Instance!.PossibleSelected.Single(p => p.Name == name).button;

    [Theory]
    [InlineData("Bikes", MainMenuState.CustomizeBike)]
    [InlineData("Rider", MainMenuState.CustomizeCharacter)]
    public void Bike_and_rider_lead_to_their_pages_as_soon_as_there_are_some(string name, MainMenuState page)
    {
        game.Menu.SetMainMenuState(MainMenuState.Garage);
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

        camera.Zoom(100);
        Assert.Equal(1.6f, Distance(), 0.01f);
        camera.Zoom(-100);
        Assert.Equal(usual, Distance(), 0.01f);

        float Distance() => Vector3.Distance(camera.Transform.Position, camera.BikePosition.Position);
    }
}
