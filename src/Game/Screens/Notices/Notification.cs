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

    /// <summary>How fast a bar in it may fill.</summary>
    public float NotificationSliderSpeedMax;

    /// <summary>Templates name what is filled in: "[name]" and "[status]".</summary>
    public string GeneralTextString = "";

    /// <summary>For one about the player's experience: what he had, what he has now, and what the next level asks for.</summary>
    public int StartExperience, StartLevel, EndExperience, EndLevel, ExperienceNeed, TotalGainedExperience;

    public bool isLevelUp;

    /// <summary>Whose face stands beside it, if it is about somebody.</summary>
    public PlayerProfileExtended? Friend;

    /// <summary>What the kind has in common, for another to be filled in.</summary>
    public Notification GetCopy() => new()
    {
        NotificationType = NotificationType,
        NotificationCancelType = NotificationCancelType,
        NotificationUI = NotificationUI,
        NotificationVisibleAfterFinishing = NotificationVisibleAfterFinishing,
        NotificationSliderSpeedMax = NotificationSliderSpeedMax,
        GeneralTextString = GeneralTextString,
    };
}
