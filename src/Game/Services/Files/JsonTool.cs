using System.Text;

namespace Brackenride;

/// <summary>Texts of settings: reads them field by field, and writes them so that people can read them.</summary>
public static class JsonTool
{
    const string INDENT_STRING = "    ";

    /// <summary>Fields that the text doesn't name, or names with a value that doesn't fit, are as in a new object.</summary>
    public static T DeserializeObject<T>(string st) where T : class, new()
    {
        var result = new T();
        if (!Json.Fill(st, result)) Log.Warning($"The text for {typeof(T).Name} is no JSON object, and is left out.");
        return result;
    }

    public static string SerializeObject(object obj) => FormatJson(Json.Write(obj));

    /// <summary>Breaks compact JSON into indented lines. It only looks at the signs, and never checks what they mean.</summary>
    /// <exception cref="ArgumentException">More is closed than was opened.</exception>
    public static string FormatJson(string str)
    {
        var text = new StringBuilder();
        var isInString = false;
        var indent = 0;
        for (var i = 0; i < str.Length; i++)
        {
            var sign = str[i];
            if (sign == '"' && !IsEscaped(str, i)) isInString = !isInString;
            if (!isInString && sign is '}' or ']')
            {
                if (--indent < 0) throw new ArgumentException("The text closes more than it has opened.", nameof(str));
                BreakLine();
            }
            text.Append(sign);
            if (isInString) continue;
            if (sign is '{' or '[') indent++;
            if (sign is '{' or '[' or ',') BreakLine();
            if (sign == ':') text.Append(' ');
        }
        return text.ToString();

        void BreakLine()
        {
            text.AppendLine();
            for (var i = 0; i < indent; i++) text.Append(INDENT_STRING);
        }
    }

    /// <param name="path">Below the data folder, beginning with a slash and without an ending.</param>
    public static void CreateJsonFile(string path, string jsonString) => SaveJson(path, jsonString);

    /// <summary>What was there before stays whole until the new text is.</summary>
    public static void SaveJson(string path, string jsonString) => SafeFile.Write($"{DataFolder.Path}{path}.json", Encoding.UTF8.GetBytes(jsonString));

    static bool IsEscaped(string text, int quote)
    {
        var before = quote;
        while (before > 0 && text[before - 1] == '\\') before--;
        return (quote - before) % 2 == 1;
    }
}
