namespace Brackenride.Tests;

/// <summary>
/// Checks the name label that `BikeLabels.Add` hangs on a bike: hidden until a name is set, and
/// placed above the bike whichever way up that is. The host is created before the scene objects,
/// and a camera must exist for the label to be placed in the picture. Changes show after a frame or
/// two, hence the `RunFrames` before each check.
/// </summary>
public sealed class BikeLabelTests : IDisposable
{
    readonly HeadlessHost _host = new();
    readonly SceneObject _bike = new("Bike");
    readonly BikeCanvas _label;

    public BikeLabelTests()
    {
        new SceneObject("Game data").AddComponent<GameData>();
        new SceneObject("Camera").AddComponent<Camera>().Transform.Position = new Vector3(0, 1, -8);
        _label = BikeLabels.Add(_bike.Transform, PageLayer.Menu.NewCanvas("Page").Rect());
        _host.RunFrames(2);
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_rider_s_name_shows_once_it_is_known()
    {
        Assert.False(_label.Label.SceneObject.IsActive);

        _label.Set("Ada", "no-such-country");
        _host.RunFrames(2);

        Assert.True(_label.Label.SceneObject.IsActive);
        Assert.Equal("Ada", _label.NameText.Value);
        // An unknown country falls back to the first flag.
        Assert.Same(GameData.Instance.FlagSprites[0], _label.Flag.Sprite);
    }

    [Fact]
    public void The_name_stays_above_a_bike_that_turns_over()
    {
        _label.Set("Ada", "no");
        _host.RunFrames(2);
        var upright = _label.Transform.Position;

        _bike.Transform.Rotation = Rotations.Euler(180, 0, 0);
        _host.RunFrames(2);

        Assert.True(_label.Transform.Position.IsNearly(upright, 1e-4f));
        // Rules out a label that stayed put merely because it was never raised above the bike.
        Assert.True(upright.Y > 1);
    }
}
