namespace Brackenride;

/// <summary>Says beside the button that starts it which level is chosen on the map.</summary>
public sealed class LevelSelectionContinueInfoButton : Component
{
    public Text LevelNameText = null!, SecretCollectiblesText = null!;

    internal Sign LevelCode = null!;
    internal SceneObject MoneyBoxes = null!;

    public void SetTextFieldsAccordingToLevel(int lvlIndex)
    {
        LevelCode.Value = LevelDataManager.Instance.GetLevelCode(lvlIndex);
        LevelNameText.Value = LevelDataManager.Instance.GetLevelName(lvlIndex);
        if (SecretCollectibleManager.Instance is not { } secrets) return;
        var total = secrets.GetTotalAmountOfSecretCollectiblsInLevel(lvlIndex);
        // A second round has none.
        MoneyBoxes.SetActive(total > 0);
        SecretCollectiblesText.Value = $"{secrets.GetAmountOfSecretCollectiblesCollectedInLevel(lvlIndex)}/{total} Money Boxes";
    }
}
