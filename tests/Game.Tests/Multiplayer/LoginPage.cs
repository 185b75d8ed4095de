using System.Net;
using System.Net.Sockets;
using System.Text;
using Brackenride.Online;

namespace Brackenride.Tests;

/// <summary>Answers whatever is asked as the net of a hotel does for whoever hasn't logged in.</summary>
sealed class LoginPage : IDisposable
{
    readonly HttpListener _web = new();

    /// <param name="pages">It may go on and on, and even look like the race service.</param>
    public LoginPage(int status, int pages)
    {
        using (var free = new TcpListener(IPAddress.Loopback, 0))
        {
            free.Start();
            Address = new Uri($"http://127.0.0.1:{((IPEndPoint)free.LocalEndpoint).Port}/");
        }
        _web.Prefixes.Add(Address.AbsoluteUri);
        _web.Start();
        _ = Answer(status, pages);
    }

    public Uri Address { get; }

    public void Dispose() => _web.Close();

    async Task Answer(int status, int pages)
    {
        var page = Encoding.UTF8.GetBytes("<html><body>Welcome! Your room number, please.</body></html>" + new string(' ', 1000));
        while (_web.IsListening)
        {
            try
            {
                using var answer = (await _web.GetContextAsync()).Response;
                (answer.StatusCode, answer.ContentType) = (status, "text/html");
                if (pages > 1) answer.Headers[RaceService.Sign] = "1";
                for (var i = 0; i < pages; i++) await answer.OutputStream.WriteAsync(page);
            }
            catch (Exception error) when (error is HttpListenerException or IOException or ObjectDisposedException or InvalidOperationException)
            {
                // Whoever asked has heard enough.
            }
        }
    }
}
