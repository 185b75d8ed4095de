namespace Brackenride.Engine;

/// <summary>Sits beside the real camera and gives it the pose of the virtual camera with the highest priority, blending when that changes.</summary>
public sealed class CameraBrain : Component
{
    readonly Listeners<VirtualCamera?, VirtualCamera?> _activated = new();
    VirtualCamera? _outgoing;
    View _from, _shown;
    float _blendLength, _blendTime;

    record struct View(Vector3 Position, Quaternion Rotation, float FieldOfView);

    /// <summary>Seconds from one camera to the next, unless that has a time of its own.</summary>
    public float DefaultBlendTime { get; set; } = 1.5f;

    /// <summary>What all cameras take for upright while it is there: on a tilted track they roll along with it.</summary>
    public Transform? WorldUpOverride { get; set; }

    public VirtualCamera? ActiveVirtualCamera { get; private set; }

    public bool IsBlending => _blendTime < _blendLength;

    /// <summary>Raised with the incoming and the outgoing camera.</summary>
    public event Action<VirtualCamera?, VirtualCamera?> CameraActivated { add => _activated.Add(value); remove => _activated.Remove(value); }

    protected internal override void OnEnable() => FrameLoop.Add(FramePhase.Cameras, Advance);

    protected internal override void OnDisable() => FrameLoop.Remove(FramePhase.Cameras, Advance);

    void Advance()
    {
        var all = VirtualCamera.All;
        for (var i = 0; i < all.Count; i++) all[i].Advance(Time.Delta, WorldUpOverride.IfExists());
        if (VirtualCamera.Highest is not { } highest) return;
        if (highest != ActiveVirtualCamera) SwitchTo(highest);

        var view = ViewOf(ActiveVirtualCamera!);
        _blendTime += Time.Delta;
        if (IsBlending)
        {
            // A camera that is left goes on moving with its target, so that the picture doesn't stop under the player.
            if (_outgoing.Exists() && _outgoing.IsActiveAndEnabled) _from = ViewOf(_outgoing);
            var t = _blendTime / _blendLength;
            var share = t * t * (3 - 2 * t);
            view = new View(
                Vector3.Lerp(_from.Position, view.Position, share),
                Quaternion.Slerp(_from.Rotation, view.Rotation, share),
                float.Lerp(_from.FieldOfView, view.FieldOfView, share));
        }
        Show(view);
    }

    void SwitchTo(VirtualCamera incoming)
    {
        var outgoing = ActiveVirtualCamera.IfExists();
        _from = _shown;
        _outgoing = IsBlending ? null : outgoing;
        _blendLength = ActiveVirtualCamera is null ? 0 : incoming.BlendTime ?? DefaultBlendTime;
        _blendTime = 0;
        ActiveVirtualCamera = incoming;
        _activated.Raise(incoming, outgoing);
    }

    static View ViewOf(VirtualCamera camera)
    {
        var (offset, turn) = camera.Noise?.At(Time.Now) ?? (Vector3.Zero, Quaternion.Identity);
        var rotation = camera.Transform.Rotation;
        return new View(camera.Transform.Position + Vector3.Transform(offset, rotation), rotation * turn, camera.FieldOfView);
    }

    void Show(View view)
    {
        _shown = view;
        Transform.SetPose(view.Position, view.Rotation);
        if (GetComponent<Camera>() is not { } camera) return;
        camera.FieldOfView = view.FieldOfView;
        camera.Near = ActiveVirtualCamera!.NearClipPlane;
        camera.Far = ActiveVirtualCamera.FarClipPlane;
    }
}
