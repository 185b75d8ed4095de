/*
 * Checks where the camera puts points on the screen and what depends on that: visibility messages
 * and the choice of detail level. Each test gets a fresh headless host and a camera at (8, 2, 0)
 * that looks along -X, so +Z is to the right in the picture. Some tests ask the camera or a View
 * directly, while the visibility test has to run frames.
 */
namespace Brackenride.Engine.Tests;

public sealed class CameraTests : IDisposable
{
    /// <summary>
    /// Must stay above the camera: field initializers run from top to bottom, and the camera's
    /// object is made with the host already there.
    /// </summary>
    readonly HeadlessHost _host = new();
    readonly Camera _camera = new SceneObject("camera").AddComponent<Camera>();

    public CameraTests()
    {
        _camera.Transform.Position = new Vector3(8, 2, 0);
        _camera.Transform.LookAt(new Vector3(0, 2, 0));
    }

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData(0, 2, 0, 0.5f, 0.5f)]
    [InlineData(0, 2, 2, 0.674f, 0.5f)]
    [InlineData(0, 4, 0, 0.5f, 0.809f)]
    public void A_bike_that_rides_forward_runs_to_the_right_of_the_screen(float x, float y, float z, float right, float up)
    {
        var seen = _camera.WorldToScreen(new Vector3(x, y, z));

        Assert.Equal(right, seen.X / Screen.Width, 2);
        Assert.Equal(up, seen.Y / Screen.Height, 2);
        // Z is the depth along the line of sight, not the distance to the point: (0, 2, 2) is 8.25
        // away but still gives 8.
        Assert.Equal(8, seen.Z, 3);
    }

    [Theory]
    [InlineData(800, 600)]
    [InlineData(600, 900)]
    [InlineData(300, 3000)]
    public void A_narrow_window_shows_no_less_of_the_way_ahead_than_a_wide_one(float width, float height)
    {
        Screen.Size = new Vector2(width, height);

        // The same share as on the default screen in the test above, so the width of view is held
        // whatever the shape of the window.
        Assert.Equal(0.674f, _camera.WorldToScreen(new Vector3(0, 2, 2)).X / width, 2);
    }

    [Fact]
    public void The_graphics_cards_matrices_put_a_point_where_the_game_says_it_is()
    {
        // Turns the camera about all three axes, so a swapped axis or a wrong order of the
        // matrices cannot go unnoticed.
        _camera.Transform.Rotate(new Vector3(10, 20, 5));
        var view = new View(_camera, Screen.Aspect);
        var point = new Vector3(1, 3, 1.5f);

        var clip = Vector4.Transform(point, view.ToCamera * view.ToScreen);
        var seen = view.Project(point);

        // Dividing by W gives -1 to 1, while Project gives 0 to 1, hence the half and the shift.
        Assert.Equal(seen.X, clip.X / clip.W / 2 + 0.5f, 4);
        Assert.Equal(seen.Y, clip.Y / clip.W / 2 + 0.5f, 4);
    }

    [Fact]
    public void An_object_hears_when_it_comes_into_the_picture_and_when_it_leaves()
    {
        var box = new SceneObject("box");
        box.AddComponent<MeshRenderer>(r => r.Mesh = new Mesh { Vertices = [-Vector3.One, Vector3.One] });
        var witness = box.AddComponent<Witness>();

        // Behind the camera, which stands at x = 8 and looks the other way. Never having been
        // seen, the box must not hear "gone" here.
        box.Transform.Position = new Vector3(20, 2, 0);
        _host.RunFrame();
        box.Transform.Position = new Vector3(0, 2, 1);
        // Two frames in view may bring only one "seen": the message is for the change, not for
        // each frame.
        _host.RunFrames(2);
        box.Transform.Position = new Vector3(0, 2, 40);
        _host.RunFrame();

        Assert.Equal(["seen", "gone"], witness.Heard);
    }

    [Fact]
    public void A_thing_shows_fewer_triangles_the_farther_it_is_and_then_none()
    {
        var tree = new SceneObject("tree");
        var fine = AddLook("fine");
        var coarse = AddLook("coarse");
        // The levels go from fine to coarse with falling thresholds; below the last one, 0.05,
        // nothing is shown.
        tree.AddComponent<LodGroup>().SetLevels(new LodGroup.Level(0.3f, [fine]), new LodGroup.Level(0.05f, [coarse]));

        Assert.Equal((true, false), ShownAt(distance: 6));
        Assert.Equal((false, true), ShownAt(distance: 40));
        Assert.Equal((false, false), ShownAt(distance: 400));

        MeshRenderer AddLook(string name) =>
            new SceneObject(name, tree.Transform).AddComponent<MeshRenderer>(r => r.Mesh = new Mesh { Vertices = [-Vector3.One, Vector3.One] });

        (bool Fine, bool Coarse) ShownAt(float distance)
        {
            // Moves the tree along the line of sight, so it stays in the middle of the picture and
            // only its distance changes.
            tree.Transform.Position = _camera.Transform.Position + _camera.Transform.Forward * distance;
            var view = new View(_camera, Screen.Aspect);
            // No frame runs here, so the groups have to choose by hand before the renderers are
            // asked.
            foreach (var group in LodGroup.All) group.Choose(view, PictureQuality.High);
            return (fine.IsShownAt(PictureQuality.High), coarse.IsShownAt(PictureQuality.High));
        }
    }

    sealed class Witness : Component
    {
        public readonly List<string> Heard = [];

        protected internal override void OnBecameVisible() => Heard.Add("seen");

        protected internal override void OnBecameInvisible() => Heard.Add("gone");
    }
}
