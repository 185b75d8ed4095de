/*
 * Describes who filled an ad; only the source name is required, and the rest defaults to empty,
 * zero or null.
 */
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

    /// <summary>
    /// Replaces the record's list of members, so a log line ends in just the name, such as "Sample
    /// ads".
    /// </summary>
    public override string ToString() => SourceName;
}
