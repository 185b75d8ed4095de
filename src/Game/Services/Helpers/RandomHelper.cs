namespace Brackenride;

/// <summary>Tosses coins, draws numbers and mixes lists.</summary>
public static class RandomHelper
{
    public static bool RandomBool() => Chance.Value < 0.5f;

    public static bool RandomByPercent(float percent) => RandomMaster.RandomRate(percent);

    /// <summary>The upper bound is never drawn.</summary>
    public static int RandomInt(int min, int max) => Chance.Range(min, max);

    public static float RandomFloat(float min, float max) => Chance.Range(min, max);

    public static T RandomElement<T>(List<T>? list) =>
        list is { Count: > 0 } ? list[RandomInt(0, list.Count)] : throw new ArgumentException("List is null or empty");

    /// <summary>Every order is as likely as any other.</summary>
    public static void Shuffle<T>(List<T> list)
    {
        for (var i = list.Count - 1; i > 0; i--)
        {
            var j = RandomInt(0, i + 1);
            (list[i], list[j]) = (list[j], list[i]);
        }
    }
}
