using System.Diagnostics;
using System.Net;
using System.Net.Http.Headers;
using System.Text;
using Brackenride.Online;

namespace Brackenride;

/// <summary>
/// The race service on another machine, where friends meet. While it is away, the house riders at home stand in for opponents, and what the player
/// has reached waits until it is back. What he does with friends fails at once, since he looks at it.
/// </summary>
sealed class FarRaceServer(Uri address, HomeRaceServer home) : IRaceServer
{
    static readonly TimeSpan _longestConnecting = TimeSpan.FromSeconds(3);
    static readonly TimeSpan _longestAnswer = TimeSpan.FromSeconds(8);

    /// <summary>Nobody waits for a server again that was away a moment ago.</summary>
    static readonly TimeSpan _pause = TimeSpan.FromSeconds(10);

    /// <summary>Bytes. A thousand news are the most that the service has to say at once.</summary>
    const int LongestAnswer = 2_000_000;

    const HttpStatusCode NoRoom = (HttpStatusCode)Refused.NoRoom;

    readonly Lazy<HttpClient> _web =
        new(() => new HttpClient(new SocketsHttpHandler { ConnectTimeout = _longestConnecting, PooledConnectionLifetime = TimeSpan.FromMinutes(2) })
        {
            BaseAddress = address, Timeout = _longestAnswer, MaxResponseContentBufferSize = LongestAnswer,
        });

    readonly UnsentRequests _unsent = new();
    readonly SemaphoreSlim _sending = new(1);
    long _lastFailure;

    public Task<string> Ask(RaceRequest request) => Task.Run(() => RaceService.KindOf(request.Function).WhenAway switch
    {
        WhenAway.Waits or WhenAway.WaitsForNewer => AskLastingly(request),
        WhenAway.AsksAtHome => AskOrStayHome(request),
        _ when request.Function == "removeUser" => RemoveEverywhere(request),
        _ => AskServer(request.Function, request.Json, request.Player),
    });

    public void Dispose()
    {
        if (_web.IsValueCreated) _web.Value.Dispose();
        // What was on its way is given up at once, and stays on the disk.
        if (_sending.Wait(_longestConnecting)) _sending.Release();
        home.Dispose();
    }

    async Task<string> RemoveEverywhere(RaceRequest request)
    {
        // What is on its way arrives before, and nothing after it.
        await _sending.WaitAsync();
        try
        {
            await AskServer(request.Function, request.Json, request.Player, remindsOfUnsent: false);
            _unsent.Clear();
        }
        finally { _sending.Release(); }
        return await home.Ask(request);
    }

    async Task<string> AskOrStayHome(RaceRequest request)
    {
        try { return await AskServer(request.Function, request.Json, request.Player); }
        catch (Refused refused) when (refused.Status == Refused.NotHere) { return await home.Ask(request); }
        catch (HttpRequestException)
        {
            try { return await home.Ask(request); }
            catch (Refused)
            {
                // Only the server could say that there is no such thing.
            }
            throw;
        }
    }

    /// <summary>The request is on the disk before it is on its way.</summary>
    async Task<string> AskLastingly(RaceRequest request)
    {
        var unsent = _unsent.Add(request);
        await SendUnsent(request.Player);
        if (unsent.Answer.IsCompleted) return await unsent.Answer;
        // The challenge is known to the server alone. What the answer will be is clear all the same.
        return request.Function == "reportChallengeResult" ? RaceService.AddressOf((string)request.Fields["replayData"]!) : await home.Ask(request);
    }

    async Task SendUnsent(RaceIdentity player)
    {
        await _sending.WaitAsync();
        try
        {
            while (!player.IsLeaving && _unsent.First is { } next)
            {
                try { next.Succeed(await AskServer(next.Function, next.Fields, player, remindsOfUnsent: false)); }
                catch (Refused refused) { next.Fail(refused); }
                catch (HttpRequestException error) when (error.StatusCode == NoRoom)
                {
                    next.IsHeldUp = true;
                    continue;
                }
                _unsent.Remove(next);
            }
        }
        catch (HttpRequestException)
        {
            // The rest has to wait.
        }
        finally { _sending.Release(); }
    }

    /// <exception cref="HttpRequestException">The server is away, or has no room for this ride.</exception>
    async Task<string> AskServer(string function, string fields, RaceIdentity player, bool remindsOfUnsent = true)
    {
        if (_lastFailure != 0 && Stopwatch.GetElapsedTime(_lastFailure) < _pause) throw new HttpRequestException("The race service can't be reached.");
        player.Keep();
        try
        {
            var answer = await Post(function, fields, player);
            if (answer.Status == Refused.UnknownPlayer && !player.IsLeaving)
            {
                await Post(RaceService.Hello, "{}", player);
                answer = await Post(function, fields, player);
            }
            _lastFailure = 0;
            if (remindsOfUnsent && _unsent.First is not null) _ = SendUnsent(player);
            return answer.Status == (int)HttpStatusCode.OK ? answer.Text : throw new Refused(answer.Status, answer.Text);
        }
        catch (Exception error) when (error is HttpRequestException { StatusCode: not NoRoom } or OperationCanceledException)
        {
            if (_lastFailure == 0) Log.Warning($"The race service at {address} is away: {error.Message}");
            _lastFailure = Stopwatch.GetTimestamp();
            throw new HttpRequestException("The race service can't be reached.", error);
        }
    }

    async Task<(int Status, string Text)> Post(string function, string fields, RaceIdentity player)
    {
        using var message = new HttpRequestMessage(HttpMethod.Post, function) { Content = new StringContent(fields, Encoding.UTF8, "application/json") };
        message.Headers.Authorization = new AuthenticationHeaderValue("Bearer", player.Secret);
        using var answer = await _web.Value.SendAsync(message);
        // In hotels and trains the net answers everything with a page of its own, until one has logged in.
        if (!answer.Headers.Contains(RaceService.Sign)) throw new HttpRequestException("somebody else answers there");
        // Too much to do, or broken: that passes.
        if (answer.StatusCode is HttpStatusCode.TooManyRequests or >= HttpStatusCode.InternalServerError)
            throw new HttpRequestException($"it answers {(int)answer.StatusCode}", inner: null, answer.StatusCode);
        return ((int)answer.StatusCode, await answer.Content.ReadAsStringAsync());
    }
}
