namespace Brackenride.Engine;

/// <summary>A layer of the interface over the whole window. It keeps its proportions however large the window is.</summary>
public sealed class Canvas : Component
{
    static readonly List<Canvas> _all = [];

    /// <summary>The height for which the layer was laid out.</summary>
    public float ReferenceHeight { get; set; } = 720;

    /// <summary>Width over height down to which the layer keeps its size; in narrower windows it shrinks, so that all of it fits.</summary>
    public float NarrowestAspect { get; set; } = Screen.InterfaceAspect;

    /// <summary>Higher ones lie on top.</summary>
    public int SortOrder { get; set; }

    /// <summary>Nothing shows through it just now: what lies below needn't be drawn.</summary>
    public bool CoversAll { get; set; }

    /// <summary>Pixels of the window for one unit of the layer.</summary>
    public float Scale { get; private set; } = 1;

    public RectTransform Rect => (RectTransform)Transform;

    internal static List<Canvas> All => _all;

    protected internal override void OnEnable()
    {
        EventSystem.Start();
        if (_all.Count == 0)
        {
            FrameLoop.Add(FramePhase.Layout, ArrangeAll);
            FrameLoop.Add(FramePhase.Draw, UiDrawing.Draw);
        }
        _all.Add(this);
        FitToScreen();
    }

    protected internal override void OnDisable()
    {
        _all.Remove(this);
        if (_all.Count > 0) return;
        FrameLoop.Remove(FramePhase.Layout, ArrangeAll);
        FrameLoop.Remove(FramePhase.Draw, UiDrawing.Draw);
    }

    internal void FitToScreen()
    {
        Scale = Math.Min(Screen.Height, Screen.Width / NarrowestAspect) / ReferenceHeight;
        Rect.SetRoot(Screen.Size / Scale, Scale);
    }

    static void ArrangeAll()
    {
        // Insertion sort: the list is short, nearly always sorted, and equal orders must keep their places.
        for (var i = 1; i < _all.Count; i++)
            for (var j = i; j > 0 && _all[j].SortOrder < _all[j - 1].SortOrder; j--)
                (_all[j], _all[j - 1]) = (_all[j - 1], _all[j]);

        for (var i = 0; i < _all.Count; i++) _all[i].FitToScreen();
        WorldAnchor.FollowAll();
        for (var i = 0; i < _all.Count; i++)
            UiLayout.Arrange(_all[i].Rect);
    }
}
