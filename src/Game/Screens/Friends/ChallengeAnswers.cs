namespace Brackenride;

/// <summary>What happens when the player takes up a friend's challenge, wherever he does it.</summary>
static class ChallengeAnswers
{
    public static void Accept(string? challengeId)
    {
        // It may be gone by now, with the friend or because it was answered.
        if (FriendListManager.GetChallengeAgainstFriend(challengeId) is not { ChallengeStatus: not FriendListManager.Status.Finished } challenge)
        {
            TellNotFetched();
            return;
        }
        if (!LevelDataManager.Instance.DoesLevelExist(challenge.LevelID))
        {
            new Confirmable.Builder()
                .SetTitleAndDescr("Unknow Level", "Unknow level, try updating the game")
                .SetRightButton(new("Update")).SetRightCallback(Helpers.OpenStore)
                .SetLeftButton(new("Ignore"))
                .BuildAndOpen();
            return;
        }
        FriendListManager.StartChallengeUsingChallengeId(challengeId, TellNotFetched);
        PopupController.Instance?.EnqueueRequest(new CloseAllRequest());
    }

    static void TellNotFetched() => ConfirmableTemplateProvider.SingleButton("Failed to connect", "Failed to fetch the challenge", "Ok", GenericButtonType.Default, null);
}
