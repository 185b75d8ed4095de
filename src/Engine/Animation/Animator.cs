namespace Brackenride.Engine;

/// <summary>
/// Plays one clip at a time on the parts below its object and blends into the next one. Triggers say when; what a clip doesn't move goes back to its place at rest.
/// </summary>
public sealed class Animator : Component
{
    readonly Dictionary<string, AnimationClip> _clips = [];
    readonly List<(string? From, string Trigger, string To, float Blend)> _changes = [];
    readonly List<string> _triggers = [];
    readonly Dictionary<string, float> _values = [];
    readonly List<Part> _parts = [];
    float _time, _blend, _blendLength;

    /// <summary>1 plays clips and blends as they were made.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>The name of the slot whose clip plays; null before the first.</summary>
    public string? State { get; private set; }

    /// <summary>Puts a clip into a slot, in place of the one that was there. The first slot plays from the start.</summary>
    public void SetClip(string slot, AnimationClip clip)
    {
        _clips[slot] = clip;
        foreach (var track in clip.Tracks) Bind(track.Part);
        State ??= slot;
    }

    /// <summary>Lets a trigger start a slot's clip, from one other slot only or from any, with a blend of so many seconds.</summary>
    public void AddChange(string? from, string trigger, string to, float blend) => _changes.Add((from, trigger, to, blend));

    /// <summary>Counts in this frame; a trigger that starts nothing is forgotten.</summary>
    public void SetTrigger(string name) => _triggers.Add(name);

    public void SetFloat(string name, float value) => _values[name] = value;

    public float GetFloat(string name) => _values.GetValueOrDefault(name);

    protected internal override void OnAnimate()
    {
        foreach (var trigger in _triggers) Follow(trigger);
        _triggers.Clear();
        if (State is null || !_clips.TryGetValue(State, out var clip)) return;

        _time += Time.Delta * Speed;
        _blend = Math.Min(_blend + Time.Delta * Speed, _blendLength);
        var time = clip.Loops && clip.Length > 0 ? _time % clip.Length : Math.Min(_time, clip.Length);
        foreach (var part in _parts) part.Rest();
        foreach (var track in clip.Tracks) Find(track.Part)?.Aim(track, time);

        var share = _blendLength > 0 ? _blend / _blendLength : 1;
        share = share * share * (3 - 2 * share);
        foreach (var part in _parts) part.Show(share);
    }

    void Follow(string trigger)
    {
        foreach (var change in _changes)
        {
            if (change.Trigger != trigger || (change.From is not null && change.From != State) || !_clips.ContainsKey(change.To)) continue;
            State = change.To;
            _time = _blend = 0;
            _blendLength = change.Blend;
            foreach (var part in _parts) part.Leave();
            return;
        }
    }

    void Bind(string name)
    {
        if (Find(name) is null && Search(Transform, name) is { } found) _parts.Add(new Part(found));
    }

    Part? Find(string name)
    {
        foreach (var part in _parts)
            if (part.Name == name) return part;
        return null;
    }

    static Transform? Search(Transform below, string name)
    {
        for (var i = 0; i < below.ChildCount; i++)
        {
            var child = below.GetChild(i);
            if (child.Name == name) return child;
            if (Search(child, name) is { } found) return found;
        }
        return null;
    }

    /// <summary>One moved transform: where it rests, where the last blend began, and where the clip wants it.</summary>
    sealed class Part(Transform transform)
    {
        readonly Vector3 _restPosition = transform.LocalPosition;
        readonly Quaternion _restRotation = transform.LocalRotation;
        Vector3 _fromPosition = transform.LocalPosition, _toPosition;
        Quaternion _fromRotation = transform.LocalRotation, _toRotation;

        public string Name { get; } = transform.Name;

        public void Rest() => (_toPosition, _toRotation) = (_restPosition, _restRotation);

        public void Leave() => (_fromPosition, _fromRotation) = (transform.LocalPosition, transform.LocalRotation);

        public void Aim(AnimationClip.Track track, float time)
        {
            if (track.IsRotation) _toRotation = Rotations.Euler(track.At(time));
            else _toPosition = track.At(time);
        }

        public void Show(float share)
        {
            transform.LocalPosition = Vector3.Lerp(_fromPosition, _toPosition, share);
            transform.LocalRotation = Quaternion.Slerp(_fromRotation, _toRotation, share);
        }
    }
}
