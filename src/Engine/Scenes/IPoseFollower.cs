namespace Brackenride.Engine;

/// <summary>
/// Whoever keeps a copy of a transform's world pose. It is told once when the pose changes, and not again before somebody has read the new pose.
/// </summary>
interface IPoseFollower
{
    void OnMoved();
}
