namespace Brackenride;

// For links by which players invite each other, once there is a place on the net that such a link can lead to.
public static partial class FriendListManager
{
    /// <summary>Somebody's link has opened the game. Nobody becomes a friend unasked.</summary>
    public static void AddFriendThroughtLink(string playerId, string name) =>
        ConfirmableTemplateProvider.YesNo("Add Friend", $"Do you want to add {name.ShownName()}?", () => AcceptInvitation(playerId), null, closeIsNo: true);

    static void AcceptInvitation(string playerId)
    {
        AddFriend(playerId.ToUpperInvariant(),
            static () => MainMenuUI.Instance?.SetMainMenuToFriendsState(),
            () => ConfirmableTemplateProvider.YesNo("Connection failed", "Failed to add friend, retry?", () => AcceptInvitation(playerId), null, closeIsNo: true),
            () => Fail("Already friends with " + (GetFriendWithID(playerId)?.Profile?.Name.ShownName() ?? "user")),
            static () => Fail("You can not add yourself as a friend"));

        static void Fail(string text) => ConfirmableTemplateProvider.Tell("Fail", text);
    }
}
