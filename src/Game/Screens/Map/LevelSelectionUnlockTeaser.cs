namespace Brackenride;

/// <summary>Says which level the player has to beat for a chest, and leads there on the map. <see cref="ChestMarker"/> makes them.</summary>
public sealed class LevelSelectionUnlockTeaser : Component
{
    public Text RequirementText = null!;

    internal Button Button = null!;

    LevelProgressUnlock? _currentData;

    public void SetReward(LevelProgressUnlock unlock)
    {
        _currentData = unlock;
        RequirementText.Value = $"Beat Level {unlock.UnlocksAfterLevel + 1} to Unlock";
    }

    public void OnTeaserClicked()
    {
        if (_currentData is { } unlock) MainMenuUI.Instance?.LevelSelection?.ScrollToAnchoredPositionWithLevelNum(unlock.UnlocksAfterLevel + 1);
    }

    protected override void OnCreate() => Button.Clicked.Add(OnTeaserClicked);
}
