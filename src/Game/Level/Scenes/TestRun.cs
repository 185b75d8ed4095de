using System.Globalization;

namespace Brackenride;

/// <summary>Stands in for the pages and the menu while a level is played on its own: says the time at the goal and starts anew.</summary>
sealed class TestRun : Component
{
    const float SecondsToRestart = 4;

    protected override void OnStart() => LevelController.Instance.OnGameFinished += OnFinished;

    void OnFinished()
    {
        var run = LevelController.Instance;
        if (run.GameState != GameState.GameOver) return;
        Log.Info(string.Create(CultureInfo.InvariantCulture, $"{run.MetaData?.Name}: {run.GameTime:0.00} s, {run.checkPointReachedCount} checkpoints"));
        StartRoutine(StartAnew());
    }

    static IEnumerator<Wait?> StartAnew()
    {
        yield return Wait.Seconds(SecondsToRestart);
        SceneController.Instance.RestartGame();
    }
}
