namespace Brackenride;

/// <summary>The deck's cross-section at one place: the middle of its surface and which way it runs, looks up and reaches right (units).</summary>
readonly record struct RampSection(Vector3 Point, Vector3 Forward, Vector3 Up, Vector3 Right);
