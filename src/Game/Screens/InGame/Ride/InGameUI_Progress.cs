namespace Brackenride;

/// <summary>A page over a ride, be it a recorded one: it shows how far the riders have come. Shares of the way run from 0 to 1.</summary>
public abstract class InGameUI_Progress : InGameUI_Base
{
    public LevelProgressSliderHandler levelProgressSliderHandler = null!;

    public void SetLevelProgressPercent(float percent) => levelProgressSliderHandler.SetPlayerSliderPercent(percent);

    public void SetLevelProgressPercentOpponent(float percent) => levelProgressSliderHandler.SetOpponenSliderPercent(percent);

    public void SetLevelProgressOpponentActivity(bool isActive) => levelProgressSliderHandler.SetOpponenSlideActivity(isActive);
}
