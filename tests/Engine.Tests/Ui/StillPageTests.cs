/*
 * Builds a page of 50 rows with five buttons and five texts in each, changes a single text in
 * every frame and counts the bytes allocated meanwhile. Layout and drawing both run inside the
 * measured loop, so an allocation in either makes the test fail.
 */
namespace Brackenride.Engine.Tests;

public sealed class StillPageTests : UiTest
{
    [Fact]
    public void A_page_makes_no_garbage_while_only_its_clock_moves()
    {
        var page = Canvas.NewChild<FocusScope>("page").Rect().Fill();
        var column = page.NewChild<LinearLayout>("column", l => l.IsVertical = true).Rect().Fill();
        for (var i = 0; i < 50; i++)
        {
            var row = column.NewChild<LinearLayout>("row");
            for (var j = 0; j < 5; j++)
            {
                NewButton(row.Rect(), "button");
                row.Rect().NewChild<Text>("text", t => t.Value = "Some letters");
            }
        }
        var clock = column.GetChild(0).GetChild(1).GetComponent<Text>()!;
        Span<char> digits = stackalloc char[8];
        // The same loop runs once unmeasured, so that what is allocated only the first time isn't
        // counted.
        RunFrames(digits, 100);

        // Counts this thread only, so other threads can't disturb the result.
        var before = GC.GetAllocatedBytesForCurrentThread();
        RunFrames(digits, 100);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);

        void RunFrames(Span<char> digits, int count)
        {
            for (var i = 0; i < count; i++)
            {
                (i * 1234.56f).TryFormat(digits, out var length, "0.00", System.Globalization.CultureInfo.InvariantCulture);
                // Hands over characters from the stack, since a string would itself be garbage.
                clock.Set(digits[..length]);
                Host.RunFrame();
                UiDrawing.Draw();
            }
        }
    }
}
