/*
 * Follows a ride from outside, through LevelController's events and a look at both controllers in
 * every frame. A bike set at time zero fixes the start, from which each frame measures the
 * distance. Quitting logs the farthest, a finished game its time and checkpoints.
 */
using System.Globalization;

namespace Brackenride;

/// <summary>Turns the test mode on and stands in for the menu in it: tells the log how the ride goes.</summary>
sealed class TestRun : Component
{
    Vector3 _start;
    /// <summary>
    /// Metres, never reset: after rides of 120 and 80 m, the log says 120.0.
    /// </summary>
    float _farthest;
    Text _fault = null!;

    protected override void OnCreate()
    {
        // Needs LevelController to be there already, so that one must be added first.
        LevelController.Instance.DEBUG_TESTAUSTILA = true;
        _fault = PageLayer.Popups.NewCanvas("Fault").Rect.Glass("Fault", Skin.SheetRadius).Middle(900, 150).Say("", 24, FontWeight.SemiBold, 0.5f);
        _fault.Over(30, 20, 30, 20);
        _fault.Wraps = true;
        _fault.Transform.Parent!.SceneObject.SetActive(false);
    }

    protected override void OnStart()
    {
        var run = LevelController.Instance;
        run.OnPlayerBikeSet += OnBike;
        run.OnGameFinished += OnFinished;
    }

    protected override void OnUpdate()
    {
        var fault = SceneController.Instance.Fault;
        // Switches the text's parent, so that the panel goes with the words.
        _fault.Transform.Parent!.SceneObject.SetActive(fault is not null);
        if (fault is not null) _fault.Value = fault + " Mend it, save the file, and press R.";
        if (LevelController.Instance.PlayerBike is { } bike) _farthest = Math.Max(_farthest, Vector3.Distance(bike.Position, _start));
    }

    protected override void OnQuit() => Log.Info(string.Create(CultureInfo.InvariantCulture, $"Rode {_farthest:0.0} m from the start."));

    void OnBike()
    {
        var run = LevelController.Instance;
        // A bike set once the clock runs keeps the old start.
        if (run.GameTime == 0) _start = run.PlayerBike!.Position;
    }

    void OnFinished()
    {
        var run = LevelController.Instance;
        if (run.GameState != GameState.GameOver) return;
        Log.Info(string.Create(CultureInfo.InvariantCulture, $"{run.MetaData?.Name}: {run.GameTime:0.00} s, {run.checkPointReachedCount} checkpoints"));
    }
}
