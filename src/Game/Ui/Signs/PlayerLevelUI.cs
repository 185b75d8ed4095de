using System.Globalization;

namespace Brackenride;

/// <summary>The player's own level, and how far he is on the way to the next one.</summary>
public sealed class PlayerLevelUI : Component
{
    public ProgressBar ExpSlider = null!;
    public Sign LevelText = null!;

    public void SetValues()
    {
        var (data, needed) = (LocalDataManager.Instance, LevelExperienceManager.Instance?.GetExperienceRequiredForNextLevel() ?? 0);
        LevelText.Value = data.PlayerLevel.ToString(CultureInfo.InvariantCulture);
        ExpSlider.Share = needed > 0 ? data.PlayerExperience / (float)needed : 1;
    }

    protected override void OnEnable() => SetValues();
}
