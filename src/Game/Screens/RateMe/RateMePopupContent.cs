namespace Brackenride;

/// <summary>The question whether the player wants to rate the game. Whoever just closes it is asked again later.</summary>
public sealed class RateMePopupContent : BaseCustomContent
{
    public GenericButton yesButton = null!, noButton = null!, neverButton = null!;

    readonly Listeners _yes = new(), _no = new(), _never = new();

    public event Action YesClicked { add => _yes.Add(value); remove => _yes.Remove(value); }
    public event Action NoClicked { add => _no.Add(value); remove => _no.Remove(value); }
    public event Action NeverClicked { add => _never.Add(value); remove => _never.Remove(value); }

    public override void OnClose() => Tell(_no, "No");

    protected override void OnCreate()
    {
        yesButton.AddListener(() => Answer(_yes, "Yes"));
        noButton.AddListener(() => Answer(_no, "No"));
        neverButton.AddListener(() => Answer(_never, "Never"));
    }

    void Answer(Listeners answer, string word)
    {
        // The window stays for a moment, and must not take a second answer.
        yesButton.IsInteractable = noButton.IsInteractable = neverButton.IsInteractable = false;
        Tell(answer, word);
        CloseFromContent();
    }

    static void Tell(Listeners answer, string word)
    {
        Log.Info(word);
        answer.Raise();
    }
}
