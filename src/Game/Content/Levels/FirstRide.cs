namespace Brackenride;

static partial class Levels
{
    /// <summary>
    /// Holding on is enough as far as the hill. Who goes on so is thrown against the wall behind the second kicker; who lets go in time rides up it;
    /// who stays low over the hill and levels the bike in the air leaps it, and wins seconds. From there all fly down to the goal, with air enough for a flip.
    /// One money box hangs over the first gap for those who jump, the other where only those come who fly high over the hill.
    /// </summary>
    static LevelRecipe FirstRide => new(0)
    {
        Ride = () => new Course(TrackSupport.Trestles)
            .Flat(8).PassingTrain()
            .Rollers(count: 3, height: 0.4f, waveLength: 9)
            .Flat(8)
            .On(TrackSupport.Panels).Kicker(lipAngle: 16, radius: 14)
            .Gap(length: 4, rise: -0.6f, landingAngle: 14).MoneyBox(above: 4f, ahead: 3)
            .On(TrackSupport.Girders).Straight(10).Flat(4)
            .Checkpoint()
            .On(TrackSupport.Trestles).Flat(4)
            .WideView(lookDown: 2).Climb(angle: 35, rise: 7, crestRadius: 10)
            .Flat(2)
            .MoneyBox(above: 4.1f, ahead: 7)
            .Descent(angle: 22, fall: 10, crestRadius: 16, footRadius: 14).CloseView()
            .Flat(2)
            .Checkpoint()
            .Flat(13)
            .On(TrackSupport.Panels).WideView().Kicker(lipAngle: 20, radius: 14)
            .Gap(length: 5, rise: -1, landingAngle: 12)
            .On(TrackSupport.Girders).Straight(3).Climb(angle: 45, rise: 7, footRadius: 5, crestRadius: 3)
            .On(TrackSupport.Trestles).Flat(2).CloseView().Flat(14)
            .On(TrackSupport.Panels).WideView(lookDown: 2).Kicker(lipAngle: 26, radius: 14)
            .On(TrackSupport.Trestles).Ledge(drop: 1).Flat(3)
            .Descent(angle: 22, fall: 10, crestRadius: 20).CloseView(early: 18)
            .Flat(3)
            .Finish(rollOut: 95),
    };
}
