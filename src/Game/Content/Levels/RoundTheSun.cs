namespace Brackenride;

static partial class Levels
{
    /// <summary>
    /// Loops, and one rule: keep the gas. The slope before the first one gives speed to everybody, the second is taller, then two stand one behind the other.
    /// Whoever has learnt the rule too well comes out of the last one too fast for the deck behind it.
    /// </summary>
    static LevelRecipe RoundTheSun => new(8)
    {
        Ride = () => new Course(TrackSupport.Trestles)
            .Flat(10)
            .Climb(angle: 22, rise: 5).Flat(5)
            .WideView(lookDown: -3, farther: 10).Descent(angle: 20, fall: 6).Flat(8).Sign(SignKind.Gas)
            .Flat(16).Loop(radius: 9).Flat(18).MoneyBox(above: 2.4f, ahead: -7).CloseView()
            .Rollers(count: 3, height: 0.5f, waveLength: 10).Flat(6)
            .Checkpoint().Flat(10)
            .Climb(angle: 30, rise: 8).Flat(5)
            .WideView(lookDown: -3, farther: 11).Descent(angle: 24, fall: 9).Flat(20).Loop(radius: 10.5f).Flat(20)
            .On(TrackSupport.Panels).Kicker(lipAngle: 17, radius: 16).MoneyBox(above: 4, ahead: 9)
            .Gap(length: 9, rise: -1, landingAngle: 16)
            .On(TrackSupport.Girders).Straight(14).Flat(12).CloseView()
            .Checkpoint().Flat(16)
            .On(TrackSupport.Trestles).Climb(angle: 34, rise: 9).Flat(5)
            .WideView(lookDown: 1).Ledge(drop: 2.5f, landingAngle: 24).MoneyBox(above: 2.2f, ahead: 6).Straight(14).CloseView()
            .WideView(lookDown: -3, farther: 10).Flat(26).Loop(radius: 9).Flat(24).Loop(radius: 9).Flat(16).CloseView()
            .Finish(rollOut: 90),
    };
}
