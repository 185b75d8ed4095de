namespace Brackenride;

// A train that waits for the player doesn't leave with his opponent. He has one of his own.
public sealed partial class TrainCreator
{
    /// <summary>Metres from its front at which he has long left it.</summary>
    const float LeftBehind = 100;

    GhostBikeController? _passenger;
    Transform[] _ghostsCars = [];
    float[] _ghostsPositions = [];
    DriveState _ghostsState;

    void LetRide(GhostBikeController ghost)
    {
        if (_ghostsCars.Length > 0 || _line is not { } line || Train.StartTrainMethod != StartMethod.Trigger) return;
        _passenger = ghost;
        // Whoever has fallen finds the train where it waits.
        ghost.OnBikeDestroyed -= TakeGhostsTrainAway;
        ghost.OnBikeDestroyed += TakeGhostsTrainAway;
        _ghostsCars = Array.ConvertAll(_cars, static car => GhostDeck.CopyOf(car).Transform);
        _ghostsPositions = [.. _startPositions];
        _ghostsState = new DriveState { IsTriggered = true };
        PlaceCars(line, _ghostsCars, _ghostsPositions);
    }

    void DriveGhost()
    {
        if (_ghostsCars.Length == 0 || _line is not { } line || IsRunToCome) return;
        Drive(line, _ghostsCars, _ghostsPositions, ref _ghostsState);
        if (_passenger.Exists() && Vector3.Distance(_passenger.Position, _ghostsCars[0].Position) < LeftBehind) return;
        TakeGhostsTrainAway();
    }

    void TakeGhostsTrainAway()
    {
        foreach (var car in _ghostsCars) car.SceneObject.Destroy();
        _ghostsCars = [];
    }
}
