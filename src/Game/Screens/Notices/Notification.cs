namespace Brackenride;

/// <summary>One notice, or the template for those of its kind.</summary>
public sealed class Notification
{
    public NotificationType NotificationType;
    public NotificationCancelType NotificationCancelType;

    /// <summary>Carries a <see cref="NotificationBaseUI"/>.</summary>
    public Template NotificationUI = null!;

    /// <summary>Seconds.</summary>
    public float NotificationVisibleAfterFinishing;

    /// <summary>Templates name what is filled in: "[name]" and "[status]".</summary>
    public string GeneralTextString = "";

    /// <summary>Whose face stands beside it, if it is about somebody.</summary>
    public PlayerProfileExtended? Friend;

    public Notification GetCopy() => new()
    {
        NotificationType = NotificationType,
        NotificationCancelType = NotificationCancelType,
        NotificationUI = NotificationUI,
        NotificationVisibleAfterFinishing = NotificationVisibleAfterFinishing,
        GeneralTextString = GeneralTextString,
    };
}
