namespace Brackenride;

/// <summary>
/// On a static method that fills a page with sample data: the page can then be looked at alone, by this name. Keep such methods beside their page.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
sealed class PageSampleAttribute(string name, SamplePlace place = SamplePlace.Sky) : Attribute
{
    public string Name { get; } = name;

    public SamplePlace Place { get; } = place;

    /// <summary>Seconds of a ride, at the end of which the page opens, for <see cref="SamplePlace.Level"/>.</summary>
    public float RideTime { get; init; } = 13.2f;
}
