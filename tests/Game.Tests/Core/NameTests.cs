/*
 * Checks three ways in which a player's name is cleaned: masking offensive words, showing a name
 * that came from elsewhere, and cutting one that is typed.
 */
namespace Brackenride.Tests;

public sealed class NameTests
{
    /// <summary>
    /// Each word found becomes a single star whatever its length, even with signs or spaces
    /// scattered through it. The innocent names hold similar letter sequences inside ordinary
    /// words.
    /// </summary>
    [Theory]
    [InlineData("ShitRider", "*Rider")]
    [InlineData("xXfUcKbitchXx", "xX**Xx")]
    [InlineData("sh!t happens", "* happens")]
    [InlineData("Cassandra Hancock", "Cassandra Hancock")]
    [InlineData("Unique Monique of Montenegro", "Unique Monique of Montenegro")]
    [InlineData("Basement Skyscraper Saltwater", "Basement Skyscraper Saltwater")]
    [InlineData("Yamashita Torpedo Heroine", "Yamashita Torpedo Heroine")]
    [InlineData("Nazim Schmidt of Scunthorpe", "Nazim Schmidt of Scunthorpe")]
    [InlineData("f-u c.k", "*")]
    [InlineData("Player1234", "Player1234")]
    public void Offensive_words_become_stars_and_innocent_names_stay(string name, string shown) =>
        Assert.Equal(shown, ProfanityFilter.GetProfanityFilteredName(name));

    /// <summary>
    /// Angle brackets become look-alikes, so a tag is shown and not obeyed. At most twelve
    /// characters remain, runs of blanks become one, direction marks go, and a letter keeps one
    /// combining mark. If nothing visible is left, the name is Player.
    /// </summary>
    [Theory]
    [InlineData("Odalys", "Odalys")]
    [InlineData("José Ñandú", "José Ñandú")]
    [InlineData("<size=900%>BIG", "\u2039size=900%\u203AB")]
    [InlineData("ThisNameHasNoEndAtAll", "ThisNameHasN")]
    [InlineData("  two\r\n\tlines  ", "two lines")]
    [InlineData("\u202Ekcab\u2066wards\u200F", "kcabwards")]
    [InlineData("Z\u0336\u0353\u0353\u0353algo", "Z\u0336algo")]
    [InlineData("\u200B \u0301", "Player")]
    [InlineData(null, "Player")]
    public void A_name_from_elsewhere_cannot_change_the_page(string? name, string shown) => Assert.Equal(shown, name.ShownName());

    /// <summary>
    /// The motorcycle takes two chars, so with 11 letters it makes 13. A cut at 12 would split it,
    /// so it goes as a whole. Cutting gives no warning; a forbidden symbol does.
    /// </summary>
    [Theory]
    [InlineData("Fine Name", "Fine Name", null)]
    [InlineData("b@d#name", "bdname", "Forbidden symbol '@'")]
    [InlineData("ABCDEFGHIJKLMNO", "ABCDEFGHIJKL", null)]
    [InlineData("ABCDEFGHIJK🏍", "ABCDEFGHIJK", null)]
    public void A_typed_name_is_cleaned_and_cut_between_symbols(string typed, string kept, string? warning)
    {
        using var host = new HeadlessHost();
        var page = UiObjects.NewCanvas("page").Rect;
        var label = page.NewChild("warning", active: false).SceneObject.AddComponent<Text>();
        var field = page.Field("name", "Your name");
        field.Changed.Add(_ => Helpers.RemoveForbiddenCharactersUsingRegex("[@#<>]", field, 12, label));

        field.Value = typed;

        Assert.Equal(kept, field.Value);
        Assert.Equal(warning, label.SceneObject.IsActive ? label.Value : null);
    }
}
