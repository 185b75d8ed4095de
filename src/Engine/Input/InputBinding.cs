namespace Brackenride.Engine;

/// <summary>One line of an action document: a control, a composite, or a part of the composite above it.</summary>
public sealed class InputBinding
{
    public string Name { get; init; } = "";

    /// <summary>Such as "&lt;Keyboard&gt;/space", or the kind of a composite.</summary>
    public string Path { get; init; } = "";

    public string Action { get; init; } = "";

    /// <summary>The groups that it belongs to, with semicolons between them.</summary>
    public string Groups { get; init; } = "";

    public bool IsComposite { get; init; }

    public bool IsPartOfComposite { get; init; }

    /// <summary>The control without its device, as a player would read it: "space" becomes "Space", "leftStick/left" "Left Stick Left".</summary>
    public string ReadableControl
    {
        get
        {
            var control = Path[(Path.IndexOf('/') + 1)..];
            var text = new System.Text.StringBuilder();
            for (var i = 0; i < control.Length; i++)
            {
                var isFirst = i == 0 || control[i - 1] == '/';
                if (control[i] == '/') continue;
                if (text.Length > 0 && (isFirst || char.IsUpper(control[i]))) text.Append(' ');
                text.Append(isFirst ? char.ToUpperInvariant(control[i]) : control[i]);
            }
            return text.ToString();
        }
    }

    /// <summary>Whether it has all that a mask names; of several groups one is enough.</summary>
    public bool Matches(InputBinding mask)
    {
        return Has(mask.Name, Name) && Has(mask.Path, Path) && Has(mask.Action, Action)
            && (mask.Groups == "" || Split(mask.Groups).Intersect(Split(Groups)).Any());

        static bool Has(string wanted, string own) => wanted == "" || wanted == own;

        static string[] Split(string groups) => groups.Split(';', StringSplitOptions.RemoveEmptyEntries);
    }
}
