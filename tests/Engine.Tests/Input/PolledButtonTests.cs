namespace Brackenride.Engine.Tests;

public sealed class PolledButtonTests
{
    /// <summary>d: down at the end of a frame, p: pressed within it, x: both.</summary>
    [Theory]
    [InlineData(".p..", ".d..")]
    [InlineData(".xd.", ".dd.")]
    [InlineData(".xdxd.", ".dd.d.")]
    [InlineData(".xp..", ".d.d.")]
    [InlineData(".xdp..", ".dd.d.")]
    public void A_press_shorter_than_a_frame_is_seen_in_one(string frames, string seen)
    {
        var button = new PolledButton();
        var result = "";
        foreach (var frame in frames)
        {
            button.Update(frame is 'd' or 'x', frame is 'p' or 'x');
            result += button.IsDown ? 'd' : '.';
        }

        Assert.Equal(seen, result);
    }
}
