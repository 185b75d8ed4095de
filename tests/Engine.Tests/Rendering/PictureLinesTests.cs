/*
 * Feeds made-up frame times to PictureLines and checks the number of lines it settles on.
 */
namespace Brackenride.Engine.Tests;

public sealed class PictureLinesTests
{
    [Theory]
    [InlineData(0.5f, 0.001f, 1080)]
    [InlineData(1, 0.025f, 720)]
    [InlineData(5, 0.025f, 540)]
    [InlineData(60, 0.13f, 432)]
    public void A_picture_has_as_many_lines_as_the_machine_can_draw_in_time(float millisecondsAtLeast, float millisecondsPerLine, int lines)
    {
        // Frame time is a fixed cost plus a cost per line. At 720 lines the second case takes 19
        // ms and stays, while the third would take 23 and goes down to 540. The last stops at 432
        // although it still needs 116 ms.
        var picture = new PictureLines();
        var changes = 0;
        for (var frame = 0; frame < 1000; frame++)
        {
            var before = picture.Count;
            // The screen shows no more than sixty frames a second.
            picture.Follow(MathF.Max(1 / 60f, (millisecondsAtLeast + millisecondsPerLine * picture.Count) / 1000));
            if (picture.Count != before) changes++;
        }

        Assert.Equal(lines, picture.Count);
        // Few changes in 1000 frames mean that it settles and does not swing between two sizes.
        Assert.InRange(changes, 0, 3);
    }

    [Fact]
    public void A_single_hitch_makes_no_picture_coarser()
    {
        var picture = new PictureLines();

        // Frames 0, 50, 100 and 150 take ten times as long as the rest.
        for (var frame = 0; frame < 200; frame++) picture.Follow(frame % 50 == 0 ? 0.3f : 0.03f);

        Assert.Equal(540, picture.Count);
    }
}
