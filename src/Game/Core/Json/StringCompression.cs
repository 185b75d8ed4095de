using System.Text;

namespace Brackenride;

/// <summary>Turns recorded drives, replay lists and the like into a short text of plain letters, and back.</summary>
public static class StringCompression
{
    public static string Compress(object o) => Compress(JsonHelpers.Serialize(o));

    public static string Compress(string input) => Convert.ToBase64String(CompressionUtility.Compress(Encoding.UTF8.GetBytes(input)));

    public static string Decompress(string compressedInput) => DecompressAtMost(int.MaxValue, compressedInput);

    public static T? Decompress<T>(string compressedInput) => DecompressAtMost<T>(int.MaxValue, compressedInput);

    public static T? Decompress<T>(string? compressedInput, T defaultValue) =>
        compressedInput.IsNullOrEmpty() ? defaultValue : Decompress<T>(compressedInput);

    /// <param name="most">Bytes that a text from elsewhere may hold.</param>
    public static string DecompressAtMost(int most, string compressedInput) =>
        Encoding.UTF8.GetString(CompressionUtility.Decompress(Convert.FromBase64String(compressedInput), most));

    public static T? DecompressAtMost<T>(int most, string compressedInput) => JsonHelpers.DeserializeObject<T>(DecompressAtMost(most, compressedInput));
}
