namespace Brackenride.Server;

/// <summary>The server can't do its work here. The message is for whoever has started it.</summary>
public sealed class CannotStart(string why) : Exception(why)
{
    /// <summary>What a library said, as far as it fits into a sentence.</summary>
    internal CannotStart(string what, Exception error) : this($"{what}: {error.Message.Split('\n')[0].Trim()}") { }
}
