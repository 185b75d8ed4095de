/*
 * Carries one property of a part, its rotation, scale, alpha or presence, as a Vector4, so that
 * the same few steps can blend any of them. Rest and Aim set where it should go, Leave notes where
 * a blend starts, and Show writes a value between the two. Aim has to come after Rest, which would
 * otherwise put the resting value back in its place.
 */
namespace Brackenride.Engine;

/// <summary>How a part is turned, how large it is, how much of it shines through, and whether it is there at all.</summary>
sealed class AnimatedLook : AnimatedValue
{
    readonly CanvasGroup? _group;
    readonly Renderer? _renderer;
    readonly Vector4 _rest;
    Vector4 _from, _to;

    public AnimatedLook(SceneObject part, ClipTarget target) : base(part, target)
    {
        if (target == ClipTarget.Alpha && part.Transform is RectTransform) _group = part.GetOrAddComponent<CanvasGroup>();
        else if (target == ClipTarget.Alpha) _renderer = part.GetComponent<Renderer>();
        // Must come after the group or renderer is found, as Value reads alpha from them.
        _rest = _from = Value;
    }

    Vector4 Value
    {
        get => Target switch
        {
            ClipTarget.Rotation => Part.Transform.LocalRotation.AsVector4(),
            ClipTarget.Scale => new Vector4(Part.Transform.LocalScale, 0),
            ClipTarget.Alpha => new Vector4(_group?.Alpha ?? _renderer?.Material?.Color.W ?? 1),
            _ => new Vector4(Part.IsSwitchedOn ? 1 : 0),
        };
        set
        {
            if (Target == ClipTarget.Rotation) Part.Transform.LocalRotation = value.AsQuaternion();
            else if (Target == ClipTarget.Scale) Part.Transform.LocalScale = value.AsVector3();
            else if (Target == ClipTarget.Presence) Part.SetActive(value.X > 0);
            else if (_group is not null) _group.Alpha = value.X;
            else if (_renderer?.OwnMaterial is { } material) material.Color = material.Color with { W = value.X };
        }
    }

    public override void Rest() => _to = _rest;

    public override void Leave() => _from = Value;

    /// <summary>
    /// A scale is a factor on the resting one: at rest 2, a key of 0.5 gives 1.
    /// </summary>
    public override void Aim(ClipTrack track, float time) => _to = Target switch
    {
        ClipTarget.Rotation => Rotations.Euler(track.At(time)).AsVector4(),
        // What was built without any size, to appear later, is as large as it is.
        ClipTarget.Scale => new Vector4(track.At(time), 0) * (_rest == Vector4.Zero ? Vector4.One : _rest),
        _ => new Vector4(track.NumberAt(time)),
    };

    public override void Show(float share)
    {
        // Presence has nothing in between, so it switches at once, whatever the share.
        var value = Target switch
        {
            ClipTarget.Presence => _to,
            ClipTarget.Rotation => Quaternion.Slerp(_from.AsQuaternion(), _to.AsQuaternion(), share).AsVector4(),
            _ => Vector4.Lerp(_from, _to, share),
        };
        // Spares the part a SetActive or a new colour while nothing changes.
        if (value != Value) Value = value;
    }
}
