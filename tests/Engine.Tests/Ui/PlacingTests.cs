/*
 * Checks where elements end up when they are moved, nested, destroyed or laid out in rows and
 * columns. Most expected numbers are corners on a screen of 1280 by 720 with the origin at the
 * lower left, and they follow from the anchors, margins and sizes given in the test. Some tests
 * ask before a frame has run or call UiLayout.Now, others let the host's frame do the layout.
 */
namespace Brackenride.Engine.Tests;

public sealed class PlacingTests : UiTest
{
    [Fact]
    public void What_somebody_moves_stays_where_it_was_put()
    {
        var sheet = Canvas.NewChild("sheet").Pin(new Vector2(1, 0), new Vector2(300, 200), new Vector2(-20, 10));

        // The anchored place moves along: -20 - 50 = -70 and 10 + 5 = 15.
        sheet.LocalPosition += new Vector3(-50, 5, 0);
        Assert.Equal(new Vector2(-70, 15), sheet.AnchoredPosition);
        // Pin also puts the pivot at the lower right corner, so the sheet of 300 by 200 reaches
        // from 300 to 600 and from 100 to 300.
        sheet.Position = new Vector3(600, 100, 0);
        Host.RunFrame();
        Assert.Equal((new Vector2(300, 100), new Vector2(600, 300)), Corners(sheet));

        // It still hangs on its corner: in a wider window it keeps its distance from it.
        Screen.Size = new Vector2(1480, 720);
        Host.RunFrame();
        // It was 1280 - 600 = 680 away from the right edge, and 1480 - 680 = 800.
        Assert.Equal(800, sheet.Position.X, 0.01);
    }

    [Fact]
    public void Size_and_place_are_right_before_any_frame_has_run()
    {
        var list = Canvas.NewChild("list").Fill(100, 0, 0, 0);
        // Margins are left, bottom, right and top: 100 + 10 = 110, 20, 1280 - 30 = 1250 and 720 -
        // 40 = 680.
        var row = list.NewChild("row").Fill(10, 20, 30, 40);

        Assert.Equal((new Vector2(110, 20), new Vector2(1250, 680)), Corners(row));
        row.SetParent(Canvas, keepWorldPose: false);
        // The margins now count from the whole canvas: 1280 - 40 = 1240 and 720 - 60 = 660.
        Assert.Equal(new Vector2(1240, 660), row.Size);
    }

    [Fact]
    public void What_was_destroyed_leaves_no_gap_in_the_same_frame()
    {
        var row = Canvas.NewChild("row").Pin(Vector2.Zero, new Vector2(400, 50));
        row.SceneObject.AddComponent<LinearLayout>();
        var drawn = new List<string>();
        var old = NewCard("old");
        Host.RunFrame();

        old.SceneObject.Destroy();
        var card = NewCard("new");
        UiLayout.Now(row);
        // If the destroyed card still took its place, the new one would start at 100.
        Assert.Equal(0, Corners(card).Min.X);

        card.SceneObject.Destroy();
        UiDrawing.Draw();
        // The host's frame draws nothing by itself, so a name in the list could only come from a
        // destroyed card.
        Assert.Empty(drawn);

        RectTransform NewCard(string name)
        {
            var card = row.NewChild<LayoutElement>(name, e => (e.Width, e.Height) = (100, 50));
            card.SceneObject.AddComponent<DrawingNote>(d => d.OnDraw = () => drawn.Add(name));
            return card.Rect();
        }
    }

    [Fact]
    public void What_fits_itself_pushes_the_neighbours_of_the_row_in_which_it_stands()
    {
        var row = Canvas.NewChild<LinearLayout>("row", static l => (l.Spacing, l.StretchAcross) = (10, false)).Rect().Pin(Vector2.Zero, new Vector2(400, 50));
        var inner = row.NewChild<LinearLayout>("inner").Rect();
        // At a ratio of 2 and a height of 50 it becomes 100 wide. That has to pass through "inner"
        // to the outer row, where "next" starts at 100 + 10 = 110.
        inner.NewChild<AspectRatioFitter>("wide", static f => f.AspectRatio = 2).Rect().SizeDelta = new Vector2(50);
        var next = row.NewChild("next");

        Host.RunFrame();

        Assert.Equal(110, Corners(next).Min.X);
    }

    [Fact]
    public void A_change_anywhere_reaches_all_whose_size_depends_on_it()
    {
        var column = Canvas.NewChild<LinearLayout>("column", l => l.IsVertical = true);
        column.SceneObject.AddComponent<SizeFitter>(f => f.FitsHeight = true);
        column.Rect().Pin(new Vector2(0, 1), new Vector2(200, 0));
        var row = column.Rect().NewChild<LinearLayout>("row");
        var text = row.Rect().NewChild<Text>("text", t => t.Value = "one line");
        var below = column.Rect().NewChild<LayoutElement>("below", e => e.Height = 30);
        Host.RunFrame();
        // The width of 1000 leaves room for the text on one line, so this is the height of a
        // single line.
        var line = text.PreferredHeight(1000);
        Assert.Equal(line + 30, column.Rect().Size.Y, 0.01);
        // The pivot of "below" is its middle, half of its 30 under the end of the first row.
        Assert.Equal(-line - 15, below.Rect().AnchoredPosition.Y, 0.01);

        text.Value = "one line\nand another";
        Host.RunFrame();
        // The change travels from the text through its row to the column, whose fitter takes up
        // the new height.
        Assert.Equal(2 * line + 30, column.Rect().Size.Y, 0.01);

        // Also what was changed while nobody saw it.
        column.SceneObject.SetActive(false);
        text.Value = "one line";
        Host.RunFrame();
        column.SceneObject.SetActive(true);
        Host.RunFrame();
        Assert.Equal(line + 30, column.Rect().Size.Y, 0.01);
    }
}
