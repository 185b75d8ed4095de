namespace Brackenride;

/// <summary>Makes the few models of a kind of plant, side by side.</summary>
static class PlantModels
{
    public static T[] Make<T>(int count, Func<int, T> make)
    {
        var models = new T[count];
        Parallel.For(0, count, i => models[i] = make(i));
        return models;
    }
}
