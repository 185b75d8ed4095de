/*
 * Runs the deletion as a small state machine, in which SetAccountUIState both records a step and
 * carries it out. A click starts at the first question, each accepted question leads to the next
 * state, and the request ends in OnDeleted or in the failed state. Retry goes straight back to the
 * request, without the two questions.
 */
namespace Brackenride;

/// <summary>Beside a button: lets the player vanish from the race service.</summary>
public sealed class DeleteAccountUI : Component
{
    public enum AccountUIState { DeleteAccountConfirmation1, DeleteAccountConfirmation2, AccountDeletionInProgress, AccountDeletionFailed }

    const string Warning = "Nobody can bring your account back.";

    public AccountUIState State { get; private set; }

    public void SetAccountUIState(AccountUIState state)
    {
        // Set before the step runs, so a failure reported from within DeleteAccount isn't
        // overwritten by the older state.
        State = state;
        switch (state)
        {
            case AccountUIState.DeleteAccountConfirmation1:
                Ask("Delete account?", "Your profile, your drives and your friendships will be deleted. What you have won in the game stays yours.",
                    "Delete", SetToSecondConfirmation);
                break;
            case AccountUIState.DeleteAccountConfirmation2:
                Ask("Are you sure?", RaceConnection.HasBeenAway ? $"{Warning} If you have raced on another server too, delete it there first." : Warning,
                    "Delete for ever", () => SetAccountUIState(AccountUIState.AccountDeletionInProgress));
                break;
            case AccountUIState.AccountDeletionInProgress:
                FriendListManager.DeleteAccount(OnDeleted, () => SetAccountUIState(AccountUIState.AccountDeletionFailed));
                break;
            // AccountDeletionFailed lands here, as would a state added to the enum without a case
            // of its own.
            default:
                Ask("Failed to connect", "Your account could not be deleted, do you want to try again?",
                    "Retry", () => SetAccountUIState(AccountUIState.AccountDeletionInProgress));
                break;
        }
    }

    public void SetToSecondConfirmation() => SetAccountUIState(AccountUIState.DeleteAccountConfirmation2);

    protected override void OnCreate() => GetComponent<Button>()!.Clicked.Add(() => SetAccountUIState(AccountUIState.DeleteAccountConfirmation1));

    /// <summary>
    /// Cancel gets no callback, so State keeps its last value; the next click starts again from the
    /// first question.
    /// </summary>
    static void Ask(string title, string question, string yes, Action onYes) => new Confirmable.Builder()
        .SetTitleAndDescr(title, question)
        .SetRightButton(new(yes, style: GenericButtonType.Negative)).SetRightCallback(onYes)
        .SetLeftButton(new("Cancel", style: GenericButtonType.Highlight))
        .BuildAndOpen();

    /// <summary>
    /// Local traces go only after the service has reported success; a failure leaves friends and
    /// the HasAddedFriends flag as they were.
    /// </summary>
    static void OnDeleted()
    {
        // Loops over a copy, because removing friends from the list while it is enumerated would
        // throw.
        foreach (var friend in FriendListManager.Friends.ToArray()) FriendListManager.RemoveLocalFriend(friend.ID!);
        PlayerPrefsHelper.HasAddedFriends = false;
        ConfirmableTemplateProvider.Tell("Account deleted", "Nobody can find you here any more.");
    }
}
