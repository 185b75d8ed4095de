/*
 * Turns two lists of texts into one binary stream and back. Encode writes the records by hand, in
 * a fixed order: header, library, class, references to both columns, the two arrays, end. Decode
 * leaves the parsing to NrbfDecoder, checks the class name and picks the columns by name. Both
 * sides share the column names, so a renamed column makes older content unreadable.
 */
using System.Formats.Nrbf;
using System.Text;

namespace Brackenride.Engine;

/// <summary>
/// Two columns of texts in the binary object format in which saves have always been kept. What stands behind the end record is of no concern.
/// </summary>
public static class TextTableFile
{
    const string FirstColumn = "Keys";
    const string SecondColumn = "Values";

    const int RootId = 1;
    const int LibraryId = 2;
    const int FirstColumnId = 3;
    const int SecondColumnId = 4;

    /// <summary>
    /// These values are written as the first byte of a record, so they belong to the stored format
    /// and can't be renumbered.
    /// </summary>
    enum Record : byte { Header = 0, ClassWithTypes = 5, Text = 6, Reference = 9, End = 11, Library = 12, TextArray = 17 }

    public static byte[] Encode(string className, string library, IReadOnlyCollection<string> keys, IReadOnlyCollection<string> values)
    {
        const byte textArrayMember = 6;
        using var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream, new UTF8Encoding(false));

        // The header names the id of the root object; the class record below must carry the same
        // one.
        Begin(Record.Header, RootId);
        writer.Write(-1);
        writer.Write(1);
        writer.Write(0);

        Begin(Record.Library, LibraryId);
        writer.Write(library);

        Begin(Record.ClassWithTypes, RootId);
        writer.Write(className);
        writer.Write(2);
        writer.Write(FirstColumn);
        writer.Write(SecondColumn);
        writer.Write(textArrayMember);
        writer.Write(textArrayMember);
        writer.Write(LibraryId);

        // The class holds only references; they resolve because the arrays written below carry the
        // same ids.
        Begin(Record.Reference, FirstColumnId);
        Begin(Record.Reference, SecondColumnId);

        // Both columns draw from this one counter, as no id may occur twice: two keys take 5 and
        // 6, and the first value gets 7.
        var nextId = SecondColumnId + 1;
        WriteColumn(FirstColumnId, keys);
        WriteColumn(SecondColumnId, values);
        writer.Write((byte)Record.End);
        return stream.ToArray();

        void Begin(Record record, int id)
        {
            writer.Write((byte)record);
            writer.Write(id);
        }

        void WriteColumn(int id, IReadOnlyCollection<string> texts)
        {
            Begin(Record.TextArray, id);
            writer.Write(texts.Count);
            foreach (var text in texts)
            {
                Begin(Record.Text, nextId++);
                writer.Write(text);
            }
        }
    }

    /// <summary>Columns that are absent come back empty.</summary>
    /// <exception cref="FormatException">The content is no such table, or one of another class.</exception>
    public static (string?[] Keys, string?[] Values) Decode(string className, byte[] content)
    {
        try
        {
            using var stream = new MemoryStream(content);
            var root = NrbfDecoder.DecodeClassRecord(stream);
            // Only the class name is compared, not the library. This exception passes the filter
            // below and keeps its message.
            if (root.TypeName.FullName != className) throw new FormatException($"It holds a {root.TypeName.FullName} instead of a {className}.");
            return (ReadColumn(root, FirstColumn), ReadColumn(root, SecondColumn));
        }
        catch (Exception error) when (error is not FormatException)
        {
            // The decoder reports damage in half a dozen ways.
            throw new FormatException("The table is damaged.", error);
        }
    }

    /// <summary>
    /// A null column, or an array of something other than texts, comes back empty; single entries
    /// may be null.
    /// </summary>
    static string?[] ReadColumn(ClassRecord root, string name) => root.GetArrayRecord(name) is SZArrayRecord<string> column ? column.GetArray() : [];
}
