namespace Brackenride;

/// <summary>What can happen to an ad.</summary>
public enum AdmobEventType { Loaded, LoadFailed, AdPaid, ImpressionRecord, Clicked,
    FullScreenContentOpened, FullScreenContentClosed, FullScreenContentFailed, ReceiveReward }
