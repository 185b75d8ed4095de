/*
 * Starts one level, then for each theme changes the level's data, restarts the level and lets the
 * same Tour save the same place.
 */
using System.Globalization;
using System.Numerics;
using Brackenride.Engine;

namespace Brackenride.Bench;

/// <summary>Saves pictures of one place along a level as it would look in every kind of country.</summary>
static class CountryPictures
{
    public static void Save(string folder, int level, PictureQuality quality, float place, string[] themes)
    {
        Directory.CreateDirectory(folder);
        using var host = new WindowHost(new WindowOptions("Brackenride") { Quality = quality });
        LevelStart.Play(level, rider: null, () => host.Skip(1));
        var tour = new Tour(host, level);
        // No themes given means all of them but Null; given names are matched without regard to
        // case, and an unknown one throws.
        foreach (var theme in themes is []
            ? Enum.GetValues<Theme>().Where(static theme => theme != Theme.Null)
            : themes.Select(static name => Enum.Parse<Theme>(name, ignoreCase: true)))
        {
            LevelDataManager.Instance.GetLevelData(level).Theme = theme;
            KeptAssets.UpdateApplication(null);
            var started = DateTime.Now;
            SceneController.Instance.RestartGame();
            do host.Skip(1); while (!SceneController.Instance.IsReady);
            var seconds = (DateTime.Now - started).TotalSeconds;
            // Tour takes places as text and reads them with the invariant culture, so the number
            // is written that way here.
            tour.Save(Path.Combine(folder, $"{theme}.png"), place.ToString(CultureInfo.InvariantCulture), $", {seconds:0.0} s to load");
        }
    }
}
