namespace Brackenride;

/// <summary>A ride on one wheel: how long it lasts and how far it leads.</summary>
sealed class WheelRide(TrickTypes type)
{
    public readonly Listeners Started = new();
    public readonly Listeners<float> Ended = new();

    Vector3 _at;

    public TrickTypes Type { get; } = type;

    public bool IsOn { get; private set; }

    public float Distance { get; private set; }

    public float Seconds { get; private set; }

    /// <summary>Answers the metres that were covered since the last frame.</summary>
    public float GoOn(Vector3 position)
    {
        if (!IsOn)
        {
            (IsOn, _at) = (true, position);
            Started.Raise();
            return 0;
        }
        var way = Vector3.Distance(_at, position);
        _at = position;
        Distance += way;
        Seconds += Time.Delta;
        return way;
    }

    public void End()
    {
        if (!IsOn) return;
        IsOn = false;
        Ended.Raise(Distance);
        Distance = Seconds = 0;
    }
}
