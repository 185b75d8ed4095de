/*
 * Carries what is known of the source that filled an ad, with empty or null defaults for whatever
 * isn't set, and turns it into a text of several lines through Describe.
 */
using System.Globalization;

namespace Brackenride;

/// <summary>Who has filled an ad, and how.</summary>
public sealed record AdResponse(string SourceName)
{
    public string AdapterClassName { get; init; } = "";
    public string SourceId { get; init; } = "";
    public string SourceInstanceId { get; init; } = "";
    public string SourceInstanceName { get; init; } = "";
    public IReadOnlyDictionary<string, string>? AdUnitMapping { get; init; }
    public int LatencyMillis { get; init; }
    public AdError? AdError { get; init; }

    /// <summary>All of it, line by line.</summary>
    public string Describe()
    {
        // Each pair brings its own line break, so the template has none after the colon. One pair
        // a, b gives an indented "a => b", null gives "null", and an empty mapping adds nothing.
        var mapping = AdUnitMapping is null ? "\n  null" : string.Concat(AdUnitMapping.Select(static pair => $"\n  {pair.Key} => {pair.Value}"));
        return string.Create(CultureInfo.InvariantCulture, $"""
            === Adapter Response Info ===
            AdapterClassName: {AdapterClassName}
            AdSourceId: {SourceId}
            AdSourceName: {SourceName}
            AdSourceInstanceId: {SourceInstanceId}
            AdSourceInstanceName: {SourceInstanceName}
            AdUnitMapping:{mapping}
            LatencyMillis: {LatencyMillis}
            AdError: {AdError?.Message ?? "null"}
            ToString(): {this}
            """);
    }

    /// <summary>
    /// Replaces the text a record would generate from its properties, so the last line of Describe
    /// shows the source name only.
    /// </summary>
    public override string ToString() => SourceName;
}
