namespace Brackenride;

/// <summary>Names the level that is played, on whatever page it lies.</summary>
public sealed class LevelInfoUI : Component
{
    public Text LevelName = null!;

    /// <summary>The test mode can have levels that no catalogue knows.</summary>
    protected override void OnEnable()
    {
        if (LevelController.Instance.Exists() && InGameUI_Base.IsInCatalogue)
            LevelName.Value = $"{LevelDataManager.Instance.GetLevelCode(LevelController.Instance.LevelID)} {InGameUI_Base.LevelTitle}";
    }
}
