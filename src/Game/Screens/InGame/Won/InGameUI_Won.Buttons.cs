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

    void RevealButtons()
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
