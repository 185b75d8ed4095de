namespace Brackenride;

/// <summary>Watches the wheels and the nose of the player's bike, and says which tricks it does.</summary>
public sealed class TrickController : Component
{
    /// <summary>Degrees by which the nose must pass the level way for a flip to begin.</summary>
    const float FlipBegins = 45;

    /// <summary>How far from level a flip counts already: back flips come from below, front flips from above.</summary>
    const float BackflipCounts = -75, FrontflipCounts = 55;

    readonly Listeners<bool, int> _onFlip = new();
    readonly Listeners<int> _onJumpLanded = new();
    readonly Listeners _trickEnded = new();
    readonly Listeners<float, TrickTypes> _trickDone = new();

    readonly WheelRide _wheelie = new(TrickTypes.WHEELIE), _stoppie = new(TrickTypes.STOPPIE);
    BikeController _bike = null!;
    Turning _turning;
    float _previousAngle;

    /// <summary>Flips since the last touch of the ground.</summary>
    int _flips;

    enum Turning { None, NoseUp, NoseDown }

    /// <summary>A flip, backwards or not, and its number within the jump.</summary>
    public event Action<bool, int> OnFlip { add => _onFlip.Add(value); remove => _onFlip.Remove(value); }

    /// <summary>The end of a jump with flips, and their number.</summary>
    public event Action<int> OnJumpLanded { add => _onJumpLanded.Add(value); remove => _onJumpLanded.Remove(value); }

    public event Action OnWheelieStarted { add => _wheelie.Started.Add(value); remove => _wheelie.Started.Remove(value); }

    public event Action OnStoppieStarted { add => _stoppie.Started.Add(value); remove => _stoppie.Started.Remove(value); }

    /// <summary>Carries the metres, as does the next.</summary>
    public event Action<float> OnWheelieEnded { add => _wheelie.Ended.Add(value); remove => _wheelie.Ended.Remove(value); }

    public event Action<float> OnStoppieEnded { add => _stoppie.Ended.Add(value); remove => _stoppie.Ended.Remove(value); }

    /// <summary>Both wheels are on the ground; it comes in every such frame.</summary>
    public event Action TrickEnded { add => _trickEnded.Add(value); remove => _trickEnded.Remove(value); }

    /// <summary>The number of flips so far in this jump, or the metres on one wheel since the last frame.</summary>
    public event Action<float, TrickTypes> TrickDone { add => _trickDone.Add(value); remove => _trickDone.Remove(value); }

    /// <summary>Metres on the rear wheel since this bike came into the level.</summary>
    public float TotalWheelieDistance { get; private set; }

    public float CurrentWheelieDistance => _wheelie.Distance;

    public float CurrentStoppieDistance => _stoppie.Distance;

    public float WheelieTime => _wheelie.Seconds;

    public float StoppieTime => _stoppie.Seconds;

    public int NumberOfBackFlips { get; private set; }

    public int NumberOfForwardFlips { get; private set; }

    /// <summary>Coins for a flip, by its number within the jump.</summary>
    public static int GetCoinRewardFromFlip(int degree) => degree switch
    {
        >= 1 and <= 3 => 5 * degree,
        >= 4 and <= 10 => 20,
        _ => 0,
    };

    protected override void OnStart() => _bike = GetComponent<BikeController>()!;

    protected override void OnUpdate()
    {
        // A bike that tumbles on without its rider does no tricks.
        if (!LevelController.Instance.IsGameRunning || !_bike.IsAlive) return;
        if (_bike.IsAnyWheelOnGround) WatchWheels();
        else WatchNose();
    }

    void WatchWheels()
    {
        (_turning, _previousAngle) = (Turning.None, 0);
        if (_flips > 0) _onJumpLanded.Raise(_flips);
        _flips = 0;

        if (_bike.AreBothWheelsOnGround)
        {
            EndWheelRides();
            _trickEnded.Raise();
        }
        else if (_bike.IsRearOnGround)
        {
            _stoppie.End();
            // On bumps the front wheel leaves the ground by a hand's breadth all the time.
            if (_bike.IsDoingWheelie) TotalWheelieDistance += GoOn(_wheelie);
            else _wheelie.End();
        }
        else
        {
            _wheelie.End();
            GoOn(_stoppie);
        }
    }

    float GoOn(WheelRide ride)
    {
        var way = ride.GoOn(_bike.Position);
        if (way > 0) _trickDone.Raise(way, ride.Type);
        return way;
    }

    void EndWheelRides()
    {
        _stoppie.End();
        _wheelie.End();
    }

    void WatchNose()
    {
        EndWheelRides();
        var angle = Pitch();
        switch (_turning)
        {
            case Turning.None when MathF.Abs(_previousAngle) <= FlipBegins:
                _turning = angle > FlipBegins ? Turning.NoseUp : angle < -FlipBegins ? Turning.NoseDown : Turning.None;
                break;
            case Turning.NoseUp when angle is >= BackflipCounts and <= 0:
                Flip(isBackflip: true);
                break;
            case Turning.NoseDown when angle is >= 0 and <= FrontflipCounts:
                Flip(isBackflip: false);
                break;
            // The nose came back the way it went.
            case Turning.NoseUp when angle is > 0 and <= FlipBegins:
            case Turning.NoseDown when angle is < 0 and >= -FlipBegins:
                _turning = Turning.None;
                break;
        }
        _previousAngle = angle;
    }

    /// <summary>Degrees from the level way to the nose, positive above it, up to 180 for a bike on its back.</summary>
    float Pitch()
    {
        var ahead = LevelPath.Instance switch
        {
            null => Vector3.UnitX,
            { IsCurvedLevel: true } => _bike.LevelForward,
            var path => path.LevelForward,
        };
        var nose = Transform.Forward;
        var angle = Vectors.Angle(ahead, nose);
        return nose.Y > 0 ? angle : -angle;
    }

    void Flip(bool isBackflip)
    {
        _turning = Turning.None;
        _flips++;
        if (isBackflip) NumberOfBackFlips++;
        else NumberOfForwardFlips++;
        _trickDone.Raise(_flips, isBackflip ? TrickTypes.BACKFLIP : TrickTypes.FRONTFLIP);
        _onFlip.Raise(isBackflip, _flips);
        LevelController.Instance.SetFlip(isBackflip, _flips);
    }
}
