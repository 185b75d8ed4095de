namespace Brackenride;

/// <summary>Asks for the name that other riders see. <see cref="NameWindow"/> lays it out.</summary>
public sealed class SetNameUI : Component
{
    public TextField NameInput = null!;

    /// <summary>Names the letter that can't be used.</summary>
    public Text forbiddenCharacterText = null!;

    public GenericButton OkButton = null!;

    /// <summary>Clears away all that isn't a letter, a digit, an underscore, a minus or a plus.</summary>
    public void TestForAllowedLetters() => PlayerNames.Filter(NameInput, forbiddenCharacterText);

    /// <summary>Friends hear of the new name, so it has to be stored first.</summary>
    public void OnEditFinished()
    {
        OnNameChanged();
        SceneObject.SetActive(false);
    }

    public void CloseWindow() => OnEditFinished();

    public void OnNameChanged() => PlayerNames.Store(NameInput);

    protected override void OnCreate()
    {
        OkButton.AddListener(OnEditFinished);
        NameInput.Changed.Add(_ => TestForAllowedLetters());
        NameInput.Submitted.Add(_ => OnEditFinished());
    }

    protected override void OnEnable()
    {
        NameInput.SetSilently(PlayerPrefsHelper.PlayerName);
        forbiddenCharacterText.SceneObject.SetActive(false);
    }
}
