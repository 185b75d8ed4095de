namespace Brackenride;

/// <summary>What happens when the player takes up a friend's challenge, wherever he does it.</summary>
static class ChallengeAnswers
{
    /// <param name="onNotFetched">What happens when the friend's drive can't be fetched; the player is told, if nothing else does.</param>
    public static void Accept(string? challengeId, Action? onNotFetched = null)
    {
        // It may be gone by now, with the friend or because it was answered.
        if (FriendListManager.GetChallengeAgainstFriend(challengeId) is not { ChallengeStatus: not FriendListManager.Status.Finished } challenge)
        {
            TellNotFetched();
            return;
        }
        if (!LevelDataManager.Instance.DoesLevelExist(challenge.LevelID))
        {
            ConfirmableTemplateProvider.Update("Unknow Level", "Unknow level, try updating the game", "Ignore", onUpdate: null, onLater: null);
            return;
        }
        FriendListManager.StartChallengeUsingChallengeId(challengeId, onNotFetched ?? TellNotFetched, isThere =>
        {
            if (isThere) OfferDismissal(challenge);
            else TellNoDrive(challenge);
        });
        PopupController.Instance?.EnqueueRequest(new CloseAllRequest());
    }

    public static void Dismiss(FriendListManager.FriendlyChallenge challenge) =>
        FriendListManager.DismissChallenge(challenge, () => FriendListManager.KeepAway(challenge), TellNotSent);

    /// <summary>The race service doesn't know the two as friends: one of them plays elsewhere, or has just left the other.</summary>
    /// <param name="more">What it means for the player, if there is more to say.</param>
    public static void TellIsElsewhere(string friendId, string more = "")
    {
        var (title, text) = FriendListManager.GetFriendWithID(friendId) is { } friend
            ? ($"{friend.Profile?.Name.ShownName()} isn't here", "To race each other, both of you have to join the same server." + more)
            : ("No longer friends", "Your challenge wasn't sent.");
        ConfirmableTemplateProvider.Tell(title, text);
    }

    static void TellNotSent() => ConfirmableTemplateProvider.Tell("Failed to connect", "The server can't be reached. Try again later.");

    static void TellNoDrive(FriendListManager.FriendlyChallenge challenge) => FriendListFirebaseFunctions.IsThere(challenge.FriendId!, isThere =>
    {
        if (!isThere) TellIsElsewhere(challenge.FriendId!);
        else ConfirmableTemplateProvider.Tell("Challenge expired", "Your friend's drive is no longer kept. You can challenge each other anew.",
            // Should it lie on another server, his friend brings it along.
            () => FriendListManager.DismissChallenge(challenge, null, TellNotSent));
    }, static _ => TellNotFetched());

    /// <summary>Whoever doesn't want to wait for a newer game has room for the friend's next challenge.</summary>
    static void OfferDismissal(FriendListManager.FriendlyChallenge challenge) => new Confirmable.Builder()
        .SetTitleAndDescr("Newer game needed", "Your friend rides what your game doesn't have yet. Update it to race him.")
        .SetRightButton(new("Dismiss")).SetRightCallback(() => Dismiss(challenge))
        .SetLeftButton(new("Later"))
        .BuildAndOpen();

    static void TellNotFetched() => ConfirmableTemplateProvider.Tell("Failed to connect", "Failed to fetch the challenge");
}
