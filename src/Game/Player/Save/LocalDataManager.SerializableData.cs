/*
 * Turns the table of keys and JSON texts into the bytes of the save file and back: Read passes
 * Decode to SafeFile, and Save passes it Encode's result.
 */
namespace Brackenride;

public sealed partial class LocalDataManager
{
    /// <summary>The form that the player's data has in the file.</summary>
    static class SerializableData
    {
        const string ClassName = nameof(LocalDataManager) + "+" + nameof(SerializableData);

        public static OrderedDictionary<string, string> Decode(byte[] content)
        {
            var (keys, values) = TextTableFile.Decode(ClassName, content);
            if (values.Length < keys.Length) throw new FormatException("There are fewer values than keys.");
            var data = new OrderedDictionary<string, string>(keys.Length);
            // A null value is kept as the JSON text null, for which GetData answers the caller's
            // default where T can be null.
            for (var i = 0; i < keys.Length; i++)
                if (keys[i] is not { } key || !data.TryAdd(key, values[i] ?? "null"))
                    throw new FormatException($"The key '{keys[i]}' is empty or occurs twice.");
            return data;
        }

        public static byte[] Encode(OrderedDictionary<string, string> data) =>
            TextTableFile.Encode(ClassName, typeof(LocalDataManager).Assembly.FullName!, data.Keys, data.Values);
    }
}
