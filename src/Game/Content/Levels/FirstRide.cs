namespace Brackenride;

static partial class Levels
{
    /// <summary>A little of all that riding is. The throttle alone leads up to the last ramp, which shows why there is a brake, and has air enough for a flip.</summary>
    static readonly LevelRecipe FirstRide = new(0, "First Ride", Theme.Forest, Difficulty.Beginner)
    {
        ThreeStars = 15,
        TwoStars = 20,
        Ride = () => new Course(TrackSupport.Trestles)
            .Flat(10)
            .Rollers(count: 3, height: 0.5f, waveLength: 10)
            .Flat(10)
            .On(TrackSupport.Panels).Kicker(lipAngle: 16)
            .Gap(length: 5, rise: -0.4f, landingAngle: 12)
            .On(TrackSupport.Girders).Straight(12).Flat(10)
            .Checkpoint()
            .On(TrackSupport.Trestles).Flat(6)
            .Climb(angle: 35, rise: 8, crestRadius: 20)
            .Flat(12)
            .Ledge(drop: 1.5f, landingAngle: 20).Straight(14)
            .Flat(6)
            .Checkpoint()
            .On(TrackSupport.Girders).Flat(12)
            .On(TrackSupport.Panels).Kicker(lipAngle: 28, radius: 10)
            .On(TrackSupport.Trestles).Ledge(drop: 1)
            .Flat(24)
            .Descent(angle: 20, fall: 6)
            .Flat(12)
            .Finish(),
    };
}
