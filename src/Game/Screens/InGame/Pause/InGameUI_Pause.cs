/*
 * Shows what a paused level has to say and offers the ways on. Enter sets the time scale, writes
 * the texts, picks the buttons that apply and hands its callbacks to PauseButtonsUI, whose sheet
 * carries the resume, settings and menu buttons. A press on resume comes back through OnResume to
 * the controller. Exit gives up the time scale and clears the sheet. PausePage fills the fields
 * while it builds the page, so Enter relies on that having happened.
 */
using System.Globalization;

namespace Brackenride;

/// <summary>The ride stands still, and the player sees what the level still has for him.</summary>
public sealed class InGameUI_Pause : InGameUI_Base
{
    static readonly Vector4 _toBeWon = new(1, 0.84f, 0, 1);

    public SceneObject requirementParent = null!;
    public Text starRequirement2 = null!, starRequirement3 = null!, secretCollectibleText = null!;
    public Sprite starSprite = null!, completedStarSprite = null!;
    public Image[] starImages = [];

    /// <summary>The level's start number, and the ways to try again.</summary>
    internal Sign Number = null!;
    internal Text LevelName = null!;
    internal SceneObject RideButtons = null!, CheckpointButton = null!, RestartButton = null!, SkipButton = null!;

    public override void Enter()
    {
        var run = LevelController.Instance;
        // Others ride on.
        TimeScale.Set(this, run.IsVersusLevel ? 1 : 0);
        SetTexts(run);
        RideButtons.SetActive(true);
        CheckpointButton.SetActive(run.IsCheckpointReached);
        RestartButton.SetActive(run.CanBeginAnew);
        SkipButton.SetActive(CanSkipLevel);
        InputManager.Instance?.SwitchInputMap(InputManager.InputMapType.UI);
        PauseButtonsUI.Instance?.SetPauseMenu(OnResume, HasMenu ? OnSettingsPressed : null, HasMenu ? OnForceMenuClicked : null);
        SceneObject.SetActive(true);
        TrackingControl.instance?.CurrentScreen = "ingame_pause";
    }

    public override void Exit()
    {
        // Enter set the scale with this page as its key, so the release has to name the same one.
        TimeScale.Release(this);
        // The race may have ended behind it.
        PauseButtonsUI.Instance?.ClosePauseMenu();
        LevelName.Value = "";
        // These parts lie on the sheet's own canvas, not under this page. Hiding the page alone
        // would leave them standing when a menu screen opens the same sheet.
        foreach (var part in (ReadOnlySpan<SceneObject>)[requirementParent, RideButtons, SkipButton, Number.SceneObject]) part.SetActive(false);
        SceneObject.SetActive(false);
    }

    public void OnResume()
    {
        // The settings may close only after the player has left the level.
        if (!SceneObject.IsActive) return;
        controller.OnContinueClicked(resetTricksUI: false);
        // Enter gave the input to the UI and Exit doesn't give it back, so resuming must do it
        // here.
        InputManager.Instance?.SwitchInputMap(InputManager.InputMapType.Core);
    }

    internal void OnSkipPressed() => controller.OnSkipLevelClicked();

    /// <summary>Whoever closes the settings rides on.</summary>
    public void OnSettingsPressed() => MainMenuUI.Instance?.ToggleSettingsScreen(true, OnResume);

    void SetTexts(LevelController run)
    {
        var levels = LevelDataManager.Instance;
        var isKnown = IsInCatalogue;
        Number.SceneObject.SetActive(isKnown);
        LevelName.Value = LevelTitle;
        // Races win neither stars nor money boxes.
        requirementParent.SetActive(isKnown && !run.IsSecondRoundLevel && !run.IsVersusLevel);
        // The number and the goals are hidden by now, so their old texts can stay as they are.
        if (!isKnown) return;

        Number.Value = levels.GetLevelCode(run.LevelID);
        // The invariant culture keeps the decimal sign the same whatever language the system uses.
        starRequirement2.Value = string.Create(CultureInfo.InvariantCulture, $"Finish under {levels.GetTargetTimeFor2Stars(run.LevelID)}s");
        starRequirement3.Value = string.Create(CultureInfo.InvariantCulture, $"Finish under {levels.GetTargetTimeFor3Stars(run.LevelID)}s");
        if (SecretCollectibleManager.Instance is { } secrets)
            secretCollectibleText.Value = string.Create(CultureInfo.InvariantCulture,
                $"{secrets.GetAmountOfSecretCollectiblesCollectedInLevel(run.LevelID)}/{secrets.GetTotalAmountOfSecretCollectiblsInLevel(run.LevelID)}");
        var won = levels.GetStarsFromLevel(run.LevelID);
        // With two stars won, images 0 and 1 get the completed sprite in plain white, and image 2
        // gets the other sprite in the colour for stars still to be won.
        for (var i = 0; i < starImages.Length; i++)
            (starImages[i].Sprite, starImages[i].Color) = i < won ? (completedStarSprite, Vector4.One) : (starSprite, _toBeWon);
    }
}
