namespace Brackenride.Tests;

public sealed class PageSampleTests
{
    public static TheoryData<string> Names => [.. PageSample.All.Select(static s => s.About.Name)];

    [Theory]
    [MemberData(nameof(Names))]
    public void Every_page_opens_alone_and_can_be_worked(string name)
    {
        using var host = new HeadlessHost();
        using var log = new LogRecorder();
        var page = PageSample.Find(name)!;

        // What stands behind the pages takes long to build and is none of their business.
        PagePreview.Open(page with { About = new PageSampleAttribute(name) }, host.RunFrame);
        host.RunFrames(30);

        Assert.Empty(log.Errors);
        // Some only show how much there is of something.
        var controls = Scenes.FindAll<Selectable>().FindAll(static c => c.IsInteractable);
        Assert.DoesNotContain(controls, static c => !c.SceneObject.GetComponentsInChildren<Graphic>().Exists(static g => g.CatchesPointer));
        Assert.Equal(controls.Count > 0, EventSystem.Selected is not null);
        Assert.Empty(Scenes.FindAll<Text>().Where(IsCutOff).Select(static t => $"{t.SceneObject}: {t.Value}"));
    }

    static bool IsCutOff(Text text) => !text.Wraps && text.LeastSize == 0 && text.Value != "" && text.PreferredWidth > text.Rect().Size.X + 1;
}
