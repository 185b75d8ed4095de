/*
 * Checks small helpers that turn times, numbers, names, JSON and vectors into text and back.
 * Nearly all of them are plain calls with a table of inputs and results. Only the last test needs
 * a headless host, because it stores its vectors in the preferences.
 */
using System.Globalization;

namespace Brackenride.Tests;

public sealed class ServiceHelpersTests
{
    /// <summary>
    /// 3725 is 3600 + 2 · 60 + 5, hence 01:02:05. Hours and minutes are left out while they are
    /// zero, and the clock for 90061 puts the day in front: 86400 + 3600 + 60 + 1.
    /// </summary>
    [Theory]
    [InlineData(59, "59", "59s")]
    [InlineData(125, "02:05", "02m 05s")]
    [InlineData(3725, "01:02:05", "01h 02m 05s")]
    [InlineData(90061, "1d 01:01:01", "> 2 days")]
    public void Waits_are_written_as_a_clock_or_with_letters(int seconds, string clock, string letters) =>
        Assert.Equal((clock, letters), (Master.ConvertSecond(seconds), Master.ConvertSecondWithPara(seconds)));

    /// <summary>
    /// 1441 is one day and one minute, so the zero hours between them are left out. Only when
    /// nothing at all is left does a zero appear, as "0m".
    /// </summary>
    [Theory]
    [InlineData(0, "0m")]
    [InlineData(61, "1h 1m")]
    [InlineData(120, "2h")]
    [InlineData(1441, "1d 1m")]
    [InlineData(1500, "1d 1h")]
    public void Minutes_are_written_without_what_is_zero(int minutes, string text) => Assert.Equal(text, Master.ConvertMinute(minutes));

    [Theory]
    [InlineData("2 Level Up!", "_level_up")]
    [InlineData("12ab", "2ab")]
    [InlineData("Ünïcode Name", "ncode_name")]
    [InlineData(null, "")]
    public void Any_text_becomes_an_identifier(string? text, string identifier) => Assert.Equal(identifier, Master.ConvertString(text));

    [Fact]
    public void Types_and_operations_are_found_by_their_whole_names()
    {
        Assert.Equal((true, false, false), (Master.ClassExist("Brackenride.CommonConfig"), Master.ClassExist("CommonConfig"), Master.ClassExist("")));
        // A lookup by bare name throws AmbiguousMatchException where a method has overloads, and a
        // list has three of CopyTo. The name must also match in case.
        var names = new List<string>();
        // There are several of the first.
        Assert.Equal((true, false), (Master.FunctionExistAsPublicInTarget(names, "CopyTo"), Master.FunctionExistAsPublicInTarget(names, "copyTo")));
        // The list also implements ICollection.CopyTo explicitly, but that private method bears
        // the interface's full name and so isn't found.
        Assert.Equal((true, false), (Master.FunctionExistAsPrivateInTarget(this, nameof(Hidden)), Master.FunctionExistAsPrivateInTarget(names, "CopyTo")));
    }

    /// <summary>
    /// Looked up by reflection only; it must stay private for the test above to hold.
    /// </summary>
    void Hidden() { }

    /// <summary>
    /// One decimal is kept, so 999,999 / 1000 = 999.999 is rounded to 1000.0 with the suffix still
    /// k, and reads back as 1,000,000.
    /// </summary>
    [Theory]
    [InlineData(999, "999", 999)]
    [InlineData(1500, "1.5k", 1500)]
    [InlineData(2_500_000, "2.5M", 2_500_000)]
    [InlineData(999_999, "1000.0k", 1_000_000)]
    public void Large_numbers_are_cut_short_and_read_back(double number, string text, double readBack)
    {
        Assert.Equal(text, CommonHelper.AbbreviateNumber(number, 1000));
        Assert.Equal(readBack, CommonHelper.ExpandAbbreviatedNumber(text));
    }

    /// <summary>
    /// The number and its suffix are checked apart: x is refused as a suffix, while k passes and
    /// 1.2.3 is refused as a number.
    /// </summary>
    [Theory]
    [InlineData("", "Input cannot be null or empty.")]
    [InlineData("12x", "Invalid suffix: x")]
    [InlineData("1.2.3k", "Invalid number format: 1.2.3")]
    public void What_is_no_number_is_refused(string text, string complaint) =>
        Assert.Equal(complaint, Assert.ThrowsAny<Exception>(() => CommonHelper.ExpandAbbreviatedNumber(text)).Message);

    [Fact]
    public void Json_is_broken_into_lines_and_texts_in_it_stay_whole()
    {
        // The text in the list holds an escaped backslash and then an escaped quote, so it goes on
        // after that quote. The brackets, comma and colon behind it must not be taken for
        // structure.
        const string compact = """{"a":1,"b":[2,"x\\\"],{:"]}""";

        var lines = JsonTool.FormatJson(compact).Split(Environment.NewLine);

        Assert.Equal(["{", "    \"a\": 1,", "    \"b\": [", "        2,", """        "x\\\"],{:" """.TrimEnd(), "    ]", "}"], lines);
        Assert.Throws<ArgumentException>(() => JsonTool.FormatJson("}"));
    }

    [Fact]
    public void Places_and_colours_are_kept_in_every_country()
    {
        using var host = new HeadlessHost();
        var culture = CultureInfo.CurrentCulture;
        // With a comma as decimal separator 1.5 would be written "1,5" and run into the comma
        // between the coordinates.
        CultureInfo.CurrentCulture = new CultureInfo("") { NumberFormat = { NumberDecimalSeparator = "," } };
        try
        {
            PlayerPrefHelper.SetVector2("place", new Vector2(1.5f, -2));
            Assert.Equal("1.5,-2", Preferences.GetString("place"));
            Assert.Equal(new Vector2(1.5f, -2), PlayerPrefHelper.GetVector2("place"));
            // Two numbers are stored under this key, which make no Vector3, so the default comes
            // back.
            Assert.Equal(Vector3.One, PlayerPrefHelper.GetVector3("place", Vector3.One));
        }
        finally { CultureInfo.CurrentCulture = culture; }
    }
}
