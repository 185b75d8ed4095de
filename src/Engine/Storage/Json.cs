using System.Globalization;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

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

    /// <summary>
    /// Takes over what a text from outside says about an object.
    /// A value that doesn't fit is logged and changes nothing, and neither does what the text leaves out.
    /// </summary>
    /// <returns>False when the text is no JSON object.</returns>
    public static bool Fill(string text, object target)
    {
        if (Parse(text) is not { } document) return false;
        // Nothing says nothing.
        foreach (var nothing in document.Descendants().Where(static t => t.Type == JTokenType.Null).ToList()) (nothing.Parent as JProperty ?? nothing).Remove();
        var serializer = JsonSerializer.Create(_settings);
        serializer.Converters.Add(new FiniteNumbers());
        serializer.Error += static (_, failure) =>
        {
            Log.Warning($"The setting '{failure.ErrorContext.Path}' is left as it was: {failure.ErrorContext.Error.Message}");
            failure.ErrorContext.Handled = true;
        };
        using var reader = document.CreateReader();
        serializer.Populate(reader, target);
        return true;
    }

    /// <summary>The members of a JSON object: texts as they are, all else as JSON. Null when the text is none.</summary>
    public static Dictionary<string, string>? ReadMembers(string text) =>
        Parse(text)?.Properties().ToDictionary(static p => p.Name,
            static p => p.Value.Type == JTokenType.String ? (string)p.Value! : p.Value.ToString(Formatting.None));

    static JObject? Parse(string text)
    {
        try { return JsonConvert.DeserializeObject<JObject>(text, _settings); }
        catch (JsonException) { return null; }
    }

    /// <summary>A number that is too large would otherwise be taken for infinite.</summary>
    sealed class FiniteNumbers : JsonConverter<float>
    {
        public override bool CanWrite => false;

        public override float ReadJson(JsonReader reader, Type type, float existing, bool hasExisting, JsonSerializer serializer)
        {
            var number = Convert.ToSingle(reader.Value, CultureInfo.InvariantCulture);
            return float.IsFinite(number) ? number : throw new JsonSerializationException($"{reader.Value} is too large.");
        }

        public override void WriteJson(JsonWriter writer, float value, JsonSerializer serializer) => throw new NotSupportedException();
    }
}
