namespace Brackenride.Engine.Tests;

public sealed class HostTests
{
    [Fact]
    public void A_game_hears_once_that_its_player_leaves_and_comes_back()
    {
        var heard = new List<bool>();
        using var host = new HeadlessHost();
        Host.ForegroundChanged += heard.Add;

        foreach (var isThere in (bool[])[true, false, false, true]) host.SetForeground(isThere);

        Assert.Equal([false, true], heard);
    }

    [Fact]
    public void The_next_game_of_a_process_knows_nothing_of_the_last_ones_picture()
    {
        using (new HeadlessHost()) (Display.IsFullScreen, Display.HasShadows) = (true, false);
        using var next = new HeadlessHost();

        Assert.Equal((false, true), (Display.IsFullScreen, Display.HasShadows));
    }
}
