namespace Brackenride;

// The bike that a recorded drive is shown on: where it comes from, what holds it, and what becomes of it after the goal.
public sealed partial class GhostBikeController
{
    /// <summary>Metres per second that a bike behind the goal loses each second, and below which it has come to rest.</summary>
    const float BrakingAtGoal = 20, Rest = 0.5f;

    Task _assets = Task.CompletedTask;
    SceneObject? _model;
    DriverAnimations _rider = null!;

    /// <summary>Absent where the bike is seen from near by, or by nobody.</summary>
    MergedParts? _body;

    float _finalWayAside;
    bool _isMounted;

    /// <summary>The drive that was to be watched first keeps to its line.</summary>
    bool _isOriginalReplayBike;

    bool _isReverted;

    public Rigidbody Rigidbody { get; private set; } = null!;

    /// <summary>The front one, then the rear one.</summary>
    internal Wheel[] Wheels { get; private set; } = [];

    public Transform FrontWheelTransform => Wheels[0].VisualTransform;

    public Transform RearWheelTransform => Wheels[1].VisualTransform;

    /// <summary>His bike isn't in the level yet.</summary>
    internal bool IsComing => !_isMounted && this.Exists();

    /// <summary>What cameras look at when the rider has fallen, or has come in.</summary>
    public Transform RagdollTarget => _rider.RagdollTransform;

    ModelQuality Quality => IsReplayGhost ? ModelQuality.Full : ModelQuality.Light;

    /// <summary>Who rides alone sees his ghost from the moment in which he rides himself; an opponent waits at the start.</summary>
    static bool IsLevelReady => Run.IsReplay || (Run.PlayerBike is not null && Run.MetaData is not null && (Run.IsVersusLevel || Run.IsGameRunning));

    /// <summary>Lets the camera follow this drive.</summary>
    public void SetReplayGhost()
    {
        _isOriginalReplayBike |= !_isReverted;
        if (IsReplayGhost) return;
        if (_isMounted) ToggleReplayGhost();
        else IsReplayGhost = true;
    }

    /// <summary>Lets the player watch this drive instead of the other one, or the other way round.</summary>
    public void RevertIsReplayBike()
    {
        _isReverted = true;
        ToggleReplayGhost();
    }

    /// <summary>Makes his bike anew at a place.</summary>
    public void ResetOnCheckpoint(Vector3 position, Quaternion rotation)
    {
        _onBikeDestroyed.Raise();
        _model!.SetActive(false);
        _model.Destroy();
        Mount(position, rotation);
    }

    /// <summary>From now on the goal tells him when he comes in.</summary>
    public void SetGoal() => LevelPath.Instance!.Goal?.StartToListenGhostFinish(this);

    void ToggleReplayGhost()
    {
        IsReplayGhost = !IsReplayGhost;
        // What the camera follows is seen from nearer by, and made more finely.
        if (IsAlive && !IsFinished) ResetOnCheckpoint(Position, Rigidbody.Transform.Rotation);
        else if (IsReplayGhost) Follow();
        else LeaveToItself();
        if (IsReplayGhost) LevelPath.Instance?.Goal?.ToggleGhostGoal(IsFinished, RagdollTarget);
    }

    IEnumerator<Wait?> Begin()
    {
        while (!IsLevelReady || !(_assets.IsCompleted || Run.IsReplay)) yield return null;
        Transform.SetParent(Run.MetaData!.Transform);
        Transform.SetPose(Vector3.Zero, Quaternion.Identity);
        var (position, rotation) = PlaceAt(GameTime + Time.Step);
        Mount(position, rotation);
        if (!IsReplayGhost) Run.SetGhost(this);
        if (Run.IsVersusLevel) SetGoal();
    }

    void Mount(Vector3 position, Quaternion rotation)
    {
        _model = BikeTemplate.Create(_trackData, Quality, Run.IsVersusLevel)
            .Instantiate(position - Vector3.Transform(Vector3.UnitY * BikeTemplate.RestHeight, rotation), rotation, Transform);
        Wheels = [.. _model.GetComponentsInChildren<Wheel>()];
        _rider = _model.GetComponentInChildren<DriverAnimations>()!;
        Rigidbody = _rider.GetComponent<Rigidbody>()!;

        _rider.SetGhostGhostBike(this);
        foreach (var wheel in Wheels) wheel.SetGhostWheel(this);
        foreach (var part in _model.GetComponentsInChildren<BodyPartCollisionDetector>()) part.SetGhost(this);
        foreach (var collider in _model.GetComponentsInChildren<Collider>()) collider.ModifyContacts ??= Pass;
        // Nothing but its drive moves it.
        (Rigidbody.IsKinematic, Rigidbody.Constraints) = (true, BodyFreeze.None);
        if (IsReplayGhost) Follow();
        else if (Run.IsVersusLevel) ShowName();
        else SetMaterialForAll();
        if (!IsReplayGhost && Host.Current is { HasWindow: true }) (_body = Rigidbody.SceneObject.AddComponent<MergedParts>()).Merge(_model);
        _isMounted = true;
    }

    /// <summary>Under all else on the page.</summary>
    void ShowName()
    {
        if ((Run.IsReplay
            ? InGameUIController.Instance?.GetUI<InGameUI_Replay>()
            : InGameUIController.Instance?.GetUI<InGameUI_On>() as InGameUI_Base) is not { } page) return;
        var plate = BikeLabels.Add(Rigidbody.Transform, page.Rect());
        plate.Label.SiblingIndex = 0;
        plate.Set(PlayerName, Profile?.Flag);
    }

    /// <summary>Makes him a ghost to look at: the player's own must not be taken for a bike.</summary>
    public void SetMaterialForAll()
    {
        foreach (var wheel in _model!.GetComponentsInChildren<WheelBlur>())
        {
            wheel.Haze?.SceneObject.SetActive(false);
            wheel.Haze = null;
        }
        foreach (var part in _model.GetComponentsInChildren<MeshRenderer>(includeInactive: true))
            (part.Material, part.CastsShadow) = (GameData.Instance.GhostMaterial, false);
    }

    /// <summary>Cameras and screens take it for the player's bike.</summary>
    void Follow()
    {
        _model!.SetLayerOfBranch(Layers.Bike);
        Run.SetPlayer(Rigidbody.SceneObject.AddComponent<BikeController>());
        var frame = _model.GetComponentInChildren<Level>()!;
        frame.ForceUpdateGhost();
        CameraController.Instance?.SetReplayBike(frame.Transform);
    }

    void LeaveToItself()
    {
        _model!.SetLayerOfBranch(Layers.Ghosts);
        Rigidbody.GetComponent<BikeController>()?.DestroyNow();
    }

    /// <summary>From now on the laws of mechanics have it, as fast as it was.</summary>
    void LetFall()
    {
        if (!IsAlive) _body.IfExists()?.Part();
        Rigidbody.Constraints = BodyFreeze.None;
        var (velocity, spin) = (Rigidbody.Velocity, Rigidbody.AngularVelocity);
        Rigidbody.IsKinematic = false;
        (Rigidbody.Velocity, Rigidbody.AngularVelocity) = (velocity, spin);
    }

    void LetGo()
    {
        _finalWayAside = WayAside();
        LetFall();
        Rigidbody.Constraints = BodyFreeze.RotationY | BodyFreeze.RotationZ;
        foreach (var wheel in Wheels) wheel.UnGhostWheel();
    }

    /// <summary>
    /// Behind the goal it brakes in its lane until it stands. What the recorded rider did there nobody knows, but he saw to it that he came down well.
    /// </summary>
    void RollOut()
    {
        var path = LevelPath.Instance!;
        var place = path.GetPathPosition(Position, ref _pathPositionIndex);
        YRotation = path.IsCurvedLevel ? place.Angle : 0;
        var side = Side;
        var pitch = Vectors.SignedAngle(LevelForward, Rigidbody.Transform.Forward, side);
        var off = Vector3.Dot(side, Position - place.Position) + _finalWayAside;
        Put(Position - side * off, Rotations.Euler(pitch, YRotation, 0));

        var velocity = Vectors.ProjectOnPlane(Rigidbody.Velocity, side);
        if (IsAnyWheelOnGround) velocity = Vectors.MoveTowards(velocity, Vector3.Zero, BrakingAtGoal * Time.Step);
        Rigidbody.Velocity = velocity;
        if (!(Wheels[0].IsOnGround && Wheels[1].IsOnGround)) BikeRollOut.TurnUpright(Rigidbody);
        else if (velocity.Length() < Rest) Rigidbody.Constraints = BodyFreeze.All;
    }

    void Put(Vector3 position, Quaternion rotation) => BikePlacing.Place(Rigidbody.Transform, Wheels, position, rotation);

    /// <summary>As long as it is led, it touches nothing.</summary>
    void Pass(ref ContactPair pair) => pair.Ignore |= IsAlive && !IsFinished;
}
