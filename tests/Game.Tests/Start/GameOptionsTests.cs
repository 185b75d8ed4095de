/*
 * Checks how the command line becomes options. Parse returns either options and no error, or null
 * and one line that tells what is wrong.
 */
namespace Brackenride.Tests;

public class GameOptionsTests
{
    [Theory]
    [InlineData("", null, null)]
    [InlineData("--level 3", 3, null)]
    [InlineData("--quality low --level 0", 0, PictureQuality.Low)]
    [InlineData("--quality HIGH", null, PictureQuality.High)]
    [InlineData("brackenride://friend/12 --level 3", 3, null)]
    [InlineData("--sample-ads --level 3", 3, null, true)]
    public void Options_are_read_in_any_order(string line, int? level, PictureQuality? quality, bool hasSampleAds = false)
    {
        // Splitting an empty line would otherwise give one empty word instead of no arguments.
        var options = GameOptions.Parse(line.Split(' ', StringSplitOptions.RemoveEmptyEntries), out var error);

        Assert.Null(error);
        Assert.Equal(new GameOptions(level, quality) { HasSampleAds = hasSampleAds }, options);
    }

    [Theory]
    [InlineData("--level")]
    [InlineData("--level x")]
    [InlineData("--level -1")]
    [InlineData("--quality ultra")]
    [InlineData("--quality 1")]
    [InlineData("--server ftp://x")]
    [InlineData("--page")]
    [InlineData("--fast")]
    public void A_wrong_option_gives_one_clear_line(string line)
    {
        Assert.Null(GameOptions.Parse(line.Split(' '), out var error));
        // The line must name both the option and its value, so that the player sees which word to
        // change.
        Assert.All(line.Split(' '), word => Assert.Contains(word, error));
        Assert.DoesNotContain('\n', error!);
    }
}
