/*
 * Fills the window with the player's own profile and stores the name he types. OnCreate ties the
 * name field to the filter and to storing, and OnEnable reads everything anew whenever the window
 * is shown. Submitting the name and closing the window both end in OnNameChanged.
 */
using System.Globalization;

namespace Brackenride;

public sealed partial class LocalProfileContentUI
{
    public void TestForAllowedLetters() => PlayerNames.Filter(playerName, forbiddenCharacterInfo);

    /// <summary>Whoever only looks has not said how he wants to be called.</summary>
    public void OnNameChanged()
    {
        if (playerName.Value != PlayerPrefsHelper.PlayerName) PlayerNames.Store(playerName);
    }

    protected override void OnCreate()
    {
        playerName.Changed.Add(_ => TestForAllowedLetters());
        playerName.Submitted.Add(_ => OnNameChanged());
        FlagButton.SceneObject.AddComponent<ChangeFlagButtonUI>(b => (b.flagButton, b.flagImage) = (FlagButton, flagImage));
    }

    protected override void OnEnable()
    {
        var profile = LocalProfileProvider.GetExtended();
        playerName.SetSilently(profile.Name ?? "");
        // The last visit may have left the hint showing.
        forbiddenCharacterInfo.SceneObject.SetActive(false);
        Picture.Sprite = ProfileWindows.FigureOf(RiderTemplates.LookOf(RiderTemplates.Chosen));
        ShowExperience(profile.Level);
        (rankTitle.Value, trophies.Value) = ("Ranked \u00B7 Bronze I", Helpers.FormatAmount(profile.Trophies));
        RaceRecord.Show(rankedWon, rankedLost, rankedPercent, profile.RankedWins, profile.RankedLosses);
        // Wins come first, losses second.
        var friendly = FriendListManager.GetTotalWinLossFriendAgainstFriends();
        RaceRecord.Show(challengeWon, challengeLost, challengePercent, friendly[0], friendly[1]);
    }

    /// <summary>Whoever types a name and closes the window means it.</summary>
    protected override void OnDisable() => OnNameChanged();

    /// <summary>
    /// The level texts need only the level. Without a LevelExperienceManager the amount and the bar
    /// stay as they are.
    /// </summary>
    void ShowExperience(int level)
    {
        (levelTitle.Value, currentLevel.Value, nextLevel.Value) = ("Rookie", level.ToString(CultureInfo.InvariantCulture), (level + 1).ToString(CultureInfo.InvariantCulture));
        if (LevelExperienceManager.Instance is not { } experience) return;
        var (got, needed) = (experience.currentExperience, experience.GetExperienceRequiredForNextLevel());
        experienceAmount.Value = string.Create(CultureInfo.InvariantCulture, $"{got}/{needed} XP");
        // 50 of 200 fills a quarter. Where nothing is needed the bar is full, which also avoids
        // dividing by zero.
        experienceSlider.Share = needed > 0 ? got / (float)needed : 1;
    }
}
