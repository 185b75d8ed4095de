using InputType = Brackenride.InputManager.InputType;

namespace Brackenride;

/// <summary>
/// Tells the player which keys ride the bike, and after his first falls which ones help him up again. Each leaves once he has used it with effect,
/// in whatever level that is. Only leaning comes back, to whoever lands on his head again and again without a try to lean the other way.
/// </summary>
public sealed class RidingKeys : Component
{
    const string KnownKey = "KnownRidingKeys";

    /// <summary>The share of a hint that is left a second after it was understood.</summary>
    const float Fading = 0.01f;

    /// <summary>Seconds for which a held key has to do something, and the speed from which on gas and brake do, in metres a second.</summary>
    const float TimeToUnderstand = 0.25f, LeastSpeed = 2;

    /// <summary>Falls in a level after which a restart may be better than the last checkpoint.</summary>
    const int FallsBeforeRestart = 2;

    /// <summary>Falls onto his head after which the player is told again how to lean the other way.</summary>
    const int FallsBeforeReminder = 3;

    static readonly (InputType Input, string What)[] _all =
    [
        (InputType.moveGas, "Gas"), (InputType.moveBrake, "Brake"), (InputType.rotateLeft, "Lean back"),
        (InputType.rotateRight, "Lean forward"), (InputType.jump, "Jump"),
        (InputType.checkpoint, "Last checkpoint"), (InputType.restart, "Restart"), (InputType.pause, "Skip level"),
    ];

    readonly CanvasGroup[] _hints = new CanvasGroup[_all.Length];
    readonly float[] _usedFor = new float[_all.Length];

    /// <summary>Falls that each would have prevented, since it was last used.</summary>
    readonly int[] _missed = new int[_all.Length];

    /// <summary>A bit for each of them.</summary>
    int _known;

    internal static RidingKeys Build(RectTransform page)
    {
        var row = page.NewChild<LinearLayout>("Keys", static l => (l.Spacing, l.Alignment, l.StretchAcross) = (12, new Vector2(0.5f), false))
            .AcrossBottom(20, 36);
        return row.SceneObject.AddComponent<RidingKeys>();
    }

    public bool IsShown(InputType input) => _hints[IndexOf(input)].SceneObject.IsSwitchedOn;

    /// <summary>For keys that work at once, as soon as they have done so.</summary>
    internal void Learn(InputType input)
    {
        var key = IndexOf(input);
        _missed[key] = 0;
        if (!IsKnown(key)) Preferences.SetInt(KnownKey, _known |= 1 << key);
    }

    /// <summary>After each fall. Leaning only helps those who end upside down, over the front wheel or over the rear one.</summary>
    internal void Remind()
    {
        if (LevelController.Instance.PlayerBike is not { IsAlive: false, Up.Y: < -0.3f } bike) return;
        var key = IndexOf(bike.Forward.Y < 0 ? InputType.rotateLeft : InputType.rotateRight);
        if (++_missed[key] < FallsBeforeReminder) return;
        (_usedFor[key], _hints[key].Alpha) = (0, 1);
        Preferences.SetInt(KnownKey, _known &= ~(1 << key));
    }

    protected override void OnCreate()
    {
        _known = Preferences.GetInt(KnownKey);
        for (var i = 0; i < _all.Length; i++)
        {
            var hint = this.Rect().Hint(_all[i].Input, _all[i].What);
            hint.GetComponent<LinearLayout>()!.Padding = (8, 14, 6, 6);
            // Snow and sand are as bright as the letters.
            hint.SceneObject.AddComponent<Panel>(static p => (p.Style, p.CatchesPointer) = (Skin.Glass with { Radius = 18 }, false));
            _hints[i] = hint.SceneObject.AddComponent<CanvasGroup>(g => g.Alpha = IsKnown(i) ? 0 : 1);
            hint.SceneObject.SetActive(false);
        }
    }

    protected override void OnUpdate()
    {
        var run = LevelController.Instance;
        if (run.PlayerBike is { IsAlive: true } bike && run.IsGameRunning) Watch(bike);
        for (var i = 0; i < _all.Length; i++)
        {
            var hint = _hints[i];
            if (IsKnown(i)) hint.Alpha *= MathF.Pow(Fading, Time.RealDelta);
            hint.SceneObject.SetActive(hint.Alpha > 0.01f && IsWanted(_all[i].Input, run));
        }
    }

    static bool IsWanted(InputType input, LevelController run) => input switch
    {
        InputType.checkpoint => run.FallsInLevel > 0 && run.IsCheckpointReached,
        InputType.restart => run.FallsInLevel >= FallsBeforeRestart && run.CanBeginAnew,
        InputType.pause => run.FallsInLevel > 0 && InGameUI_Base.CanSkipLevel,
        _ => true,
    };

    void Watch(BikeController bike)
    {
        var isInAir = !bike.IsAnyWheelOnGround;
        var isRolling = !isInAir && bike.Rigidbody.Velocity.LengthSquared() > LeastSpeed * LeastSpeed;
        Note(InputType.moveGas, isRolling && BikeInputWrapper.IsPressingGas);
        Note(InputType.moveBrake, isRolling && BikeInputWrapper.IsPressingBrake);
        Note(InputType.rotateLeft, isInAir && BikeInputWrapper.GetIsPressingFlipBackward);
        Note(InputType.rotateRight, isInAir && BikeInputWrapper.GetIsPressingFlipForward);
    }

    void Note(InputType input, bool hasEffect)
    {
        if (hasEffect && (_usedFor[IndexOf(input)] += Time.Delta) > TimeToUnderstand) Learn(input);
    }

    bool IsKnown(int index) => (_known & (1 << index)) != 0;

    static int IndexOf(InputType input)
    {
        for (var i = 0; i < _all.Length; i++)
            if (_all[i].Input == input) return i;
        throw new ArgumentOutOfRangeException(nameof(input));
    }
}
