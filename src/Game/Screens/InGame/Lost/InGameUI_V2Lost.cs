/*
 * Fills the page of a lost second round each time it opens. Enter reads the run to choose the
 * title, the buttons and the one with first focus, then hooks up the keys, and Exit lets them go
 * again. LostPage sets the fields, so it must have run before Enter.
 */
namespace Brackenride;

/// <summary>A second round allows one life and asks for all its missions: here the player learns which of the two failed, and tries again.</summary>
public sealed class InGameUI_V2Lost : InGameUI_Base
{
    public Text titleText = null!;

    internal GenericButton ContinueButton = null!, RestartButton = null!, SkipButton = null!, MenuButton = null!;
    internal FocusScope Focus = null!;

    public override void Enter()
    {
        var run = LevelController.Instance;
        // A checkpoint helps only after a crash. Once the goal is reached with missions missing,
        // Restart becomes the primary button and gets the first focus.
        var canContinue = run.IsCheckpointReached && !run.IsGoalReached;
        titleText.Value = run.IsGoalReached ? "Missions failed" : "Crash!";
        ContinueButton.SceneObject.SetActive(canContinue);
        MenuButton.SceneObject.SetActive(HasMenu);
        SkipButton.SceneObject.SetActive(CanSkipLevel);
        RestartButton.Paint = canContinue ? Skin.Secondary : Skin.Primary;
        Focus.First = canContinue ? ContinueButton : RestartButton;
        InputManager.Instance?.SwitchInputMap(InputManager.InputMapType.UI);
        SceneObject.SetActive(true);
        TrackingControl.instance?.SendLevelEndEvent("lose");
        TrackingControl.instance?.CurrentScreen = "lose_screen";
        if (InputManager.Instance is not { } input) return;
        input.Restart += RestartByKey;
        input.CheckPoint += RespawnByKey;
    }

    internal void OnSkipPressed() => controller.OnSkipLevelClicked();

    /// <summary>
    /// Mirrors Enter: a handler left behind would run twice per key press after the next opening.
    /// </summary>
    public override void Exit()
    {
        if (InputManager.Instance is { } input)
        {
            input.Restart -= RestartByKey;
            input.CheckPoint -= RespawnByKey;
        }
        SceneObject.SetActive(false);
    }
}
