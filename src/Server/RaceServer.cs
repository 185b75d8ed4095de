using System.Data.Common;
using System.Net;
using System.Net.NetworkInformation;
using System.Net.Sockets;
using System.Security.Cryptography;
using System.Text.Json;
using System.Threading.RateLimiting;
using Brackenride.Online;
using Microsoft.AspNetCore.Hosting.Server;
using Microsoft.AspNetCore.Hosting.Server.Features;

namespace Brackenride.Server;

/// <summary>The race service for games on other machines: each function is an address that takes its fields as JSON and answers in plain text.</summary>
public sealed class RaceServer : IDisposable
{
    /// <summary>Servers that run for months clean up too. Asking more often changes nothing.</summary>
    static readonly TimeSpan _cleaningPause = TimeSpan.FromHours(1);

    internal const int LargestBody = 300_000;

    /// <summary>The database answers in the calling thread. More at once make it slower, and waiting for a turn costs no thread.</summary>
    const int CallsAtOnce = 32;

    readonly WebApplication _web;
    readonly Store _store;
    readonly RaceService _races;
    readonly SemaphoreSlim _turn = new(CallsAtOnce);
    readonly PartitionedRateLimiter<HttpContext> _room;
    readonly Timer _cleaning;

    /// <exception cref="CannotStart">An option is misspelt, or the data can't be reached.</exception>
    public RaceServer(params string[] arguments) : this(log: null, arguments) { }

    /// <param name="log">Hears what it has to say besides the terminal.</param>
    public RaceServer(ILoggerProvider? log, params string[] arguments)
    {
        ServerOptions.Check(arguments);
        var builder = WebApplication.CreateSlimBuilder(arguments);
        var settings = builder.Configuration;
        // Whoever starts the server hears from us why it doesn't.
        builder.Logging.SetMinimumLevel(LogLevel.Warning).AddFilter("Microsoft.Extensions.Hosting", LogLevel.None);
        if (log is not null) builder.Logging.AddProvider(log);
        builder.WebHost.UseKestrelHttpsConfiguration().ConfigureKestrel(static kestrel => kestrel.Limits.MaxRequestBodySize = LargestBody);
        builder.WebHost.UseUrls(settings["urls"] ?? "http://0.0.0.0:5080");
        var calls = settings.GetValue("calls", 120);
        builder.Services.AddRateLimiter(limits => CallLimits.Set(limits, calls));
        _room = CallLimits.RoomPerDay(calls);
        _web = builder.Build();
        _web.Use(static (http, next) =>
        {
            http.Response.Headers[RaceService.Sign] = "1";
            return next(http);
        });
        _web.UseRateLimiter();
        foreach (var function in RaceService.FunctionNames) _web.MapPost(function, http => Answer(http, function));

        _store = OpenStore(settings["database"]);
        _races = new RaceService(_store);
        _cleaning = new Timer(_ => Clean(), null, TimeSpan.Zero, _cleaningPause);
        ThreadPool.SetMinThreads(CallsAtOnce * 2, CallsAtOnce);
    }

    /// <summary>Where it listens: the first address, also when the system has chosen the port.</summary>
    public string Address => _web.Services.GetRequiredService<IServer>().Features.Get<IServerAddressesFeature>()!.Addresses.First();

    /// <summary>What to tell friends.</summary>
    public string Invitation
    {
        get
        {
            var address = new UriBuilder(Address.Replace("[::]", "0.0.0.0"));
            if (address.Host == "0.0.0.0") address.Host = OwnAddress;
            return $"The race service is open. Friends join with: dotnet run --project src/Game -- --server {address.Uri.GetLeftPart(UriPartial.Authority)}";
        }
    }

    /// <summary>Beside the files of the game.</summary>
    static string StandardFile
    {
        get
        {
            var folder = Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData,
                Environment.SpecialFolderOption.DoNotVerify), "Brackenride");
            Directory.CreateDirectory(folder);
            return Path.Combine(folder, "server.db");
        }
    }

    /// <summary>As others in the same network see this machine.</summary>
    static string OwnAddress => NetworkInterface.GetAllNetworkInterfaces()
        .Where(static n => n.OperationalStatus == OperationalStatus.Up && n.NetworkInterfaceType != NetworkInterfaceType.Loopback)
        .OrderByDescending(static n => n.GetIPProperties().GatewayAddresses.Count)
        .SelectMany(static n => n.GetIPProperties().UnicastAddresses)
        .FirstOrDefault(static a => a.Address.AddressFamily == AddressFamily.InterNetwork)?.Address.ToString() ?? IPAddress.Loopback.ToString();

    /// <exception cref="CannotStart">It can't listen there.</exception>
    public async Task Start()
    {
        try { await _web.StartAsync(); }
        catch (Exception error) when (error is IOException or SocketException or FormatException or ArgumentException or InvalidOperationException
            or CryptographicException)
        {
            throw new CannotStart("The race service can't listen", error);
        }
    }

    public Task WaitForEnd() => _web.WaitForShutdownAsync();

    public void Dispose()
    {
        // It may be at work.
        _cleaning.DisposeAsync().AsTask().Wait();
        ((IDisposable)_web).Dispose();
        _store.Dispose();
        _turn.Dispose();
        _room.Dispose();
    }

    Store OpenStore(string? database)
    {
        Store? store = null;
        try
        {
            store = new Store(database ?? StandardFile);
            HouseRiders.Settle(store, typeof(RaceServer).Assembly, fault => _web.Logger.LogError("{Fault}", fault));
            return store;
        }
        catch (Exception error) when (error is DbException or ArgumentException or IOException or UnauthorizedAccessException)
        {
            store?.Dispose();
            throw new CannotStart("The race service can't reach its data", error);
        }
    }

    void Clean()
    {
        try { _races.CleanDaily(); }
        catch (DbException error) { _web.Logger.LogError("Cleaning failed: {Why}", error.Message); }
    }

    async Task Answer(HttpContext http, string function)
    {
        var (status, text) = await Ask(http, function);
        http.Response.StatusCode = status;
        http.Response.ContentType = "text/plain; charset=utf-8";
        await http.Response.WriteAsync(text);
    }

    async Task<(int Status, string Text)> Ask(HttpContext http, string function)
    {
        if (!CallLimits.HasRoom(_room, http)) return (Refused.NoRoom, "too many rides have come from there today");
        try
        {
            using var fields = await JsonDocument.ParseAsync(http.Request.Body, new JsonDocumentOptions { MaxDepth = 4 }, http.RequestAborted);
            await _turn.WaitAsync(http.RequestAborted);
            try { return (StatusCodes.Status200OK, _races.Ask(function, fields.RootElement, CallLimits.SecretOf(http))); }
            finally { _turn.Release(); }
        }
        catch (Refused refused) { return Refuse(refused.Status, refused.Message); }
        catch (JsonException) { return Refuse(StatusCodes.Status400BadRequest, "the body is no JSON"); }
        catch (BadHttpRequestException bad) { return Refuse(bad.StatusCode, "the body is too large or broken"); }
        catch (DbException error)
        {
            _web.Logger.LogError("{Function} failed: {Why}", function, error.Message);
            return (StatusCodes.Status503ServiceUnavailable, "the race service can't reach its data");
        }

        (int, string) Refuse(int status, string why)
        {
            // Whoever is unknown introduces himself, and friends from elsewhere name each other: then they ask again. Nothing worth a line.
            if (status != Refused.UnknownPlayer && (function, status) != ("challengeFriend", Refused.NotFriends))
                _web.Logger.LogWarning("{Function} refused: {Why}", function, why);
            return (status, why);
        }
    }
}
