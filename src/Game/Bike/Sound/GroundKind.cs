namespace Brackenride;

/// <summary>What a tyre is on, as far as the ear can tell.</summary>
enum GroundKind { Wood, Earth, Steel }
