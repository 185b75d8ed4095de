namespace Brackenride;

static partial class Levels
{
    /// <summary>
    /// A bonus almost without boards: earth hills, a ford, a lane through the wood, ropes over the streams,
    /// an old mine shaft that lies open, a low deck for those who only hurry, and in the end a leap as far as bikes go.
    /// </summary>
    static LevelRecipe OffTheBoards => new(302)
    {
        Ride = () => new Course(TrackSupport.Trestles)
            .Flat(4)
            .EarthHills(length: 60, hills: 3, height: 1.6f)
            .Flat(3).RopeBridge(length: 14, sag: 0.7f).Flat(3)
            .EarthHills(length: 66, hills: 2, height: 3.4f).MoneyBox(above: 6.2f, ahead: -14)
            .Checkpoint().Flat(4)
            .Ford(length: 22).Flat(4)
            .Road(length: 60, dip: 2.5f).Flat(3)
            .RopeBridge(length: 18, sag: 1.4f).Flat(4)
            .EarthHills(length: 90, hills: 6, height: 1.5f).MoneyBox(above: 3.6f, ahead: -48)
            .Checkpoint().Flat(3)
            .Road(length: 50, dip: -3).Flat(4).Sign(SignKind.Ramp)
            .Shaft(length: 5).Flat(3)
            .EarthHills(length: 70, hills: 2, height: 4.5f)
            .Checkpoint().Flat(26)
            .WideView(lookDown: 1).LowDeck().Flat(10).CloseView().Flat(20)
            .WideView(lookDown: 4, farther: 9).Flat(24).Boost(speed: 22).Flat(3)
            .On(TrackSupport.Panels).Kicker(lipAngle: 24, radius: 18).SlowMotion(length: 26).Shout(ahead: 12)
            .Gap(length: 20, rise: -3, landingAngle: 23)
            .On(TrackSupport.Trestles).Straight(46).Flat(14).CloseView()
            .Finish(rollOut: 100),
    };
}
