namespace Brackenride;

static partial class Levels
{
    /// <summary>
    /// Four flights, each longer than the one before, and each with more room to land than it seems from the ramp. The last one is a moment to remember.
    /// Between them a low deck in the gorge catches those who have learnt from the first two that speed is all it takes.
    /// </summary>
    static LevelRecipe Canyon => new(227)
    {
        Ride = () => new Course(TrackSupport.Trestles)
            .Gorge(length: 700, ahead: 14).Flat(40)
            .On(TrackSupport.Panels).WideView(lookDown: 1).Kicker(lipAngle: 24, radius: 14)
            .Gap(length: 15, rise: -2.5f, landingAngle: 22)
            .On(TrackSupport.Trestles).Straight(20).Flat(16).CloseView()
            .Checkpoint().Cave(length: 46).Flat(48)
            .On(TrackSupport.Panels).WideView(lookDown: 1.5f).Kicker(lipAngle: 25, radius: 14).MoneyBox(above: 4.6f, ahead: 11)
            .Gap(length: 19, rise: -3, landingAngle: 23)
            .On(TrackSupport.Trestles).Straight(24).Flat(6).CloseView()
            .Checkpoint().Flat(32)
            .WideView(lookDown: 1).LowDeck(gap: 8.5f).Flat(4).CloseView()
            .Descent(angle: 14, fall: 8).Flat(26)
            .On(TrackSupport.Panels).WideView(lookDown: 2).Kicker(lipAngle: 26, radius: 14)
            .Gap(length: 23, rise: -4, landingAngle: 24)
            .On(TrackSupport.Trestles).Straight(28).Flat(16).MoneyBox(above: 7.4f, ahead: -30).CloseView()
            .Climb(angle: 35, rise: 7).Flat(8)
            .Checkpoint().Flat(6)
            .Descent(angle: 16, fall: 8).Flat(36)
            .On(TrackSupport.Panels).WideView(lookDown: 2.5f).Kicker(lipAngle: 27, radius: 15)
            .Filmed(length: 38).SlowMotion(length: 16).Shout(ahead: 8).MoneyBox(above: 6, ahead: 14)
            .Gap(length: 27, rise: -5, landingAngle: 25)
            .On(TrackSupport.Trestles).Straight(32).Flat(14).CloseView()
            .Finish(rollOut: 90),
    };
}
