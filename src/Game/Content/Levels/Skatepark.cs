namespace Brackenride;

static partial class Levels
{
    /// <summary>A bonus: no pits and no rush, only ramps to do tricks from.</summary>
    static LevelRecipe Skatepark => new(300)
    {
        Ride = () => new Course(TrackSupport.Panels)
            .Flat(8).Crowd(isLarge: true).Flat(12)
            .WideView().Kicker(lipAngle: 30, radius: 10).Ledge(drop: 2.6f).Flat(22).CloseView()
            .Climb(angle: 20, rise: 4).Flat(4).Descent(angle: 20, fall: 4).Flat(18)
            .WideView().Kicker(lipAngle: 36, radius: 9).MoneyBox(above: 3.6f, ahead: 5).Ledge(drop: 3.2f).Flat(26).CloseView()
            .Checkpoint().Crowd(ahead: 6).Flat(10)
            .Rollers(count: 4, height: 0.6f, waveLength: 10).Crowd(ahead: 8, isLarge: true).Flat(20)
            .WideView().Kicker(lipAngle: 40, radius: 9).MoneyBox(above: 4.4f, ahead: 5).Ledge(drop: 3.6f).Flat(30).CloseView()
            .Climb(angle: 24, rise: 4).Flat(5).Descent(angle: 22, fall: 4).Flat(18)
            .WideView().Kicker(lipAngle: 34, radius: 9).Ledge(drop: 3).Flat(26).CloseView()
            .Checkpoint().Crowd(ahead: 6).Flat(6)
            .Rollers(count: 3, height: 0.7f, waveLength: 12).Flat(18)
            .WideView().Kicker(lipAngle: 36, radius: 9).Ledge(drop: 3.2f).Flat(28).CloseView()
            .Climb(angle: 30, rise: 5).Flat(6).Descent(angle: 24, fall: 5).Flat(16)
            .Finish(rollOut: 60),
    };
}
