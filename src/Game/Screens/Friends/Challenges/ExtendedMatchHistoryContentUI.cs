/*
 * Shows a single race against a friend and lets the player watch it again or accept it. SetData
 * has to come first: it keeps the race for the buttons and fills the texts, pictures and colors
 * from it and from the state it is given. OnCreate ties the buttons to OnReplay and
 * OnAcceptChallenge, which work on the race that was kept.
 */
using System.Globalization;
using static Brackenride.FriendListManager;
using static Brackenride.FriendlyChallengeHistoryElementUI;

namespace Brackenride;

/// <summary>One race against a friend: where, when, both times, and both drives to be seen again. <see cref="ChallengeWindows"/> lays it out.</summary>
public sealed class ExtendedMatchHistoryContentUI : BaseCustomContent
{
    public SceneObject resolvedParent = null!, pendingParent = null!;
    public Image opponentFlag = null!, themeImage = null!;
    public Portrait Opponent = null!;
    public Text opponentName = null!, timeStamp = null!, result = null!, ownNameTime = null!,
        opponentNameTime = null!, challengerText = null!, levelName = null!;
    public GenericButton replayButton = null!, noReplayButton = null!, acceptChallengeButton = null!;
    public Vector4 wonColor = Palette.Gold, lostColor = Palette.Lost;

    FriendlyChallenge _challenge = null!;

    public void SetData(FriendlyChallenge challenge, MatchHistoryElementState state)
    {
        _challenge = challenge;
        // A race that waits for the friend gets neither group, as there is nothing for the player
        // to press.
        resolvedParent.SetActive(state == MatchHistoryElementState.Resolved);
        pendingParent.SetActive(state == MatchHistoryElementState.PendingMe);
        replayButton.SceneObject.SetActive(challenge.IsReplayable);
        noReplayButton.SceneObject.SetActive(!challenge.IsReplayable);

        // Null once the friend has been removed or while he has no profile; the name is then
        // empty.
        var friend = GetFriendWithID(challenge.FriendId)?.Profile;
        var name = friend?.Name.ShownName() ?? "";
        Opponent.Show(friend);
        (opponentName.Value, opponentFlag.Sprite) = (name, GameData.Instance.GetFlagSprite(friend?.Flag));
        var level = ChallengedLevel.Of(challenge.LevelID);
        (levelName.Value, themeImage.Sprite) = ($"{level.Code} - {level.Name}", level.WidePhoto);

        var isMine = challenge.WhoChallenged == Challenger.Me;
        challengerText.Value = "CHALLENGER: " + (isMine ? "YOU" : name);
        timeStamp.Value = Helpers.ConvertDateTimeToLocalTime(state == MatchHistoryElementState.Resolved ? challenge.ResultTime : challenge.ChallengeTime)
            .ToString("yyyy-MM-dd HH:mm", CultureInfo.InvariantCulture);
        // WordOf reads only the race and the state, so the missing history window does no harm
        // here.
        result.Value = "Result: " + Colored(WordOf(new Data(challenge, null!, state)));
        ShowTimes(name, isMine, isAnswered: challenge.IsReplayable);

        string Colored(string text)
        {
            // White while the race is open, as Winner counts only once it is resolved.
            var color = state != MatchHistoryElementState.Resolved ? Vector4.One : challenge.Winner == Challenger.Me ? wonColor : lostColor;
            return $"<color=#{HexOf(color)}>{text}</color>";
        }

        void ShowTimes(string name, bool isMine, bool isAnswered)
        {
            // Who challenged decides which time is subtracted from which, so the sign comes from
            // the winner and the number is made positive. Times of 41.08 and 42.45 give 1.37, with
            // a minus if the player won.
            var sign = challenge.Winner == Challenger.Me ? "-" : "+";
            var difference = $" ({Colored(sign + Helpers.FormatRaceTime(MathF.Abs(challenge.ChallengeGameTime - challenge.ResultGameTime)))})";
            // Without an answer only the challenger has a time: the player's own shows if he
            // challenged, without a difference, and the other line says DNF.
            ownNameTime.Value = "YOUR TIME: " + (isAnswered || isMine
                ? Helpers.FormatRaceTime(challenge.GetLocalFinishTime) + " s" + (isAnswered ? difference : "")
                : "DNF");
            opponentNameTime.Value = $"{name}'s TIME: " + (isAnswered || !isMine ? Helpers.FormatRaceTime(challenge.GetOpponentFinishTime) + " s" : "DNF");
        }
    }

    public void OnReplay()
    {
        // Asked again on each call, since the retry below comes back here without the button.
        if (!_challenge.IsReplayable) return;
        WatchChallengeReplay(
            _challenge,
            () => ConfirmableTemplateProvider.Retry("Failed to fetch", "Failed to fetch replay, retry?", OnReplay),
            static isThere => ConfirmableTemplateProvider.Tell("No Replay",
                isThere ? "It takes a newer game to show this race." : "The drives of this race are no longer kept."));
        Log.Info("[ExtendedMatchHistoryContentUI] Play replay");
    }

    public void OnAcceptChallenge() => ChallengeAnswers.Accept(_challenge.ChallengeId);

    protected override void OnCreate()
    {
        replayButton.AddListener(OnReplay);
        acceptChallengeButton.AddListener(OnAcceptChallenge);
    }

    /// <summary>
    /// Drops the alpha. Each part has to lie within 0 and 1 to give two digits: 1 becomes FF, while
    /// 1.2 would become 306 and so three digits.
    /// </summary>
    static string HexOf(Vector4 color) => string.Create(CultureInfo.InvariantCulture, $"{Part(color.X):X2}{Part(color.Y):X2}{Part(color.Z):X2}");

    static int Part(float value) => (int)MathF.Round(value * 255);
}
