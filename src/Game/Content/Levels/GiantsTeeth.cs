namespace Brackenride;

static partial class Levels
{
    /// <summary>
    /// Find the beat: waves as high as a man, at a distance that suits one speed and punishes another.
    /// The last ones have lost their crests: now there is only the one speed.
    /// </summary>
    static LevelRecipe GiantsTeeth => new(160)
    {
        Ride = () => new Course(TrackSupport.Posts)
            .Flat(12)
            .Rollers(count: 4, height: 0.8f, waveLength: 8).Rockfall(ahead: 8).Flat(14)
            .Rollers(count: 4, height: 1.1f, waveLength: 10).Flat(8)
            .Checkpoint().Flat(8)
            .On(TrackSupport.Trestles).WideView().Climb(angle: 34, rise: 7).Flat(10).CloseView()
            .WideView(lookDown: 1).Ledge(drop: 2.5f, landingAngle: 20).MoneyBox(above: 2, ahead: 6).Straight(10).Flat(16).CloseView()
            .On(TrackSupport.Posts).WideView().Rollers(count: 5, height: 1.2f, waveLength: 12).Flat(8).CloseView()
            .Checkpoint().Geyser(ahead: 6).Flat(10)
            .Rollers(count: 5, height: 0.8f, waveLength: 6.5f).MoneyBox(above: 2.5f, ahead: -10).Flat(16)
            .Checkpoint().Flat(21)
            .WideView().BrokenWaves(count: 4, gap: 6.5f).MoneyBox(above: 2.8f, ahead: -6).Flat(8).CloseView()
            .On(TrackSupport.Trestles).WideView().Climb(angle: 42, rise: 8, footRadius: 6).Flat(5).Descent(angle: 24, fall: 8).Flat(14).CloseView()
            .Finish(rollOut: 60),
    };
}
