namespace Brackenride;

// How far the player has come, and whoever he races.
public sealed partial class InGameUI_On
{
    public LevelProgressSliderHandler levelProgressSliderHandler = null!;

    TrackData? _opponent;

    /// <param name="percent">The share of the way, from 0 to 1.</param>
    public void SetLevelProgressPercent(float percent) => levelProgressSliderHandler.SetPlayerSliderPercent(percent);

    public void SetLevelProgressPercentOpponent(float percent) => levelProgressSliderHandler.SetOpponenSliderPercent(percent);

    public void SetLevelProgressOpponentActivity(bool isActive) => levelProgressSliderHandler.SetOpponenSlideActivity(isActive);

    void ShowProgress()
    {
        var run = LevelController.Instance;
        if (run.PlayerBike is { } bike) SetLevelProgressPercent(bike.LevelProgress01);
        if (run.IsVersusLevel) SetLevelProgressPercentOpponent((run.Ghost as GhostBikeController)?.PercentageOnPath ?? 0);
    }

    /// <summary>The page opens again after each fall, with the same two.</summary>
    void ShowFaces(TrackData? opponent)
    {
        if (opponent == _opponent) return;
        _opponent = opponent;
        if (opponent is null) levelProgressSliderHandler.ClearFaces();
        else levelProgressSliderHandler.SetFaces(Faces.Of(RiderTemplates.LookOf(RiderTemplates.Chosen)), Faces.Of(opponent.Profile.Look()));
    }
}
