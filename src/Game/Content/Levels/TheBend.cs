namespace Brackenride;

static partial class Levels
{
    /// <summary>
    /// A road on posts round a bay, so that what comes is seen across the water long before it is there. The posts stand in islands:
    /// first two that nobody minds, then three that are shorter, and last a row that leads down to the longest flight.
    /// </summary>
    static LevelRecipe TheBend => new(3)
    {
        Ride = () => new Course(TrackSupport.Trestles)
            .Flat(14)
            .TurnLeft(angle: 185, radius: 70)
            .Hill(angle: 14, rise: 3)
            .Flat(4)
            .Climb(angle: 32, rise: 6).Flat(4)
            .Stairs(count: 4, height: 0.22f)
            .Flat(4)
            .On(_pier).Islands(count: 3, length: 14, gap: 2)
            .On(TrackSupport.Trestles).Flat(6)
            .Descent(angle: 16, fall: 5).Flat(6)
            .Checkpoint().SittingBirds(ahead: 7)
            .Flat(8).Sign(SignKind.Slow).Flat(14)
            .On(TrackSupport.Panels).WideView().Kicker(lipAngle: 20, radius: 14).MoneyBox(above: 3.6f, ahead: 8)
            .Gap(length: 4, rise: -0.8f, landingAngle: 10)
            .On(_pier).Straight(6).Flat(38).Climb(angle: 52, rise: 7, footRadius: 5, crestRadius: 3)
            .On(TrackSupport.Trestles).Flat(10).CloseView()
            .Descent(angle: 18, fall: 4).Flat(8)
            .RoundTheTurn()
            .Checkpoint()
            .Flat(6)
            .TurnRight(angle: 75, radius: 45)
            .Rollers(count: 4, height: 0.6f, waveLength: 10)
            .On(TrackSupport.Trestles).Climb(angle: 18, rise: 5).Flat(3)
            .On(TrackSupport.Brackets).WideView(lookDown: 1.5f).Flat(7).Ledge(drop: 2.5f, under: 7).MoneyBox(above: 0.3f, ahead: -5)
            .On(TrackSupport.Trestles).Flat(10).CloseView()
            .RoundTheTurn()
            .Checkpoint()
            .TurnLeft(angle: 95, radius: 60)
            .Climb(angle: 20, rise: 5)
            .On(_pier).WideView().Islands(count: 4, length: 13, gap: 2.5f, drop: 0.5f)
            .On(TrackSupport.Trestles).Descent(angle: 18, fall: 5).Flat(10)
            .RoundTheTurn()
            .On(TrackSupport.Panels).Kicker(lipAngle: 18, radius: 14).MoneyBox(above: 3.3f, ahead: 9)
            .Gap(length: 6, rise: -1.2f, landingAngle: 16)
            .On(TrackSupport.Girders).Straight(12).Flat(10).CloseView()
            .On(TrackSupport.Trestles).Flat(14)
            .Finish(rollOut: 90),
    };

    static readonly TrackMake _pier = new(TrackSupport.Posts) { HasEndStrips = true };
}
