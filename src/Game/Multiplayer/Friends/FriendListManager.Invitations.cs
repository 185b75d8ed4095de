/*
 * Asks the player whether to add the sender of a link, then hands the id to AddFriend, whose
 * callbacks open the friends page, offer a retry or tell why nobody was added.
 */
namespace Brackenride;

// A friend has sent his FriendLink.
public static partial class FriendListManager
{
    /// <summary>Nobody becomes a friend unasked.</summary>
    public static void AddFriendThroughtLink(string playerId, string name) =>
        ConfirmableTemplateProvider.YesNo("Add Friend", $"Do you want to add {name.ShownName()}?", () => AcceptInvitation(playerId), null, closeIsNo: true);

    /// <summary>
    /// FriendId matches only digits and capital A to F, so "ab12" has to become "AB12" before
    /// AddFriend checks it.
    /// </summary>
    static void AcceptInvitation(string playerId)
    {
        // Read before the request, to compare when the answer comes. Without a menu it is null,
        // which equals no state, so the page then stays as it is.
        var place = MainMenuUI.Instance?.GetCurrentState();
        AddFriend(playerId.ToUpperInvariant(),
            () =>
            {
                // Whoever has gone elsewhere meanwhile stays there, and whoever rides goes on.
                if (place != MainMenuState.Null && MainMenuUI.Instance is { } menu && menu.GetCurrentState() == place) menu.SetMainMenuToFriendsState();
            },
            () => ConfirmableTemplateProvider.YesNo("Connection failed", "Failed to add friend, retry?", () => AcceptInvitation(playerId), null, closeIsNo: true),
            () => Fail("Already friends with " + (GetFriendWithID(playerId)?.Profile?.Name.ShownName() ?? "user")),
            static () => Fail("You can not add yourself as a friend"));

        static void Fail(string text) => ConfirmableTemplateProvider.Tell("Fail", text);
    }
}
