namespace Brackenride;

static partial class Levels
{
    /// <summary>A little of all that riding is. Nothing here asks for more than the throttle; the flip ramp rewards who dares.</summary>
    static readonly LevelRecipe FirstRide = new(0, "First Ride", Theme.Forest, Difficulty.Beginner)
    {
        ThreeStars = 22,
        TwoStars = 30,
        Ride = () => new Course()
            .Flat(12)
            .Rollers(count: 3, height: 0.5f, waveLength: 9)
            .Flat(14)
            .Kicker(lipAngle: 16)
            .Gap(length: 5, rise: -0.3f, landingAngle: 12).Straight(7)
            .Flat(10)
            .Checkpoint()
            .Flat(6)
            .Climb(angle: 38, rise: 6)
            .Flat(7)
            .Ledge(drop: 1.8f, landingAngle: 18).Straight(9)
            .Flat(9)
            .Checkpoint()
            .Flat(20)
            .Kicker(lipAngle: 38, radius: 6)
            .Ledge(drop: 1)
            .Flat(9)
            .Climb(angle: 12, rise: 1.5f)
            .Descent(angle: 18, fall: 3.5f)
            .Flat(12)
            .Finish(),
    };
}
