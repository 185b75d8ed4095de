using Brackenride.Online;

namespace Brackenride;

/// <summary>A race service that answers, somewhere. It is asked on the main thread, which it doesn't hold up, and answers on any.</summary>
interface IRaceServer : IDisposable
{
    /// <exception cref="Refused">It has heard the request and says no.</exception>
    Task<string> Ask(RaceRequest request);
}
