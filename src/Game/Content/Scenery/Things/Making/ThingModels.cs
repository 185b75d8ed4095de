using System.Collections.Concurrent;

namespace Brackenride;

/// <summary>The things of a country, each modelled once in a few variants, for all the places where they stand.</summary>
sealed class ThingModels(bool isLow)
{
    public bool IsLow => isLow;

    readonly ConcurrentDictionary<(Thing Thing, int Variant, bool IsFar), Lazy<(SceneryStuff Stuff, Mesh Mesh)[]>> _made = [];

    public (SceneryStuff Stuff, Mesh Mesh)[] Get(Thing thing, int variant, bool isFar) => _made.GetOrAdd((thing, variant, isFar), Make).Value;

    Lazy<(SceneryStuff, Mesh)[]> Make((Thing Thing, int Variant, bool IsFar) key) => new(() =>
    {
        var work = new Workbenches(key.IsFar || isLow ? 0.5f : 1);
        key.Thing(work, new Dice(31 * key.Variant + 7));
        return work.Finish();
    });
}
