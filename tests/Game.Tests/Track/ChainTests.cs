/*
 * Checks how ChainCreator hangs up a chain, either as one rigid mesh or as nested links that
 * swing, and that it reports IsCreated even when nothing can be built.
 */
namespace Brackenride.Tests;

public sealed class ChainTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance of the class for each test, so no chain is left over from another
    /// one.
    /// </summary>
    readonly HeadlessHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_chain_hangs_down_from_its_object_link_by_link()
    {
        var chain = new SceneObject("chain").AddComponent<ChainCreator>(c => c.Transform.Position = new Vector3(3, 30, 5));
        // Nothing calls Create here; the first frame has to build the chain and switch the
        // component off.
        _host.RunFrame();

        var renderer = Assert.Single(chain.SceneObject.GetComponentsInChildren<MeshRenderer>());
        Assert.True(chain.IsCreated);
        Assert.False(chain.Enabled);
        Assert.InRange(renderer.WorldBounds.Size.Y, 20, 20.6f);
        Assert.InRange(renderer.WorldBounds.Max.Y, 29.9f, 30.1f);
        Assert.True(renderer.Mesh!.Volume() > 0, "The links are turned inside out.");
    }

    [Fact]
    public void Swinging_links_hang_in_each_other_and_pass_the_swing_on()
    {
        var chain = new SceneObject("chain").AddComponent<ChainCreator>(c => (c.AddAnimations, c.ChainParams.Length) = (true, 2));
        chain.Create();
        _host.RunFrames(10);

        var links = chain.SceneObject.GetComponentsInChildren<MeshRenderer>();
        Assert.Equal(5, links.Count);
        // Each link is the child of the one above it, so a turn of one link carries along those
        // below.
        for (var i = 1; i < links.Count; i++) Assert.Same(links[i - 1].Transform, links[i].Transform.Parent);
        Assert.NotEqual(0, links[^1].Transform.LocalEulerAngles.Z);
        Assert.All(links, static link => Assert.False(link.IsStatic, "A level that waits for it to rest never opens."));
    }

    [Fact]
    public void A_chain_that_cannot_be_built_does_not_hold_the_level_up()
    {
        var chain = new SceneObject("chain").AddComponent<ChainCreator>();
        chain.Initialize(new ChainCreator.ChainParameters { ChainLength = 0.01f });
        // No frame has run, so Initialize itself must set the flag.
        Assert.True(chain.IsCreated);
    }
}
