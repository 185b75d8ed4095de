namespace Brackenride.Tests;

/// <summary>A bike on a level of plain decks that runs along a line of corners, with a rider who does what the test says.</summary>
sealed class TestRide : IDisposable
{
    const float DeckThickness = 0.2f;

    readonly HeadlessHost _host = new();
    readonly LogRecorder _log = new();
    readonly InGameUI_On _buttons;

    /// <summary>The corners are places on the deck: how far along the level, and how high.</summary>
    public TestRide(params ReadOnlySpan<Vector2> corners) : this(static _ => { })
    {
        for (var i = 1; i < corners.Length; i++) Deck(corners[i - 1], corners[i]);
    }

    TestRide(Action<Transform> addCurves)
    {
        Layers.SetCollisions();
        new SceneObject("Scenes").AddComponent<SceneController>();
        new SceneObject("Level run").AddComponent<LevelController>();
        InLevelPages.Build();
        _buttons = InGameUIController.Instance!.GetUI<InGameUI_On>()!;
        var level = new SceneObject("Level");
        level.AddComponent<LevelMetaData>();
        new SceneObject("Start", level.Transform).AddComponent<StartSpot>();
        var goal = new SceneObject("Goal", level.Transform);
        goal.Transform.Position = new Vector3(0, 0, 5000);
        goal.AddComponent<Goal>();
        addCurves(level.Transform);
        Path = level.AddComponent<LevelPath>();
        Path.InitializePath();
    }

    public LevelPath Path { get; }

    public BikeController Bike { get; private set; } = null!;

    public float SpeedKMH => Bike.Velocity.Length() * 3.6f;

    /// <summary>Degrees above the horizon.</summary>
    public float NoseUp => MathF.Asin(Math.Clamp(Bike.Forward.Y, -1, 1)) * Vectors.DegreesPerRadian;

    public IReadOnlyList<string> Errors => _log.Errors;

    public static TestRide OnFlatGround() => new(new Vector2(-50, 0), new Vector2(3000, 0));

    /// <summary>Plain decks before and behind what a course consists of, and a gap below it.</summary>
    public static TestRide Over(Course course)
    {
        var (near, far) = (course.Start.Z, course.Here.Z);
        var ride = new TestRide(new(-50, 0), new(near, 0), new(near + 0.01f, -12), new(far - 0.01f, -12), new(far, 0), new(far + 300, 0));
        foreach (var (name, place, build) in course.Objects) build(new SceneObject(name) { Transform = { Position = place } });
        return ride;
    }

    /// <summary>A wide floor on which the level goes 40 m straight on, then a quarter turn to the right, and on to the goal.</summary>
    public static TestRide ThroughCurve(float radius)
    {
        var ride = new TestRide(level =>
        {
            var curve = new SceneObject("Curve", level).AddComponent<Curve>(c => (c.CurveRadius, c.CurveAngle) = (radius, -90));
            new SceneObject("Begin", curve.Transform).Transform.Position = new Vector3(0, 0, 40);
            level.Find("Goal")!.Position = new Vector3(radius + 200, 0, 40 + radius);
        });
        var floor = new SceneObject("Floor");
        floor.Transform.Position = new Vector3(0, -0.5f, 0);
        floor.AddComponent<BoxCollider>(c => c.Size = new Vector3(1000, 1, 1000));
        return ride;
    }

    /// <summary>The upgrade runs from 1, a bike as it is bought, to 2.</summary>
    public TestRide Spawn(float z = 0, float height = 0, float noseUp = 0, float upgrade = 1)
    {
        BikeTemplate.Create(Brackenride.Bike.DirtBike).Instantiate(new Vector3(0, height, z), Rotations.Euler(-noseUp, 0, 0));
        Bike = Scenes.FindFirst<BikeController>()!;
        Bike.Tune(upgrade, upgrade, upgrade, upgrade);
        return this;
    }

    public TestRide Begin() => In(GameState.Running);

    public TestRide In(GameState state)
    {
        typeof(LevelController).GetProperty(nameof(LevelController.GameState))!.SetValue(LevelController.Instance, state);
        _host.RunFrame(); // the page with the buttons opens
        return this;
    }

    /// <summary>Keeps these buttons pressed and no others.</summary>
    public void Hold(bool gas = false, bool brake = false, bool forward = false, bool backward = false)
    {
        (gas ? _buttons.OnGasDown : (Action)_buttons.OnGasUp)();
        (brake ? _buttons.OnBrakeDown : (Action)_buttons.OnBrakeUp)();
        (forward ? _buttons.OnFlipForwardDown : (Action)_buttons.OnFlipForwardUp)();
        (backward ? _buttons.OnFlipBackwardDown : (Action)_buttons.OnFlipBackwardUp)();
    }

    public void PressJump() => _buttons.OnJumpDown();

    /// <summary>Gives the bike with its wheels another speed.</summary>
    public void Push(Vector3 velocity)
    {
        _host.RunFrame();
        Bike.Rigidbody.Velocity = velocity;
        foreach (var wheel in Bike.Wheels) wheel.GetComponent<Rigidbody>()!.Velocity = velocity;
    }

    public void Run(float seconds) => _host.RunFrames((int)MathF.Round(seconds / Time.Step));

    /// <summary>The seconds that it took; infinite when it never came to pass.</summary>
    public float RunUntil(Func<bool> condition, float seconds)
    {
        var from = Time.PreciseNow;
        return _host.RunUntil(condition, seconds) ? (float)(Time.PreciseNow - from) : float.PositiveInfinity;
    }

    public void Dispose()
    {
        _host.Dispose();
        _log.Dispose();
    }

    public static SceneObject Deck(Vector2 from, Vector2 to)
    {
        var way = to - from;
        var slope = MathF.Atan2(way.Y, way.X) * Vectors.DegreesPerRadian;
        var deck = new SceneObject("Deck");
        var rotation = Rotations.Euler(-slope, 0, 0);
        var middle = (from + to) / 2;
        deck.Transform.SetPose(new Vector3(0, middle.Y, middle.X) - Vector3.Transform(Vector3.UnitY, rotation) * (DeckThickness / 2), rotation);
        deck.AddComponent<BoxCollider>(c => c.Size = new Vector3(4, DeckThickness, way.Length()));
        return deck;
    }

    /// <summary>A tagged box across the track that only notices who is inside.</summary>
    public static SceneObject Zone(string tag, float z)
    {
        var zone = new SceneObject("Zone") { Tag = tag };
        zone.Transform.Position = new Vector3(0, 1, z);
        zone.AddComponent<BoxCollider>(c => (c.Size, c.IsTrigger) = (new Vector3(4, 4, 1), true));
        return zone;
    }
}
