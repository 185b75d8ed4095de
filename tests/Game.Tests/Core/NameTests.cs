namespace Brackenride.Tests;

public sealed class NameTests
{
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

    [Theory]
    [InlineData("Fine Name", 12, "Fine Name", "")]
    [InlineData("b@d#name", 12, "bdname", "@")]
    [InlineData("ABCDEFGHIJKLMNO", 12, "ABCDEFGHIJKL", "")]
    [InlineData("ABCDEFGHIJK🏍", 12, "ABCDEFGHIJK", "")]
    public void A_name_is_cleaned_and_cut_between_symbols(string name, int limit, string kept, string taken)
    {
        Assert.Equal(kept, Helpers.RemoveForbiddenCharactersUsingRegex("[@#<>]", name, limit, out var forbidden));
        Assert.Equal(taken, forbidden);
    }
}
