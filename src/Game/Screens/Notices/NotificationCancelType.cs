namespace Brackenride;

/// <summary>Where closing a notice leads, and which others are then no news any more.</summary>
public enum NotificationCancelType { None, Friend }
