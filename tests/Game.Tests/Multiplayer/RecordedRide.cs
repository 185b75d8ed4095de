namespace Brackenride.Tests;

/// <summary>A scripted ride through a level as the game records it, with where the bike truly was in each physics step.</summary>
sealed class RecordedRide
{
    readonly Dictionary<int, (Vector3 Position, Quaternion Rotation)> _places = [];
    readonly Dictionary<(int, int), float> _gaps = [];

    /// <param name="seconds">How much of the level is ridden.</param>
    public RecordedRide(int level, float seconds = 120, RiderStyle? rider = null)
    {
        using var game = TestGame.RiddenLevel(level, rider);
        // In the test mode it rests.
        TrackDataManager.Instance!.Enabled = true;
        new SceneObject("Witness").AddComponent<Witness>(w => w.Ride = this);
        game.RunUntil(() => game.Run.GameState == GameState.GameOver || game.Run.GhostGameTime > seconds, seconds + 10);
        Drive = TrackDataManager.Instance.GetReplayForced();
        Drive.LevelId = level;
    }

    public TrackData Drive { get; }

    /// <summary>Where the recorded bike was when the clock stood there.</summary>
    public (Vector3 Position, Quaternion Rotation)? At(float time) => _places.TryGetValue(Step(time), out var place) ? place : null;

    /// <summary>How far the wheel that one sees was from the ground: 0 for the front one, 1 for the rear one.</summary>
    public float GapAt(float time, int wheel) => _gaps.GetValueOrDefault((Step(time), wheel), float.PositiveInfinity);

    /// <summary>Metres between a tyre as one sees it and the ground; negative inside of it.</summary>
    public static float GapBelow(Wheel wheel)
    {
        var nearest = float.PositiveInfinity;
        for (var degrees = -60; degrees <= 60; degrees += 10)
        {
            var (sin, cos) = MathF.SinCos(degrees / Vectors.DegreesPerRadian);
            if (PhysicsWorld.Raycast(wheel.VisualPosition, wheel.Transform.Forward * sin - wheel.Up * cos, 1, out var hit, wheel.StandsOn))
                nearest = MathF.Min(nearest, hit.Distance);
        }
        return nearest - wheel.Radius;
    }

    static int Step(float time) => (int)MathF.Round(time / Time.Step);

    [RunOrder(BikeOrder.Drives + 1)]
    sealed class Witness : Component
    {
        public RecordedRide Ride = null!;

        protected override void OnPhysicsStep()
        {
            if (LevelController.Instance is { IsGameRunning: true, PlayerBike: { IsAlive: true } bike } run)
                Ride._places[Step(run.GhostGameTime)] = (bike.Position, bike.Transform.Rotation);
        }

        protected override void OnLateUpdate()
        {
            if (LevelController.Instance is not { IsGameRunning: true, PlayerBike: { IsAlive: true } bike } run) return;
            for (var wheel = 0; wheel < 2; wheel++) Ride._gaps[(Step(run.GhostGameTime), wheel)] = GapBelow(bike.Wheels[wheel]);
        }
    }
}
