namespace Brackenride.Engine;

/// <summary>A movement: where the parts of an animated object are, and how they are turned, over time.</summary>
public sealed class AnimationClip(string name, float length, bool loops = false)
{
    readonly List<Track> _tracks = [];

    public string Name { get; } = name;

    public float Length { get; } = length;

    public bool Loops { get; } = loops;

    internal List<Track> Tracks => _tracks;

    /// <summary>Moves a part, by its name, along keys in its parent's space. One key holds it still.</summary>
    public AnimationClip Place(string part, params ReadOnlySpan<(float Time, Vector3 Position)> keys) => Add(part, isRotation: false, keys);

    /// <summary>Turns a part, by its name, through Euler angles in degrees.</summary>
    public AnimationClip Turn(string part, params ReadOnlySpan<(float Time, Vector3 EulerAngles)> keys) => Add(part, isRotation: true, keys);

    AnimationClip Add(string part, bool isRotation, ReadOnlySpan<(float Time, Vector3 Value)> keys)
    {
        var curves = new AnimationCurve[3];
        for (var axis = 0; axis < 3; axis++)
        {
            var points = new (float, float)[keys.Length];
            for (var i = 0; i < keys.Length; i++) points[i] = (keys[i].Time, keys[i].Value[axis]);
            curves[axis] = AnimationCurve.Smooth(points);
        }
        _tracks.Add(new Track(part, isRotation, curves[0], curves[1], curves[2]));
        return this;
    }

    internal sealed record Track(string Part, bool IsRotation, AnimationCurve X, AnimationCurve Y, AnimationCurve Z)
    {
        public Vector3 At(float time) => new(X.Evaluate(time), Y.Evaluate(time), Z.Evaluate(time));
    }
}
