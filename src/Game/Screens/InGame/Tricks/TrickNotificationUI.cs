using System.Globalization;

namespace Brackenride;

/// <summary>
/// Collects the tricks between two landings and shows what they are worth.
/// The ride's page has two, so that the next tricks can begin while the last ones are celebrated.
/// </summary>
public sealed class TrickNotificationUI : Component
{
    /// <summary>Metres on one wheel that must be passed before they count.</summary>
    const float wheelieStartValue = 10;

    /// <summary>How much each further kind of trick adds to the factor on all points.</summary>
    const float FactorPerKind = 0.5f;

    const float BestTimeModifier = 5;

    /// <summary>By <see cref="TrickTypes"/>: for a flip, and for a metre.</summary>
    static readonly float[] rewardPerTrick = [20, 20, 1, 2];

    /// <summary>How a note comes, grows with every further trick, and is celebrated.</summary>
    public static readonly AnimationClip[] Moves =
    [
        new AnimationClip("Appear").Scale((0, 0.5f), (0.12f, 1.15f), (0.22f, 1)).Alpha((0, 0), (0.1f, 1)),
        new AnimationClip("SingleFlipNotification").Scale((0, 1.25f), (0.2f, 1)),
        new AnimationClip("WheelieActive").Scale((0, 1)),
        new AnimationClip("FlipComboCeremony").Scale((0, 1.5f), (0.12f, 0.94f), (0.22f, 1.04f), (0.32f, 1), (1.25f, 1), (1.6f, 1.12f))
            .Alpha((0, 1), (1.25f, 1), (1.6f, 0)).AtEnd<TrickNotificationUI>(static n => n.OnCelebrationFinished()),
    ];

    static readonly string[] _names = Enum.GetNames<TrickTypes>();

    public Animator OwnAnimator = null!;
    public Text TrickText = null!, rewardText = null!;

    readonly float[] _currentTrickValues = new float[_names.Length];
    readonly char[] _line = new char[120];

    /// <summary>The tricks were landed, and what they brought is on show.</summary>
    public bool isCelebrating { get; private set; }

    /// <summary>There are tricks that count and haven't been landed.</summary>
    public bool countingTrick { get; private set; }

    /// <param name="amount">Metres on one wheel. Flips are counted here.</param>
    public void OnTrickAdded(float amount, TrickTypes type)
    {
        if (isCelebrating) return;
        _currentTrickValues[(int)type] += IsFlip(type) ? 1 : amount;
        if (!Counts(type)) return;

        var length = 0;
        Write(type, ref length);
        TrickText.Set(_line.AsSpan(0, length));
        if (countingTrick)
        {
            if (IsFlip(type)) OwnAnimator.Play("SingleFlipNotification");
            else if (OwnAnimator.State != "WheelieActive") OwnAnimator.Play("WheelieActive", blend: 0.2f);
            return;
        }
        countingTrick = true;
        rewardText.Value = "";
        SceneObject.SetActive(true);
        OwnAnimator.Play("Appear");
    }

    /// <summary>True when there was something to celebrate.</summary>
    public bool OnLanding()
    {
        if (!countingTrick) return false;

        var length = 0;
        for (var type = TrickTypes.FRONTFLIP; type <= TrickTypes.STOPPIE; type++)
            if (Counts(type)) Write(type, ref length);
        TrickText.Set(_line.AsSpan(0, length));
        var points = GetCurrentTrickPoints();
        rewardText.Value = string.Create(CultureInfo.InvariantCulture, $"+ {points[(int)TrickTypesInUI.TOTAL]} EXP");
        InGameUIController.Instance!.GetUI<InGameUI_On>()!.AddToTrickPointsThisGame(points, GetCurrentTrickCount());

        (countingTrick, isCelebrating) = (false, true);
        Array.Clear(_currentTrickValues);
        OwnAnimator.Play("FlipComboCeremony");
        return true;
    }

    /// <summary>Also forgets tricks that were never landed.</summary>
    public void OnCelebrationFinished()
    {
        SceneObject.SetActive(false);
        isCelebrating = countingTrick = false;
        Array.Clear(_currentTrickValues);
    }

    /// <summary>By <see cref="TrickTypesInUI"/>; empty when nothing counts yet. Every kind of trick raises the worth of all.</summary>
    public List<int> GetCurrentTrickPoints()
    {
        var factor = FactorPerKind;
        for (var type = TrickTypes.FRONTFLIP; type <= TrickTypes.STOPPIE; type++)
            if (Counts(type)) factor += FactorPerKind;
        return SumUp(type => _currentTrickValues[(int)type] * rewardPerTrick[(int)type], factor);
    }

    /// <summary>The same for flips and whole metres.</summary>
    public List<int> GetCurrentTrickCount() => SumUp(type => (int)_currentTrickValues[(int)type], factor: 1);

    /// <summary>What the time of the ride does for the points of its tricks: 5 up to the time for three stars, then less and less down to 1.</summary>
    public static float GetTimeModifier()
    {
        var run = LevelController.Instance;
        var best = LevelDataManager.Instance.GetTargetTimeFor3Stars(run.LevelID);
        var late = (run.GameTime - best) / (best / 60 * 100);
        return BestTimeModifier - (BestTimeModifier - 1) * late.Clamp01();
    }

    /// <summary>Who has paused meanwhile sees the ceremony from its beginning. Only its end makes room for other tricks.</summary>
    protected override void OnEnable()
    {
        if (isCelebrating) OwnAnimator.Play("FlipComboCeremony");
    }

    static bool IsFlip(TrickTypes type) => type is TrickTypes.FRONTFLIP or TrickTypes.BACKFLIP;

    bool Counts(TrickTypes type) => _currentTrickValues[(int)type] > (IsFlip(type) ? 0 : wheelieStartValue);

    List<int> SumUp(Func<TrickTypes, float> valueOf, float factor)
    {
        if (!countingTrick) return [];
        float flips = 0, wheelies = 0;
        for (var type = TrickTypes.FRONTFLIP; type <= TrickTypes.STOPPIE; type++)
        {
            if (!Counts(type)) continue;
            if (IsFlip(type)) flips += valueOf(type);
            else wheelies += valueOf(type);
        }
        return [(int)(flips * factor), (int)(wheelies * factor), (int)((flips + wheelies) * factor)];
    }

    /// <summary>Metres change in every frame, so no text is made for them.</summary>
    void Write(TrickTypes type, ref int length)
    {
        var (value, name) = (_currentTrickValues[(int)type], _names[(int)type]);
        var rest = _line.AsSpan(length);
        int written;
        if (IsFlip(type)) rest.TryWrite(CultureInfo.InvariantCulture, $"{value:0} X {name} ", out written);
        else rest.TryWrite(CultureInfo.InvariantCulture, $"{value:0.00}m {name} ", out written);
        length += written;
    }
}
