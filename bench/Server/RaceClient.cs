/*
 * Posts JSON to a race server in the name of a sample player and hands back status and text. An
 * error status is returned like any other, while a broken connection throws HttpRequestException,
 * by which RaceKills knows that the server is gone.
 */
using System.Net.Http.Headers;
using System.Net.Http.Json;

namespace Brackenride.Bench;

/// <summary>Asks a race server as a game does.</summary>
sealed class RaceClient(string address) : IDisposable
{
    readonly HttpClient _web = new(new SocketsHttpHandler { PooledConnectionLifetime = TimeSpan.FromMinutes(2) })
        { BaseAddress = new Uri(address), Timeout = TimeSpan.FromSeconds(20) };

    public async Task<(int Status, string Text)> Ask(string function, object fields, int player)
    {
        using var request = new HttpRequestMessage(HttpMethod.Post, function) { Content = JsonContent.Create(fields) };
        request.Headers.Authorization = new AuthenticationHeaderValue("Bearer", SamplePlayers.Secret(player));
        using var answer = await _web.SendAsync(request);
        return ((int)answer.StatusCode, await answer.Content.ReadAsStringAsync());
    }

    public void Dispose() => _web.Dispose();
}
