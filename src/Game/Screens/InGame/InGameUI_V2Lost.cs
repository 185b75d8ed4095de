namespace Brackenride;

/// <summary>A second round allows one life and asks for all its missions: here the player learns which of the two failed, and tries again.</summary>
public sealed class InGameUI_V2Lost : InGameUI_Base
{
    public Text titleText = null!;
    public SceneObject ContinueButton = null!;

    public override void Enter()
    {
        var run = LevelController.Instance;
        titleText.Value = run.IsGoalReached ? "Missions failed" : "Crash!";
        ContinueButton.SetActive(run.IsCheckpointReached && !run.IsGoalReached);
        if (InputManager.Instance is { } input)
        {
            input.Restart += OnForceRestart;
            input.CheckPoint += OnCheckpointButtonClicked;
        }
        SceneObject.SetActive(true);
    }

    public override void Exit()
    {
        if (InputManager.Instance is { } input)
        {
            input.Restart -= OnForceRestart;
            input.CheckPoint -= OnCheckpointButtonClicked;
        }
        SceneObject.SetActive(false);
    }
}
