/*
 * Runs a small web server on localhost and checks that FileLib's downloads bring their results to
 * callbacks. The constructor looks for a free port and starts Serve, which answers beside the
 * test. The test asks for five things at once and then runs frames until five callbacks have added
 * a line to the story.
 */
using System.Net;

namespace Brackenride.Tests;

public sealed class DownloadTests : IDisposable
{
    /// <summary>One red pixel.</summary>
    const string Picture = "iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mP8z8DwHwAFBQIAX8jx0gAAAABJRU5ErkJggg==";

    readonly HeadlessHost _host = new();
    readonly HttpListener _web = new();
    readonly string _address;
    readonly CoroutineRunner.Runner _carrier = new SceneObject("carrier").AddComponent<CoroutineRunner.Runner>();

    public DownloadTests()
    {
        // Starts at a random port and goes one up each time the listener can't start there, so
        // that test runs side by side seldom meet.
        for (var port = Random.Shared.Next(20000, 60000); ; port++)
        {
            _address = $"http://localhost:{port}/";
            _web.Prefixes.Clear();
            _web.Prefixes.Add(_address);
            try { _web.Start(); }
            catch (HttpListenerException) { continue; }
            break;
        }
        // Not awaited, as it loops until Dispose closes the listener. The waiting GetContextAsync
        // then throws, and the exception stays in the dropped task.
        _ = Serve();
    }

    public void Dispose()
    {
        _host.Dispose();
        _web.Close();
    }

    [Fact]
    public void What_was_fetched_comes_back_to_the_game_and_what_was_not_is_said_to_have_failed()
    {
        var story = new List<string>();
        FileLib.DownloadText(_carrier, _address + "text", (isDone, text) => story.Add($"{isDone} {text}"));
        FileLib.DownloadText(_carrier, _address + "missing", (isDone, text) => story.Add($"{isDone} {text}"));
        FileLib.DownloadTexture(_carrier, _address + "picture", (isDone, sprite) => story.Add($"{isDone} {sprite?.Texture.Width}"));
        FileLib.DownloadTexture(_carrier, _address + "text", (isDone, sprite) => story.Add($"{isDone} {sprite?.Texture.Width}"));
        FileLib.DownloadAndSaveVideo(_carrier, _address + "text", "films/ride", (isDone, path) => story.Add($"{isDone} {Path.GetFileName(path)}"));

        // Frames must go on while the requests are under way, or the callbacks don't come. When
        // time runs out nothing is thrown here; the comparison below then shows which answers are
        // missing.
        SpinWait.SpinUntil(() =>
        {
            _host.RunFrame();
            return story.Count == 5;
        }, TimeSpan.FromSeconds(20));

        // Sorted, because the downloads may end in any order. The two failures are the missing
        // page and the text that is no picture; "True 1" is the picture's width.
        Assert.Equal(["False ", "False ", "True 1", "True hello", "True ride"], story.Order());
        Assert.Equal("hello"u8.ToArray(), FileLib.LoadFileOnDisk("films/ride"));
    }

    async Task Serve()
    {
        while (_web.IsListening)
        {
            var request = await _web.GetContextAsync();
            byte[]? content = request.Request.Url!.AbsolutePath switch
            {
                "/text" => [.. "hello"u8],
                "/picture" => Convert.FromBase64String(Picture),
                _ => null,
            };
            if (content is null) request.Response.StatusCode = 404;
            else await request.Response.OutputStream.WriteAsync(content);
            request.Response.Close();
        }
    }
}
