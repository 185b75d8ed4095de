using Newtonsoft.Json;

namespace Brackenride.Engine;

/// <summary>Values as compact JSON text, the form in which the game stores and sends them.</summary>
public static class Json
{
    static readonly JsonSerializerSettings _settings = new()
    {
        // By default a list that the constructor has filled would keep its entries and get the stored ones behind them.
        ObjectCreationHandling = ObjectCreationHandling.Replace,
        // A text stays a text, even when a player writes a date into it.
        DateParseHandling = DateParseHandling.None,
    };

    public static string Write<T>(T value) => JsonConvert.SerializeObject(value, _settings);

    /// <exception cref="FormatException">The text is no JSON or doesn't fit the type.</exception>
    public static T? Read<T>(string text)
    {
        try { return JsonConvert.DeserializeObject<T>(text, _settings); }
        catch (JsonException error) { throw new FormatException(error.Message, error); }
    }
}
