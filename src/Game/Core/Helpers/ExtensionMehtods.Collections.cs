/*
 * Adds checks, element access, copying and lookups to arrays, lists and dictionaries. The null
 * checks carry attributes that tell the compiler when the value is not null, so callers need no
 * second test. Methods that copy hand back a new collection holding the same elements, and leave
 * the one given as it was.
 */
using System.Diagnostics.CodeAnalysis;
using System.Globalization;

namespace Brackenride;

public static partial class ExtensionMehtods
{
    public static bool IsNullOrEmpty<T>([NotNullWhen(false)] this T[]? array) => array is null or { Length: 0 };

    public static bool IsNullOrEmpty<T>([NotNullWhen(false)] this List<T>? list) => list is null or { Count: 0 };

    public static bool IsNullOrEmpty([NotNullWhen(false)] this string? text) => string.IsNullOrEmpty(text);

    /// <summary>Asks about the end of the array only: a negative index passes.</summary>
    public static bool IsNotNullAndHasIndex<T>([NotNullWhen(true)] this T[]? array, int index) => array is not null && index < array.Length;

    public static bool IsNotNullAndHasIndex<T>([NotNullWhen(true)] this List<T>? list, int index) => list is not null && index >= 0 && index < list.Count;

    public static T Last<T>(this T[] array) => array[^1];

    public static T Last<T>(this List<T> list) => list[^1];

    /// <summary>
    /// Needs two elements at least: with one, the index comes to -1 and the access throws.
    /// </summary>
    public static T SecondLast<T>(this List<T> list) => list[^2];

    public static T? GetRandomElement<T>(this IReadOnlyList<T>? list)
    {
        // The count itself must never be drawn, as the last index is one below it.
        if (list is { Count: > 0 }) return list[Chance.Range(0, list.Count)];
        Log.Error("hei!");
        return default;
    }

    /// <summary>Splits the elements at random into two groups, one behind the other, each in the old order.</summary>
    public static T[] Shuffle<T>(this T[] array) => [.. array.OrderBy(static _ => Helpers.RandomBool)];

    /// <summary>
    /// The first match when there are several, -1 when there is none.
    /// </summary>
    public static int GetIndexOf<T>(this T[] array, T item) => Array.IndexOf(array, item);

    public static T[] CreateNewArrayWithAdditionalElement<T>(this T[] array, T value) => [.. array, value];

    public static T[] SubArray<T>(this T[] array, int offset, int length) => array.AsSpan(offset, length).ToArray();

    /// <summary>
    /// A length of zero or less answers an empty list before the start is looked at; otherwise a
    /// range past the end throws, such as start 3 and length 2 in a list of 4.
    /// </summary>
    public static List<T> SubList<T>(this List<T> list, int startIndex, int lenght) => lenght <= 0 ? [] : list.GetRange(startIndex, lenght);

    public static Dictionary<TKey, TValue> Clone<TKey, TValue>(this Dictionary<TKey, TValue> dictionary) where TKey : notnull => new(dictionary);

    public static TValue GetValueOrDefault<TKey, TValue>(this Dictionary<TKey, TValue>? dictionary, TKey key, TValue defaultValue) where TKey : notnull =>
        dictionary is not null && dictionary.TryGetValue(key, out var value) ? value : defaultValue;

    /// <summary>
    /// For a value type a missing key gives its default, such as 0 for int, and not null.
    /// </summary>
    public static TValue? GetValueOrNull<TKey, TValue>(this Dictionary<TKey, TValue>? dictionary, TKey key) where TKey : notnull =>
        dictionary is not null && dictionary.TryGetValue(key, out var value) ? value : default;

    /// <summary>
    /// Only null counts as 0; text that is no whole number, empty text included, throws.
    /// </summary>
    public static int ToInt(this string? s) => s is null ? 0 : int.Parse(s, CultureInfo.InvariantCulture);
}
