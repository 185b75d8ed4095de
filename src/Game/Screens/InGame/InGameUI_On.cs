/*
 * Runs the page shown during a ride: it passes keys on to the page's actions, shows time, progress
 * and countdown, and fades between touch buttons and key hints. InGameUIController calls Enter and
 * Exit, which add and remove the same handlers, so a handler added in one must be removed in the
 * other. In between, OnUpdate reads the state of LevelController and InputManager each frame. A
 * countdown is opened by StartCountdown, but its time and its end are taken from LevelController.
 */
using System.Globalization;

namespace Brackenride;

/// <summary>The page of the ride itself: its buttons steer the bike, and it shows the clock and the way still to go.</summary>
public sealed partial class InGameUI_On : InGameUI_Base
{
    const float SecondsToHideAd = 3;

    public Text gameTimeText = null!, countdownText = null!;
    public SceneObject countDownBg = null!;
    public LevelProgressSliderHandler levelProgressSliderHandler = null!;
    public SecretCollectibleEffectUI secretCollectibleEffect = null!;

    /// <summary>The buttons for fingers, and the keys for all others.</summary>
    public CanvasGroup buttonGroup = null!, keyGroup = null!;

    internal RidingKeys Keys = null!;

    /// <summary>
    /// Reused each frame, so that formatting the clock makes no new string.
    /// </summary>
    readonly char[] _time = new char[16];
    bool _isCountdownOn;
    bool _isSteeredByHand;
    /// <summary>
    /// The number last shown; -1 after a start, so that the first one counts as new.
    /// </summary>
    int _currentCountdownNumber;

    /// <summary>
    /// Must be paired with Exit: entering twice in a row would add each handler twice, and one key
    /// press would act twice. InGameUIController.Switch leaves the current page first, even when it
    /// enters the same one again.
    /// </summary>
    public override void Enter()
    {
        var isVersus = LevelController.Instance.IsVersusLevel;
        pauseButton.SceneObject.SetActive(!isVersus);
        levelProgressSliderHandler.SetOpponenSlideActivity(isVersus);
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
        ResetInput();
        // Only a first guess from the device; ShowButtons corrects it as soon as the player
        // touches or steers.
        _isSteeredByHand = InputSystem.Touchscreen is not null;
        _hasLeft = false;
        SceneObject.SetActive(true);
        secretCollectibleEffect.UpdateCurrentLevelSecretCollectibleText();
        InputManager.Instance?.SwitchInputMap(InputManager.InputMapType.Core);
        // Without a LevelDataManager the count is null, and null >= 2 is false, so no banner is
        // asked for. One completed level is too few, two are enough.
        if (RemoteConfigControl.customConfig.showBannerInGameplay && LevelDataManager.Instance.IfExists()?.GetAmountOfLevelsCompleted() >= 2) CallAdsManager.ShowBanner();
        TellStart();
        StartRoutine(KeepMediumAdAway());
    }

    /// <summary>
    /// Also runs on a page that was never entered, from Init and HideAll, so each step has to bear
    /// that. Taking away a handler that isn't there does nothing.
    /// </summary>
    public override void Exit()
    {
        Host.ForegroundChanged -= TellExitOrReturn;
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
        ResetInput();
        secretCollectibleEffect.StopReward();
        SceneObject.SetActive(false);
        // Ends KeepMediumAdAway, which would otherwise loop on after the ride.
        StopAllRoutines();
    }

    public void AnimateNewCollectedCollectible(Vector3 position) => secretCollectibleEffect.AnimateNewCollectedCollectible(position);

    /// <summary>The level's run keeps the time; the page only shows it.</summary>
    public void StartCountdown(float length)
    {
        _isCountdownOn = true;
        // No countdown begins with this number, so the first one shown gets its beep and its text.
        _currentCountdownNumber = -1;
        countDownBg.SetActive(true);
    }

    /// <summary>
    /// Ends the display at once, whatever the run's own countdown does.
    /// </summary>
    public void StopCountdown()
    {
        _isCountdownOn = false;
        countdownText.Value = "";
        countDownBg.SetActive(false);
    }

    protected override void RestartByKey()
    {
        Keys.Learn(InputManager.InputType.restart);
        base.RestartByKey();
    }

    /// <summary>
    /// The key counts as learned only when there is a checkpoint to go back to; the base method
    /// gets the press either way.
    /// </summary>
    protected override void RespawnByKey()
    {
        if (LevelController.Instance.IsCheckpointReached) Keys.Learn(InputManager.InputType.checkpoint);
        base.RespawnByKey();
    }

    protected override void OnUpdate()
    {
        ShowTime();
        UpdateJumpCooldown();
        UpdateCountdown();
        // With no bike set, the slider keeps its last place.
        if (LevelController.Instance.PlayerBike is { } bike) levelProgressSliderHandler.SetPlayerSliderPercent(bike.LevelProgress01);
        ShowButtons();
        PauseForAbsence();
    }

    /// <summary>A finger or the mouse brings the buttons up, keys and pad send them away.</summary>
    void ShowButtons()
    {
        if (InputManager.Instance is not { } input) return;
        // Touch is asked first and so wins when both come in one frame. With no input at all the
        // last choice stands.
        if (input.IsTouching) _isSteeredByHand = true;
        else if (input.MoveInput != 0 || input.RotateInput != 0) _isSteeredByHand = false;
        // Covers a part of the remaining way each frame: at 60 frames a second that is a tenth, so
        // from 0 to 0.1, then 0.19. The cap of 1 keeps a frame longer than a sixth of a second
        // from overshooting.
        buttonGroup.Alpha = float.Lerp(buttonGroup.Alpha, _isSteeredByHand ? 1 : 0, Math.Min(1, Time.RealDelta * 6));
        // Both always add up to 1, so one fades in as the other fades out.
        keyGroup.Alpha = 1 - buttonGroup.Alpha;
    }

    /// <summary>One that was asked for before may arrive in the middle of the ride.</summary>
    static IEnumerator<Wait?> KeepMediumAdAway()
    {
        while (true)
        {
            // Waits first and then hides, over and over, so an ad that turns up is gone after
            // three seconds at the latest, give or take a frame.
            yield return Wait.Seconds(SecondsToHideAd);
            CallAdsManager.HideMREC();
        }
    }

    void ShowTime()
    {
        // Gives one decimal with a point in any language: 12.34 becomes "12.3". Only the part of
        // the buffer that was written is passed on.
        LevelController.Instance.GameTime.TryFormat(_time, out var length, "0.0", CultureInfo.InvariantCulture);
        gameTimeText.Set(_time.AsSpan(0, length));
    }

    void UpdateCountdown()
    {
        if (!_isCountdownOn) return;
        var run = LevelController.Instance;
        // The run decides when the countdown is over, so the page follows within a frame and then
        // stops asking.
        if (!run.IsCountdownOn)
        {
            _isCountdownOn = false;
            countdownText.Value = "";
            return;
        }

        var left = run.CountdownLeftTime;
        // Rounds up, so 2.3 seconds left show 3 and exactly 2 show 2. From 0 down to just above -1
        // the number is 0, which reads "GO!".
        var number = (int)MathF.Ceiling(left);
        // Acts only when the number changes; otherwise the beep would sound each frame.
        if (number != _currentCountdownNumber)
        {
            SoundController.Instance?.PlayCountdownBeep(isFinalBeep: number <= 0);
            countdownText.Value = number <= 0 ? "GO!" : number.ToString(CultureInfo.InvariantCulture);
            countDownBg.SetActive(number > 0);
            _currentCountdownNumber = number;
        }

        // Each digit stands for half a second and fades in the other half.
        var rest = left + 1 - number;
        // With 2.9 left the digit is 3 and rest is 0.9, so it is fully visible; with 2.3 left rest
        // is 0.3 and the opacity 0.6.
        countdownText.Color = Colors.White with { W = rest < 0.5f ? 2 * rest : 1 };
    }
}
