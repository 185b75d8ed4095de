/*
 * Checks three ways to have a single instance of a component: registered when it is added, made on
 * first access, or copied from a registered template. Small private classes derive from the three
 * bases, so no singleton of the game itself is involved. xUnit builds a new test object for each
 * case, so each gets its own host, which Dispose ends.
 */
namespace Brackenride.Tests;

public sealed class SingletonTests : IDisposable
{
    readonly HeadlessHost _host = new();

    public void Dispose() => _host.Dispose();

    sealed class Director : Singleton<Director>;

    sealed class Clerk : SingletonMono<Clerk>
    {
        public int Inits;
        protected override void Init() => Inits++;
    }

    sealed class Jukebox : ResourceSingleton<Jukebox>;

    [Fact]
    public void The_first_singleton_stays_registered_when_a_duplicate_leaves()
    {
        var first = new SceneObject("first").AddComponent<Director>();
        var second = new SceneObject("second").AddComponent<Director>();
        _host.RunFrame();

        // The frame before this lets the duplicate be removed. Its leaving must not clear the
        // registration, which only the end of the first one may do.
        Assert.False(second.Exists());
        Assert.Same(first, Director.Instance);

        first.SceneObject.DestroyNow();
        Assert.Null(Director.Instance);
    }

    [Fact]
    public void A_lazy_singleton_is_made_once_and_again_after_its_end()
    {
        var clerk = Clerk.instance;
        Assert.Equal(nameof(Clerk), clerk.SceneObject.Name);
        Assert.Equal(1, clerk.Inits);
        Assert.Same(clerk, Clerk.instance);

        clerk.SceneObject.DestroyNow();
        Assert.True(Clerk.IsNull);
        Assert.NotSame(clerk, Clerk.instance);
    }

    [Fact]
    public void What_is_copied_from_a_template_of_its_name_outlives_scenes()
    {
        Assert.Throws<InvalidOperationException>(static () => Jukebox.instance);
        // The lookup goes by the registered key, which has to be the class name; the template's
        // own name, Music, plays no part. Until this line runs, access throws.
        Resources.Register(nameof(Jukebox), static () => new Template("Music", static music => music.AddComponent<Jukebox>()));
        Assert.Same(DDOL.Instance.Transform, Jukebox.instance.Transform.Parent);
        Assert.Same(Jukebox.instance, Jukebox.instance);
    }
}
