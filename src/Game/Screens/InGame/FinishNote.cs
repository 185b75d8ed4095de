namespace Brackenride;

/// <summary>Says at the goal how long the ride took, until the level starts anew.</summary>
public sealed class FinishNote : Component
{
    public Text Time = null!;
    public SceneObject Box = null!;

    protected override void OnStart()
    {
        Box.SetActive(false);
        LevelController.Instance.OnGameFinished += Show;
        LevelController.Instance.OnDataReset += Hide;
    }

    void Hide() => Box.SetActive(false);

    void Show()
    {
        var run = LevelController.Instance;
        if (run.GameState != GameState.GameOver) return;
        Time.Value = Helpers.FormatRaceTime(run.GameTime) + " s";
        Box.SetActive(true);
    }
}
