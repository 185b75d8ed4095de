namespace Brackenride;

static partial class Levels
{
    /// <summary>
    /// Slow is safe, and letting go is fast. Who holds the throttle over the hill flies past its far side and comes too slow to the kicker: he hits the wall.
    /// Who stays low gains speed there and lands on top of the wall, from where all fly down to the goal.
    /// </summary>
    static LevelRecipe FirstRide => new(0, "First Ride", Theme.Forest, Difficulty.Beginner)
    {
        ThreeStars = 17.5f,
        TwoStars = 23,
        Ride = () => new Course(TrackSupport.Trestles)
            .Flat(8)
            .Rollers(count: 3, height: 0.4f, waveLength: 9)
            .Flat(8)
            .On(TrackSupport.Panels).Kicker(lipAngle: 16, radius: 14)
            .Gap(length: 4, rise: -0.6f, landingAngle: 14)
            .On(TrackSupport.Girders).Straight(10).Flat(4)
            .Checkpoint()
            .On(TrackSupport.Trestles).Flat(4)
            .Climb(angle: 35, rise: 7, crestRadius: 10).WideView()
            .Flat(2)
            .Descent(angle: 22, fall: 10, crestRadius: 16, footRadius: 14).CloseView()
            .Flat(2)
            .Checkpoint()
            .Flat(13)
            .On(TrackSupport.Panels).WideView().Kicker(lipAngle: 20, radius: 14)
            .Gap(length: 5, rise: -1, landingAngle: 12)
            .On(TrackSupport.Girders).Straight(3).Climb(angle: 45, rise: 7, footRadius: 5, crestRadius: 3)
            .On(TrackSupport.Trestles).Flat(16)
            .On(TrackSupport.Panels).Kicker(lipAngle: 26, radius: 14)
            .On(TrackSupport.Trestles).Ledge(drop: 1).Flat(3)
            .Descent(angle: 22, fall: 11, crestRadius: 20).CloseView()
            .Flat(6)
            .Finish(),
    };
}
