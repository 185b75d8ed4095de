/*
 * Holds one entry of the news answer, parsed by TestService.News, and reads Body's fields by name.
 */
using System.Text.Json;

namespace Brackenride.Online.Tests;

/// <summary>Something that a player hears.</summary>
readonly record struct News(long Mark, string Kind, JsonElement Body)
{
    public string Text(string field) => Body.GetProperty(field).GetString()!;

    public float Number(string field) => Body.GetProperty(field).GetSingle();
}
