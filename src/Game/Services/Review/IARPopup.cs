namespace Brackenride;

/// <summary>Asks how many stars the game deserves. Who gives many is led to the store, once.</summary>
public sealed class IARPopup : Component
{
    const int FirstGoodStar = 4;
    const float FadeSeconds = 0.2f;

    public Transform content = null!;

    /// <summary>What the window says before any star, after few, and after many.</summary>
    public CanvasGroup startReview = null!, badReview = null!, goodReview = null!;

    /// <summary>The lit ones, in their order.</summary>
    public List<SceneObject> star = [];

    public Button submitButton = null!;

    public CanvasGroup currentCvg { get; private set; } = null!;

    /// <summary>0 as long as the player hasn't chosen.</summary>
    public int currentStar { get; private set; }

    /// <summary>Nobody is asked again who has given many stars.</summary>
    public void Show()
    {
        if (GlobalData.Reviewed) return;
        CommonHelper.ShowObject(SceneObject);
        AnimationCommon.ScaleInPopup(content);
        ShowDefault();
    }

    public void ShowDefault()
    {
        currentCvg = startReview;
        (startReview.Alpha, badReview.Alpha, goodReview.Alpha) = (1, 0, 0);
        StarClick(0);
    }

    public void StarClick(int starRate)
    {
        currentStar = starRate;
        if (starRate > 0)
        {
            AudioController.Instance?.PlayClickSound();
            Say(starRate < FirstGoodStar ? badReview : goodReview);
        }
        for (var i = 0; i < star.Count; i++) star[i].SetActive(i < starRate);
        submitButton.IsInteractable = starRate > 0;
    }

    public void Submit()
    {
        SplashTracking.Rating(currentStar);
        if (currentStar >= FirstGoodStar && CommonRemoteConfig.instance.commonConfig.isProduct)
        {
            GlobalData.Reviewed = true;
            InAppReviewManager.ShowReview();
        }
        Hide();
    }

    public void Hide()
    {
        AudioController.Instance?.PlayClickSound();
        CommonHelper.HideObject(SceneObject);
    }

    void Say(CanvasGroup text)
    {
        if (text == currentCvg) return;
        TweenShortcuts.TweenChangeAlphaCanvasGroup(currentCvg, 0, FadeSeconds, isUsingUnscaleTime: true);
        TweenShortcuts.TweenChangeAlphaCanvasGroup(text, 1, FadeSeconds, isUsingUnscaleTime: true);
        currentCvg = text;
    }
}
