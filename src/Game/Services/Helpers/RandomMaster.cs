namespace Brackenride;

/// <summary>Draws by shares of a hundred, and from lists.</summary>
public static class RandomMaster
{
    /// <param name="rate">How often of a hundred times it is true.</param>
    public static bool RandomRate(float rate) => Chance.Range(0f, 100f) < rate;

    /// <summary>Draws a place by its share of a hundred. What is missing to a hundred goes to the place behind the last.</summary>
    public static int RandomRate(IReadOnlyList<float> listRate)
    {
        var drawn = Chance.Range(0f, 100f);
        var sum = 0f;
        for (var i = 0; i < listRate.Count; i++)
        {
            sum += listRate[i];
            if (drawn < sum) return i;
        }
        return listRate.Count;
    }

    /// <summary>At least one number must be left to draw.</summary>
    public static int RandomRangeExcept(int start, int end, List<int> excepts)
    {
        while (true)
        {
            var drawn = Chance.Range(start, end);
            if (!excepts.Contains(drawn)) return drawn;
        }
    }

    /// <summary>Nothing from an empty list.</summary>
    public static T? RandomInList<T>(IReadOnlyList<T> listRandom) => listRandom.Count == 0 ? default : listRandom[Chance.Range(0, listRandom.Count)];
}
