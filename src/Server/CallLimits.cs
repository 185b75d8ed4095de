using System.Threading.RateLimiting;
using Microsoft.AspNetCore.RateLimiting;

namespace Brackenride.Server;

/// <summary>How often somebody may ask.</summary>
static class CallLimits
{
    /// <summary>Many players can live behind one address.</summary>
    const int PlayersPerAddress = 20;

    public static void Set(RateLimiterOptions limits, int callsPerMinute)
    {
        limits.RejectionStatusCode = StatusCodes.Status429TooManyRequests;
        // By address too: who makes up a new secret for each call would otherwise have a new allowance each time.
        limits.GlobalLimiter = PartitionedRateLimiter.CreateChained(
            PerMinute(callsPerMinute * PlayersPerAddress, static http => $"{http.Connection.RemoteIpAddress}"),
            PerMinute(callsPerMinute, SecretOf));
    }

    /// <summary>It stands in the header alone, where no log looks.</summary>
    public static string SecretOf(HttpContext http)
    {
        const string scheme = "Bearer ";
        var header = http.Request.Headers.Authorization.ToString();
        return header.StartsWith(scheme, StringComparison.Ordinal) ? header[scheme.Length..] : "";
    }

    static PartitionedRateLimiter<HttpContext> PerMinute(int calls, Func<HttpContext, string> who) =>
        PartitionedRateLimiter.Create<HttpContext, string>(http => RateLimitPartition.GetTokenBucketLimiter(who(http), _ => new TokenBucketRateLimiterOptions
        {
            TokenLimit = calls, TokensPerPeriod = Math.Max(1, calls / 60), ReplenishmentPeriod = TimeSpan.FromSeconds(1), QueueLimit = 0,
        }));
}
