namespace Brackenride.Engine;

/// <summary>A number that a clip hands to a component. Nobody can ask what it was before, so that it has no rest and no blend.</summary>
sealed class AnimatedNumber(SceneObject part, ClipTrack track) : AnimatedValue(part, ClipTarget.Number)
{
    readonly Component? _component = track.Find!(part);
    float? _value;

    public override bool IsOf(SceneObject part, ClipTrack track) => false;

    public override void Rest() => _value = null;

    public override void Leave() { }

    public override void Aim(ClipTrack track, float time) => _value = track.NumberAt(time);

    public override void Show(float share)
    {
        if (_value is { } value && _component.Exists()) track.Set!(_component, value);
    }
}
