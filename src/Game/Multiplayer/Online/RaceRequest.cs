using System.Text.Json;

namespace Brackenride;

/// <summary>What the game asks the race service.</summary>
/// <param name="Fields">Nobody changes them any more: they are read beside the game.</param>
sealed record RaceRequest(string Function, IReadOnlyDictionary<string, object?> Fields, RaceIdentity Player)
{
    public string Json => JsonSerializer.Serialize(Fields);
}
