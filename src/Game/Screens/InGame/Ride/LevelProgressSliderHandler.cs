namespace Brackenride;

/// <summary>Shows how far the player, and whoever he races, has come.</summary>
public sealed class LevelProgressSliderHandler : Component
{
    public Slider PlayerSlider = null!;
    public Slider OpponentSlider = null!;
    public CheckpointMarks Checkpoints = null!;

    public void SetPlayerSliderPercent(float percent) => PlayerSlider.Value = percent;

    public void SetOpponenSliderPercent(float percent) => OpponentSlider.Value = percent;

    public void SetOpponenSlideActivity(bool isActive) => OpponentSlider.SceneObject.SetActive(isActive);
}
