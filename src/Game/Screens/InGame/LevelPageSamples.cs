namespace Brackenride;

/// <summary>The pages of a level, to be looked at alone: they open over a ride that stands still.</summary>
static class LevelPageSamples
{
    [PageSample("pause", SamplePlace.Level)]
    static void Pause(RectTransform _) => Open<InGameUI_Pause>();

    [PageSample("won", SamplePlace.Level)]
    static void Win(RectTransform _)
    {
        Open<InGameUI_On>();
        LocalDataManager.Instance.SetCurrency(12480, Currency.Coins);
        LevelController.Instance.DEBUG_TESTAUSTILA = false;
        InGameUIController.Instance!.GetUI<InGameUI_On>()!.AddToTrickPointsThisGame([120, 42, 162], [3, 42, 45]);
        LevelController.Instance.SetGoalReached();
    }

    [PageSample("missions-failed", SamplePlace.Level)]
    static void Lose(RectTransform _) => Open<InGameUI_V2Lost>();

    static void Open<T>() where T : InGameUI_Base
    {
        PauseButtonsUI.Instance!.SceneObject.SetActive(true);
        InGameUIController.Instance!.SceneObject.SetActive(true);
        InGameUIController.Instance.Switch<T>();
    }
}
