namespace Brackenride;

/// <summary>The pages of a level, to be looked at alone: they open over a ride that stands still.</summary>
static class LevelPageSamples
{
    [PageSample("pause", SamplePlace.Level)]
    static void Pause(RectTransform preview) => Open<InGameUI_Pause>(preview);

    [PageSample("won", SamplePlace.Level)]
    static void Win(RectTransform preview)
    {
        var run = LevelController.Instance;
        var ride = Open<InGameUI_On>(preview);
        LocalDataManager.Instance.SetCurrency(12480, Currency.Coins);
        run.DEBUG_TESTAUSTILA = false;
        // Enough for the next level with what this ride brings.
        LevelExperienceManager.Instance!.AddExperience(1500);
        LevelExperienceManager.Instance.OnLevelReset();
        ride.AddToTrickPointsThisGame([120, 42, 162], [3, 42, 45]);
        run.SetGoalReached();
        // Without a ride there is nothing to celebrate, only the way on.
        if (run.GameState != GameState.GameOver) Open<InGameUI_Won>(preview).ActtiveAllBtn();
    }

    [PageSample("won-chest", SamplePlace.Level)]
    static void WinChest(RectTransform preview)
    {
        Win(preview);
        var page = InGameUIController.Instance!.GetUI<InGameUI_Won>()!;
        page.ShowNews(MapNews.Find(LevelDataManager.Instance.GetIndexFromOrderNumber(4)));
        page.RevealButtons();
    }

    [PageSample("won-panel", SamplePlace.Level)]
    static void WinOnPanel(RectTransform preview)
    {
        Win(preview);
        InGameUIController.Instance!.HideAll();
        preview.SceneObject.SetActive(true);
        var panel = GameWonUI.Build(preview.NewChild("Place").Right(2 * Skin.Margin, ResultSheet.Width, 580, -30));
        panel.Challenge.challengeFriendsButton.SceneObject.SetActive(true);
    }

    [PageSample("missions-failed", SamplePlace.Level)]
    static void Lose(RectTransform preview)
    {
        var page = Open<InGameUI_V2Lost>(preview);
        foreach (var button in (ReadOnlySpan<GenericButton>)[page.ContinueButton, page.SkipButton, page.MenuButton]) button.SceneObject.SetActive(true);
    }

    /// <summary>These pages have a place of their own, below that of the preview.</summary>
    static T Open<T>(RectTransform preview) where T : InGameUI_Base
    {
        preview.SceneObject.SetActive(false);
        PauseButtonsUI.Instance!.SceneObject.SetActive(true);
        InGameUIController.Instance!.SceneObject.SetActive(true);
        InGameUIController.Instance.Switch<T>();
        return InGameUIController.Instance.GetUI<T>()!;
    }
}
