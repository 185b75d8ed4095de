namespace Brackenride;

/// <summary>What several parts of a model want to know of its build.</summary>
static class BikeBuilds
{
    /// <summary>Whether it was built for roads: with lamp, low exhaust and mudguards close to the wheels.</summary>
    public static bool IsForRoads(this BikeBuild build) => build >= BikeBuild.Classic;
}
