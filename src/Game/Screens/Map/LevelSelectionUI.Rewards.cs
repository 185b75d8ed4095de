namespace Brackenride;

// The chests along the way.
public sealed partial class LevelSelectionUI
{
    public LevelProgressUnlocksSO LevelProgressUnlockSO = MapRewards.All;
    public RectTransform rewardParent = null!;

    /// <summary>A chest is about to open: until then no level starts, and nobody leaves.</summary>
    public bool ShouldOpenNewUnlock;

    readonly List<LevelSeletionRewardSingleUI> _listOfRewards = [];

    public void UpdateAllRewards()
    {
        foreach (var reward in _listOfRewards) reward.SetIsClaimed();
    }

    /// <summary>The first chest that the player has reached and not opened yet.</summary>
    public LevelProgressUnlock? IsNewUnlockAvailable() => LevelProgressUnlockSO.GetAndClaimUnlockedRewardIfExists();

    /// <summary>Each stands in the middle of the room that it has behind its level.</summary>
    void CreateRewards()
    {
        foreach (var unlock in LevelProgressUnlockSO.LevelProgressUnlocks)
        {
            if (unlock.UnlocksAfterLevel >= _levels.Count) continue;
            var marker = ChestMarker.Add(rewardParent, unlock);
            marker.Rect().AnchoredPosition = new Vector2(_places[unlock.UnlocksAfterLevel] + (SizeOfButton + unlock.RequiredPixelInLevelSelection) / 2, 0);
            _listOfRewards.Add(marker);
        }
    }

    IEnumerator<Wait?> ShowNewUnlock(LevelProgressUnlock unlock)
    {
        if (_listOfRewards.Find(r => r.ownData == unlock) is { SceneObject.IsActive: true } marker)
        {
            ScrollToAnchoredPosition(marker.Rect().AnchoredPosition.X, delayed: true);
            yield return Wait.For(marker.StartRoutine(marker.StartUnlockAnimation()));
        }
        ShouldOpenNewUnlock = false;
        new Confirmable.Builder()
            .SetTitleAndDescr("Chest Unlocked", $"Congratulations for passing level {unlock.UnlocksAfterLevel + 1}!")
            .SetImage(ChestMarker.ChestOf(unlock.Reward)).SetStyle(GenericPopupUI.Style.Reward)
            .SetRightButton(null).SetLeftButton(null).SetMiddleButton(new("Open"))
            .SetMiddleCallback(Claim).SetCloseCallback(Claim)
            .BuildAndOpen();
        while (!LevelProgressUnlocksSO.IsRewardClaimed(unlock)) yield return null;

        void Claim()
        {
            LevelProgressUnlockSO.ClaimRewardWithID(unlock.RewardID);
            UpdateAllRewards();
            ScrollToAnchoredPosition(PlaceOf(IDofSelectedButton), delayed: true);
        }
    }
}
