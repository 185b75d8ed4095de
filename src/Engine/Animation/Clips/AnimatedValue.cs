namespace Brackenride.Engine;

/// <summary>One quality of one part that clips change: how it is at rest, where the last blend began, and where the clip wants it.</summary>
abstract class AnimatedValue(SceneObject part, ClipTarget target)
{
    public bool IsGone => Part.IsDestroyed;

    protected SceneObject Part { get; } = part;

    protected ClipTarget Target { get; } = target;

    public static AnimatedValue Of(SceneObject part, ClipTrack track) => track.Target switch
    {
        ClipTarget.Position => new AnimatedPlace(part),
        ClipTarget.Number => new AnimatedNumber(part, track),
        _ => new AnimatedLook(part, track.Target),
    };

    /// <summary>Whether the track changes the same.</summary>
    public virtual bool IsOf(SceneObject part, ClipTrack track) => part == Part && track.Target == Target;

    /// <summary>Wants it as it is at rest, until the clip says otherwise.</summary>
    public abstract void Rest();

    /// <summary>Begins the next blend where it is now.</summary>
    public abstract void Leave();

    public abstract void Aim(ClipTrack track, float time);

    /// <summary>
    /// Goes a part of the way from the last clip to this one.
    /// Whoever is moved, even to where he is, makes layout and solver look again, so that nothing is set twice.
    /// </summary>
    public abstract void Show(float share);
}
