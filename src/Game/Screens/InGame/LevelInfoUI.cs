namespace Brackenride;

/// <summary>Names the level that is played, on whatever page it lies.</summary>
public sealed class LevelInfoUI : Component
{
    public Text LevelName = null!;

    /// <summary>The test mode can have levels that no catalogue knows.</summary>
    protected override void OnEnable()
    {
        if (LevelController.Instance.IfExists() is not { LevelID: >= 0 and var id } || LevelDataManager.Instance.IfExists()?.DoesLevelExist(id) != true) return;
        LevelName.Value = $"{LevelDataManager.Instance.GetLevelCode(id)} {LevelDataManager.Instance.GetLevelName(id)}";
    }
}
