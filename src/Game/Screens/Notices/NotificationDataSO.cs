/*
 * Builds one template notice per kind and hands it out by kind. NotificationCenterUI copies the
 * template and fills in the copy, so the text marks here survive for the next notice.
 */
namespace Brackenride;

/// <summary>What the notices of each kind say, and how long.</summary>
public sealed class NotificationDataSO
{
    const float ShortWhile = 3, LongWhile = 4.5f;

    /// <summary>In the order of <see cref="NotificationType"/>.</summary>
    public List<Notification> NotificationData = [.. Enum.GetValues<NotificationType>().Select(static type => Create(type))];

    /// <summary>
    /// The enum value is the index, so its values must run from 0 without gaps: RaceChallenge is 3
    /// and gets the fourth entry. This returns the shared template itself, not a copy.
    /// </summary>
    public Notification GetNotificationDataAccordingToType(NotificationType type) => NotificationData[(int)type];

    static Notification Create(NotificationType type)
    {
        // The last case covers LevelUp and both general kinds; the centre sets the whole text of
        // the general ones.
        var (text, cancelType, seconds) = type switch
        {
            NotificationType.RaceChallengeResult => ("[name] has answered your challenge. You [status]!", NotificationCancelType.Friend, LongWhile),
            NotificationType.NewFriend => ("[name] is your friend now!", NotificationCancelType.Friend, LongWhile),
            NotificationType.RaceChallenge => ("[name] challenged you to a race!", NotificationCancelType.Friend, LongWhile),
            NotificationType.FriendChallenge_Auto => ("[name] has been challenged to beat you!", NotificationCancelType.None, LongWhile),
            _ => ("", NotificationCancelType.None, ShortWhile),
        };
        return new Notification
        {
            NotificationType = type,
            NotificationCancelType = cancelType,
            NotificationUI = Banner.Template,
            NotificationVisibleAfterFinishing = seconds,
            GeneralTextString = text,
        };
    }
}
