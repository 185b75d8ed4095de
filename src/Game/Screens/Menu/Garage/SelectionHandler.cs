namespace Brackenride;

/// <summary>Lets the player pick his rider or his bike where they stand in the garage, to change them.</summary>
public sealed partial class SelectionHandler : Component
{
    public static SelectionHandler? Instance { get => field.IfExists(); private set; }

    public Selectable? CurrentSelected { get; private set; }

    public Selectable[] PossibleSelected { get; private set; } = [];

    /// <summary>Whether the pointer is on bike or rider.</summary>
    public static bool IsPointedAt
    {
        get
        {
            foreach (var selectable in Instance?.PossibleSelected ?? [])
                if (selectable.IsPointedAt) return true;
            return false;
        }
    }

    public void SetSelectables(params Selectable[] selectables) => PossibleSelected = selectables;

    /// <summary>What was picked is so no longer.</summary>
    public void RemoveSelectables()
    {
        OnSelectedChanged(null);
        PossibleSelected = [];
    }

    /// <summary>The player wants what he has picked.</summary>
    public void OnAcceptPressed() => CurrentSelected?.OnSelectionAgreed();

    /// <param name="selectable">Null when the player goes on to something else.</param>
    public void OnSelectedChanged(Selectable? selectable)
    {
        foreach (var other in PossibleSelected)
            if (other != selectable) other.OnDeSelected();
        selectable?.OnSelected();
        CurrentSelected = selectable;
    }

    protected override void OnCreate()
    {
        Instance = this;
        Statics.ResetWithHost(static () => Instance = null);
    }
}
