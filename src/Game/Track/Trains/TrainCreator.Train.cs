namespace Brackenride;

public sealed partial class TrainCreator
{
    /// <summary>m/s; slower trains stand.</summary>
    const float LeastSpeed = 0.1f;

    /// <summary>A share of the track, and metres.</summary>
    const float Nothing = 0.001f;

    /// <summary>Every third car is heard rolling.</summary>
    const int CarsPerSound = 3;

    Transform[] _cars = [];
    float[] _lengths = [];

    /// <summary>Of each car's front end, as shares of the track. They go on growing from lap to lap.</summary>
    float[] _positions = [];
    float[] _startPositions = [], _checkpointPositions = [];
    DriveState _state, _startState, _checkpointState;
    AudioSource? _horn;
    AudioSource[] _rolling = [];

    /// <summary>A bike that stands in front of it before the start sets it off at the start.</summary>
    static bool IsRunToCome => LevelController.Instance is { GameState: GameState.NotStarted };

    bool WaitsForBike => Train.StartTrainMethod == StartMethod.Trigger;

    public void CreateTrain()
    {
        var holder = TrainTransform;
        holder.DestroyAllChildrenImmediate();
        (_cars, _lengths, _positions, _checkpointPositions, _horn, _rolling) = ([], [], [], [], null, []);
        if (_line is not { } line || TrainDataTemplate is not { } data) return;

        var cars = new List<Transform>();
        for (var i = 0; i < Train.VaunuCount; i++)
        {
            var template = i == 0
                ? data.GetVeturi(Train.TrainType)
                : data.GetCar(Train.TrainType, i < Train.OverridedCarTypes.Length ? Train.OverridedCarTypes[i] : 0);
            if (template is null) continue;
            var car = template.Instantiate();
            if (OverrideTrainTag) SetTag(car.Transform, depth: 2);
            car.AddComponent<StepGlide>();
            cars.Add(car.Transform);
        }
        _cars = [.. cars];
        _lengths = [.. cars.Select(static c => CalculateObjectLength(c.SceneObject))];
        _positions = new float[_cars.Length];
        if (_cars.Length == 0) return;

        for (var i = 0; i < _cars.Length; i++)
        {
            if (i < Train.Cargos.Length) Load(_cars[i], _lengths[i], Train.Cargos[i]);
            _cars[i].SetParent(holder);
            _positions[i] = i == 0 ? Train.StartSpot01 : (_positions[i - 1] - _lengths[i - 1] / line.Length).Clamp01();
        }
        // Whoever falls before the first checkpoint finds the train where it was.
        _checkpointPositions = [.. _positions];
        _startPositions = [.. _positions];
        PlaceCars(line, _cars, _positions);
        if (Train.TrainType == TrainData.TrainType.Cargo) AddSounds(data);
    }

    /// <summary>Pulls the whole train along the track.</summary>
    public void MoveTheTrain(float deltaDistance)
    {
        if (_line is { } line && _cars.Length > 0) Move(line, _cars, _positions, deltaDistance);
    }

    /// <summary>Starts a train that has waited for the bike.</summary>
    public void ReceiveTrigger(Collider other)
    {
        if (other.GetComponentInParent<GhostBikeController>() is { IsReplayGhost: false } ghost) LetRide(ghost);
        if (_state.IsTriggered || !Helpers.IsBike(other)) return;
        _state.IsTriggered = true;
        if (WaitsForBike && !IsRunToCome) _horn?.Play();
    }

    public void OnCheckpointReached()
    {
        _positions.CopyTo(_checkpointPositions, 0);
        _checkpointState = _state;
    }

    public void OnCheckpoint()
    {
        _checkpointPositions.CopyTo(_positions, 0);
        _state = _checkpointState;
        MoveTheTrain(0);
        SetRollingVolume();
    }

    /// <summary>Trains that run by themselves don't wait for the race.</summary>
    void OnRunStarted()
    {
        _positions.CopyTo(_startPositions, 0);
        _startState = _state;
        if (WaitsForBike && _state.IsTriggered) _horn?.Play();
    }

    void ForgetCheckpoint()
    {
        _startPositions.CopyTo(_checkpointPositions, 0);
        _checkpointState = _startState;
    }

    /// <summary>The place at a share of the track. Beyond 1 it goes round again, or straight on where there is no loop.</summary>
    public Vector3 GetPathPosition(float t01, bool dontLoop = false) =>
        !Train.IsLooping ? Line.Extended(t01) : Line.At(dontLoop ? t01 : t01 - Math.Max(MathF.Floor(t01), 0));

    public void ToggleTrain(bool enabled)
    {
        for (var i = 0; i < TrainTransform.ChildCount; i++) TrainTransform.GetChild(i).SceneObject.SetActive(enabled);
    }

    /// <summary>Of its longest part along z.</summary>
    public static float CalculateObjectLength(SceneObject of) => Helpers.LargestPartSize(of).Z;

    /// <summary>Of its highest part.</summary>
    public static float CalculateObjectHeight(SceneObject of) => Helpers.LargestPartSize(of).Y;

    void Drive()
    {
        if (_line is not { } line || _cars.Length == 0 || (WaitsForBike && (!_state.IsTriggered || IsRunToCome))) return;

        Drive(line, _cars, _positions, ref _state);
        SetRollingVolume();
    }

    void Drive(TrackLine line, Transform[] cars, float[] positions, ref DriveState state)
    {
        var (target, change) = state.IsBraking ? (0, Train.BrakingAccelerationMS2) : (Train.MaxSpeedKMH / 3.6f, Train.AccelerationMS2);
        state.Speed = state.Speed.MoveTowards(target, change * Time.Step);
        if (state.Speed <= LeastSpeed) return;

        Move(line, cars, positions, state.Speed * Time.Step);
        if (Train.StopTheTrain && Vector3.Distance(cars[0].Position, line.Points[^1]) < Train.BrakingDistance) state.IsBraking = true;
    }

    void Move(TrackLine line, Transform[] cars, float[] positions, float distance)
    {
        positions[0] += distance / line.Length;
        for (var i = 1; i < cars.Length; i++) positions[i] = positions[i - 1] - _lengths[i - 1] / line.Length;
        PlaceCars(line, cars, positions);
    }

    /// <summary>Each car's front end is on the track, and its back where the next one begins.</summary>
    void PlaceCars(TrackLine line, Transform[] cars, float[] positions)
    {
        for (var i = 0; i < cars.Length; i++)
        {
            var (front, back) = (positions[i], i + 1 < cars.Length ? positions[i + 1] : positions[i] - _lengths[i] / line.Length);
            var place = GetPathPosition(front);
            // Where a lap ends between the two, the car looks along the track's last piece.
            var aim = Train.IsLooping && MathF.Floor(front) != MathF.Floor(back) ? GetPathPosition(front, dontLoop: true) : place;
            var way = aim - GetPathPosition(back);
            if (way.Length() < Nothing) way = line.Points[1] - line.Points[0];
            cars[i].SetPose(place, Rotations.Look(way, Vector3.UnitY));
            // Cars of a train that is yet to come onto the track would all stand in one place.
            Show(cars[i].SceneObject, MathF.Abs(front) > Nothing);
        }
    }

    void Show(SceneObject car, bool isOnTrack)
    {
        if (car.IsSwitchedOn == isOnTrack) return;
        car.SetActive(isOnTrack);
        // Switched off, they fell silent.
        foreach (var wheels in _rolling)
            if (isOnTrack && wheels.SceneObject == car) wheels.Play();
    }

    void Load(Transform car, float length, CargoParameters cargo)
    {
        if (cargo.Type == CargoParameters.Cargo.Sack) Log.Error("SACKS COMING SOON");
        if (cargo.Type != CargoParameters.Cargo.Template || cargo.CargoTemplate is not { } template) return;

        var load = template.Instantiate(car);
        var place = cargo.Offset;
        if (car.SceneObject.GetComponentInChildren<Collider>() is { } body)
            place += new Vector3(0, body.Bounds.Size.Y + CalculateObjectHeight(load) / 2, -length / 2);
        load.Transform.SetLocalPose(place, Quaternion.Identity);
    }

    void AddSounds(TrainData data)
    {
        _horn = data.AddAudioSourceToCar(_cars[0].SceneObject, 0, isLooping: false, is3dSound: true);
        // A train that waits blows it when it starts.
        if (Train.StartTrainMethod == StartMethod.Trigger) _horn?.Stop();

        var rolling = new List<AudioSource>();
        for (var i = 0; i < _cars.Length; i += CarsPerSound)
            if (data.AddAudioSourceToCar(_cars[i].SceneObject, 1, isLooping: true, is3dSound: true) is { } wheels) rolling.Add(wheels);
        _rolling = [.. rolling];
        SetRollingVolume();
    }

    /// <summary>Nobody hears the wheels of a train that stands.</summary>
    void SetRollingVolume()
    {
        foreach (var wheels in _rolling) wheels.Volume = (_state.Speed * 3.6f / Train.MaxSpeedKMH).Clamp01();
    }

    void SetTag(Transform part, int depth)
    {
        part.SceneObject.Tag = SceneObject.Tag;
        for (var i = 0; depth > 0 && i < part.ChildCount; i++) SetTag(part.GetChild(i), depth - 1);
    }

    struct DriveState
    {
        public float Speed;
        public bool IsTriggered, IsBraking;
    }
}
