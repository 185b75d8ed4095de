/*
 * Lets the viewer follow a recorded drive and move through it. OnUpdate reads the moment from the
 * level's run in each frame and writes it to clock, slider and progress bar. The slider and the
 * toggle button only ask the run for a change, and the next update shows the outcome.
 */
using System.Globalization;

namespace Brackenride;

// The viewer goes back and forth in time, and from one rider to the other.
public sealed partial class InGameUI_Replay
{
    /// <summary>
    /// Reused in each frame, so that the running clock needs no new string.
    /// </summary>
    readonly char[] _time = new char[16];
    GhostBikeController? _shown;

    /// <summary>Begins with the drive that the level's run was given. The level may still be on its way.</summary>
    public override void Enter()
    {
        // Forgetting the last rider makes the first update with a ghost write names and faces
        // anew.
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

    /// <summary>Shows another moment of both drives.</summary>
    public void OnSliderValueChanged(float value)
    {
        var run = LevelController.Instance;
        // The slider goes from 0 to 1: at 0.25, a drive of 80 seconds is shown at second 20.
        if (run.ReplayGhost is { } followed) run.ShowMoment(value * followed.DataFinishTime);
    }

    protected override void OnUpdate()
    {
        var run = LevelController.Instance;
        if (run.ReplayGhost is not { } followed) return;
        var other = run.Ghost as GhostBikeController;
        if (followed != _shown) ShowRiders(followed, other);

        // The moment can lie past the end of the followed drive; clock and slider then stay at its
        // finish.
        var time = MathF.Min(run.ReplayMoment, followed.DataFinishTime);
        time.TryFormat(_time, out var length, "0.0", CultureInfo.InvariantCulture);
        gameTimeText.Set(_time.AsSpan(0, length));
        // Set silently, or the page's own update would come back through OnSliderValueChanged as
        // if the viewer had moved the slider.
        slider.SetSilently(time / followed.DataFinishTime);
        levelProgressSliderHandler.SetPlayerSliderPercent(followed.PercentageOnPath);
        if (other is not null) levelProgressSliderHandler.SetOpponenSliderPercent(other.PercentageOnPath);
    }

    void ShowRiders(GhostBikeController followed, GhostBikeController? other)
    {
        _shown = followed;
        var look = followed.Profile.Look();
        toggleBikeText.Value = ProfanityFilter.GetProfanityFilteredName(followed.PlayerName.ShownName());
        Followed.Show(look, isOwn: followed.Profile == LevelController.Instance.ReplayData.Main?.Profile);
        togglePlayerButton.SceneObject.SetActive(other is not null);
        levelProgressSliderHandler.SetOpponenSlideActivity(other is not null);
        // Without a second rider the followed one's face fills both places, and the opponent's
        // marker is off.
        levelProgressSliderHandler.SetFaces(Faces.Of(look), Faces.Of((other ?? followed).Profile.Look()));
    }
}
