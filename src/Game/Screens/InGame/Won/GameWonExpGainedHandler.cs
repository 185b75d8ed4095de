namespace Brackenride;

/// <summary>Counts up what the tricks of the ride have brought, one line after the other: each kind, the factor for the time, and the sum.</summary>
public sealed class GameWonExpGainedHandler : Component
{
    /// <summary>In the order of the list of points.</summary>
    public GameWonSinglePointsGained[] AllStates = [];

    public GameWonSinglePointsGained ModifierState = null!, TotalState = null!;

    List<InGameUI_On.TrickPointData> _listOfPoints = [];
    Action? _onFinished;
    float _timeModifier;
    int _curIndex;

    public void StartCountingTricks(List<InGameUI_On.TrickPointData> list, Action? finished, float modifier)
    {
        (_listOfPoints, _onFinished, _timeModifier, _curIndex) = (list, finished, modifier, 0);
        Clear();
        StartNextAnimator();
    }

    public void StartNextAnimator()
    {
        var index = _curIndex++;
        if (index < AllStates.Length && index < _listOfPoints.Count) AllStates[index].StartAnimating(_listOfPoints[index].points, _listOfPoints[index].count);
        else if (index == AllStates.Length) ModifierState.StarAnimatingFloat(_timeModifier);
        else if (index == AllStates.Length + 1) TotalState.StartAnimating((int)(_timeModifier * _listOfPoints[^1].points), 0);
        else _onFinished?.Invoke();
    }

    public void AddExpToTotalExp(int amount) => TotalState.AddToCurrentScore(amount);

    internal void Clear()
    {
        foreach (var line in AllStates) line.HideWithAnimation();
        ModifierState.HideWithAnimation();
        TotalState.HideWithAnimation();
    }
}
