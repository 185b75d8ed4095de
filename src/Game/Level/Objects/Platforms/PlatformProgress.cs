namespace Brackenride;

/// <summary>How far along its way a platform is: 0 at the start, 1 at the end. Several that move in step share one.</summary>
sealed class PlatformProgress
{
    public float Share;
    public bool IsReversing, IsMoving;

    /// <summary>Turns on the spot instead of going anywhere.</summary>
    public bool IsSpinner;

    /// <summary>Seconds after which it starts by itself.</summary>
    public float Delay;

    public PlatformProgress Copy() => (PlatformProgress)MemberwiseClone();

    /// <summary>True when it has come to an end in this step.</summary>
    public bool Advance(float step, bool loops, bool startsOver)
    {
        Share += IsReversing ? -step : step;
        if (Share is >= 0 and <= 1) return false;
        if (!loops)
        {
            Share = Share.Clamp01();
            IsMoving = false;
            return true;
        }

        if (Share > 1 && (IsSpinner || startsOver))
        {
            Share--;
            return false;
        }
        Share = Share < 0 ? -Share : 2 - Share;
        IsReversing = !IsReversing;
        return false;
    }
}
