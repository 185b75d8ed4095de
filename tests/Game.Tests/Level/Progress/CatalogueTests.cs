/*
 * Checks the list of levels: that the shipped catalogue is consistent and matches the levels that
 * are built, and that LevelDataManager sorts, links and looks up entries correctly. The first
 * tests use the real data, the later ones a few lines of JSON through List or a catalogue name set
 * in the remote config. The manager is reached through a static Instance, so each test fills it
 * anew after PlayerData.Create.
 */
namespace Brackenride.Tests;

public sealed class CatalogueTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance of the class for each test, so each has its own host, which
    /// Dispose ends.
    /// </summary>
    readonly HeadlessHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void The_catalogue_counts_its_levels_and_leads_from_easy_to_hard_through_all_countries()
    {
        PlayerData.Create();
        LevelDataManager.Instance.List(LevelDataBaker.GetLevelDataFromJson());
        var levels = LevelDataManager.Instance.Levels;
        var normal = Array.FindAll(levels, static l => !l.IsBonusLevel);
        var places = normal.Select(static l => l.OrderNumber);

        Assert.Distinct(levels.Select(static l => l.ID));
        Assert.Equal(85, levels[0].ID);
        Assert.Equal(Enumerable.Range(0, normal.Length), places);
        // False sorts before true, so first rounds come before second ones. The sort is stable,
        // and levels of equal difficulty keep their order.
        Assert.Equal(places, normal.OrderBy(static l => LevelDataManager.IsSecondRoundLevel(l.ID))
            .ThenBy(static l => l.Difficulty).Select(static l => l.OrderNumber));
        // Each theme but one must occur.
        Assert.Equal(Enum.GetValues<Theme>().Length - 1, levels.Select(static l => l.Theme).Distinct().Count());
        Assert.All(levels, static l => Assert.True(l.TargetTimeFor3Stars > 0 && l.TargetTimeFor2Stars > l.TargetTimeFor3Stars, l.LevelName));
        // Holds both ways: second rounds have missions, and other levels have none.
        Assert.All(levels, static l => Assert.Equal(LevelDataManager.IsSecondRoundLevel(l.ID), l.Missions is not null));
    }

    [Fact]
    public void Players_meet_only_levels_that_have_been_built_and_their_second_rounds()
    {
        var built = Levels.All.Select(static l => l.Number).ToHashSet();
        PlayerData.Create();

        var catalogue = LevelDataManager.Instance;

        // What remains is the numbers found on one side alone. A level and its second round share
        // a remainder, which counts once in a set.
        built.SymmetricExceptWith(catalogue.Levels.Select(static l => l.ID % LevelDataManager.SecondRoundLevelIndexOffset));
        Assert.True(built.Count == 0, $"Levels.cs and Levels_Zelph.json don't agree on {string.Join(", ", built)}.");
        Assert.Equal(Enumerable.Range(0, catalogue.NormalLevels.Count), catalogue.NormalLevels.Select(static l => l.OrderNumber));
    }

    [Fact]
    public void A_bonus_level_stands_beside_the_normal_level_before_it()
    {
        // Property names vary in case, and a theme comes once by name and once by number; both
        // forms have to be read.
        var catalogue = List("""
            [{ "id": 5, "LevelCode": "1", "AnalyticsLevelCode": "x" }, { "ID": 9, "isBonusLevel": true, "Theme": "Swamp" },
             { "ID": 7, "Theme": 3, "Missions": { "WheelieDistance": 50 } }]
            """);

        Assert.Equal([5, 7], catalogue.NormalLevels.Select(static l => l.ID));
        // Runs parallel to the normal levels: 9 stands beside 5, and 7 has a null.
        Assert.Equal([9, null], catalogue.BonusLevels.Select(static l => l?.ID));
        Assert.Equal((9, 9, -1), (catalogue.GetIndexOfBonusLevel(5), catalogue.GetIndexOfBonusLevel(9), catalogue.GetIndexOfBonusLevel(7)));
        // An order number past the end or below zero gives -1.
        Assert.Equal((7, -1, -1), (catalogue.GetIndexFromOrderNumber(1), catalogue.GetIndexFromOrderNumber(2), catalogue.GetIndexFromOrderNumber(-1)));
        Assert.Equal((Theme.Swamp, Theme.Junkyard), (catalogue.GetTheme(9), catalogue.GetTheme(7)));
        Assert.Equal("1", catalogue.GetAnalyticsLevelCode(5));
        Assert.True(catalogue.IsFirstBonusLevel(9));
        Assert.Matches("^Normal levels:\n(.+\n)+Junkyard: 1\n(.+\n)+OldTown: 0\n\nBonus levels:\n(.+\n)+Swamp: 1\n(.+\n)+OldTown: 0$",
            catalogue.EDITOR_GetLevelThemeInfo());
        // Missions that the document doesn't mention come out as 1.
        Assert.Equal((1, 1, 50), (catalogue.GetMissions(7)!.FrontFlips, catalogue.GetMissions(7)!.BackFlips, catalogue.GetMissions(7)!.WheelieDistance));
    }

    [Fact]
    public void What_is_wrong_in_a_catalogue_is_logged_and_left_out()
    {
        using var log = new LogRecorder();

        // The bonus level has no normal level before it, and the second 2 is a duplicate: two
        // errors, and both entries are dropped.
        var catalogue = List("""[{ "ID": 1, "IsBonusLevel": true }, { "ID": 2 }, { "ID": 2 }, { "ID": 3 }]""");

        Assert.Equal([2, 3], catalogue.Levels.Select(static l => l.ID));
        Assert.Equal(2, log.Errors.Count);
    }

    /// <summary>
    /// A name that is refused still yields a full catalogue, while a proper name without a file
    /// yields an empty one. Both leave a complaint in the log.
    /// </summary>
    [Theory]
    [InlineData("Levels_Zelph", 21, null)]
    [InlineData("../Input/InputActions", 21, "can't be the name")]
    [InlineData("Levels_From_Tomorrow", 0, "Levels not found")]
    public void Which_catalogue_holds_can_be_said_from_afar(string name, int atLeast, string? complaint)
    {
        using var log = new LogRecorder();
        RemoteConfigControl.customConfig.levelJSonName = name;
        // For 0 the range shrinks to exactly 0. The setting is static and would reach other tests
        // if the finally didn't put it back.
        try { Assert.InRange(LevelDataBaker.GetLevelDataFromJson().Length, atLeast, atLeast * 2); }
        finally { RemoteConfigControl.customConfig.levelJSonName = "Levels_Zelph"; }

        if (complaint is null) Assert.Empty(log.Lines);
        else Assert.True(log.Has(complaint));
    }

    static LevelDataManager List(string document)
    {
        PlayerData.Create();
        LevelDataManager.Instance.List(JsonHelpers.DeserializeObject<LevelData[]>(document)!);
        return LevelDataManager.Instance;
    }
}
