namespace Brackenride.Engine;

/// <summary>
/// Belongs on whatever opens: a page, a popup, a dropdown. Keys and pad reach only what lies on the topmost one that is open. It selects something when it opens;
/// when it closes, whatever is then on top has its own selection back. The pointer needs no such help: it meets what it sees.
/// </summary>
public sealed class FocusScope : Component
{
    /// <summary>What is selected when it opens. Where none is named, or the named one is locked, that's the first element in there.</summary>
    public Selectable? First { get; set; }

    /// <summary>What was selected in there last.</summary>
    internal SceneObject? Kept { get; set; }

    protected internal override void OnEnable() => UiFocus.Open(this);

    protected internal override void OnDisable()
    {
        UiFocus.Close(this);
        Kept = null;
    }
}
