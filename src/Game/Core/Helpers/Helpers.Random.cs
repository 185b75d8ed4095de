namespace Brackenride;

public static partial class Helpers
{
    const string LettersAndDigits = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789";

    public static Vector3 RandomUnitVector => new Vector3(Random(1), Random(1), Random(1)).Normalised();

    /// <summary>A level direction.</summary>
    public static Vector3 RandomUnitVectorY0 => new Vector3(Random(1), 0, Random(1)).Normalised();

    public static bool RandomBool => Chance.Value < 0.5f;

    public static int RandomSign => RandomBool ? -1 : 1;

    public static float RandomFloat01 => Chance.Value;

    public static float Random(float randomPlusMinusThis) => Chance.Range(-randomPlusMinusThis, randomPlusMinusThis);

    /// <summary>A turn by up to that many degrees up or down and to either side.</summary>
    public static Quaternion GetRandomSpread(float maxAngle) => Rotations.Euler(Random(maxAngle), Random(maxAngle), 0);

    /// <summary>Letters and digits, for names that nobody else may have.</summary>
    public static string GetRandomString(int length) => string.Create(Math.Max(0, length), 0, static (text, _) =>
    {
        foreach (ref var character in text) character = LettersAndDigits[Chance.Range(0, LettersAndDigits.Length)];
    });
}
