namespace Brackenride.Tests;

public sealed class PageSampleTests
{
    public static TheoryData<string> Names => [.. PageSample.All.Select(static s => s.About.Name)];

    [Theory]
    [MemberData(nameof(Names))]
    public void Every_page_opens_alone(string name)
    {
        using var host = new HeadlessHost();
        using var log = new LogRecorder();
        var page = PageSample.Find(name)!;

        // What stands behind the pages takes long to build and is none of their business.
        PagePreview.Open(page with { About = new PageSampleAttribute(name) }, host.RunFrame);
        host.RunFrames(30);

        Assert.Empty(log.Errors);
    }
}
