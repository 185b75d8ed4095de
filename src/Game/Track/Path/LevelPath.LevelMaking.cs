namespace Brackenride;

// For those who make levels.
public sealed partial class LevelPath
{
    (Vector3 Position, Quaternion Rotation) _startBefore = (Vector3.Zero, Quaternion.Identity), _goalBefore = (Vector3.Zero, Quaternion.Identity);

    /// <summary>Whether start or goal stand elsewhere than when this was last asked: what follows the path has to be laid anew then.</summary>
    public bool EDITOR_ONLY_HasChanged(Transform start, Transform goal)
    {
        if (IsAsBefore(start, _startBefore) && IsAsBefore(goal, _goalBefore)) return false;
        (_startBefore, _goalBefore) = ((start.Position, start.Rotation), (goal.Position, goal.Rotation));
        return true;

        static bool IsAsBefore(Transform now, (Vector3 Position, Quaternion Rotation) before) =>
            now.Position.IsNearly(before.Position, 0.1f) && Rotations.Angle(now.Rotation, before.Rotation) < 0.001f;
    }
}
