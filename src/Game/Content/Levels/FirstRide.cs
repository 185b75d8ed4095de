namespace Brackenride;

static partial class Levels
{
    /// <summary>A little of all that riding is. Holding on is enough to get through, a clean ride without a brake earns all stars, and the last ramp has air enough for a flip.</summary>
    static readonly LevelRecipe FirstRide = new(0, "First Ride", Theme.Forest, Difficulty.Beginner)
    {
        ThreeStars = 15.5f,
        TwoStars = 21,
        Ride = () => new Course(TrackSupport.Trestles)
            .Flat(10)
            .Rollers(count: 3, height: 0.5f, waveLength: 10)
            .Flat(10)
            .On(TrackSupport.Panels).Kicker(lipAngle: 16)
            .Gap(length: 5, rise: -0.4f, landingAngle: 12)
            .On(TrackSupport.Girders).Straight(12).Flat(10)
            .Checkpoint()
            .On(TrackSupport.Trestles).Flat(6)
            .Climb(angle: 35, rise: 8, crestRadius: 20).WideView()
            .Flat(24)
            .Ledge(drop: 1, landingAngle: 20).Straight(21).CloseView()
            .Flat(6)
            .Checkpoint()
            .On(TrackSupport.Girders).Flat(12)
            .On(TrackSupport.Panels).WideView().Kicker(lipAngle: 23, radius: 12)
            .On(TrackSupport.Trestles).Ledge(drop: 1)
            .Flat(22).CloseView()
            .Descent(angle: 18, fall: 6, crestRadius: 20)
            .Flat(12)
            .Finish(),
    };
}
