namespace Brackenride.Engine;

/// <summary>One line of a clip: how one quality of one part goes over time.</summary>
sealed record ClipTrack(string Part, ClipTarget Target, AnimationCurve[] Curves)
{
    /// <summary>Whether it moves the part aside from where it is otherwise.</summary>
    public bool IsAside { get; init; }

    /// <summary>The component that gets a <see cref="ClipTarget.Number"/>, and how.</summary>
    public Func<SceneObject, Component?>? Find { get; init; }

    public Action<Component, float>? Set { get; init; }

    public float NumberAt(float time) => Curves[0].Evaluate(time);

    /// <summary>A single number counts for all axes.</summary>
    public Vector3 At(float time) =>
        Curves.Length == 1 ? new Vector3(NumberAt(time)) : new Vector3(Curves[0].Evaluate(time), Curves[1].Evaluate(time), Curves[2].Evaluate(time));
}
