namespace Brackenride;

static partial class Levels
{
    /// <summary>
    /// Cable cars over a gorge in the snow. The first comes while one looks, the next ones swing farther and wait for nobody.
    /// Behind them the way bends round the gorge, where a low deck catches those who only hurry, and down again.
    /// Whoever has had enough of waiting may fly at last.
    /// </summary>
    static LevelRecipe ShuttleRun => new(230)
    {
        Ride = () => new Course(TrackSupport.Trestles)
            .Flat(12)
            .Climb(angle: 22, rise: 4).Flat(12)
            .WideView().Shuttle(travel: 10, seconds: 3, length: 9, headStart: 2.8f).MoneyBox(above: 2.6f, ahead: -10).CloseView().Flat(16)
            .Checkpoint().Flat(12)
            .WideView().Shuttle(travel: 11, seconds: 3.5f, length: 12, headStart: 6.5f).CloseView().Flat(16)
            .Climb(angle: 34, rise: 6).Flat(10)
            .Checkpoint().Flat(12)
            .WideView().Shuttle(travel: 13, seconds: 3.6f, length: 12, headStart: 6.4f).CloseView().Flat(14)
            .Checkpoint().Flat(4)
            .TurnLeft(angle: 110, radius: 45)
            .WideView(lookDown: 1).Ledge(drop: 2.6f, landingAngle: 20).MoneyBox(above: 2.2f, ahead: 6).Straight(12).Flat(10).CloseView()
            .Rollers(count: 3, height: 0.7f, waveLength: 10).Flat(6)
            .RoundTheTurn()
            .Flat(6).WideView(lookDown: 1).LowDeck().Flat(4).CloseView()
            .TurnRight(angle: 60, radius: 60)
            .Descent(angle: 22, fall: 7).Flat(10)
            .RoundTheTurn()
            .Checkpoint().Flat(34)
            .On(TrackSupport.Panels).WideView(lookDown: 1).Kicker(lipAngle: 22, radius: 14).MoneyBox(above: 4, ahead: 10)
            .Gap(length: 13, rise: -1.5f, landingAngle: 18)
            .On(TrackSupport.Trestles).Straight(16).Flat(16).CloseView()
            .Finish(rollOut: 80),
    };
}
