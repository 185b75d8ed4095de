namespace Brackenride;

// What the page shows over the picture. Others can use its signs as long as it doesn't need them itself.
public sealed partial class InGameUI_Replay
{
    public LevelProgressSliderHandler levelProgressSliderHandler = null!;

    internal CountdownSign Countdown = null!;

    /// <param name="percent">The share of the way, from 0 to 1.</param>
    public void SetLevelProgressPercent(float percent) => levelProgressSliderHandler.SetPlayerSliderPercent(percent);

    public void SetLevelProgressPercentOpponent(float percent) => levelProgressSliderHandler.SetOpponenSliderPercent(percent);

    public void SetLevelProgressOpponentActivity(bool isActive) => levelProgressSliderHandler.SetOpponenSlideActivity(isActive);

    /// <summary>What lies behind the countdown's digits.</summary>
    public void ToggleCountdownObject(bool isActive) => Countdown.Disc.SetActive(isActive);

    public void SetCountdownText(string text) => Countdown.Number.Value = text;

    public void SetCountdownTextColor(Vector4 color) => Countdown.Number.Color = color;
}
