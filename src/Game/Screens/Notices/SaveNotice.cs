namespace Brackenride;

/// <summary>Tells the player that his progress doesn't reach the disk, as soon as he has his hands free.</summary>
public sealed class SaveNotice : Component
{
    bool _isDue;

    protected override void OnCreate() => LocalDataManager.SaveFailed += OnSaveFailed;

    protected override void OnDestroy() => LocalDataManager.SaveFailed -= OnSaveFailed;

    protected override void OnUpdate()
    {
        if (!_isDue || Curtain.IsDown || LevelController.Instance.IsGameRunning) return;
        _isDue = false;
        ConfirmableTemplateProvider.Tell("Progress not saved",
            "The game can't write to your disk. Make some room there: it keeps trying as long as it is open.");
    }

    void OnSaveFailed() => _isDue = true;
}
