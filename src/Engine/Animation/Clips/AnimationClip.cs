namespace Brackenride.Engine;

/// <summary>
/// A movement of an object and of what hangs below it, written down once for any number of animators:
/// <code>new AnimationClip("Appear").Scale((0, 0.8f), (0.2f, 1))
///     .Part("Title").Move((0, new(0, 40, 0)), (0.3f, default)).AtEnd&lt;Window&gt;(w => w.OnOpened())</code>
/// It is as long as its last key, or longer where that is said. Between its keys it moves smoothly.
/// </summary>
public sealed class AnimationClip(string name, float length = 0, bool loops = false)
{
    string _part = "";
    bool _isEven;

    public string Name { get; } = name;

    public float Length { get; private set; } = length;

    public bool Loops { get; } = loops;

    internal List<ClipTrack> Tracks { get; } = [];

    internal List<ClipCall> Calls { get; } = [];

    /// <summary>What follows concerns the part of this name; before the first one, the animated object itself.</summary>
    public AnimationClip Part(string name)
    {
        _part = name;
        return this;
    }

    /// <summary>What follows goes in straight lines from key to key, as a wheel that keeps turning has to.</summary>
    public AnimationClip Evenly()
    {
        _isEven = true;
        return this;
    }

    /// <summary>In the parent's space; for interface elements from their anchors. One key holds the part still.</summary>
    public AnimationClip Place(params ReadOnlySpan<(float Time, Vector3 Position)> keys) => Add(ClipTarget.Position, keys);

    /// <summary>Away from where the part is otherwise, also when that changes meanwhile.</summary>
    public AnimationClip Move(params ReadOnlySpan<(float Time, Vector3 Way)> keys) => Add(ClipTarget.Position, keys, isAside: true);

    /// <summary>Through Euler angles in degrees.</summary>
    public AnimationClip Turn(params ReadOnlySpan<(float Time, Vector3 EulerAngles)> keys) => Add(ClipTarget.Rotation, keys);

    /// <summary>1 is as large as the part is at rest.</summary>
    public AnimationClip Scale(params ReadOnlySpan<(float Time, float Size)> keys) => Add(ClipTarget.Scale, keys);

    /// <summary>The same with a size for each axis.</summary>
    public AnimationClip Stretch(params ReadOnlySpan<(float Time, Vector3 Size)> keys) => Add(ClipTarget.Scale, keys);

    /// <summary>Fades an interface element with all that lies on it, or what the part draws in the world.</summary>
    public AnimationClip Alpha(params ReadOnlySpan<(float Time, float Alpha)> keys) => Add(ClipTarget.Alpha, keys);

    /// <summary>Switches the part on and off.</summary>
    public AnimationClip Show(params ReadOnlySpan<(float Time, bool IsShown)> keys)
    {
        var steps = new Keyframe[keys.Length];
        for (var i = 0; i < keys.Length; i++) steps[i] = new Keyframe(keys[i].Time, keys[i].IsShown ? 1 : 0, float.PositiveInfinity, float.PositiveInfinity);
        return Add(new ClipTrack(_part, ClipTarget.Presence, [new AnimationCurve(steps)]));
    }

    /// <summary>Hands a number to one of the part's components in each frame of the clip: a bar's filling, a lamp's strength.</summary>
    public AnimationClip Set<T>(Action<T, float> set, params ReadOnlySpan<(float Time, float Value)> keys) where T : Component =>
        Add(new ClipTrack(_part, ClipTarget.Number, [CurveOf(keys)])
            { Find = static part => part.GetComponent<T>(), Set = (component, value) => set((T)component, value) });

    /// <summary>Calls the component that is nearest upwards from the animated object.</summary>
    public AnimationClip Call<T>(float time, Action<T> call) where T : Component
    {
        Calls.Add(new ClipCall(time, animator =>
        {
            if (animator.GetComponentInParent<T>() is { } component) call(component);
            else Log.Error($"The clip '{Name}' calls a {typeof(T).Name}, which '{animator.SceneObject}' doesn't belong to.");
        }));
        if (!float.IsInfinity(time)) Length = Math.Max(Length, time);
        return this;
    }

    /// <summary>Calls when the clip has come to its end, or to the end of each round.</summary>
    public AnimationClip AtEnd<T>(Action<T> call) where T : Component => Call(float.PositiveInfinity, call);

    AnimationClip Add(ClipTarget target, ReadOnlySpan<(float, float)> keys) => Add(new ClipTrack(_part, target, [CurveOf(keys)]));

    AnimationClip Add(ClipTarget target, ReadOnlySpan<(float Time, Vector3 Value)> keys, bool isAside = false)
    {
        var curves = new AnimationCurve[3];
        var points = new (float, float)[keys.Length];
        for (var axis = 0; axis < 3; axis++)
        {
            for (var i = 0; i < keys.Length; i++) points[i] = (keys[i].Time, keys[i].Value[axis]);
            curves[axis] = CurveOf(points);
        }
        return Add(new ClipTrack(_part, target, curves) { IsAside = isAside });
    }

    AnimationClip Add(ClipTrack track)
    {
        if (track.Curves[0].Length > 0) Length = Math.Max(Length, track.Curves[0].Keys[^1].Time);
        Tracks.Add(track);
        return this;
    }

    AnimationCurve CurveOf(ReadOnlySpan<(float, float)> points) =>
        _isEven ? AnimationCurve.Straight(points.ToArray()) : AnimationCurve.Smooth(points.ToArray());
}
