/*
 * Checks the components that dress a level for the season, one by switching objects on and off and
 * one by swapping materials. Both hold a list of entries that goes by the season's position: first
 * none, then Christmas, then Easter. Each test lets the component live through a frame and then
 * names the season itself, so the result doesn't hang on today's date.
 */
using Season = Brackenride.GlobalSettings.SeasonalEvent;

namespace Brackenride.Tests;

public sealed class SeasonalThingsTests
{
    [Theory]
    [InlineData(Season.None, "always, usually")]
    [InlineData(Season.Christmas, "always, fir")]
    [InlineData(Season.Easter, "egg")]
    [InlineData(Season.LNY, "usually")] // has no entry of its own
    public void Each_season_shows_its_own_things(Season season, string shown)
    {
        using var host = new HeadlessHost();
        var things = new[] { "always", "usually", "fir", "egg" }.ToDictionary(static name => name, static name => new SceneObject(name));
        // The same object may stand in several entries, and an entry may contain null, which must
        // be passed over.
        var seasons = new SceneObject("Seasons").AddComponent<ActivateDuringEvent>(s => s.SeasonalEvents =
        [
            new() { ActiveThese = [things["always"], things["usually"], null] },
            new() { ActiveThese = [things["always"], things["fir"]] },
            new() { ActiveThese = [things["egg"]] },
        ]);
        host.RunFrame();
        seasons.SetBySeason(season);
        // The names come out in the order in which the dictionary was filled, and the expected
        // texts rely on it.
        Assert.Equal(shown, string.Join(", ", things.Values.Where(static t => t.IsActive).Select(static t => t.Name)));
    }

    [Theory]
    [InlineData(Season.Christmas, "red")]
    [InlineData(Season.Easter, "plain")] // has nothing to put on
    [InlineData(Season.ValentinesDay, "plain")]
    public void Flags_change_their_cloth_with_the_season(Season season, string cloth)
    {
        using var host = new HeadlessHost();
        var flag = new SceneObject("Flag").AddComponent<MeshRenderer>();
        // The Easter entry names a renderer but no materials, and Valentine's Day has no entry at
        // all. In both cases the flag ends up in the plain cloth of the first entry.
        var seasons = new SceneObject("Seasons").AddComponent<SetMaterialDuringEvent>(s => s.SeasonalEvents =
            [new() { Renderers = [flag], Materials = [new Material("plain")] },
                new() { Renderers = [flag], Materials = [new Material("red")] }, new() { Renderers = [flag] }]);
        host.RunFrame();
        seasons.SetBySeason(season);
        Assert.Equal(cloth, flag.Material!.Name);
    }
}
