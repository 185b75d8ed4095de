namespace Brackenride;

/// <summary>What a link to the game asks for.</summary>
public enum DeepLinkType { FriendRequest }
