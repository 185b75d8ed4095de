/*
 * Shows a trophy change with its sign and colour, zero as a gain of "+0", beside the stored total,
 * which isn't calculated from the change.
 */
namespace Brackenride;

public sealed partial class TrophyCeremonyUI
{
    public void AnimateTrophyChange(int delta)
    {
        trophyAmount.Value = delta < 0 ? $"\u2212{-delta}" : $"+{delta}";
        trophyAmount.Color = delta < 0 ? negativeColor : positiveColor;
        Total.Value = Helpers.FormatAmount(LocalDataManager.Instance.Trophies);
        SceneObject.SetActive(true);
    }

    public void Hide() => SceneObject.SetActive(false);
}
