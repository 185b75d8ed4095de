namespace Brackenride;

// Levels can step back behind those that matter more at the moment.
public sealed partial class LevelButton
{
    const float SmallSize = 0.72f, SecondsToResize = 0.2f;

    Tween? _resizing;
    float _size = 1;

    public bool IsMinimized { get; private set; }

    /// <param name="selectAfter">A level that comes forward can be chosen at once.</param>
    public void HandleMaximizeAndMinimize(bool minimize, bool selectAfter)
    {
        IsMinimized = minimize;
        _resizing?.Cancel();
        _resizing = Tweens.Value(_size, minimize ? SmallSize : 1, SecondsToResize, size => _size = size).InRealTime().For(this);
        if (!minimize && selectAfter) HighLightButton(highlight: true);
    }

    public void MinimizeButtonIfBonus()
    {
        if (usedLevelData is { IsBonusLevel: true } && !IsMinimized) HandleMaximizeAndMinimize(minimize: true, selectAfter: false);
    }

    public void MaximizeButtonIfNormal()
    {
        if (usedLevelData is { IsBonusLevel: false } && IsMinimized) HandleMaximizeAndMinimize(minimize: false, selectAfter: false);
    }

    /// <summary>The card comes to stand for another level.</summary>
    void ResetSize()
    {
        _resizing?.Cancel();
        (_size, IsMinimized) = (1, false);
        _chosen = _pointedAt = _ringed = 0;
        ShowSize();
    }
}
