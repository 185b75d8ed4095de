namespace Brackenride.Engine;

/// <summary>
/// Belongs on whatever opens: a page, a popup, a dropdown.
/// Keys and pad reach only what lies on the topmost one that is open. It selects something when it opens;
/// when it closes, whatever is then on top has its own selection back. The pointer needs no such help: it meets what it sees.
/// </summary>
public sealed class FocusScope : Component
{
    /// <summary>What is selected when it opens. Where none is named, or the named one is locked, that's the first element in there.</summary>
    public Selectable? First { get; set; }

    /// <summary>What else they reach from there, such as a bar beside the page.</summary>
    public List<Transform> Neighbours { get; } = [];

    /// <summary>It is open, and nothing lies over it.</summary>
    public bool IsOnTop => UiFocus.Top == this;

    /// <summary>What was selected in there last.</summary>
    internal SceneObject? Kept { get; set; }

    internal bool Reaches(Transform element)
    {
        if (element.IsChildOf(Transform)) return true;
        foreach (var neighbour in Neighbours)
            if (neighbour.Exists() && element.IsChildOf(neighbour)) return true;
        return false;
    }

    /// <summary>Whether a neighbour has it, if keys reach it at all.</summary>
    internal bool IsBeside(Transform element) => !element.IsChildOf(Transform);

    protected internal override void OnEnable() => UiFocus.Open(this);

    protected internal override void OnDisable()
    {
        UiFocus.Close(this);
        Kept = null;
    }
}
