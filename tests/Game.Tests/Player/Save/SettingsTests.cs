/*
 * Checks that PlayerPrefsHelper fills in settings nobody has stored and returns what was stored.
 * xUnit makes a new instance of the class for each test, so every test works with its own
 * HeadlessHost, which Dispose ends.
 */
namespace Brackenride.Tests;

public sealed class SettingsTests : IDisposable
{
    readonly HeadlessHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_nameless_player_gets_a_name_and_keeps_it()
    {
        var name = PlayerPrefsHelper.PlayerName;
        Assert.Matches("^Player([0-9]{3,4})$", name);
        // The first read has to store the name it makes up, or this second read could give another
        // number.
        Assert.Equal(name, PlayerPrefsHelper.PlayerName);
        Assert.True(PlayerPrefsHelper.HasSetName);
    }

    [Fact]
    public void A_switch_is_on_only_when_one_is_stored_for_it()
    {
        Assert.True(PlayerPrefsHelper.UseShadows);
        Assert.False(PlayerPrefsHelper.IsUseShadowsSet);

        PlayerPrefsHelper.UseShadows = false;
        Assert.False(PlayerPrefsHelper.UseShadows);
        Assert.True(PlayerPrefsHelper.IsUseShadowsSet);

        // Written past the property, straight under its key: a stored 2 still reads as off, so not
        // every number above zero means on.
        Preferences.SetInt("highShadows", 2);
        Assert.False(PlayerPrefsHelper.UseShadows);
    }

    [Fact]
    public void The_list_of_replays_comes_back_from_the_settings()
    {
        Assert.Empty(PlayerPrefsHelper.ReplayBankFiles!);
        PlayerPrefsHelper.ReplayBankFiles = ["first", "zweiter"];
        Assert.Equal(["first", "zweiter"], PlayerPrefsHelper.ReplayBankFiles);
    }
}
