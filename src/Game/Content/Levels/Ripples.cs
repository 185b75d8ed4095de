namespace Brackenride;

static partial class Levels
{
    /// <summary>
    /// Waves along a winding stream, each row longer and higher than the one before. Gas on their falling sides keeps the speed;
    /// the last row is better flown over, from crest to crest.
    /// </summary>
    static LevelRecipe Ripples => new(1)
    {
        Hour = Hour.Morning,
        Ride = () => new Course(TrackSupport.Posts)
            .Flat(10)
            .Rollers(count: 4, height: 0.4f, waveLength: 8)
            .Flat(6)
            .On(TrackSupport.Trestles).Climb(angle: 22, rise: 5).Flat(6)
            .TurnLeft(angle: 60, radius: 50)
            .On(TrackSupport.Posts).Rollers(count: 4, height: 0.7f, waveLength: 9)
            .RoundTheTurn()
            .Checkpoint().Mist(length: 110)
            .Flat(8)
            .On(TrackSupport.Trestles).Dip(angle: 20, depth: 3)
            .Flat(4)
            .TurnRight(angle: 85, radius: 50)
            .On(TrackSupport.Posts).Rollers(count: 4, height: 0.9f, waveLength: 11)
            .Flat(12)
            .On(TrackSupport.Panels).Kicker(lipAngle: 14, radius: 14).MoneyBox(above: 2.5f, ahead: 5)
            .Gap(length: 3, rise: -0.5f, landingAngle: 10)
            .On(TrackSupport.Girders).Straight(8).Flat(6)
            .RoundTheTurn()
            .Checkpoint()
            .On(TrackSupport.Trestles).Flat(8)
            .Climb(angle: 26, rise: 6).Flat(4)
            .On(TrackSupport.Brackets).WideView(lookDown: 1.5f).Flat(7).Ledge(drop: 2.6f, under: 7).MoneyBox(above: 0.3f, ahead: -5)
            .On(TrackSupport.Trestles).Flat(8).CloseView()
            .TurnLeft(angle: 75, radius: 50)
            .Flat(4)
            .On(TrackSupport.Posts).WideView().Rollers(count: 4, height: 1.4f, waveLength: 14).CloseView()
            .RoundTheTurn()
            .Checkpoint()
            .Flat(14)
            .On(TrackSupport.Panels).WideView().Kicker(lipAngle: 17, radius: 14).MoneyBox(above: 3.2f, ahead: 8)
            .Gap(length: 4, rise: -0.8f, landingAngle: 12)
            .On(TrackSupport.Girders).Straight(12).Flat(10).CloseView()
            .On(TrackSupport.Trestles).Flat(14)
            .Finish(rollOut: 90),
    };
}
