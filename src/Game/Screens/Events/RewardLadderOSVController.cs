namespace Brackenride;

/// <summary>The row of prizes with the line of wins behind it, which grows before the player's eyes when he has won.</summary>
public sealed class RewardLadderOSVController : Component
{
    const float WayTime = 0.5f, BarHeight = 12;

    static readonly BoxStyle _rail = new(Colors.Rgba(0x35466F)) { Radius = BarHeight / 2 };

    public OSVLayoutModule osvLayout = null!;

    IReadOnlyList<RewardStepData> _steps = [];
    OSVEngine? _osv;
    ProgressBar? _spawnedSlider;
    Tween? _animateWinChange;

    /// <summary>From the first knot to the end of the line.</summary>
    float _stepsShown;

    /// <summary>Widths of the list and of the line when both were last laid out.</summary>
    (float List, float Line) _room;

    GridLayout Grid => osvLayout.ScrollRect.Content.GetComponent<GridLayout>()!;

    /// <summary>The steps that the player is about to win, counted from 1.</summary>
    public sealed class WinData
    {
        public int currentWins, lastWins;
    }

    /// <param name="includeGrandPrize">Else whoever asks shows the last step himself.</param>
    /// <param name="forceNewOsv">There are other steps than before.</param>
    public void SetData(RewardLadderData rewardData, WinData sliderData, bool includeGrandPrize, bool forceNewOsv)
    {
        _steps = rewardData.GetRewards();
        var count = _steps.Count - (includeGrandPrize ? 0 : 1);
        var (last, current) = (sliderData.lastWins, sliderData.currentWins);
        if (_osv is not null && !forceNewOsv)
        {
            // One that is still being made will read the same data.
            if (!_osv.IsInitialized) return;
            for (var i = 0; i < count; i++) _osv.UpdateContentData(i, GetData(i));
            AnimateWinChange(last, current);
            return;
        }
        _osv?.Dispose();
        _osv = new OSVEngine(osvLayout, count, LadderSteps.Template, GetData, () =>
        {
            CreateSlider();
            AnimateWinChange(last, current);
        });
    }

    /// <summary>The first prize in sight that waits to be taken.</summary>
    internal Selectable? FirstWaiting
    {
        get
        {
            for (var i = 0; i < _steps.Count; i++)
            {
                if (_steps[i].GetRewardStatus(i) != RewardStepData.ElementStatus.Unclaimed) continue;
                if (_osv?.GetOSVElementByIndex(i) is RewardLadderElement step) return step.claimButton;
            }
            return null;
        }
    }

    public RewardStepData GetData(int index) => _steps[index];

    /// <summary>Where the row has more room than it needs, the steps share it.</summary>
    protected override void OnLateUpdate()
    {
        if (_osv is not { IsInitialized: true } || _spawnedSlider is null) return;
        var room = (List: osvLayout.Viewport.Size.X, Line: _spawnedSlider.Rect().Size.X);
        if (room == _room) return;
        _room = room;
        var (grid, steps) = (Grid, Grid.Transform.ChildCount - 1);
        var free = room.List - grid.Padding.Left - grid.Padding.Right - steps * LadderSteps.Width;
        grid.Spacing = new Vector2(Math.Max(LadderSteps.Gap, free / Math.Max(1, steps - 1)));
        Show(_stepsShown);
    }

    /// <summary>Nobody can say how many steps fit into a list that isn't seen.</summary>
    protected override void OnDisable()
    {
        if (_osv is not { IsInitialized: false }) return;
        _osv.Dispose();
        _osv = null;
    }

    protected override void OnDestroy() => _osv?.Dispose();

    /// <summary>Behind the steps, from the first knot on.</summary>
    void CreateSlider()
    {
        var content = osvLayout.ScrollRect.Content;
        var bar = content.Progress(0, Palette.Coral, BarHeight);
        bar.GetComponent<Panel>()!.Style = _rail;
        bar.GetComponent<LayoutElement>()!.IgnoreLayout = true;
        bar.Transform.SiblingIndex = 0;
        _spawnedSlider = bar.AcrossBottom(LadderSteps.KnotHeight - BarHeight / 2, BarHeight, Grid.Padding.Left + LadderSteps.Width / 2, 0);
    }

    void AnimateWinChange(int last, int current)
    {
        // Whoever has fallen back sees where he is now.
        last = Math.Min(last, current);
        _animateWinChange?.Cancel();
        _osv!.ScrollToIndex(last - 1);
        Show(last - 1.5f);
        LetOnePulse();
        if (last >= current) return;
        // The card turns gold when the line is there, not before.
        var won = _osv.GetOSVElementByIndex(last - 1) as RewardLadderElement;
        won?.HoldBack();
        _animateWinChange = Tweens.Value(last - 1.5f, last - 1, WayTime, Show).Then(() =>
        {
            won?.UpdateElement();
            won?.UpdateCpAnimations();
            LetOnePulse();
            _animateWinChange = Tweens.Value(last - 1, current - 1.5f, WayTime, Show).For(this);
        }).For(this);
    }

    /// <summary>The first prize that waits asks to be taken; more than one would be a fair.</summary>
    void LetOnePulse()
    {
        var isFirst = true;
        for (var i = 0; i < _steps.Count; i++)
        {
            if (_osv!.GetOSVElementByIndex(i) is not RewardLadderElement step) continue;
            step.claimButton.type = step.IsReady && isFirst ? GenericButtonType.HighlightAnimated : GenericButtonType.Default;
            isFirst &= !step.IsReady;
        }
    }

    void Show(float steps)
    {
        _stepsShown = steps;
        _spawnedSlider!.Share = Math.Max(0, steps) * (LadderSteps.Width + Grid.Spacing.X) / _spawnedSlider.Rect().Size.X;
    }
}
