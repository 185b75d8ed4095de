namespace Brackenride;

/// <summary>What upgrades make of a bike: each modifier runs from 1, as it was bought, to 2, and its figures follow in a straight line.</summary>
static class BikeTuning
{
    /// <summary>As far as the player has upgraded the bike. Where there is no garage, it is as good as new.</summary>
    public static void TuneToUpgrades(this BikeController bike)
    {
        if (BikeDataManager.Instance is not { } garage)
        {
            bike.Tune(1, 1, 1, 1);
            return;
        }
        var model = garage.CurrentBike;
        var modifiers = garage.GetBikeUpgradeStatModifiersFromLevelToLevel(0, garage.GetUpgradeLevelForBike(model), model);
        bike.Tune(
            modifiers[(int)BikeStats.Acceleration], modifiers[(int)BikeStats.Rotation],
            modifiers[(int)BikeStats.TopSpeed], modifiers[(int)BikeStats.Brakes]);
    }

    public static void Tune(this BikeController bike, float acceleration, float rotation, float topSpeed, float brakes)
    {
        var (force, torque) = (bike.Force, bike.Torque);
        force.MaxForce = Between(850, 1050, acceleration);
        torque.FlipTorqueOnAir = Between(710, 1000, rotation);
        torque.FlipForwardTorqueOnGround = torque.FlipBackwardTorqueOnGround = Between(1200, 1400, rotation);
        force.MaxSpeedKMH = Between(120, 210, topSpeed);
        force.BrakingSpeed = Between(30, 60, brakes);
        torque.BrakingTorque = Between(2000, 3000, brakes);
    }

    static float Between(float at1, float at2, float modifier) => at1 + (at2 - at1) * Helpers.InverseLerpUnclamped(1, 2, modifier);
}
