/*
 * Follows the run through its events and fills the row of missions. OnLevelLoaded picks the
 * missions, hands them to the widgets and starts their introduction; flips then arrive by event,
 * while the wheelie and the clock are read in each update. _missionTypes and _missionUIs share
 * their index: the mission in slot i is shown by widget i. _isSecondRoundOn guards the handlers
 * that read Wanted, and OnDataReset clears it.
 */
using System.Globalization;

namespace Brackenride;

/// <summary>Shows in a second round what the level asks for, how much of it is done, and how much time is left.</summary>
public sealed class MissionsController : Component
{
    /// <summary>
    /// A wanted wheelie of this length or less counts as none.
    /// </summary>
    const float ShortestWheelie = 0.1f;

    public SceneObject MissionsUI = null!;
    public AnimateBetweenParents MissionUIAnimation = null!;

    /// <summary>By the number of the <see cref="Mission"/>.</summary>
    public Sprite[] MissionSprites = [];

    public Text TimeLeftText = null!;
    public Slider TimeLeftFillImage = null!;
    public Graphic[] ChangeColorImages = [];
    public Vector4 WinColor = Palette.Gold, FailColor = Skin.Red, NeutralColor = Palette.Cream;
    public float AnimateUiTime = 0.8f;
    public EasingFunction.Ease HideUiEase = EasingFunction.Ease.EaseOutElastic;

    readonly List<Mission> _missionTypes = [];
    readonly char[] _timeLeft = new char[12];
    List<MissionUI> _missionUIs = [];
    bool _isSecondRoundOn, _hasTimeFailed;
    Tween? _sliding;

    /// <summary>The names are what the player reads.</summary>
    public enum Mission { None, FrontFlip, BackFlip, DoubleFlip, TripleFlip, Wheelie }

    static LevelController Run => LevelController.Instance;

    /// <summary>
    /// To be read only in a second round, as Missions may be null otherwise.
    /// </summary>
    static SecondRoundLevelMissions Wanted => Run.Missions!;

    /// <summary>Slides the missions out of the picture.</summary>
    public void StartUiAnimation()
    {
        var panel = MissionsUI.Transform.Rect();
        // Twice its own width: a panel 800 wide ends at -1600. When it arrives, OnDataReset
        // switches it off, and OnLevelLoaded puts it back to zero.
        var way = -2 * panel.Size.X;
        _sliding = Tweens.Value(0, way, AnimateUiTime, x => panel.AnchoredPosition = new Vector2(x, 0))
            .Ease(t => EasingFunction.Ease01(HideUiEase, t)).For(this).Then(OnDataReset);
    }

    protected override void OnCreate()
    {
        // The widgets found here set how many missions have room, and switched-off ones count too.
        _missionUIs = MissionsUI.GetComponentsInChildren<MissionUI>(includeInactive: true);
        MissionsUI.SetActive(false);
    }

    protected override void OnStart()
    {
        Run.OnLevelLoaded += OnLevelLoaded;
        Run.OnDataReset += OnDataReset;
        Run.OnFlip += OnFlipDone;
        Run.OnGameFinished += OnGameFinished;
    }

    protected override void OnUpdate()
    {
        if (!_isSecondRoundOn || Run.GameState == GameState.GameOver) return;

        WidgetOf(Mission.Wheelie)?.UpdateMission(Run.WheelieDistance, Wanted.WheelieDistance);
        var left = Wanted.OneStarTime - Run.GameTime;
        // Checked before the clamp below, after which the time could no longer be negative. With
        // 30 seconds allowed, 12 gone leave 18 and a bar at 0.6; exactly 0 left has not failed
        // yet. The flag makes this happen once per level.
        if (left < 0 && !_hasTimeFailed)
        {
            _hasTimeFailed = true;
            for (var i = 0; i < _missionTypes.Count; i++) _missionUIs[i].SetGameFailed();
            SetColor(FailColor);
        }
        left = Math.Max(0, left);
        TimeLeftFillImage.SetSilently(left / Wanted.OneStarTime);
        left.TryFormat(_timeLeft, out var length, "0.0", CultureInfo.InvariantCulture);
        TimeLeftText.Set(_timeLeft.AsSpan(0, length));
    }

    void OnLevelLoaded()
    {
        _isSecondRoundOn = Run.IsSecondRoundLevel;
        _hasTimeFailed = false;
        MissionsUI.SetActive(_isSecondRoundOn);
        MissionsUI.Transform.Rect().AnchoredPosition = Vector2.Zero;
        SetColor(NeutralColor);
        if (!_isSecondRoundOn) return;
        // Must precede the introduction, which takes up only the elements that are switched on at
        // that moment.
        SetUpMissions();
        MissionUIAnimation.RunAnimation();
    }

    void OnDataReset()
    {
        _sliding?.Cancel();
        _isSecondRoundOn = false;
        MissionsUI.SetActive(false);
    }

    void SetUpMissions()
    {
        // OnUpdate divides by this time, so missing target times are filled in first.
        if (Wanted.OneStarTime < 0.1f)
        {
            Log.Warning("Second Round Target Times Not Set!");
            Run.MetaData!.InitializeSecondRoundTargetTimes();
        }

        // The order of the enum decides who gets a place. If all five are wanted and there are
        // three widgets, FrontFlip, BackFlip and DoubleFlip stay, and TripleFlip and Wheelie are
        // cut.
        _missionTypes.Clear();
        for (var mission = Mission.FrontFlip; mission <= Mission.TripleFlip; mission++)
            if (CountsOf(mission).Wanted > 0) _missionTypes.Add(mission);
        if (Wanted.WheelieDistance > ShortestWheelie) _missionTypes.Add(Mission.Wheelie);
        // There is room for so many. The others must be met all the same.
        if (_missionTypes.Count > _missionUIs.Count) _missionTypes.RemoveRange(_missionUIs.Count, _missionTypes.Count - _missionUIs.Count);

        for (var i = 0; i < _missionUIs.Count; i++)
        {
            _missionUIs[i].SceneObject.SetActive(i < _missionTypes.Count);
            if (i >= _missionTypes.Count) continue;
            var mission = _missionTypes[i];
            _missionUIs[i].SetMission(MissionSprites[(int)mission], mission.ToString());
            // The wheelie gets its text from OnUpdate instead.
            if (mission != Mission.Wheelie) _missionUIs[i].SetUpIntMission(0, CountsOf(mission).Wanted);
        }
    }

    /// <summary>A double flip is also two single ones, and so on.</summary>
    void OnFlipDone(bool isBackflip, int degree)
    {
        if (!_isSecondRoundOn) return;
        // Nothing is added up here: the counts come from the run, which must have raised them
        // before it reports the flip. A double backflip refreshes BackFlip and DoubleFlip.
        ShowFlips(isBackflip ? Mission.BackFlip : Mission.FrontFlip);
        if (degree == 2) ShowFlips(Mission.DoubleFlip);
        if (degree == 3) ShowFlips(Mission.TripleFlip);
    }

    void OnGameFinished()
    {
        // A run that ends before the goal leaves the row as it stands. At the goal the marks are
        // set, and only a victory slides the row away.
        if (!_isSecondRoundOn || !Run.IsGoalReached) return;
        for (var i = 0; i < _missionTypes.Count; i++) _missionUIs[i].SetFinalState();
        var hasWon = Run.GameResult == GameResult.Victory;
        SetColor(hasWon ? WinColor : NeutralColor);
        if (hasWon) StartUiAnimation();
    }

    void ShowFlips(Mission mission)
    {
        var (done, wanted) = CountsOf(mission);
        // Zero means the level does not ask for it, which is no lack of room.
        if (wanted == 0) return;
        if (WidgetOf(mission) is { } widget) widget.UpdateMission(done, wanted);
        else Log.Info($"???? There was no room for {mission}.");
    }

    /// <summary>
    /// IndexOf gives -1 for a mission that is not wanted or was cut, and that becomes null.
    /// </summary>
    MissionUI? WidgetOf(Mission mission) => _missionTypes.IndexOf(mission) is >= 0 and var slot ? _missionUIs[slot] : null;

    void SetColor(Vector4 color)
    {
        foreach (var part in ChangeColorImages) part.Color = color;
    }

    static (int Done, int Wanted) CountsOf(Mission mission) => mission switch
    {
        Mission.FrontFlip => (Run.NumberOfFrontflipsDone, Wanted.FrontFlips),
        Mission.BackFlip => (Run.NumberOfBackflipsDone, Wanted.BackFlips),
        Mission.DoubleFlip => (Run.NumberOfDoubleflipsDone, Wanted.DoubleFlips),
        Mission.TripleFlip => (Run.NumberOfTripleflipsDone, Wanted.TripleFlips),
        _ => default,
    };
}
