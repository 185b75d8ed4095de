using System.Threading.RateLimiting;
using Microsoft.AspNetCore.RateLimiting;

namespace Brackenride.Server;

/// <summary>How often somebody may ask.</summary>
static class CallLimits
{
    /// <summary>Many players can live behind one address.</summary>
    const int PlayersPerAddress = 20;

    /// <summary>With 120 calls a minute it is 48 MB a day, which are 6,000 rides of a minute.</summary>
    const int DailyKilobytesPerCall = 400;

    public static void Set(RateLimiterOptions limits, int callsPerMinute)
    {
        limits.RejectionStatusCode = StatusCodes.Status429TooManyRequests;
        // By address too: who makes up a new secret for each call would otherwise have a new allowance each time.
        limits.GlobalLimiter = PartitionedRateLimiter.CreateChained(
            PerMinute(callsPerMinute * PlayersPerAddress, AddressOf),
            PerMinute(callsPerMinute, SecretOf));
    }

    /// <summary>
    /// Recorded rides stay for months, and a disk isn't endless: the kilobytes that an address may send in a day. Thousands of rides find room there.
    /// </summary>
    public static PartitionedRateLimiter<HttpContext> RoomPerDay(int callsPerMinute)
    {
        var room = (int)Math.Min((long)callsPerMinute * DailyKilobytesPerCall, int.MaxValue);
        return PartitionedRateLimiter.Create<HttpContext, string>(
            http => RateLimitPartition.GetTokenBucketLimiter(AddressOf(http), _ => new TokenBucketRateLimiterOptions
            {
                TokenLimit = room, TokensPerPeriod = room / 24, ReplenishmentPeriod = TimeSpan.FromHours(1), QueueLimit = 0,
            }));
    }

    public static bool HasRoom(PartitionedRateLimiter<HttpContext> room, HttpContext http)
    {
        // All but rides is shorter.
        var kilobytes = (int)((http.Request.ContentLength ?? RaceServer.LargestBody) / 1000);
        if (kilobytes == 0) return true;
        using var lease = room.AttemptAcquire(http, kilobytes);
        return lease.IsAcquired;
    }

    /// <summary>It stands in the header alone, where no log looks.</summary>
    public static string SecretOf(HttpContext http)
    {
        const string scheme = "Bearer ";
        var header = http.Request.Headers.Authorization.ToString();
        return header.StartsWith(scheme, StringComparison.Ordinal) ? header[scheme.Length..] : "";
    }

    static string AddressOf(HttpContext http) => $"{http.Connection.RemoteIpAddress}";

    static PartitionedRateLimiter<HttpContext> PerMinute(int calls, Func<HttpContext, string> who) =>
        PartitionedRateLimiter.Create<HttpContext, string>(http => RateLimitPartition.GetTokenBucketLimiter(who(http), _ => new TokenBucketRateLimiterOptions
        {
            TokenLimit = calls, TokensPerPeriod = Math.Max(1, calls / 60), ReplenishmentPeriod = TimeSpan.FromSeconds(1), QueueLimit = 0,
        }));
}
