/*
 * Checks the order in which LoadSceneManager tells of a scene change, with and without a picture
 * in front. The constructor registers two empty scenes and writes the manager's events into
 * _story, where the onDone callbacks write too. Each test starts a load or asks for a picture,
 * runs frames and compares.
 */
namespace Brackenride.Tests;

public sealed class LoadSceneManagerTests : IDisposable
{
    readonly HeadlessHost _host = new();
    readonly List<string> _story = [];

    public LoadSceneManagerTests()
    {
        Scenes.Register("menu", static () => { });
        Scenes.Register("garage", static () => { });
        LoadSceneManager.BeforeExitScene += () => _story.Add("leave");
        LoadSceneManager.OnLoadSceneDone += name => _story.Add("loaded " + name);
        LoadSceneManager.OnSceneReady += name => _story.Add("ready " + name);
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_plain_load_only_says_when_the_scene_is_there()
    {
        // A plain load has no picture to return. The story below also shows that neither onDone
        // nor OnSceneReady is called for it.
        Assert.Null(LoadSceneManager.Instance.LoadScene("menu", onDone: () => _story.Add("done")));
        Assert.True(LoadSceneManager.IsLoading);
        _host.RunFrames(2);

        Assert.Equal(["leave", "loaded menu"], _story);
        Assert.Equal((false, "menu"), (LoadSceneManager.IsLoading, LoadSceneManager.CurrentScene));
    }

    [Fact]
    public void A_load_behind_a_picture_is_over_when_the_picture_has_gone()
    {
        var picture = LoadSceneManager.Instance.LoadScene("garage", onDone: () => _story.Add("done"), loadSceneType: LoadSceneManager.LoadType.LoadSceneAnim)!;
        // After 20 frames the picture still covers the game and the load counts as running,
        // whether or not the scene is there. It takes the further 70 for the picture to go.
        _host.RunFrames(20);
        Assert.Equal((true, true), (LoadSceneManager.IsLoading, picture.SceneObject.IsActive));
        _host.RunFrames(70);

        Assert.Equal(["leave", "loaded garage", "done", "ready garage"], _story);
        Assert.Equal((false, false), (LoadSceneManager.IsLoading, picture.SceneObject.IsActive));
    }

    [Fact]
    public void One_picture_serves_all_templates_of_its_type()
    {
        using var log = new LogRecorder();
        // The loader may have pictures already, so they are counted first and only the growth is
        // checked.
        var (loader, pictures) = (LoadSceneManager.Instance, LoadSceneManager.Instance.Transform.ChildCount);

        var first = loader.GetAnim(AnimLoadSceneDemo.Template);
        var second = loader.GetAnim(new Template("another", static root => root.AddComponent<AnimLoadSceneDemo>()));
        // This template builds an object without the component that is looked for, so there is
        // nothing to return and an error is logged. The child count below shows that nothing of it
        // stays behind.
        var none = loader.GetAnim(new Template("empty", static _ => { }));
        _host.RunFrame();

        Assert.NotNull(first);
        Assert.Same(first, second);
        Assert.Null(none);
        Assert.Equal(pictures + 1, loader.Transform.ChildCount);
        Assert.Equal(["Cannot spawn anim empty"], log.Errors);
    }
}
