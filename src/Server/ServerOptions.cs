using System.Globalization;

namespace Brackenride.Server;

/// <summary>What stands on the command line.</summary>
static class ServerOptions
{
    public const string Usage = """
        Lets friends race each other. Options:
          --database FILE | "Host=…;Username=…;Database=…"   where all is kept: a file, or PostgreSQL for many
          --urls http://0.0.0.0:5080                          where it listens. https://… also needs --Kestrel:Certificates:Default:Path FILE.pfx
          --calls 120                                         how often a player may ask in a minute. What all at one address may send in a day grows with it
        Behind a proxy, and only there, set ASPNETCORE_FORWARDEDHEADERS_ENABLED=true: all players seem to have the proxy's address otherwise.
        """;

    static readonly string[] _names = ["database", "urls", "calls"];

    /// <summary>The web server would pass over what it doesn't know, and players would wonder where their friends are.</summary>
    /// <exception cref="CannotStart">Something is misspelt.</exception>
    public static void Check(string[] arguments)
    {
        for (var i = 0; i < arguments.Length; i++)
        {
            var parts = arguments[i].Split('=', 2);
            // With a colon it is a setting of the web server.
            if (!parts[0].StartsWith("--", StringComparison.Ordinal) || (!_names.Contains(parts[0][2..]) && !parts[0].Contains(':')))
                throw new CannotStart($"There is no option {parts[0]}. --help lists them all.");
            var value = parts.Length > 1 ? parts[1] : ++i < arguments.Length ? arguments[i] : "";
            if (value == "") throw new CannotStart($"{parts[0]} needs a value.");
            if (parts[0] == "--calls" && !(int.TryParse(value, CultureInfo.InvariantCulture, out var calls) && calls > 0))
                throw new CannotStart($"{parts[0]} needs a number above zero.");
        }
    }
}
