using Ease = Brackenride.EasingFunction.Ease;

namespace Brackenride;

/// <summary>
/// Carries decks from one place to another and back, or turns them, at once or when the bike comes, and can throw the bike off at the end.
/// Light decks are simply put where they belong, with a <see cref="ParentBikeZone"/> to take the bike along; heavy ones are bodies that its wheels feel.
/// What goes to and fro by itself keeps to the run's clock, so that everybody who rides there, opponents' drives too, meets the same decks.
/// </summary>
[RunOrder(BikeOrder.Decks)]
public sealed partial class MovingPlatform : Component
{
    public const int PhysicsMovingPlatformLayer = Layers.Platforms;

    /// <summary>Seconds between two changes of mind.</summary>
    const float tooSoonTime = 1;

    // One deck, or else a group of them. Each entry of a group's lists belongs to the deck of the same place; a deck without an end spins.
    public Transform? StartTransform, EndTransform, ForceDirectionTransform;
    public Transform[] StartTransformArray = [];
    public Transform?[] EndTransformArray = [], ForceDirectionTransformArray = [];

    /// <summary>How far along their way the decks of a group begin: 0 to 1.</summary>
    public float[] OffsetArray = [];

    /// <summary>Seconds, for groups in which each deck has a time of its own.</summary>
    public float[] DelayedStartTimeArray = [], TimePeriodArray = [];

    public float[] ForceAfterFinishArray = [];

    /// <summary>Goes on for ever: back and forth, or always from the beginning.</summary>
    public bool IsLooping, IsLoopingFromBeginning;

    public bool ReverseAfterExiting, StartImmediately;

    /// <summary>A bike that stands on it before the start sets it off at the start.</summary>
    public bool WaitForGameStartOnTrigger = true;

    /// <summary>Seconds from end to end.</summary>
    public float TimePeriod;

    /// <summary>m/s², for one physics step.</summary>
    public float ForceAfterFinish;

    /// <summary>About which the decks spin; without one they do about their forward axis.</summary>
    public Vector3[] RotatingAxis = [];

    public bool ShouldEaseRotation, ShouldUsePhysics;
    public Ease Easing = Ease.EaseInQuad, EasingBackward = Ease.EaseInQuad;
    public Ease[] EasingArray = [], EasingBackwardArray = [];
    public bool RandomOffset, ShouldBeTriggeredByTrain;

    /// <summary>How far along its way a single deck begins.</summary>
    public float Offset01;

    /// <summary>Seconds that a deck which moves by itself has behind it when the clock starts.</summary>
    public float HeadStart;

    PlatformPart[] _parts = [];
    bool shouldGiveForce, isTriggered, isAnimating, isIn, delayedTrigger, delayedEnter, delayedExit, _isPhysicsPlatformFinalized, areStartValueSet;
    float timer, lastTime;
    GhostDeck? _ghostDeck;

    bool IsUsingCustomTimes => TimePeriodArray.Length > 0;

    bool HasOwnProgress => IsUsingCustomTimes || RandomOffset || OffsetArray.Length > 0;

    bool IsTooSoon => Time.Now - lastTime < tooSoonTime;

    internal IReadOnlyList<PlatformPart> Parts => _parts;

    public bool AreStartValuesSet() => areStartValueSet;

    /// <summary>As if something that may set it off had come in.</summary>
    public void TriggerManually()
    {
        isTriggered = isIn = true;
        if (LevelController.Instance.GameState != GameState.Running && WaitForGameStartOnTrigger) delayedTrigger = true;
        else if (IsTooSoon) delayedEnter = true;
        else
        {
            lastTime = Time.Now;
            StartMoving();
        }
    }

    public void ResetToStart()
    {
        StopLoop();
        Initialise();
    }

    /// <summary>How far a deck will have moved after some seconds if nobody comes or goes.</summary>
    internal Vector3 MoveIn(PlatformPart part, float seconds) => isAnimating ? part.MoveIn(seconds, IsLooping, IsLoopingFromBeginning) : Vector3.Zero;

    protected override void OnStart()
    {
        shouldGiveForce = ForceDirectionTransform is not null || ForceDirectionTransformArray.Length > 0;
        _parts = StartTransform is not null
            ? [MakePart(0, StartTransform, EndTransform)]
            : [.. StartTransformArray.Select((start, i) => MakePart(i, start, At(EndTransformArray, i)))];
        foreach (var part in _parts)
        {
            part.DrawLoadInPlace();
            if (ShouldUsePhysics) part.BecomeBody();
            else part.Deck.AddComponent<StepGlide>();
        }
        LevelController.Instance.OnCheckpointActivated += OnRespawn;
        LevelController.Instance.OnGameStarted += OnRunStarted;
        MakeSounds();
        Initialise();
        areStartValueSet = true;
    }

    protected override void OnPhysicsStep() => Step(Time.Step);

    protected override void OnTriggerEnter(Collider other)
    {
        if (!isIn && IsWelcome(other)) TriggerManually();
        else if (GhostDeck.RiderOf(other) is { } ghost) LiftGhost(ghost);
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (GhostDeck.RiderOf(other) is not null) _ghostDeck.IfExists()?.SceneObject.Destroy();
        if (!isIn || !IsWelcome(other)) return;

        delayedEnter = isIn = false;
        if (!ReverseAfterExiting) return;
        if (IsTooSoon)
        {
            delayedExit = true;
            return;
        }
        lastTime = Time.Now;
        TravelBack();
    }

    PlatformPart MakePart(int index, Transform start, Transform? end) => new(start, end)
    {
        TravelTime = IsUsingCustomTimes ? At(TimePeriodArray, index) : TimePeriod,
        ThrowDirection = StartTransform is null ? At(ForceDirectionTransformArray, index) : ForceDirectionTransform,
        ThrowStrength = StartTransform is null ? At(ForceAfterFinishArray, index) : ForceAfterFinish,
        Easing = index < EasingArray.Length ? EasingArray[index] : Easing,
        EasingBackward = index < EasingBackwardArray.Length ? EasingBackwardArray[index] : EasingBackward,
        SpinAxis = At(RotatingAxis, index) is var axis && axis.ApproximatelyEquals(Vector3.Zero) ? Vector3.UnitZ : axis,
    };

    void Initialise()
    {
        isIn = delayedEnter = delayedExit = _isPhysicsPlatformFinalized = false;
        isTriggered = isAnimating = StartImmediately;
        timer = 0;
        ForgetSounds();
        var shared = new PlatformProgress { Share = Offset01, IsMoving = true, IsSpinner = _parts is [{ IsSpinner: true }, ..] };
        for (var i = 0; i < _parts.Length; i++)
        {
            _parts[i].Progress = HasOwnProgress ? MakeProgress(i) : shared;
            _parts[i].ReturnToStart();
        }
        if (!StartImmediately) return;
        BeginTravel();
        for (var left = HeadStart; left > 0; left -= Time.Step) Travel(Math.Min(left, Time.Step));
    }

    PlatformProgress MakeProgress(int index)
    {
        var delay = IsUsingCustomTimes ? At(DelayedStartTimeArray, index) : 0;
        return new PlatformProgress
        {
            Share = IsUsingCustomTimes ? 0 : RandomOffset ? Chance.Value : At(OffsetArray, index),
            IsMoving = StartImmediately && delay.ApproximatelyEquals(0),
            IsSpinner = _parts[index].IsSpinner,
            Delay = delay,
        };
    }

    void Step(float seconds)
    {
        if (!isTriggered) return;

        if ((delayedExit || delayedEnter) && !IsTooSoon)
        {
            if (delayedExit) TravelBack();
            else StartMoving();
            delayedExit = delayedEnter = false;
        }
        if (isAnimating) Travel(seconds);
        else if (ShouldUsePhysics && !_isPhysicsPlatformFinalized && !delayedTrigger && !delayedEnter)
        {
            foreach (var part in _parts) part.Settle();
            _isPhysicsPlatformFinalized = true;
        }
    }

    void Travel(float seconds)
    {
        timer += seconds;
        if (HasOwnProgress)
        {
            for (var i = 0; i < _parts.Length; i++) AdvanceAlone(i, seconds);
        }
        else if (_parts.Length > 0)
        {
            Advance(_parts[0], seconds);
            isAnimating = _parts[0].Progress.IsMoving;
        }
        foreach (var part in _parts) part.Move(ShouldEaseRotation);
    }

    void AdvanceAlone(int index, float seconds)
    {
        var part = _parts[index];
        if (!IsUsingCustomTimes)
        {
            Advance(part, seconds);
            return;
        }
        var progress = part.Progress;
        if (!progress.IsMoving)
        {
            if (timer <= progress.Delay || progress.Share >= 0.1f) return;
            progress.IsMoving = true;
            PlayStart();
        }
        Advance(part, seconds);
        if (!progress.IsMoving) PlayEnd(index);
    }

    void Advance(PlatformPart part, float seconds)
    {
        var isForward = !part.Progress.IsReversing;
        if (!part.Progress.Advance(seconds / part.TravelTime, IsLooping, IsLoopingFromBeginning)) return;
        PlayEnd(-1);
        if (isForward && shouldGiveForce && part.ThrowDirection is { } direction) GiveForce(part.ThrowStrength, direction);
    }

    void StartMoving() => BeginTravel(isReversing: false);

    void TravelBack() => BeginTravel(isReversing: true);

    void BeginTravel(bool isReversing = false)
    {
        if (!isReversing) PlayStart();
        isAnimating = true;
        _isPhysicsPlatformFinalized = false;
        foreach (var part in _parts)
        {
            part.Progress.IsReversing = isReversing;
            if (!IsUsingCustomTimes || isReversing) part.Progress.IsMoving = true;
            part.Release();
        }
    }

    void OnRespawn()
    {
        if (!(StartImmediately && IsLooping)) ResetToStart();
    }

    void OnRunStarted()
    {
        if (StartImmediately) ResetToStart();
        StartHeldTrigger();
    }

    void StartHeldTrigger()
    {
        if (!delayedTrigger) return;
        delayedTrigger = false;
        StartMoving();
    }

    void GiveForce(float forceAmount, Transform forceDirection)
    {
        if (GetComponentInChildren<ParentBikeZone>() is not { } zone)
        {
            Log.Error($"No ParentBikeZone found in children of '{SceneObject}'");
            return;
        }
        if (zone.InsideBike is not { } bike) return;
        StartRoutine(LetGo(zone));
        bike.Rigidbody.AddForce(forceDirection.Forward * forceAmount, ForceMode.Acceleration);
    }

    static IEnumerator<Wait?> LetGo(ParentBikeZone zone)
    {
        yield return Wait.Frame;
        zone.ForceUnparent();
    }

    /// <summary>The player's lift waits for the player.</summary>
    void LiftGhost(IGhostBike ghost)
    {
        if (StartImmediately || ShouldUsePhysics || IsLooping || HasOwnProgress || _ghostDeck.Exists()
            || _parts is not [{ IsSpinner: false, TravelTime: > 0 } part]) return;
        _ghostDeck = GhostDeck.CopyOf(part.Deck.Transform);
        _ghostDeck.SceneObject.AddComponent<GhostLift>(l => l.Part = part);
        ghost.OnBikeDestroyed += _ghostDeck.GoWithBike;
    }

    bool IsWelcome(Collider other) =>
        LevelController.Instance.IsPlayer(other) || other.SceneObject.Tag == "movetrigger"
            || (ShouldBeTriggeredByTrain && other.SceneObject.Layer == Layers.Trains);

    /// <summary>Lists may be shorter than the group; what isn't said is nothing.</summary>
    static T? At<T>(T[] list, int index) => index < list.Length ? list[index] : default;
}
