/*
 * Runs a number up in a line of text, then hands on to the next line. Both start methods go
 * through Begin, which waits a moment before StartCountingPoints sets the count going and starts
 * the wait that ends in the handler's StartNextAnimator. OnUpdate moves the number and the colour
 * by real time, from the fields the other methods set. AddToCurrentScore counts on without calling
 * the handler again.
 */
using System.Globalization;

namespace Brackenride;

/// <summary>A line of the won page that counts up what a kind of trick has brought.</summary>
public sealed class GameWonSinglePointsGained : Component
{
    /// <summary>
    /// SecondsToNextLine runs from the start of the count, not from its end; as it equals
    /// SecondsToCount, the next line is called about when this one is full.
    /// </summary>
    const float SecondsToCount = 1, SecondsToNextLine = 1, SecondsBeforeCount = 0.25f, SecondsToAdd = 0.3f, SecondsToLightUp = 0.5f;

    public Text TrickText = null!;
    public GameWonExpGainedHandler GameWonExpGainedHandler = null!;
    public TrickTypesInUI OwnTrickType;
    public AnimationCurve PointCountCurve = AnimationCurve.EaseInOut(0, 0, 1, 1);
    public float CountTime = SecondsToCount;

    /// <summary>Stands for the kind of trick where a line counts something else: a factor.</summary>
    public string overrideStateText = "";

    public Vector4 startColor = Skin.Faint, endColor = Palette.Cream;

    readonly char[] _line = new char[64];
    string _decimals = "0";
    /// <summary>
    /// _pointsGainedTotal is where the count ends, not what is on show at the moment.
    /// </summary>
    float _countTimeLeft, _startPoints, _pointIncrease, _pointsGainedTotal, _litFor;
    int _totalTricksDone;
    bool _isCounting, _isLit;

    bool IsFactor => overrideStateText != "";

    string Label => IsFactor ? overrideStateText : OwnTrickType.ToString();

    public void StartAnimating(int endPoints, int tricksDone)
    {
        _totalTricksDone = tricksDone;
        Begin(endPoints, "0");
    }

    public void StarAnimatingFloat(float endPoints) => Begin(endPoints, "0.0");

    public void StartCountingPoints()
    {
        Count(CountTime);
        StartRoutine(GoOn());
    }

    /// <summary>Counts on from where the line is.</summary>
    public void AddToCurrentScore(int amount)
    {
        (_startPoints, _pointIncrease) = (_pointsGainedTotal, amount);
        // The start was taken from the old target, so an addition during a running count jumps to
        // that count's end first: 100 plus 20 runs from 100 to 120.
        _pointsGainedTotal += amount;
        Count(CountTime = SecondsToAdd);
    }

    public void HideWithAnimation()
    {
        // Otherwise a wait still under way would start the count or call the next line after the
        // reset.
        StopAllRoutines();
        _isCounting = _isLit = false;
        TrickText.Value = Label + ": 0";
        TrickText.Color = startColor;
    }

    protected override void OnEnable() => TrickText.Color = startColor;

    protected override void OnUpdate()
    {
        if (_isLit && _litFor < SecondsToLightUp)
        {
            _litFor += Time.RealDelta;
            TrickText.Color = Vector4.Lerp(startColor, endColor, Math.Min(1, _litFor / SecondsToLightUp));
        }
        if (!_isCounting) return;
        _countTimeLeft -= Time.RealDelta;
        _isCounting = _countTimeLeft > 0;
        // Halfway through a count from 0 to 40 the default curve gives 0.5, so 20 is shown. The
        // last step takes 1 instead of the curve, to end exactly on the target.
        Show(_startPoints + _pointIncrease * (_isCounting ? PointCountCurve.Evaluate(1 - _countTimeLeft / CountTime) : 1));
    }

    void Begin(float points, string decimals)
    {
        (_startPoints, _pointIncrease, _pointsGainedTotal, _decimals) = (0, points, points, decimals);
        (_isLit, _litFor, CountTime) = (true, 0, SecondsToCount);
        // CountTime had to be set again above, since an addition leaves it at 0.3.
        StartRoutine(BeginCount());
    }

    void Count(float seconds) => (_countTimeLeft, _isCounting) = (seconds, true);

    IEnumerator<Wait?> BeginCount()
    {
        yield return Wait.RealSeconds(SecondsBeforeCount);
        StartCountingPoints();
    }

    IEnumerator<Wait?> GoOn()
    {
        yield return Wait.RealSeconds(SecondsToNextLine);
        GameWonExpGainedHandler.StartNextAnimator();
    }

    void Show(float points)
    {
        // Digits and line go into buffers, so that counting makes no new string for the number in
        // each frame.
        Span<char> number = stackalloc char[16];
        points.TryFormat(number, out var digits, _decimals, CultureInfo.InvariantCulture);
        number = number[..digits];
        int length;
        if (IsFactor) _line.AsSpan().TryWrite($"{overrideStateText}: {number}X", out length);
        else if (OwnTrickType == TrickTypesInUI.FLIPS)
            _line.AsSpan().TryWrite(CultureInfo.InvariantCulture, $"{Label} ({_totalTricksDone}) : {number} XP", out length);
        else if (OwnTrickType == TrickTypesInUI.WHEELIE)
            _line.AsSpan().TryWrite(CultureInfo.InvariantCulture, $"{Label} ({_totalTricksDone}m) : {number} XP", out length);
        else _line.AsSpan().TryWrite($"{Label}: {number} XP", out length);
        TrickText.Set(_line.AsSpan(0, length));
    }
}
