/*
 * Turns typed values into the ints, floats and strings that Preferences holds, and back again.
 * Vectors, quaternions and colours pass through SetNumbers and GetNumbers as one comma-separated
 * text, while objects and lists are kept as JSON. The kind of a value isn't stored with it, so a
 * key must be read by the getter that matches its setter. Of these methods, only ResetData calls
 * Preferences.Save itself.
 */
using System.Globalization;

namespace Brackenride;

/// <summary>Keeps values of more kinds among the settings of this machine.</summary>
public static class PlayerPrefHelper
{
    public static void SetBool(string key, bool value) => Preferences.SetInt(key, value ? 1 : 0);

    /// <summary>
    /// Only a stored 1 reads as true; any other number is false.
    /// </summary>
    public static bool GetBool(string key, bool defaultValue = false) => Preferences.GetInt(key, defaultValue ? 1 : 0) == 1;

    public static void SetInt(string key, int value) => Preferences.SetInt(key, value);

    public static int GetInt(string key, int defaultValue = 0) => Preferences.GetInt(key, defaultValue);

    public static void SetFloat(string key, float value) => Preferences.SetFloat(key, value);

    public static float GetFloat(string key, float defaultValue = 0) => Preferences.GetFloat(key, defaultValue);

    public static void SetString(string key, string value) => Preferences.SetString(key, value);

    public static string GetString(string key, string defaultValue = "") => Preferences.GetString(key, defaultValue);

    public static void SetVector2(string key, Vector2 value) => SetNumbers(key, value.X, value.Y);

    /// <summary>
    /// A text with another count of parts, such as the three of a Vector3, gives defaultValue.
    /// </summary>
    public static Vector2 GetVector2(string key, Vector2 defaultValue = default) => GetNumbers(key, 2) is { } n ? new Vector2(n[0], n[1]) : defaultValue;

    public static void SetVector3(string key, Vector3 value) => SetNumbers(key, value.X, value.Y, value.Z);

    public static Vector3 GetVector3(string key, Vector3 defaultValue = default) => GetNumbers(key, 3) is { } n ? new Vector3(n[0], n[1], n[2]) : defaultValue;

    public static void SetQuaternion(string key, Quaternion value) => SetNumbers(key, value.X, value.Y, value.Z, value.W);

    /// <summary>
    /// Without an argument the fallback is four zeros, not the identity rotation.
    /// </summary>
    public static Quaternion GetQuaternion(string key, Quaternion defaultValue = default) =>
        GetNumbers(key, 4) is { } n ? new Quaternion(n[0], n[1], n[2], n[3]) : defaultValue;

    public static void SetColor(string key, Vector4 value) => SetNumbers(key, value.X, value.Y, value.Z, value.W);

    /// <summary>A text that is no colour has none, and can't be seen.</summary>
    public static Vector4 GetColor(string key, Vector4 defaultValue = default)
    {
        // GetNumbers can't tell a missing key from a spoilt text, so the key is asked for first:
        // missing gives defaultValue, spoilt gives Vector4.Zero.
        if (!Preferences.HasKey(key)) return defaultValue;
        return GetNumbers(key, 4) is { } n ? new Vector4(n[0], n[1], n[2], n[3]) : Vector4.Zero;
    }

    public static void SaveObject<T>(string key, T value) => Preferences.SetString(key, Json.Write(value));

    /// <summary>What was never saved is saved now, with its defaults.</summary>
    public static T LoadObject<T>(string key) where T : class, new()
    {
        if (Preferences.HasKey(key)) return JsonTool.DeserializeObject<T>(Preferences.GetString(key));
        var fresh = new T();
        SaveObject(key, fresh);
        return fresh;
    }

    /// <summary>
    /// Null is saved as an empty list.
    /// </summary>
    public static void SetList<T>(string key, List<T>? value) => SaveObject(key, value ?? []);

    /// <summary>What was never saved is saved now. What can't be read is answered with the default, and stays as it is.</summary>
    public static List<T> GetList<T>(string key, List<T>? defaultValue = null)
    {
        // Even a first call reads back what it has just saved, so the caller gets a list of its
        // own; only the fallbacks below hand out defaultValue itself.
        if (!Preferences.HasKey(key)) SetList(key, defaultValue);
        try { return Json.Read<List<T>>(Preferences.GetString(key)) ?? defaultValue ?? []; }
        catch (FormatException) { return defaultValue ?? []; }
    }

    public static void ResetData(string key)
    {
        if (!Preferences.HasKey(key)) return;
        Preferences.DeleteKey(key);
        Preferences.Save();
    }

    static void SetNumbers(string key, params ReadOnlySpan<float> numbers)
    {
        var texts = new string[numbers.Length];
        // The invariant culture keeps the point as decimal mark: (1.5, 2) becomes "1.5,2". A
        // culture that writes 1,5 would add a comma, and the count of parts would no longer fit.
        for (var i = 0; i < texts.Length; i++) texts[i] = numbers[i].ToString(CultureInfo.InvariantCulture);
        Preferences.SetString(key, string.Join(',', texts));
    }

    static float[]? GetNumbers(string key, int count)
    {
        var parts = Preferences.GetString(key).Split(',');
        var numbers = new float[count];
        // All or nothing: "1.5,2" is read for a count of 2 but is null for 3, and one unreadable
        // part drops the rest too.
        if (parts.Length != count) return null;
        for (var i = 0; i < count; i++)
            if (!float.TryParse(parts[i], CultureInfo.InvariantCulture, out numbers[i])) return null;
        return numbers;
    }
}
