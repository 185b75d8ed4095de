namespace Brackenride;

/// <summary>Asks players who come back for more whether they want to rate the game, and remembers what they said.</summary>
public static class RateMePopupController
{
    const string playerPrefsRatedKey = "HasGameBeenRated", playerPrefsNextTimeKey = "WhenIsNextRateMeDialog";

    /// <summary>Finished levels: before the first question, and between two.</summary>
    const int firstTimeShownLevel = 1, frequencyOfShowing = 25;

    static int CompletedLevels => LevelDataManager.Instance.GetAmountOfLevelsCompleted();

    /// <summary>Called after each win, before its stars are kept.</summary>
    public static bool TryOpenRateMe()
    {
        // The answer would lead nowhere.
        if (Helpers.StorePage == "") return false;
        if (LevelController.Instance.LatestGameResult != GameResult.Victory) return false;
        if (CompletedLevels < Math.Max(firstTimeShownLevel, Preferences.GetInt(playerPrefsNextTimeKey)) || Preferences.GetInt(playerPrefsRatedKey) > 0)
            return false;
        OpenRateMePopUp();
        return true;
    }

    public static void OpenRateMePopUp() => PopupController.Instance?.EnqueueRequest(new OpenCustomContentRequest(CustomContentType.RateMe,
        OnContentCreated: static content =>
    {
        if (content is not RateMePopupContent question) return;
        question.YesClicked += OnYesClicked;
        question.NoClicked += OnNoClicked;
        question.NeverClicked += OnNeverClicked;
    }));

    public static void OnYesClicked()
    {
        Preferences.SetInt(playerPrefsRatedKey, 1);
        InAppReviewManager.ShowReview();
    }

    public static void OnNoClicked() => Preferences.SetInt(playerPrefsNextTimeKey, CompletedLevels + frequencyOfShowing);

    public static void OnNeverClicked() => Preferences.SetInt(playerPrefsRatedKey, 1);
}
