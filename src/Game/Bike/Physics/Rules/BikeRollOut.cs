namespace Brackenride;

/// <summary>Behind the goal the keys belong to the pages: the rider comes down on his wheels and stops by himself before the track ends.</summary>
sealed class BikeRollOut(BikeController bike)
{
    /// <summary>Radians per second that he turns in the air at most, and how quickly he gets there.</summary>
    const float FastestTurn = 6, TurnGain = 30;

    /// <summary>The share of the way back that is gone after a second, did he go on as he begins.</summary>
    const float Haste = 6;

    public static bool IsDue => LevelController.Instance is { IsGoalReached: true, GameState: GameState.GameOver };

    public void Step()
    {
        if (bike.IsAnyWheelOnGround) bike.SlowDown();
        if (!bike.AreBothWheelsOnGround) TurnUpright(bike.Rigidbody);
    }

    /// <summary>Opponents and riders who are watched do the same.</summary>
    public static void TurnUpright(Rigidbody body)
    {
        var side = body.Transform.Right;
        var rate = Vector3.Dot(body.AngularVelocity, side);
        var missing = Vectors.SignedAngle(body.Transform.Up, Vector3.UnitY, side) / Vectors.DegreesPerRadian;
        // Who is past the middle of a flip ends it.
        if (MathF.Abs(missing) > MathF.PI / 2 && missing * rate < 0) missing += MathF.CopySign(MathF.Tau, rate);
        var wanted = Math.Clamp(missing * Haste, -FastestTurn, FastestTurn);
        body.AngularVelocity = side * rate.MoveTowards(wanted, TurnGain * Time.Step);
    }
}
