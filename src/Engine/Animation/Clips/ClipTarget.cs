namespace Brackenride.Engine;

/// <summary>What a clip changes of a part.</summary>
enum ClipTarget { Position, Rotation, Scale, Alpha, Presence, Number }
