/*
 * Checks text widths and the cropping of a text mask, without any host or window.
 */
namespace Brackenride.Engine.Tests;

public sealed class TextTests
{
    [Fact]
    public void Text_measures_the_same_whatever_its_size_and_without_a_window()
    {
        var small = Fonts.Measure("Brackenride", FontWeight.Bold, 10);

        Assert.Equal(small * 3, Fonts.Measure("Brackenride", FontWeight.Bold, 30), 3);
        Assert.InRange(small, 55, 75);
        // Eleven letters have ten gaps, so spacing is not added after the last one.
        Assert.Equal(small + 10 * 2, Fonts.Measure("Brackenride", FontWeight.Bold, 10, spacing: 2), 3);
    }

    [Fact]
    public void Lettering_is_cropped_to_its_ink()
    {
        var mask = new TextMask("III", size: 60);

        Assert.InRange(mask.Aspect, 0.6f, 1.4f);
        // Ink this close to both sides shows there is no margin; outside the mask the answer is 0.
        Assert.True(mask.At(0.03f, 0.5f) > 0.5f);
        Assert.True(mask.At(0.97f, 0.5f) > 0.5f);
        Assert.Equal(0, mask.At(1.2f, 0.5f));
    }
}
