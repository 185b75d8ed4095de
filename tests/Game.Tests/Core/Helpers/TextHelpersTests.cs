/*
 * Checks how numbers, versions, prices and time spans turn into text, and how compressed text and
 * JSON are read back, with defaults where nothing can be read. The helpers are static and touch no
 * scene, so no host is needed.
 */
namespace Brackenride.Tests;

public sealed class TextHelpersTests
{
    /// <summary>
    /// Decimals below zero count as none: 12.6 becomes 13 with 0 and with -1.
    /// </summary>
    [Theory]
    [InlineData(12.345f, 2, "12.35")]
    [InlineData(75.5f, 2, "75.50")]
    [InlineData(0.04f, 1, "0.0")]
    [InlineData(12.6f, 0, "13")]
    [InlineData(12.6f, -1, "13")]
    public void Race_times_are_seconds_with_a_point(float seconds, int decimals, string text) =>
        Assert.Equal(text, Helpers.FormatRaceTime(seconds, decimals));

    /// <summary>
    /// 11 and 112 end in th although their last digits alone would give st and nd, while 121 gets
    /// st again. For 0 and -3 the two helpers differ: a placement stays bare, an ordinal gets th.
    /// </summary>
    [Theory]
    [InlineData(1, "1st", "1st")]
    [InlineData(2, "2nd", "2nd")]
    [InlineData(3, "3rd", "3rd")]
    [InlineData(11, "11th", "11th")]
    [InlineData(112, "112th", "112th")]
    [InlineData(121, "121st", "121st")]
    [InlineData(0, "0", "0th")]
    [InlineData(-3, "-3", "-3th")]
    public void Placements_and_ordinals_end_as_they_are_spoken(int number, string placement, string ordinal)
    {
        Assert.Equal(placement, Helpers.FormatPlacement(number));
        Assert.Equal(ordinal, Helpers.AddOrdinalIndicator(number));
    }

    /// <summary>
    /// The answer is 1 or 2 for whichever is newer and 0 if they are equal. 1_10 beats 1_2 since 10
    /// and 2 are compared as numbers, and missing parts count as 0.
    /// </summary>
    [Theory]
    [InlineData("1_2", "1_10", 2)]
    [InlineData("2", "1_9", 1)]
    [InlineData("1_0_0", "1", 0)]
    public void Versions_compare_number_by_number(string first, string second, int newer) =>
        Assert.Equal(newer, Helpers.CompareVersions(first, second));

    [Fact]
    public void Prices_carry_the_icon_of_their_currency()
    {
        Assert.Equal("<sprite name=Coin> 250", Helpers.GetPriceString(Currency.Coins, 250));
        Assert.Equal("+5 <sprite name=Gem>", Helpers.GetGainString(Currency.Gems, 5));
        Assert.Throws<NotImplementedException>(() => Helpers.GetPriceString(Currency.None, 1));
    }

    // Days, hours, minutes, seconds.
    [Theory]
    [InlineData(2, 3, 4, 5, 2, "2d 3h")]
    [InlineData(2, 3, 4, 5, 3, "2d 3h 4m")]
    [InlineData(2, 3, 4, 5, 4, "2d 3h 4m 5s")]
    [InlineData(0, 3, 4, 5, 2, "3h 4m")]
    [InlineData(0, 3, 4, 5, 3, "3h 4m 5s")]
    [InlineData(0, 0, 4, 5, 2, "4m 5s")]
    [InlineData(0, 0, 0, 5, 2, "0m 5s")]
    [InlineData(1, 0, 0, 0, 2, "1d 0h")]
    [InlineData(0, 0, 0, 0, 2, "0m 0s")]
    [InlineData(0, 0, -1, 0, 2, "0m 0s")]
    public void A_remaining_time_shows_its_largest_parts(int d, int h, int m, int s, int parts, string text) =>
        Assert.Equal(text, new TimeSpan(d, h, m, s).GetTimeRemaingString(parts));

    /// <summary>
    /// Nine seconds alone read 9s here, while the version that takes a number of parts still puts
    /// 0m in front.
    /// </summary>
    [Theory]
    [InlineData(3, 5, 0, 0, "1d 5h")]
    [InlineData(0, 2, 7, 0, "2h 7m")]
    [InlineData(0, 0, 7, 9, "7m 9s")]
    [InlineData(0, 0, 0, 9, "9s")]
    public void The_short_remaining_time_has_two_parts_at_most(int d, int h, int m, int s, string text) =>
        Assert.Equal(text, new TimeSpan(d, h, m, s).GetTimeRemaingString());

    [Theory]
    [InlineData("")]
    [InlineData("Plain")]
    [InlineData("Überschlag über die Böschung 🏍")]
    public void Compressed_text_comes_back_unchanged(string text)
    {
        var longText = string.Concat(Enumerable.Repeat(text, 5000));

        var packed = StringCompression.Compress(longText);

        Assert.Matches("^[A-Za-z0-9+/]+=*$", packed);
        Assert.Equal(longText, StringCompression.Decompress(packed));
    }

    [Fact]
    public void No_text_at_all_is_read_as_the_given_default()
    {
        Assert.Equal(5, StringCompression.Decompress("", 5));
        // The type of the default decides what is read: the packed text "7" comes back as the
        // number 7.
        Assert.Equal(7, StringCompression.Decompress(StringCompression.Compress("7"), 5));
    }

    [Fact]
    public void A_value_that_is_no_json_is_logged_and_read_as_its_default()
    {
        using var log = new LogRecorder();

        Assert.Equal(0, JsonHelpers.DeserializeObject<int>("abc"));

        // The unreadable text is logged first, just as it is, and then the error; the caller gets
        // 0 and no exception.
        Assert.Equal("abc", log.Lines[0].Text);
        Assert.StartsWith("Error getting json: ", log.Lines[1].Text);
    }
}
