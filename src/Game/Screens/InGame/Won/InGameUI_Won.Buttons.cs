namespace Brackenride;

// The ways on. They come last, or as soon as the player asks for them.
public sealed partial class InGameUI_Won
{
    public List<GenericButton> listBtns = [];

    /// <summary>Seconds.</summary>
    public float durationScale = 0.5f, deldayBetweenEachBtn = 0.1f;
    public EasingFunction.Ease easeType = EasingFunction.Ease.EaseOutBack;

    /// <summary>Locked as long as they are on their way.</summary>
    internal CanvasGroup Buttons = null!;

    internal GenericButton NextButton = null!, MenuButton = null!;

    /// <summary>Leads to what waits on the level map, and shows it. It comes first as long as it is there.</summary>
    internal GenericButton NewsButton = null!;
    internal Text NewsTitle = null!, NewsName = null!;
    internal Image NewsPicture = null!;
    internal FocusScope Focus = null!;

    /// <summary>All of the page beside them.</summary>
    internal Button Anywhere = null!;

    bool _areRevealed;

    public override void Init(InGameUIController owner)
    {
        base.Init(owner);
        Anywhere.Clicked.Add(RevealButtons);
    }

    public void ActtiveAllBtn() => Buttons.IsInteractable = true;

    /// <summary>Each stands in a place of its own that can have any size.</summary>
    public void DeactiveAllBtn()
    {
        (Buttons.IsInteractable, _areRevealed) = (false, false);
        foreach (var button in listBtns) button.Transform.Parent!.LocalScale = Vector3.Zero;
    }

    internal void OnNewsPressed()
    {
        LevelAds.Offer(ConstAds.Menu);
        controller.OnMenuButtonClicked(toMain: false);
    }

    internal void ShowNews(MapNews? news)
    {
        NewsButton.SceneObject.SetActive(news is not null);
        (Focus.First, NextButton.Paint) = news is null ? (NextButton, Skin.Primary) : (NewsButton, Skin.Secondary);
        if (news is not null) (NewsTitle.Value, NewsName.Value, NewsPicture.Sprite) = (news.Title, news.Name, news.Picture);
    }

    internal void RevealButtons()
    {
        if (_areRevealed) return;
        _areRevealed = true;
        StartRoutine(Reveal());
    }

    IEnumerator<Wait?> Reveal()
    {
        foreach (var button in listBtns)
        {
            if (!button.SceneObject.IsSwitchedOn) continue;
            StartRoutine(Grow(button.Transform.Parent!));
            yield return Wait.RealSeconds(deldayBetweenEachBtn);
        }
        LevelAds.Offer(ConstAds.Show_Panel_vitory);
        ActtiveAllBtn();
    }

    IEnumerator<Wait?> Grow(Transform place)
    {
        for (var time = 0f; time < durationScale; time += Time.RealDelta)
        {
            place.LocalScale = new Vector3(EasingFunction.GetEasingFunction(easeType)!(0, 1, time / durationScale));
            yield return null;
        }
        place.LocalScale = Vector3.One;
    }

    /// <summary>After the buttons have appeared: they make themselves the only ones who hear their keys.</summary>
    void ListenToKeys()
    {
        if (InputManager.Instance is not { } input) return;
        input.Restart += RestartByKey;
        input.Accept += RevealButtons;
    }

    void IgnoreKeys()
    {
        if (InputManager.Instance is not { } input) return;
        input.Restart -= RestartByKey;
        input.Accept -= RevealButtons;
    }
}
