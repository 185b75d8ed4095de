namespace Brackenride;

/// <summary>Makes a thing that stands in the country. Its foot is the origin, and its front looks towards +x, where the track is.</summary>
delegate void Thing(Workbenches work, Dice dice);
