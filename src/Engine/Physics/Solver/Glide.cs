namespace Brackenride.Engine;

/// <summary>
/// Lets a body glide over the screen from the last step's place to the present one.
/// Places are kept relative to what the object hangs below, which may move by itself.
/// </summary>
struct Glide
{
    Pose _before, _now, _shown;
    Transform? _parent;
    bool _isShown;

    /// <summary>The body was put elsewhere: no gliding there.</summary>
    public bool IsBroken;

    public void NoteStep(Transform transform)
    {
        _before = _now;
        _now = Pose.Of(transform);
        if (IsBroken || _parent != transform.Parent) _before = _now;
        _parent = transform.Parent;
        IsBroken = false;
    }

    /// <summary>False when it is where it should be: it lies still, or the game has put it elsewhere since the last step.</summary>
    public bool Between(Transform transform, float fraction, out Pose shown)
    {
        shown = default;
        if (_before == _now) return false;
        if (_parent != transform.Parent || Pose.Of(transform) != _now)
        {
            _before = _now = Pose.Of(transform);
            return false;
        }
        shown = _shown = new Pose(Vector3.Lerp(_before.Position, _now.Position, fraction), Quaternion.Slerp(_before.Rotation, _now.Rotation, fraction));
        return _isShown = true;
    }

    /// <summary>The true place, unless the true one is shown already or the game has put the body elsewhere since.</summary>
    public bool Back(Transform transform, out Pose truth)
    {
        truth = _now;
        if (!_isShown) return false;
        _isShown = false;
        var pose = Pose.Of(transform);
        if (pose == _shown) return true;
        _before = _now = pose;
        return false;
    }
}
