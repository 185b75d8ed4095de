/*
 * Shows a friend's profile with the score against him, and lets the player challenge or remove
 * him. SetData has to run before anything else, since the buttons and SetPendingChallenges rely on
 * the friend it keeps. Both ways out, removing and challenging, close the windows.
 */
using System.Globalization;

namespace Brackenride;

public sealed partial class OtherProfileContentUI
{
    FriendListManager.Friend data = null!;

    public void SetData(FriendListManager.Friend friend)
    {
        data = friend;
        // A friend whose profile isn't known yet is shown with the default one.
        var profile = friend.Profile ?? PlayerProfileExtended.GetDefault;
        // The filtered name goes into playerName, and the questions about removing him take it
        // from there.
        var name = ProfanityFilter.GetProfanityFilteredName(profile.Name.ShownName());
        (playerName.Value, flagImage.Sprite, level.Value) = (name, GameData.Instance.GetFlagSprite(profile.Flag), string.Create(CultureInfo.InvariantCulture, $"lvl {profile.Level}"));
        Picture.Sprite = ProfileWindows.FigureOf(profile.Look());
        (rankTitle.Value, trophies.Value, challengeTitle.Value) = ("Ranked \u00B7 Bronze I", Helpers.FormatAmount(profile.Trophies), "You vs " + name);
        RaceRecord.Show(rankedWon, rankedLost, rankedPercent, profile.RankedWins, profile.RankedLosses);
        var score = FriendListManager.GetWinLossDataValueAgainstFriend(friend);
        RaceRecord.Show(challengeWon, challengeLost, challengePercent, score[0], score[1]);
        SetPendingChallenges();
    }

    public void SetPendingChallenges()
    {
        var sent = FriendListManager.GetSentChallengesCount(data.ID);
        // Only exactly one is singular: 0 and 2 both give "challenges". At the limit the button
        // below goes away.
        pendingChallengesText.Value = string.Create(CultureInfo.InvariantCulture, $"{sent}/{FriendListManager.MaxChallengesPerFriend} challenge{(sent == 1 ? "" : "s")} pending");
        challengeFriendButton.SceneObject.SetActive(sent < FriendListManager.MaxChallengesPerFriend);
    }

    /// <summary>
    /// Only asks; nothing is removed until the player agrees.
    /// </summary>
    public void OnRemoveFriendPressed() => new Confirmable.Builder()
        .SetTitleAndDescr("Remove Friend", $"Are you sure you want to remove {playerName.Value} from your friend list?")
        .SetRightCallback(OnRemovedFriendAgreed)
        .BuildAndOpen();

    public void OnRemovedFriendAgreed()
    {
        // The windows close without waiting for the outcome. ID and name are handed over as
        // values, so a failure can still be told afterwards.
        Remove(data.ID!, playerName.Value);
        CloseAllFromContent();
    }

    /// <summary>The level map asks where to race him.</summary>
    public void OnFriendChallenged()
    {
        // Set before the map opens, so that the friend is already known there.
        FriendListManager.autoSendInviteToID = data.ID!;
        MainMenuUI.Instance!.SetMainMenuState(MainMenuState.Level_Challenge);
        CloseAllFromContent();
    }

    /// <summary>
    /// Static, so it needs nothing of the closed window. Each failure asks again, and Retry calls
    /// this method with the same values until it works or the player cancels.
    /// </summary>
    static void Remove(string id, string name) => FriendListManager.RemoveFriend(id, null, () => new Confirmable.Builder()
        .SetTitleAndDescr("Failed to connect", $"{name} is still your friend. Do you want to try again?")
        .SetRightButton(new("Retry")).SetRightCallback(() => Remove(id, name))
        .SetLeftButton(new("Cancel"))
        .BuildAndOpen());

    protected override void OnCreate()
    {
        removeFriendButton.AddListener(OnRemoveFriendPressed);
        challengeFriendButton.AddListener(OnFriendChallenged);
    }
}
