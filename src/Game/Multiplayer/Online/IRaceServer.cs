using Brackenride.Online;

namespace Brackenride;

/// <summary>A race service that answers, somewhere. It is asked on the main thread and answers on any.</summary>
interface IRaceServer : IDisposable
{
    /// <param name="fields">A JSON object.</param>
    /// <exception cref="Refused">It has heard the request and says no.</exception>
    Task<string> Ask(string function, string fields, RaceIdentity player);
}
