/*
 * Fills one row of the race history and opens the details when it is clicked. SetContent keeps the
 * data it gets in ElementData, and OnClick passes race and state on from there. WordOf also serves
 * the details window, so both name a result alike.
 */
using static Brackenride.FriendListManager;

namespace Brackenride;

/// <summary>A race against a friend, over or still to be ridden. <see cref="ChallengeWindows"/> lays it out.</summary>
public sealed class FriendlyChallengeHistoryElementUI : OSVElement
{
    public Panel background = null!;
    public Image levelTheme = null!, opponentFlag = null!;
    public Text opponentName = null!, lvlNumber = null!, LevelName = null!, result = null!;
    public Vector4 wonColor = Palette.Gold, lostColor = Palette.Lost;

    /// <summary>Over, or whose turn it is.</summary>
    public enum MatchHistoryElementState { Resolved, PendingMe, PendingOther }

    /// <summary>
    /// Ref is the window that hears of clicks. It may be null only where the data goes no further
    /// than WordOf.
    /// </summary>
    public readonly record struct Data(FriendlyChallenge Challenge, FriendlyChallengeHistoryContentUI Ref, MatchHistoryElementState state);

    public Data ElementData { get; private set; }

    public static string WordOf(Data data) =>
        data.state != MatchHistoryElementState.Resolved ? "Pending" : data.Challenge.Winner == Challenger.Me ? "You won" : "You lost";

    /// <summary>
    /// A row can be filled again with another race, so whatever depends on the friend or the result
    /// is set in both cases, never only switched on.
    /// </summary>
    public override void SetContent(int index, object? data)
    {
        base.SetContent(index, data);
        if (data is not Data shown) return;
        ElementData = shown;
        var (challenge, level) = (shown.Challenge, ChallengedLevel.Of(shown.Challenge.LevelID));
        // Who is a friend no more has taken his races along; one that was left behind stays readable.
        var friend = GetFriendWithID(challenge.FriendId);
        if (friend is null) Log.Error("friend not found, this should not happen >:(");
        // Without the friend the details would have no name or portrait, so the row can be read
        // but not opened.
        ElementButton.IsInteractable = friend is not null;
        opponentFlag.SceneObject.SetActive(friend is not null);
        opponentFlag.Sprite = GameData.Instance.GetFlagSprite(friend?.Profile?.Flag);
        // A friend without a profile gets an empty name, not the words for a former friend.
        opponentName.Value = friend is null ? "A former friend" : friend.Profile?.Name.ShownName() ?? "";
        result.Value = WordOf(shown);
        result.Color = shown.state != MatchHistoryElementState.Resolved ? Vector4.One : challenge.Winner == Challenger.Me ? wonColor : lostColor;
        (levelTheme.Sprite, lvlNumber.Value, LevelName.Value) = (level.Photo, "Track " + level.Code, level.Name);
    }

    public override void OnClick()
    {
        base.OnClick();
        // Copied now, because the window may be created after this row has been given another
        // race.
        var (challenge, history, state) = ElementData;
        // Lets the history jump back to this row later.
        history.OnElementClicked(Index);
        PopupController.Instance?.EnqueueRequest(new OpenCustomContentRequest(CustomContentType.ExtendedMatchHistory,
            OnContentCreated: content => (content as ExtendedMatchHistoryContentUI)?.SetData(challenge, state)));
    }
}
