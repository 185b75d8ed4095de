namespace Brackenride;

// Other views of the map than that of the whole way, for whoever wants to lead the player there.
public sealed partial class LevelSelectionUI
{
    LevelSelectFilter _currentFilter;

    /// <summary>Chests stand between certain levels: without those they would mean nothing.</summary>
    bool IsWhole => _currentFilter == LevelSelectFilter.NoFilter;

    /// <summary>Shows only the levels that have something of the kind left, and chooses the first of them.</summary>
    public void ChangeFilter(LevelSelectFilter filter)
    {
        _currentFilter = filter;
        foreach (var row in (ReadOnlySpan<RectTransform>)[normalLevelParent, bonusLevelParent]) row.DestroyAllChildren();
        _buttons.Clear();
        _bonusButtons.Clear();
        MakeButtons();
        LayOut();
        rewardParent.SceneObject.SetActive(IsWhole);
        RefreshAllLevelButtons();
        if (_levels.Count > 0) SelectLevelWithIndex(_levels[0].ID, useSlowScroll: false);
    }

    /// <summary>Chooses the next open level of the kind, or the one before.</summary>
    public void SelectNextLevelWithFilter(LevelSelectFilter filter, bool isNext)
    {
        if (IDofSelectedButton < 0) ChooseFirst();
        var levels = LevelDataManager.Instance;
        var next = isNext
            ? levels.GetNextMainLevelIDfromID(IDofSelectedButton, filter)
            : levels.GetPreviousMainLevelIndexFromIndex(IDofSelectedButton, filter);
        if (next >= 0 && !IsLocked(next)) SelectLevelWithIndex(next, useSlowScroll: false);
    }

    /// <summary>Shows a level without choosing it.</summary>
    /// <param name="levelNum">Its order number.</param>
    public void ScrollToAnchoredPositionWithLevelNum(int levelNum) => ScrollToAnchoredPosition(PlaceOfOrder(levelNum), _delayEnableScroll);

    /// <summary>Back to where the player was last.</summary>
    public void SetFocus()
    {
        if (LevelDataManager.Instance.DoesLevelExist(PlayerPrefsHelper.LastLevelOpened))
            ScrollToAnchoredPosition(PlaceOf(PlayerPrefsHelper.LastLevelOpened), delayed: false);
    }

    /// <summary>The few that stand for all normal levels, from left to right.</summary>
    public IReadOnlyList<LevelButton> GetAllLevelButtons() => _buttons;

    public void MinimizeAllBonusLevels()
    {
        foreach (var button in _bonusButtons) button.MinimizeButtonIfBonus();
    }

    /// <summary>But for the one below the chosen bonus level.</summary>
    public void MaximizeAllNormalLevels()
    {
        var below = _currentlySelectedButton?.usedLevelData is { IsBonusLevel: true } chosen ? chosen.OrderNumber : -1;
        foreach (var button in _buttons)
            if (button.usedLevelData?.OrderNumber != below) button.MaximizeButtonIfNormal();
    }

    /// <summary>Makes room for a bonus level.</summary>
    public void MinimizeNormalLevelOnBonusLevelClicked(int indexOfBonus)
    {
        var below = LevelDataManager.Instance.GetLevelOrderNumber(indexOfBonus);
        _buttons.Find(b => b.usedLevelData?.OrderNumber == below)?.HandleMaximizeAndMinimize(minimize: true, selectAfter: false);
    }
}
