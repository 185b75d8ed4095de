/*
 * Checks what the host tells a game about its surroundings: whether the player is there, and which
 * display settings it starts with. Host and Display hold static state, so the tests dispose of
 * their HeadlessHost before another one begins.
 */
namespace Brackenride.Engine.Tests;

public sealed class HostTests
{
    [Fact]
    public void A_game_hears_once_that_its_player_leaves_and_comes_back()
    {
        var heard = new List<bool>();
        using var host = new HeadlessHost();
        Host.ForegroundChanged += heard.Add;

        // A new host counts as in the foreground, so the first true changes nothing, nor does the
        // second false.
        foreach (var isThere in (bool[])[true, false, false, true]) host.SetForeground(isThere);

        Assert.Equal([false, true], heard);
    }

    [Fact]
    public void Whoever_sees_something_else_over_the_whole_game_has_left_it_too()
    {
        using var host = new HeadlessHost { IsCovered = true };
        host.SetForeground(true);
        Assert.False(host.IsInForeground);

        host.SetForeground(false);
        host.IsCovered = false;
        // Uncovering the game isn't enough; the foreground has to be reported again.
        Assert.False(host.IsInForeground);
        host.SetForeground(true);
        Assert.True(host.IsInForeground);
    }

    [Fact]
    public void The_next_game_of_a_process_knows_nothing_of_the_last_ones_picture()
    {
        using (new HeadlessHost()) (Display.IsFullScreen, Display.HasShadows) = (true, false);
        using var next = new HeadlessHost();

        Assert.Equal((false, true), (Display.IsFullScreen, Display.HasShadows));
    }
}
