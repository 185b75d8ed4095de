namespace Brackenride;

/// <summary>
/// What sets one bike apart from another. Each array of stats has these four, from 1.0 for the low end of a bike's tuning to 2.0 for the high end.
/// </summary>
public enum BikeStats { Acceleration, Rotation, TopSpeed, Brakes }
