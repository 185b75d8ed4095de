namespace Brackenride.Engine;

/// <summary>
/// Plays clips on its object and the parts below, one at a time, each blending into the next. The first clip plays whenever the object is switched on;
/// triggers and switches start the others. What a clip doesn't change goes back to how it is at rest.
/// </summary>
public sealed class Animator : Component
{
    readonly Dictionary<string, Slot> _slots = [];
    readonly List<(string? From, string Trigger, string To, float Blend)> _changes = [];
    readonly List<(string Switch, string Off, string On, float Blend)> _switches = [];
    readonly HashSet<string> _isOn = [];
    AnimatedParts? _parts;
    string? _first;
    Slot? _playing;
    float _time, _calledTo, _blend, _blendLength;
    int _plays;
    bool _isDone, _startsOver;

    /// <summary>A clip with the values that it changes here, track by track.</summary>
    sealed class Slot(AnimationClip clip)
    {
        public readonly AnimationClip Clip = clip;
        public AnimatedValue?[]? Values;
        public (string Slot, float Blend)? Next;
    }

    /// <summary>1 plays clips and blends as they were made.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>Moves on while the game is paused.</summary>
    public bool IsInRealTime { get; set; }

    /// <summary>
    /// Metres round its object that hold all that it moves, for those who are there to be looked at only:
    /// while none of that is in the picture, time goes on but nothing moves. 0 for all others.
    /// </summary>
    public float RestsOutside { get; set; }

    /// <summary>The name of the slot whose clip plays; null before the first.</summary>
    public string? State { get; private set; }

    /// <summary>Whether the present clip has come to its end, which it then holds.</summary>
    public bool IsOver => _playing is not { } slot || !slot.Clip.Loops && _time >= slot.Clip.Length;

    /// <summary>Puts clips into slots of their own names.</summary>
    public Animator AddClips(params ReadOnlySpan<AnimationClip> clips)
    {
        foreach (var clip in clips) SetClip(clip.Name, clip);
        return this;
    }

    /// <summary>Puts a clip into a slot, in place of the one that was there. The first slot plays from the start.</summary>
    public void SetClip(string slot, AnimationClip clip)
    {
        var next = _slots.GetValueOrDefault(slot)?.Next;
        _slots[slot] = new Slot(clip) { Next = next };
        _first ??= slot;
        State ??= slot;
        if (State != slot) return;
        _playing = _slots[slot];
        _isDone = false;
    }

    /// <summary>
    /// Lets a trigger start a slot's clip, from one other slot only or from any, with a blend of so many seconds.
    /// A trigger without a change starts the slot of its own name.
    /// </summary>
    public Animator AddChange(string? from, string trigger, string to, float blend = 0)
    {
        _changes.Add((from, trigger, to, blend));
        return this;
    }

    /// <summary>While a switch is on, one slot gives way to another, and back when it is off.</summary>
    public Animator AddSwitch(string name, string off, string on, float blend = 0)
    {
        _switches.Add((name, off, on, blend));
        return this;
    }

    /// <summary>Lets one slot follow another when that has come to its end.</summary>
    public Animator AddNext(string slot, string next, float blend = 0)
    {
        _slots[slot].Next = (next, blend);
        return this;
    }

    /// <summary>Starts a slot's clip from its beginning or from another of its moments, also when it plays already.</summary>
    public void Play(string slot, float blend = 0, float startAt = 0)
    {
        if (!_slots.TryGetValue(slot, out var next))
        {
            Log.Warning($"'{SceneObject}' has no animation '{slot}'.");
            return;
        }
        _parts?.Leave();
        (State, _playing, _time, _blend, _blendLength) = (slot, next, startAt, 0, blend);
        _calledTo = startAt > 0 ? startAt : -1;
        _plays++;
        _isDone = false;
        // What was just opened must not be seen for a frame as it looks when it's open.
        if (IsActiveAndEnabled) Show();
    }

    /// <summary>Counts at once or never: a trigger that starts nothing now is forgotten, and who is switched off hears none.</summary>
    public void SetTrigger(string name)
    {
        if (!IsActiveAndEnabled) return;
        var isKnown = false;
        foreach (var change in _changes)
        {
            if (change.Trigger != name) continue;
            isKnown = true;
            if (change.From is not null && change.From != State || !_slots.ContainsKey(change.To)) continue;
            Play(change.To, change.Blend);
            return;
        }
        if (!isKnown && _slots.ContainsKey(name)) Play(name);
    }

    /// <summary>A switch and a trigger may have the same name.</summary>
    public void SetBool(string name, bool isOn)
    {
        if (isOn) _isOn.Add(name);
        else _isOn.Remove(name);
    }

    public bool GetBool(string name) => _isOn.Contains(name);

    /// <summary>Looks for the parts anew, after some were exchanged, and starts over with all switches off.</summary>
    public void Rebind()
    {
        _parts?.PutToRest();
        _parts = null;
        foreach (var slot in _slots.Values) slot.Values = null;
        _isOn.Clear();
        StartOver();
    }

    protected internal override void OnEnable()
    {
        if (_startsOver) StartOver();
        else if (_playing is not null) Show();
        _startsOver = false;
    }

    /// <summary>One that is merely disabled goes on later where it was.</summary>
    protected internal override void OnDisable() => _startsOver = !SceneObject.IsActive;

    protected internal override void OnAnimate()
    {
        foreach (var (name, off, on, blend) in _switches)
            if (State == (_isOn.Contains(name) ? off : on)) Play(State == off ? on : off, blend);
        if (_isDone || _playing is not { } slot) return;

        var seconds = (IsInRealTime ? Time.RealDelta : Time.Delta) * Speed;
        _time += seconds;
        _blend += seconds;
        var isAtEnd = _time >= slot.Clip.Length;
        var isNewRound = isAtEnd && slot.Clip is { Loops: true, Length: > 0 };
        if (isNewRound) _time %= slot.Clip.Length;
        var isSeen = RestsOutside == 0 || Camera.IsInPicture(Transform.Position, RestsOutside);
        if (isSeen) Show();
        _isDone = isSeen && isAtEnd && !slot.Clip.Loops && _blend >= _blendLength;

        var play = _plays;
        Call(slot.Clip, isNewRound);
        if (isAtEnd && play == _plays && slot.Next is { } next) Play(next.Slot, next.Blend, Math.Max(0, _time - slot.Clip.Length));
    }

    void StartOver()
    {
        if (_first is null) return;
        _parts?.PutToRest();
        Play(_first);
    }

    void Show()
    {
        var (clip, values) = (_playing!.Clip, _playing.Values);
        values ??= Bind();
        var share = _blendLength > 0 ? Math.Min(1, _blend / _blendLength) : 1;
        _parts!.Show(clip, values, Math.Min(_time, clip.Length), share * share * (3 - 2 * share));
    }

    /// <summary>All clips at once, before the first of them has moved anything.</summary>
    AnimatedValue?[] Bind()
    {
        _parts ??= new AnimatedParts(Transform);
        foreach (var slot in _slots.Values) slot.Values ??= _parts.Bind(slot.Clip);
        return _playing!.Values!;
    }

    /// <summary>Calls what lies between the last frame's moment and this one's, until a call starts another clip.</summary>
    void Call(AnimationClip clip, bool isNewRound)
    {
        var (play, from) = (_plays, _calledTo);
        _calledTo = _time;
        foreach (var call in clip.Calls)
        {
            var time = Math.Min(call.Time, clip.Length);
            if (isNewRound ? time <= from && time > _time : time <= from || time > _time) continue;
            try { call.Run(this); }
            catch (Exception error) { Log.Exception(error, $"A call of the clip '{clip.Name}' on '{SceneObject}' failed"); }
            if (play != _plays) return;
        }
    }
}
