namespace Brackenride;

/// <summary>What keeps people off the track.</summary>
enum FenceKind { None, Rope }
