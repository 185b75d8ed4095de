using InputType = Brackenride.InputManager.InputType;

namespace Brackenride;

/// <summary>Tells a new player which keys ride the bike. Each leaves when he has used it; whoever has used them all, or has reached a goal, is never told again.</summary>
public sealed class RidingKeys : Component
{
    const string KnownKey = "KnowsRidingKeys";

    /// <summary>The share of a hint that is left a second after it was used.</summary>
    const float Fading = 0.01f;

    static readonly (InputType Input, string What)[] _all =
    [
        (InputType.moveGas, "Gas"), (InputType.moveBrake, "Brake"), (InputType.rotateLeft, "Lean back"), (InputType.rotateRight, "Lean forward"), (InputType.jump, "Jump"),
    ];

    readonly bool[] _wasUsed = new bool[_all.Length];
    readonly CanvasGroup[] _hints = new CanvasGroup[_all.Length];

    internal static RidingKeys Build(RectTransform page)
    {
        var row = page.NewChild<LinearLayout>("Keys", static l => (l.Spacing, l.Alignment, l.StretchAcross) = (12, new Vector2(0.5f), false)).AcrossBottom(20, 36);
        return row.SceneObject.AddComponent<RidingKeys>();
    }

    protected override void OnCreate()
    {
        for (var i = 0; i < _all.Length; i++)
        {
            var hint = this.Rect().Hint(_all[i].Input, _all[i].What);
            hint.GetComponent<LinearLayout>()!.Padding = (8, 14, 6, 6);
            // Snow and sand are as bright as the letters.
            hint.SceneObject.AddComponent<Panel>(static p => (p.Style, p.CatchesPointer) = (Skin.Glass with { Radius = 18 }, false));
            _hints[i] = hint.SceneObject.AddComponent<CanvasGroup>();
        }
        LevelController.Instance.OnGameFinished += OnFinished;
        if (PlayerPrefsHelper.GetBool(KnownKey)) SceneObject.SetActive(false);
    }

    protected override void OnUpdate()
    {
        if (InputManager.Instance is not { } input) return;
        var areAllUsed = true;
        for (var i = 0; i < _all.Length; i++)
        {
            _wasUsed[i] |= _all[i].Input switch
            {
                InputType.moveGas => input.MoveInput > 0,
                InputType.moveBrake => input.MoveInput < 0,
                InputType.rotateLeft => input.RotateInput < 0,
                InputType.rotateRight => input.RotateInput > 0,
                _ => BikeInputWrapper.HasJumped,
            };
            if (_wasUsed[i]) _hints[i].Alpha *= MathF.Pow(Fading, Time.RealDelta);
            areAllUsed &= _hints[i].Alpha < 0.01f;
        }
        if (areAllUsed) Leave();
    }

    void OnFinished()
    {
        if (LevelController.Instance.GameState == GameState.GameOver) Leave();
    }

    void Leave()
    {
        PlayerPrefsHelper.SetBool(KnownKey, true);
        SceneObject.SetActive(false);
    }
}
