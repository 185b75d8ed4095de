/*
 * Drives the widgets of a page in the headless host and checks what a player would meet: text
 * size, places in a grid, toggles, a list of choices, picking and particles. Layout, anchors and
 * picking are read after Host.RunFrame, since a frame has to pass before they hold. The expected
 * numbers rest on a page whose middle is at 640, 360 and on frames of a fiftieth of a second.
 * Input goes through Press and OnSubmit, and results are read from the widgets,
 * EventSystem.Selected or UiPicking.
 */
namespace Brackenride.Engine.Tests;

public sealed class WidgetTests : UiTest
{
    [Fact]
    public void Letters_shrink_until_they_fit_but_not_below_their_least_size()
    {
        var text = Canvas.NewChild<Text>("text", t => (t.Value, t.Size, t.LeastSize, t.Wraps) = ("A long name for a bike", 40, 10, false));
        text.Rect().SizeDelta = new Vector2(200, 60);

        // Both ends of the range lie inside 10 and 40, so the size must come from fitting and not
        // from either limit.
        Assert.InRange(text.ShownSize, 11, 39);
        var width = Fonts.Measure(text.Value, text.Weight, text.ShownSize);
        // The upper bound says that the line fits its 200 units, the lower one that it was not
        // shrunk further than needed.
        Assert.InRange(width, 190, 200);

        // The same text is widened and then narrowed, so the size has to be worked out anew from
        // Size each time and not from the size last shown.
        text.Rect().SizeDelta = new Vector2(1000, 60);
        Assert.Equal(40, text.ShownSize);
        text.Rect().SizeDelta = new Vector2(20, 60);
        Assert.Equal(10, text.ShownSize);
    }

    [Theory]
    [InlineData(3, 0, false, 0, 0, "0 0|110 0|220 0|0 60|110 60")]
    [InlineData(0, 2, true, 0, 0, "0 0|0 60|110 0|110 60|220 0")]
    [InlineData(3, 0, false, 1, 1, "220 60|110 60|0 60|220 0|110 0")]
    public void A_grid_is_filled_from_its_corner_along_its_first_axis(int columns, int rows, bool goesDownFirst, float startX, float startY, string places)
    {
        var grid = Canvas.NewChild<GridLayout>("grid", g =>
        {
            (g.CellSize, g.Spacing, g.Padding) = (new Vector2(100, 50), new Vector2(10), (5, 5, 5, 5));
            (g.Columns, g.Rows, g.GoesDownFirst, g.StartCorner) = (columns, rows, goesDownFirst, new Vector2(startX, startY));
        });
        grid.SceneObject.AddComponent<SizeFitter>(f => f.FitsWidth = f.FitsHeight = true);
        // With the pivot in the upper left, AnchoredPosition is that corner of the cell, whatever
        // the cell's size.
        for (var i = 0; i < 5; i++) grid.Rect().NewChild($"{i}").Pivot = new Vector2(0, 1);
        Host.RunFrame();

        // Three columns make 3 * 100 + 2 * 10 + 2 * 5 = 330, and two rows make 2 * 50 + 10 + 2 * 5
        // = 120.
        Assert.Equal(new Vector2(330, 120), grid.Rect().Size);
        // Taking off the padding of 5 and turning y downwards leaves plain steps of 110 and 60.
        // From the corner (1, 1) the first child therefore stands at 220 60, the last column of
        // the second row.
        Assert.Equal(places,
            string.Join("|", Enumerable.Range(0, 5).Select(i => ((RectTransform)grid.Transform.GetChild(i)).AnchoredPosition)
                .Select(p => $"{p.X - 5} {-p.Y - 5}")));
    }

    [Fact]
    public void One_toggle_of_a_group_is_on()
    {
        var group = Canvas.SceneObject.AddComponent<ToggleGroup>();
        var toggles = Enumerable.Range(0, 3).Select(i => Canvas.NewChild<Toggle>($"{i}")).ToArray();
        foreach (var toggle in toggles) group.Add(toggle);

        // The second submit on the third toggle would switch it off, but a group that does not
        // allow none keeps it on. After AllowsNone is set, the same submit empties the group.
        toggles[0].OnSubmit();
        toggles[2].OnSubmit();
        toggles[2].OnSubmit();
        Assert.Equal([false, false, true], toggles.Select(t => t.IsOn));

        group.AllowsNone = true;
        toggles[2].OnSubmit();
        Assert.Null(group.On);
    }

    [Fact]
    public void A_choice_opens_at_what_is_chosen_and_closes_without_a_change_when_declined()
    {
        var field = Canvas.NewChild<Panel>("field").SceneObject.AddComponent<ChoiceField>();
        field.Label = field.Rect().NewChild<Text>("label");
        field.List = field.Rect().NewChild("list", active: false);
        // The value is set before there are options, so the label can only get its word once
        // option 1 has been added.
        field.SetSilently(1);
        foreach (var (word, place) in new[] { "Low", "Medium", "High" }.Select((w, i) => (w, i)))
            field.AddOption(word, NewButton(field.List, word, y: -120 * (place + 1)));
        field.Select();
        Assert.Equal("Medium", field.Label.Value);

        Press("enter");
        Assert.Equal("Medium", EventSystem.Selected?.Name);
        // The arrow moves the selection on to High without choosing it. Escape then has to leave
        // the value at 1, close the list and give the selection back to the field.
        Press("downArrow");
        Press("escape");
        Assert.Equal((1, false, "field"), (field.Value, field.IsOpen, EventSystem.Selected?.Name));

        Press("enter");
        Press("downArrow");
        Press("enter");
        Assert.Equal((2, "High", "field"), (field.Value, field.Label.Value, EventSystem.Selected?.Name));
    }

    [Fact]
    public void An_element_follows_a_place_in_the_world_and_hides_behind_the_camera()
    {
        var camera = new SceneObject("camera").AddComponent<Camera>();
        var rider = new SceneObject("rider").Transform;
        rider.Position = new Vector3(0, 0, 10);
        var plate = Canvas.NewChild<Panel>("plate",
            p => p.CatchesPointer = true).SceneObject.AddComponent<WorldAnchor>(a => (a.Target, a.Offset) = (rider, new Vector3(0, 1, 0)));
        Host.RunFrame();
        // The rider is straight ahead of the camera, which gives the middle column, and the offset
        // of one unit up lifts the plate above the middle row at 360.
        Assert.Equal(640, plate.Rect().Position.X, 0.01);
        Assert.True(plate.Rect().Position.Y > 380);
        Assert.Same(plate.SceneObject, UiPicking.At(new Vector2(640, plate.Rect().Position.Y)));

        // The half turn puts the rider behind the camera, where a plain projection could still
        // give a point on the screen; the plate must not be met there.
        camera.Transform.Rotation = Rotations.Euler(0, 180, 0);
        Host.RunFrame();
        Assert.Null(UiPicking.At(new Vector2(640, plate.Rect().Position.Y)));
    }

    [Theory]
    [InlineData(-25, 25, "picture")]
    [InlineData(25, 25, "below")]
    [InlineData(-25, -25, "below")]
    public void The_pointer_goes_through_a_picture_where_it_is_clear(float x, float y, string met)
    {
        // Only the upper left one of its four pixels is painted.
        var pixels = new byte[16];
        // At four bytes a pixel, index 3 is the opacity of the first pixel. The other three stay
        // at 0, under the least opacity of 0.1, so the pointer falls through them to the panel
        // below.
        pixels[3] = 255;
        Canvas.NewChild<Panel>("below");
        Canvas.NewChild<Image>("picture", i => (i.Sprite, i.LeastOpacityToCatch) = (new Sprite(new Texture("dot", 2, 2, pixels)), 0.1f));
        Host.RunFrame();

        Assert.Equal(met, UiPicking.At(new Vector2(640 + x, 360 + y))?.Name);
    }

    [Fact]
    public void Particles_on_a_page_stay_in_its_plane_and_fly_while_the_game_is_paused()
    {
        TimeScale.Set(this, 0);
        var sparks = Canvas.NewChild<ParticleSystem>("sparks",
            p => (p.EmissionRate, p.Burst, p.Spread, p.StartSpeed, p.Lifetime) = (0, 20, 0, (100, 100), (1, 1)));

        Host.RunFrames(25);

        var bounds = sparks.WorldBounds;
        // After 25 frames, half a second, a speed of 100 has carried the sparks 50 units up from
        // 360. Thirty frames later they are 1.1 seconds old, past their lifetime of 1, and gone.
        Assert.Equal(410, bounds.Center.Y, 1.0);
        Assert.InRange(bounds.Max.Z - bounds.Min.Z, 0, 1);
        Host.RunFrames(30);
        Assert.Equal(0, sparks.ParticleCount);
    }
}
