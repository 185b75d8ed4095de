/*
 * Runs the page of a ride between Enter and Exit. Enter hooks the page to input and level events
 * and switches it on, and Exit takes the same handlers off again. In between, OnUpdate redraws
 * clock, progress and buttons from the current state of the level, so nothing has to be pushed to
 * the page. The tricks come by another way: OnPlayerBikeSet leads to ListenToTricks, which
 * subscribes to the new bike. The public fields and Keys must be filled before the first Enter,
 * which uses them unchecked.
 */
using System.Globalization;

namespace Brackenride;

/// <summary>The page of the ride itself: its buttons steer the bike, and it shows the clock and the way still to go.</summary>
public sealed partial class InGameUI_On : InGameUI_Progress
{
    /// <summary>
    /// Also the wait before the first call, since KeepMediumAdAway waits before it hides.
    /// </summary>
    const float SecondsToHideAd = 3;

    public Text gameTimeText = null!;
    public SecretCollectibleEffectUI secretCollectibleEffect = null!;

    /// <summary>The buttons for fingers, and the keys for all others.</summary>
    public CanvasGroup buttonGroup = null!, keyGroup = null!;

    internal RidingKeys Keys = null!;

    /// <summary>
    /// Used again for each redraw, so that the clock needs no new string. With one decimal and the
    /// point it has room for 14 digits before the point.
    /// </summary>
    readonly char[] _time = new char[16];
    /// <summary>
    /// Keeps its value while nothing is touched or pressed, and from one Enter to the next.
    /// </summary>
    bool _isSteeredByHand;
    TrackData? _opponent;

    /// <summary>
    /// TellStart reads IsResumed and clears it, so whoever resumes a run has to set it before this
    /// call.
    /// </summary>
    public override void Enter()
    {
        var isVersus = LevelController.Instance.IsVersusLevel;
        pauseButton.SceneObject.SetActive(!isVersus);
        SetLevelProgressOpponentActivity(isVersus);
        ShowFaces(LevelController.Instance.VersusOpponentData);
        if (InputManager.Instance is { } input)
        {
            input.Jump += OnJumpDown;
            input.Pause += PauseByKey;
            input.CheckPoint += RespawnByKey;
            input.Restart += RestartByKey;
        }
        LevelController.Instance.OnCheckpointActivated += ResetInput;
        LevelController.Instance.OnDataReset += ResetInput;
        LevelController.Instance.OnPlayerBikeSet += ListenToTricks;
        LevelController.Instance.OnPlayerBikeSet += levelProgressSliderHandler.Checkpoints.Find;
        LevelController.Instance.OnGameFinished += OnGameFinished;
        LevelController.Instance.OnGameFinished += Keys.Remind;
        ResetInput();
        // Only ever adds: a device with a touchscreen begins with the buttons, and elsewhere the
        // last way of steering stays in force.
        _isSteeredByHand |= InputSystem.Touchscreen is not null;
        _hasLeft = false;
        SceneObject.SetActive(true);
        secretCollectibleEffect.UpdateCurrentLevelSecretCollectibleText();
        InputManager.Instance?.SwitchInputMap(InputManager.InputMapType.Core);
        // Without level data the comparison is with null and therefore false, so the banner is
        // hidden, as it is below two completed levels.
        if (RemoteConfigControl.customConfig.showBannerInGameplay && LevelDataManager.Instance.IfExists()?.GetAmountOfLevelsCompleted() >= 2)
            CallAdsManager.ShowBanner();
        else CallAdsManager.HideBanner();
        TellStart();
        StartRoutine(KeepMediumAdAway());
    }

    /// <summary>
    /// Each handler that Enter adds has to be taken off here, or it would run twice after the next
    /// Enter.
    /// </summary>
    public override void Exit()
    {
        if (InputManager.Instance is { } input)
        {
            input.Jump -= OnJumpDown;
            input.Pause -= PauseByKey;
            input.CheckPoint -= RespawnByKey;
            input.Restart -= RestartByKey;
        }
        LevelController.Instance.OnCheckpointActivated -= ResetInput;
        LevelController.Instance.OnDataReset -= ResetInput;
        LevelController.Instance.OnPlayerBikeSet -= ListenToTricks;
        LevelController.Instance.OnPlayerBikeSet -= levelProgressSliderHandler.Checkpoints.Find;
        LevelController.Instance.OnGameFinished -= OnGameFinished;
        LevelController.Instance.OnGameFinished -= Keys.Remind;
        ResetInput();
        secretCollectibleEffect.StopReward();
        SceneObject.SetActive(false);
        // KeepMediumAdAway has no end of its own and stops only here.
        StopAllRoutines();
    }

    public void AnimateNewCollectedCollectible(Vector3 position, int coins) => secretCollectibleEffect.AnimateNewCollectedCollectible(position, coins);

    /// <summary>Lets as many coins as a money box holds fly from a place of the screen, in pixels from the lower left.</summary>
    public void RunReward(Vector2 place) => secretCollectibleEffect.RunReward(place.X, place.Y);

    protected override void RestartByKey()
    {
        Keys.Learn(InputManager.InputType.restart);
        base.RestartByKey();
    }

    protected override void RespawnByKey()
    {
        // A press without a checkpoint to go to has no effect, and must not make the hint
        // disappear for good.
        if (LevelController.Instance.IsCheckpointReached) Keys.Learn(InputManager.InputType.checkpoint);
        base.RespawnByKey();
    }

    protected override void OnUpdate()
    {
        ShowTime();
        UpdateJumpCooldown();
        ShowProgress();
        ShowButtons();
        PauseForAbsence();
    }

    /// <summary>The page opens again after each fall, with the same two.</summary>
    void ShowFaces(TrackData? opponent)
    {
        // Without an opponent on the first Enter both are null, and the faces are left as they
        // were built.
        if (opponent == _opponent) return;
        _opponent = opponent;
        if (opponent is null) levelProgressSliderHandler.ClearFaces();
        else levelProgressSliderHandler.SetFaces(Faces.Of(RiderTemplates.LookOf(RiderTemplates.Chosen)), Faces.Of(opponent.Profile.Look()));
    }

    void ShowProgress()
    {
        var run = LevelController.Instance;
        if (run.PlayerBike is { } bike) SetLevelProgressPercent(bike.LevelProgress01);
        // A ghost that is missing, or of another type, stands at the start.
        if (run.IsVersusLevel) SetLevelProgressPercentOpponent((run.Ghost as GhostBikeController)?.PercentageOnPath ?? 0);
    }

    /// <summary>A finger brings the buttons up, keys and pad send them away.</summary>
    void ShowButtons()
    {
        if (InputManager.Instance is not { } input) return;
        if (input.IsTouchingByFinger) _isSteeredByHand = true;
        else if (input.MoveInput != 0 || input.RotateInput != 0) _isSteeredByHand = false;
        // Moves a share of the remaining way: at 60 updates a second that is 0.1, so alpha goes 0,
        // 0.1, 0.19. The limit of 1 keeps a step longer than a sixth of a second from
        // overshooting.
        buttonGroup.Alpha = float.Lerp(buttonGroup.Alpha, _isSteeredByHand ? 1 : 0, Math.Min(1, Time.RealDelta * 6));
        keyGroup.Alpha = 1 - buttonGroup.Alpha;
    }

    /// <summary>One that was asked for before may arrive in the middle of the ride.</summary>
    static IEnumerator<Wait?> KeepMediumAdAway()
    {
        while (true)
        {
            yield return Wait.Seconds(SecondsToHideAd);
            CallAdsManager.HideMREC();
        }
    }

    void ShowTime()
    {
        // The invariant culture gives a point in every language: 12.34 becomes "12.3" with length
        // 4. Only that length is passed on, so characters left from a longer time don't show.
        LevelController.Instance.GameTime.TryFormat(_time, out var length, "0.0", CultureInfo.InvariantCulture);
        gameTimeText.Set(_time.AsSpan(0, length));
    }
}
