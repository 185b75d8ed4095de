namespace Brackenride;

// What the last ride has won is shown when the map opens: first its stars, then the levels that they open, then a chest.
public sealed partial class LevelSelectionUI
{
    /// <summary>Seconds.</summary>
    const float revealSpeed = 0.3f, PauseBefore = 0.35f;

    int _levelButtonIndexToReveal = -1, _levelButtonIndexToShowStars = -1;

    /// <summary>Called at the goal, before the new stars are kept, when there are more of them than before.</summary>
    /// <param name="revealLevel">The level was finished for the first time.</param>
    public void HighLightGainedStarsOnNextOpen(int nextLevelIndex, bool revealLevel)
    {
        _levelButtonIndexToShowStars = LevelController.Instance.LevelID;
        if (nextLevelIndex >= 0 && revealLevel && IsLocked(nextLevelIndex)) _levelButtonIndexToReveal = nextLevelIndex;
    }

    /// <summary>Each step is left out when its button isn't there: the player always gets his map.</summary>
    IEnumerator<Wait?> ShowNews()
    {
        if (ButtonOf(_levelButtonIndexToShowStars) is { } played)
        {
            yield return Wait.RealSeconds(PauseBefore);
            yield return Wait.For(played.StartRoutine(played.StartStarReveal()));
            if (LevelDataManager.Instance.GetIndexOfBonusLevel(played.Index) is >= 0 and var bonus && ButtonOf(bonus) is { } branch) RevealBonusLevel(branch);
        }
        if (ButtonOf(_levelButtonIndexToReveal) is { } next)
        {
            for (var left = revealSpeed; left > 0; left -= Time.RealDelta)
            {
                next.RevealLevelSlowly(left / revealSpeed);
                yield return null;
            }
        }
        ForgetNews();
        RefreshAllLevelButtons();
        HighlightSelected();
        if (IsNewUnlockAvailable() is { } unlock) yield return Wait.For(StartRoutine(ShowNewUnlock(unlock)));
    }

    void ForgetNews()
    {
        _levelButtonIndexToReveal = _levelButtonIndexToShowStars = -1;
        ShouldOpenNewUnlock = false;
    }

    static void RevealBonusLevel(LevelButton button)
    {
        button.SetLockedStatus(forceLocked: false);
        if (LevelDataManager.Instance.IsFirstBonusLevel(button.Index)) HighlightPointer.Add(button);
    }
}
