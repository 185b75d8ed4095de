namespace Brackenride;

static partial class Levels
{
    /// <summary>A road round a bay.</summary>
    static LevelRecipe TheBend => new(3)
    {
        Ride = () => new Course(TrackSupport.Trestles)
            .Flat(12)
            .TurnLeft(angle: 70, radius: 60)
            .Climb(angle: 15, rise: 4).Flat(4).Descent(angle: 15, fall: 4)
            .Flat(8)
            .On(TrackSupport.Panels).Kicker(lipAngle: 16, radius: 14)
            .Gap(length: 5, rise: -0.5f, landingAngle: 12).MoneyBox(above: 3.6f, ahead: 3)
            .On(TrackSupport.Girders).Straight(8).Flat(6)
            .RoundTheTurn()
            .Checkpoint()
            .On(TrackSupport.Trestles).Flat(12)
            .Rollers(count: 3, height: 0.4f, waveLength: 9)
            .TurnRight(angle: 60, radius: 40)
            .WideView().Climb(angle: 25, rise: 5).Flat(3).MoneyBox(above: 3.2f, ahead: 5).Descent(angle: 20, fall: 7).CloseView()
            .RoundTheTurn()
            .Flat(20)
            .Finish(rollOut: 60),
    };
}
