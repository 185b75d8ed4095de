using System.Globalization;

namespace Brackenride;

// The viewer goes back and forth in time, and from one rider to the other.
public sealed partial class InGameUI_Replay
{
    readonly char[] _time = new char[16];
    GhostBikeController? _shown;

    /// <summary>Begins with the drive that the level's run was given. The level may still be on its way.</summary>
    public override void Enter()
    {
        _shown = null;
        SceneObject.SetActive(true);
        InputManager.Instance?.SwitchInputMap(InputManager.InputMapType.UI);
    }

    public override void Exit() => SceneObject.SetActive(false);

    public override void Init(InGameUIController owner)
    {
        base.Init(owner);
        exitButton.AddListener(OnExitPressed);
        togglePlayerButton.AddListener(OnTogglePressed);
        slider.Changed.Add(OnSliderValueChanged);
    }

    public void OnExitPressed() => controller.OnMenuButtonClicked(toMain: true);

    public void OnTogglePressed() => LevelController.Instance.ToggleReplayBike();

    /// <summary>Shows another moment of both drives. Who had come in already may be on his way again then.</summary>
    public void OnSliderValueChanged(float value)
    {
        var run = LevelController.Instance;
        if (run.ReplayGhost is not { } followed || !run.IsGameRunning) return;
        var time = value * followed.DataFinishTime;
        run.OverrideGameTime(time);
        BringBack(followed, time);
        BringBack(run.Ghost as GhostBikeController, time);
    }

    protected override void OnUpdate()
    {
        var run = LevelController.Instance;
        if (run.ReplayGhost is not { } followed) return;
        var other = run.Ghost as GhostBikeController;
        if (followed != _shown) ShowRiders(followed, other);

        var time = followed.IsFinished ? followed.DataFinishTime : run.GhostGameTime;
        time.TryFormat(_time, out var length, "0.0", CultureInfo.InvariantCulture);
        gameTimeText.Set(_time.AsSpan(0, length));
        slider.SetSilently(run.GhostGameTime / followed.DataFinishTime);
        levelProgressSliderHandler.SetPlayerSliderPercent(followed.PercentageOnPath);
        if (other is not null) levelProgressSliderHandler.SetOpponenSliderPercent(other.PercentageOnPath);
    }

    static void BringBack(GhostBikeController? ghost, float time)
    {
        if (ghost is { IsFinished: true } && time < ghost.DataFinishTime) ghost.Resummon();
    }

    void ShowRiders(GhostBikeController followed, GhostBikeController? other)
    {
        _shown = followed;
        var look = followed.Profile.Look();
        toggleBikeText.Value = ProfanityFilter.GetProfanityFilteredName(followed.PlayerName.ShownName());
        Followed.Show(look, isOwn: followed.Profile == LevelController.Instance.ReplayData.Main?.Profile);
        togglePlayerButton.SceneObject.SetActive(other is not null);
        levelProgressSliderHandler.SetOpponenSlideActivity(other is not null);
        levelProgressSliderHandler.SetFaces(Faces.Of(look), Faces.Of((other ?? followed).Profile.Look()));
    }
}
