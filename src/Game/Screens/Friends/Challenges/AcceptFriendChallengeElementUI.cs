namespace Brackenride;

/// <summary>Where a friend wants to race, and the two answers to that. <see cref="FriendWindows"/> lays it out.</summary>
public sealed class AcceptFriendChallengeElementUI : Component
{
    public Sign levelNumber = null!;
    public Text levelName = null!, ThemeName = null!;
    public Image levelThemeImage = null!;
    public GenericButton acceptButton = null!, dismissButton = null!;

    readonly Listeners<string> _acceptChallenge = new(), _dismissChallenge = new();

    /// <param name="Accept">Gets the challenge's id, like the other one.</param>
    public readonly record struct ElementData(int LevelID, Action<string>? Accept, Action<string>? Dismiss, string ChallengeID);

    // These tell the challenge's id.
    public event Action<string> AcceptChallenge { add => _acceptChallenge.Add(value); remove => _acceptChallenge.Remove(value); }

    public event Action<string> DismissChallenge { add => _dismissChallenge.Add(value); remove => _dismissChallenge.Remove(value); }

    public ElementData Data { get; set; }

    /// <param name="index">Its place, where there are several.</param>
    public void SetData(ElementData data, int index)
    {
        Data = data;
        _acceptChallenge.Clear();
        _dismissChallenge.Clear();
        if (data.Accept is { } accept) AcceptChallenge += accept;
        if (data.Dismiss is { } dismiss) DismissChallenge += dismiss;

        var level = ChallengedLevel.Of(data.LevelID);
        (levelNumber.Value, levelName.Value, ThemeName.Value, levelThemeImage.Sprite) = (level.Code, level.Name, level.Country, level.Photo);
        // Whoever can ride there can win: he isn't asked whether he dares.
        dismissButton.SceneObject.SetActive(level.Level is null);
        acceptButton.AcrossBottom(0, PushButton.Large, level.Level is null ? 216 : 0);
    }

    public void OnAccept() => _acceptChallenge.Raise(Data.ChallengeID);

    public void OnDismiss() => _dismissChallenge.Raise(Data.ChallengeID);

    protected override void OnCreate()
    {
        acceptButton.AddListener(OnAccept);
        dismissButton.AddListener(OnDismiss);
    }
}
