namespace Brackenride;

// What the last ride has won is shown when the map opens: first its stars, then the levels that they open, then a chest.
public sealed partial class LevelSelectionUI
{
    /// <summary>Seconds.</summary>
    const float revealSpeed = 0.3f, PauseBefore = 0.35f;

    int _levelButtonIndexToReveal = -1, _levelButtonIndexToShowStars = -1, _starsBefore;

    /// <summary>Called at the goal, before the new stars are kept, when there are more of them than before.</summary>
    /// <param name="revealLevel">The level was finished for the first time.</param>
    public void HighLightGainedStarsOnNextOpen(int nextLevelIndex, bool revealLevel)
    {
        _levelButtonIndexToShowStars = LevelController.Instance.LevelID;
        _starsBefore = LevelDataManager.Instance.GetStarsFromLevel(_levelButtonIndexToShowStars);
        if (nextLevelIndex >= 0 && revealLevel && IsLocked(nextLevelIndex)) _levelButtonIndexToReveal = nextLevelIndex;
    }

    /// <summary>The next level is open without ceremony.</summary>
    public void ResetLevelReveal() => _levelButtonIndexToReveal = -1;

    /// <summary>Stars and levels of the last ride aren't seen before their turn comes.</summary>
    internal int StarsOf(int id) => id == _levelButtonIndexToShowStars ? _starsBefore : LevelDataManager.Instance.GetStarsFromLevel(id);

    bool IsStillToOpen(int id) => id == _levelButtonIndexToReveal || (_starsBefore == 0 && id >= 0 && id == BonusLevelToReveal);

    /// <summary>Beside the level that was ridden, unless that was a bonus level itself.</summary>
    int BonusLevelToReveal => _levelButtonIndexToShowStars < 0 || LevelDataManager.Instance.GetIsBonusLevel(_levelButtonIndexToShowStars)
        ? -1
        : LevelDataManager.Instance.GetIndexOfBonusLevel(_levelButtonIndexToShowStars);

    /// <summary>Each step is left out when its button isn't there: the player always gets his map.</summary>
    IEnumerator<Wait?> ShowNews()
    {
        if (ButtonOf(_levelButtonIndexToShowStars) is { } played)
        {
            yield return Wait.RealSeconds(PauseBefore);
            yield return Wait.For(played.StartRoutine(played.StartStarReveal(_starsBefore, LevelDataManager.Instance.GetStarsFromLevel(played.Index))));
            if (ButtonOf(BonusLevelToReveal) is { IsLocked: true } bonus)
            {
                yield return Wait.For(StartRoutine(Reveal(bonus)));
                if (LevelDataManager.Instance.IsFirstBonusLevel(bonus.Index)) HighlightPointer.Add(bonus);
            }
        }
        if (ButtonOf(_levelButtonIndexToReveal) is { } next) yield return Wait.For(StartRoutine(Reveal(next)));
        ForgetNews();
        RefreshAllLevelButtons();
        SelectLevelWithIndex(IDofSelectedButton, useSlowScroll: true);
        while (!_isForFriend && IsNewUnlockAvailable() is { } unlock)
        {
            ShouldOpenNewUnlock = true;
            // Whatever the last one held is seen first. After a box it comes when the map is open again.
            do yield return null;
            while (PopupController.HasWindow || RewardNotices.AreShown);
            yield return Wait.For(StartRoutine(ShowNewUnlock(unlock)));
        }
    }

    void ForgetNews()
    {
        ResetLevelReveal();
        _levelButtonIndexToShowStars = -1;
        ShouldOpenNewUnlock = false;
    }

    static IEnumerator<Wait?> Reveal(LevelButton button)
    {
        for (var left = revealSpeed; left > 0; left -= Time.RealDelta)
        {
            button.RevealLevelSlowly(left / revealSpeed);
            yield return null;
        }
        button.SetLockedStatus(forceLocked: false);
    }
}
