namespace Brackenride;

/// <summary>Keeps the bike where it stands until the run begins: frozen at once, or as soon as it has settled on its springs.</summary>
sealed class BikeStartHold(BikeController bike)
{
    /// <summary>Seconds before the end of the countdown at which the bike comes loose.</summary>
    const float ReleasedBeforeStart = 0.5f;

    /// <summary>Compression per second up to which a wheel counts as settled.</summary>
    const float SettledSpeed = 5;

    /// <summary>Metres by which the path's place beside the bike must change before the bike is held there instead.</summary>
    const float NewPlaceDistance = 0.1f;

    const BodyFreeze AllButHeight = BodyFreeze.All & ~BodyFreeze.PositionY;

    readonly float[] _firstCompressions = [0, 0];
    bool _hasFirstCompressions;
    BodyFreeze _freedom;
    Vector3 _place;

    public bool IsSet { get; private set; }

    public void Step()
    {
        if (!bike.ShouldHoldStill)
        {
            Release();
            return;
        }

        var level = LevelController.Instance;
        if (IsSet)
        {
            if (level.CountdownLeftTime < ReleasedBeforeStart) Release();
        }
        // Frozen again after its release, the bike would be lifted by its springs in every other step.
        else if (level.ShouldHoldAbsolutelyStillDuringCountdown && level.CountdownLeftTime >= ReleasedBeforeStart) Freeze(BodyFreeze.All);
        else if (HasSettled()) Freeze(AllButHeight);
        PinToPath();
    }

    public void ForceHold(Vector3 position)
    {
        IsSet = true;
        if (_freedom == BodyFreeze.None) _freedom = bike.Rigidbody.Constraints;
        bike.Rigidbody.Constraints = BodyFreeze.None;
        bike.Place(position, bike.Transform.Rotation);
        bike.ForceUpdateLevelPathPosition();
        bike.Rigidbody.Constraints = BodyFreeze.All;
    }

    public void Release()
    {
        if (!IsSet) return;

        IsSet = false;
        bike.Rigidbody.Constraints = _freedom;
        bike.Rigidbody.Velocity = bike.Rigidbody.AngularVelocity = Vector3.Zero;
    }

    void Freeze(BodyFreeze axes)
    {
        IsSet = true;
        _freedom = bike.Rigidbody.Constraints;
        bike.Rigidbody.Constraints = axes;
    }

    /// <summary>Both wheels are pressed in about as far as they were when both first touched the ground.</summary>
    bool HasSettled()
    {
        if (!bike.AreBothWheelsOnGround) return false;
        if (!_hasFirstCompressions)
        {
            _hasFirstCompressions = true;
            for (var i = 0; i < _firstCompressions.Length; i++) _firstCompressions[i] = bike.Wheels[i].Compression;
            return false;
        }

        for (var i = 0; i < _firstCompressions.Length; i++)
            if (MathF.Abs(_firstCompressions[i] - bike.Wheels[i].Compression) / Time.Step > SettledSpeed) return false;
        return true;
    }

    /// <summary>On a slope the bike slides a little in each step, and the place beside it on the path with it. Following that one would add up.</summary>
    void PinToPath()
    {
        if (bike.originalPostion.DistanceIgnoreY(_place) > NewPlaceDistance) _place = bike.originalPostion;
        bike.Place(_place with { Y = bike.Position.Y }, bike.Transform.Rotation);
        bike.Rigidbody.Velocity = bike.Up * Vector3.Dot(bike.Up, bike.Rigidbody.Velocity);
    }
}
