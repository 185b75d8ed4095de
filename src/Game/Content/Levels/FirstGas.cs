namespace Brackenride;

static partial class Levels
{
    /// <summary>
    /// Holding on is enough, from the first hill to the last: nothing here can hurt, and each flight is a little longer than the one before.
    /// Only one thing asks for the other key: a money box stands behind the start.
    /// </summary>
    static LevelRecipe FirstGas => new(85)
    {
        Ride = () => new Course(TrackSupport.Trestles, standingRoom: 16).MoneyBox(above: 0.3f, ahead: -13)
            .Flat(6).Sign(SignKind.Gas).Flat(12)
            .Hill(angle: 8, rise: 2.2f)
            .Flat(14)
            .Hill(angle: 12, rise: 3).MoneyBox(above: 4.6f, ahead: -16)
            .Flat(12).SittingBirds(ahead: -3)
            .Rollers(count: 4, height: 0.4f, waveLength: 10)
            .Flat(10)
            .Checkpoint()
            .Flat(6).Sign(SignKind.Ramp).Flat(10)
            .On(TrackSupport.Panels).Table(lipAngle: 13)
            .On(TrackSupport.Trestles).Flat(10)
            .Dip(angle: 14, depth: 3)
            .Flat(12)
            .WideView().Hill(angle: 15, rise: 4, top: 6).CloseView()
            .Flat(14)
            .Checkpoint()
            .Flat(18)
            .On(TrackSupport.Panels).WideView().Table(lipAngle: 17)
            .On(TrackSupport.Girders).Flat(26).CloseView(early: 6)
            .On(TrackSupport.Trestles).Rollers(count: 4, height: 0.5f, waveLength: 11)
            .Flat(12)
            .WideView(lookDown: 1).Climb(angle: 14, rise: 4).Flat(5).MoneyBox(above: 3.4f, ahead: 8)
            .Descent(angle: 16, fall: 7, crestRadius: 20).CloseView(early: 10)
            .Flat(16)
            .Finish(rollOut: 90),
    };
}
