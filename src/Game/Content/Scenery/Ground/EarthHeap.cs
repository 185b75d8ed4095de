namespace Brackenride;

/// <summary>Earth that is heaped up for a stretch of track without boards.</summary>
/// <param name="TopAt">Its height by metres beside the middle of the track and along it, none where nothing can grow.</param>
sealed record EarthHeap(float From, float To, Func<float, float, float?> TopAt);
