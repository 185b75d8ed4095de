namespace Brackenride.Engine;

/// <summary>One quality of one part of an animated object: how it is at rest, where the last blend began, and where the clip wants it.</summary>
sealed class AnimatedValue
{
    readonly SceneObject _part;
    readonly ClipTarget _target;
    readonly Component? _component;
    readonly Vector4 _rest;
    Vector4 _from, _to;
    Action<Component, float>? _set;

    public AnimatedValue(SceneObject part, ClipTrack track)
    {
        (_part, _target) = (part, track.Target);
        _component = track.Target switch
        {
            ClipTarget.Number => track.Find!(part),
            ClipTarget.Alpha when part.Transform is RectTransform => part.GetOrAddComponent<CanvasGroup>(),
            ClipTarget.Alpha => part.GetComponent<Renderer>(),
            _ => part.Transform,
        };
        if (_component is null) Log.Warning($"A clip changes the {track.Target} of '{part}', which has none.");
        _rest = _from = Value;
    }

    /// <summary>How the part is now. Numbers are only handed over, and never read.</summary>
    Vector4 Value
    {
        get => (_target, _component) switch
        {
            (ClipTarget.Position, RectTransform element) => new Vector4(element.AnchoredPosition, 0, 0),
            (ClipTarget.Position, _) => new Vector4(_part.Transform.LocalPosition, 0),
            (ClipTarget.Rotation, _) => _part.Transform.LocalRotation.AsVector4(),
            (ClipTarget.Scale, _) => new Vector4(_part.Transform.LocalScale, 0),
            (ClipTarget.Alpha, CanvasGroup group) => new Vector4(group.Alpha),
            (ClipTarget.Alpha, Renderer { Material: { } material }) => new Vector4(material.Color.W),
            (ClipTarget.Presence, _) => new Vector4(_part.IsSwitchedOn ? 1 : 0),
            _ => default,
        };
        set
        {
            switch (_target, _component)
            {
                case (ClipTarget.Position, RectTransform element): element.AnchoredPosition = value.AsVector2(); break;
                case (ClipTarget.Position, _): _part.Transform.LocalPosition = value.AsVector3(); break;
                case (ClipTarget.Rotation, _): _part.Transform.LocalRotation = value.AsQuaternion(); break;
                case (ClipTarget.Scale, _): _part.Transform.LocalScale = value.AsVector3(); break;
                case (ClipTarget.Alpha, CanvasGroup group): group.Alpha = value.X; break;
                case (ClipTarget.Alpha, Renderer renderer): renderer.OwnMaterial.Color = renderer.OwnMaterial.Color with { W = value.X }; break;
                case (ClipTarget.Presence, _): _part.SetActive(value.X > 0); break;
            }
        }
    }

    public bool IsOf(SceneObject part, ClipTrack track) =>
        part == _part && track.Target == _target && _target != ClipTarget.Number;

    public void Rest()
    {
        _to = _rest;
        _set = null;
    }

    public void Leave() => _from = Value;

    public void Aim(ClipTrack track, float time)
    {
        _set = track.Set;
        _to = _target switch
        {
            ClipTarget.Rotation => Rotations.Euler(track.At(time)).AsVector4(),
            ClipTarget.Scale => new Vector4(track.At(time), 0) * _rest,
            ClipTarget.Position when track.IsFromRest => new Vector4(track.At(time), 0) + _rest,
            ClipTarget.Position => new Vector4(track.At(time), 0),
            _ => new Vector4(track.NumberAt(time)),
        };
    }

    /// <summary>Goes a part of the way from the last clip to this one.</summary>
    public void Show(float share)
    {
        if (_part.IsDestroyed) return;
        if (_target == ClipTarget.Number)
        {
            if (_component.Exists()) _set?.Invoke(_component, _to.X);
            return;
        }
        var value = _target switch
        {
            ClipTarget.Presence => _to,
            ClipTarget.Rotation => Quaternion.Slerp(_from.AsQuaternion(), _to.AsQuaternion(), share).AsVector4(),
            _ => Vector4.Lerp(_from, _to, share),
        };
        // Whoever is moved, even to where he is, makes the layout and the solver look again.
        if (value != Value) Value = value;
    }
}
